import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';
import { onPath } from './chromium.mjs';

// The engine of iPhones as Debian has it, steered by WebDriver. It plays neither H.264 nor AAC and has no camera.

/** The bars around the page would keep the window from becoming as narrow as a phone. */
const NARROW = '* { min-width: 0; padding: 0; }';
/** Of the window's height, what the bars take, in px; the screen has room for it. */
const BARS = 100;

/** An installed WebKit with all that it takes to steer it; none gives undefined. */
export function webkitPath() {
  if (!onPath('WebKitWebDriver') || !onPath('Xvfb')) return;
  // Below a folder named after the machine's processor.
  return readdirSync('/usr/lib')
    .map(folder => `/usr/lib/${folder}/webkit2gtk-4.1/MiniBrowser`)
    .find(existsSync);
}

async function freePort() {
  const probe = createServer().listen(0, '127.0.0.1');
  await once(probe, 'listening');
  const { port } = /** @type {import('node:net').AddressInfo} */ (probe.address());
  await once(probe.close(), 'close');
  return port;
}

/** A screen that nobody sees, under a number that is free. */
async function startScreen(width, height) {
  const size = `${width}x${height}x24`;
  const screen = spawn('Xvfb', ['-displayfd', '1', '-nolisten', 'tcp', '-screen', '0', size], {
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  const [number] = await once(screen.stdout, 'data');
  return { screen, display: `:${String(number).trim()}` };
}

/**
 * Starts WebKit with a page of the given size, in CSS px, and nothing stored. End it with `close()`. On a `still` page
 * motion is reduced and nothing lies on layers of its own, which without a graphics chip saves more than half the time.
 * Its picture may never come.
 * @param {{ width?: number, height?: number, scale?: number, still?: boolean }} [how]
 */
export async function launchWebkit({ width = 360, height = 740, scale = 1, still = false } = {}) {
  const home = mkdtempSync(join(tmpdir(), 'webkit-'));
  mkdirSync(join(home, 'gtk-3.0'));
  writeFileSync(join(home, 'gtk-3.0/gtk.css'), NARROW);
  writeFileSync(join(home, 'gtk-3.0/settings.ini'), `[Settings]\ngtk-enable-animations=${still ? 0 : 1}\n`);
  const { screen, display } = await startScreen(width * scale, (height + BARS) * scale);
  const port = await freePort();
  const env = {
    ...process.env,
    ...{ DISPLAY: display, XDG_CONFIG_HOME: home, GDK_SCALE: String(scale), NO_AT_BRIDGE: '1' },
    ...{ LANG: 'C.UTF-8', TZ: 'Asia/Seoul' },
    ...(still && { WEBKIT_DISABLE_COMPOSITING_MODE: '1' }),
  };
  const driver = spawn('WebKitWebDriver', ['-p', String(port)], { env, stdio: 'ignore' });

  /** @param {string} method @param {string} path @param {object} [body] @returns {Promise<any>} */
  async function ask(method, path, body) {
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, { method, body: body && JSON.stringify(body) });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }
  function end() {
    driver.kill();
    screen.kill();
    rmSync(home, { recursive: true, force: true });
    process.off('exit', end);
  }
  // Also where somebody forgot to close it.
  process.on('exit', end);

  try {
    while (!(await ask('GET', '/status').catch(() => undefined))) await sleep(20);
    const browser = { binary: webkitPath(), args: ['--automation'] };
    const { sessionId } = await ask('POST', '/session', {
      // Whoever runs a script knows how long to wait.
      capabilities: { alwaysMatch: { timeouts: { script: null }, 'webkitgtk:browserOptions': browser } },
    });
    /** @param {string} path @param {object} [body] */
    const tell = (path, body = {}) => ask('POST', `/session/${sessionId}/${path}`, body);

    /**
     * Runs a function in the page and gives what it returns, also later. It knows nothing but its arguments.
     * @template {unknown[]} A @template R
     * @param {(...args: A) => R} code @param {A} args @returns {Promise<Awaited<R>>}
     */
    const run = (code, ...args) => tell('execute/sync', { script: `return (${code})(...arguments)`, args });

    const resize = async (/** @type {number} */ tall) => {
      await tell('window/rect', { x: 0, y: 0, width, height: tall });
      return run(() => innerHeight);
    };
    await resize(height + height - (await resize(height)));
    return {
      run,
      /** @param {string} address */
      open: address => tell('url', { url: address }),
      /** Presses the first element that matches, where a finger would. @param {string} selector */
      async press(selector) {
        const element = await tell('element', { using: 'css selector', value: selector });
        await tell(`element/${Object.values(element)[0]}/click`);
      },
      /** @returns {Promise<Buffer>} a PNG of the window */
      picture: async () => Buffer.from(await ask('GET', `/session/${sessionId}/screenshot`), 'base64'),
      async close() {
        await ask('DELETE', `/session/${sessionId}`).finally(end);
      },
    };
  } catch (error) {
    end();
    throw error;
  }
}

/** In the page: tells its server of each error, and waits until that has heard it. */
function reportErrors() {
  const report = (/** @type {unknown[]} */ ...what) => {
    const call = new XMLHttpRequest();
    call.open('POST', '/failed', false);
    call.send(what.join(' '));
  };
  const onError = ({ message, target }) => {
    // Films are left out: this engine lacks their format.
    if (message || !target.matches('video, audio, source'))
      report(message ?? `${target.src || target.href} is missing`);
  };
  addEventListener('error', onError, true);
  addEventListener('unhandledrejection', ({ reason }) => report(reason));
  console.error = report;
}

/**
 * A server before another one, that lets a script run ahead of each page's own, which WebDriver can't.
 * @param {string} origin
 * @param {object} how
 * @param {() => string} how.script
 * @param {(origin: string) => string | Promise<string> | undefined} [how.config] the text of config.js, if it isn't that of the server
 * @param {(what: string) => void} how.failed is told of each error in the page, and of each request that fails
 */
export async function serveAhead(origin, { script, config, failed }) {
  const server = createServer(async (asked, answer) => {
    if (asked.url === '/ahead.js') return answer.end(`(${reportErrors})();\n${script()}`);
    if (asked.url === '/failed') return answer.end(failed(await text(asked)));
    const settings = asked.url === '/config.js' && (await config?.(`http://${asked.headers.host}`));
    if (settings) return answer.setHeader('Content-Type', 'text/javascript').end(settings);
    const { method } = asked;
    // Nothing could be put before a packed page.
    const headers = { ...asked.headers, 'accept-encoding': 'identity' };
    const passed = request(new URL(asked.url, origin), { method, headers }, async response => {
      if (response.statusCode >= 400) failed(`${response.statusCode} ${asked.url}`);
      const isPage = asked.headers['sec-fetch-dest'] === 'document' || response.headers['content-type'] === 'text/html';
      if (isPage) delete response.headers['content-length'];
      answer.writeHead(response.statusCode, response.headers);
      if (isPage) answer.write('<!doctype html><script src="/ahead.js"></script>');
      response.pipe(answer);
    });
    passed.on('error', () => answer.destroy());
    asked.pipe(passed);
  });
  await once(server.listen(0, '127.0.0.1'), 'listening');
  const { port } = /** @type {import('node:net').AddressInfo} */ (server.address());
  return {
    origin: `http://127.0.0.1:${port}`,
    close() {
      server.close();
      server.closeAllConnections();
    },
  };
}
