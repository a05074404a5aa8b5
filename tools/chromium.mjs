import { accessSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** An installed Chromium: that of the setting CHROMIUM, or the first on the PATH; none gives undefined. */
export function chromiumPath() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  return process.env.PATH.split(delimiter)
    .flatMap(folder => names.map(name => join(folder, name)))
    .find(path => {
      try {
        accessSync(path);
        return true;
      } catch {
        return false;
      }
    });
}
