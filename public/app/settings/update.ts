import { CONFIG } from '../../config.ts';
import { type Html, html } from '../shell/html.ts';
import { ic } from '../shell/icons.ts';
import { UI } from '../shell/language.ts';
import { $, part, showFirst } from '../shell/page.ts';
import { ARROW } from '../shell/parts.ts';
import { type Bundle, canUpdate, openOutside, Updater } from '../shell/phone.ts';
import { askServer } from '../shell/server.ts';
import { fields, flag, maybe, or, type Shaped, text } from '../shell/shape.ts';
import { toast } from '../shell/sheet.ts';
import { NATIVE_MIN, VERSION } from '../shell/version.ts';
import { within } from '../shell/wait.ts';

// The web files can be replaced without a new installer. The phone's updater loads them, checks them and switches.

/** What the server says about its newest versions. */
const MANIFEST = fields({
  version: maybe(text),
  /** Path of the web files' archive on the server. */
  url: or(text, ''),
  /** The updater compares it with what it has loaded. */
  checksum: or(text, ''),
  /** Version of the newest installer, and whether the newest web files need it. */
  apk: maybe(text),
  apkNeeded: maybe(flag),
});
type UpdateManifest = Shaped<typeof MANIFEST>;

type Update = { kind: 'apk'; version: string } | { kind: 'web'; version: string; id: string };

/** Waits for the user's tap, until the app is closed. */
let upd: Update | null = null;

/** Milliseconds for the manifest, and for some 20 MB over a slow line. */
const ANSWER = 20_000;
const DOWNLOAD = 15 * 60_000;

/** Whether version a is newer than b; three numbers count. */
export function verGt(a: string, b: string): boolean {
  const places = [0, 1, 2];
  const [left, right] = [a, b].map(version => places.map(i => Number(version.split('.')[i]) || 0)) as [
    number[],
    number[],
  ];
  const i = places.find(place => left[place] !== right[place]);
  return i !== undefined && left[i]! > right[i]!;
}

/* --- looking for one --- */

/** The installer that this phone needs first, if any. Its shell is as old as the web files that came with it. */
function neededApk({ apk, apkNeeded }: UpdateManifest, shell: string | undefined): string | null {
  if (!shell) return null;
  const asked = apkNeeded && apk && verGt(apk, shell);
  return asked || verGt(NATIVE_MIN, shell) ? (apk ?? NATIVE_MIN) : null;
}

async function loaded(version: string, { url, checksum }: UpdateManifest): Promise<Bundle> {
  const { bundles } = await within(Updater.list());
  const known = bundles.find(bundle => bundle.version === version && ['success', 'pending'].includes(bundle.status));
  return known ?? within(Updater.download({ url: CONFIG.API_BASE + url, version, checksum }), DOWNLOAD);
}

async function findUpdate(manual: boolean): Promise<Update | null> {
  // Else the updater takes the running files for broken, and goes back to those before.
  await within(Updater.notifyAppReady());
  const manifest = await askServer('/app/latest.json', MANIFEST, { ms: ANSWER });
  const shell = await within(Updater.getBuiltinVersion()).catch(() => null);
  const apk = neededApk(manifest, shell?.version);
  if (apk) return { kind: 'apk', version: apk };
  const { version } = manifest;
  if (!version || !verGt(version, VERSION)) return null;
  if (upd?.kind === 'web' && upd.version === version) return upd;
  if (manual) toast(UI.updating(version));
  const { id } = await loaded(version, manifest);
  return { kind: 'web', version, id };
}

/** Looks for an update: silently at start-up, with an answer in any case when the user asked. */
export async function checkUpdate(manual: boolean): Promise<void> {
  if (!canUpdate()) {
    if (manual) toast(UI.notifyWebOnly);
    return;
  }
  try {
    const found = await findUpdate(manual);
    if (found) offer(found);
    if (manual && found) await applyUpdate();
    else if (manual) toast(UI.upToDate(VERSION));
  } catch (error) {
    console.error(error);
    if (manual) toast(UI.updateFail);
  }
}

/* --- offering it --- */

/** Only the banner comes in: the user may be in the middle of a word. */
function offer(update: Update): void {
  upd = update;
  $('.updbar')?.remove();
  showFirst(part('view'), updBanner()!);
}

export function updBanner(): Html | null {
  if (!upd) return null;
  const [title, sub] = upd.kind === 'apk' ? [UI.updApk, UI.updApkSub] : [UI.updReady(upd.version), UI.updReadySub];
  return html`<button class="updbar" data-act="applyupdate">${ic('sparkles', 'xs2')}<span><b>${title}</b>
    <small>${sub}</small></span>${ARROW}</button>`;
}

export async function applyUpdate(): Promise<void> {
  if (upd?.kind === 'apk') openOutside(CONFIG.DOWNLOAD_URL);
  if (upd?.kind !== 'web') return;
  toast(UI.updating(upd.version));
  try {
    await within(Updater.set({ id: upd.id }));
  } catch (error) {
    console.error(error);
    toast(UI.updateFail);
  }
}
