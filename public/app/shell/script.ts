import { within } from './wait.ts';

/** As for any other call over the network. */
const PATIENCE = 30_000;

const scripts = new Map<string, Promise<unknown>>();

/** Adds a script from outside to the page, once. One that failed is fetched anew the next time. */
export function loadScript(address: string): Promise<unknown> {
  const { href: src } = new URL(address, location.href);
  const known = scripts.get(src);
  if (known) return known;

  const script = Object.assign(document.createElement('script'), { src });
  const loaded = new Promise((resolve, reject) => {
    script.onload = resolve;
    script.onerror = () => reject(new Error(`${src} could not be loaded`));
  });
  const loading = within(loaded, PATIENCE).catch(error => {
    scripts.delete(src);
    script.remove();
    throw error;
  });
  scripts.set(src, loading);
  document.head.append(script);
  return loading;
}
