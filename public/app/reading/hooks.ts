import { $ } from '../shell/page.ts';
import { plain } from '../shell/typeset.ts';
import type { ShotKind } from './findings.ts';
import { rdEdgeStart } from './flow.ts';
import { rdAnalyze } from './shot.ts';
import { loadPhoto } from './surface.ts';

/** Reads the picture at an address on the open shooting screen, and answers with the points at a glance. */
async function rdTest(kind: ShotKind, address: string): Promise<string> {
  const first = await loadPhoto(address);
  if (!first) return '그림 못 읽음';
  if ($('#rdvid')) await rdAnalyze({ first }, kind).catch(console.error);
  const points = [...document.querySelectorAll('.rdout .ys-good li, .rdout .ys-care p:last-child')];
  return plain(points.map(point => point.textContent).join(' | ') || $('#rdmsg')?.textContent || '결과 없음');
}

/** For a test tool outside the app. */
export function installHooks(): void {
  Object.assign(globalThis, { __rdTest: rdTest, __rdEdgeStart: rdEdgeStart });
}
