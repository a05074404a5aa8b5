import type { AppPlugin } from '@capacitor/app';
import type { AdMobPlugin } from '@capacitor-community/admob';

// The script brings no second copy of the phone's runtime. The shell lists its plugins before any script runs, and the
// page has registered them by the time it calls `init`.

interface Services {
  Capacitor?: {
    PluginHeaders?: { name: string }[];
    Plugins: { AdMob: AdMobPlugin; App?: AppPlugin };
    getPlatform(): string;
  };
  /** A board for diagnostic lines and a registry of back-button handlers, on pages that have them. */
  Diag?: { set(section: string, key: string, text: string): void };
  Back?: { register(handler: () => void, name: string): () => void };
}

export const page = globalThis as Services;

export const native = !!page.Capacitor?.PluginHeaders;
export const offered = (plugin: string): boolean =>
  !!page.Capacitor?.PluginHeaders?.some(({ name }) => name === plugin);

export const iphone = (): boolean => page.Capacitor?.getPlatform() === 'ios';

export const service = (): AdMobPlugin => page.Capacitor!.Plugins.AdMob;

/** For calls whose failure changes nothing. */
export async function quietly(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch {}
}

/** For the page's own functions: one that fails has given no answer. */
export function ask<T>(question: () => T): T | undefined {
  try {
    return question();
  } catch {}
}

/** By the event's plain name, since the plugin's own tables of names would have to be bundled. */
export const listen = <Event>(name: string, handler: (event: Event) => void): Promise<void> =>
  quietly(() => service().addListener(name as never, handler as never));

export const diag = (key: string, text: string): void =>
  ask(() => page.Diag?.set(key === 'open' ? 'OPEN' : 'AD', key, text));

export function errorText(error: unknown): string {
  if (!error) return '?';
  const { code, message } = error as { code?: unknown; message?: string };
  return `${code === undefined ? '' : `${code} `}${String(message ?? error).slice(0, 80)}`;
}
