import { accessSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/**
 * The first of these programs that is on the PATH.
 * @param {string[]} names
 */
export const onPath = (...names) =>
  process.env.PATH.split(delimiter)
    .flatMap(folder => names.map(name => join(folder, name)))
    .find(path => {
      try {
        accessSync(path);
        return true;
      } catch {
        return false;
      }
    });

/** An installed Chromium: that of the setting CHROMIUM, or the first on the PATH; none gives undefined. */
export const chromiumPath = () =>
  process.env.CHROMIUM || onPath('chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable');
