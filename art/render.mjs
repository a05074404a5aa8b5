// node render.mjs                     every drawing at its own width, into public/
// node render.mjs tiger bell          only files whose name holds one of the words
// node render.mjs tiger bell 18 48    the same at these widths, into out/, to look at
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath, pathToFileURL } from 'node:url';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { chromiumPath } from '../tools/chromium.mjs';
import { svg } from './kit/draw.mjs';
import { drawings } from './list.mjs';

/** Runs `work(page)` in a headless browser. */
export async function withPage(work, options) {
  const quiet = ['--disable-gpu', '--disable-quic', '--disable-background-networking', '--disable-component-update', '--disable-sync'];
  const browser = await chromium.launch({ executablePath: chromiumPath(), args: quiet });
  try { return await work(await browser.newPage(options)); } finally { await browser.close(); }
}

/** The drawings whose file name holds one of the words; all of them without words. */
export const chosen = words => drawings.filter(({ file }) => !words.length || words.some(word => file.includes(word)));

const svgOf = ({ canvas, air, draw }) => svg(...canvas, draw(), air);
const dataUrl = text => `data:image/svg+xml;base64,${Buffer.from(text).toString('base64')}`;

/** The picture as a file's bytes; the kind follows the file name (png, jpg or webp). A png gets a palette of its own, which halves its size. */
export async function picture(page, drawing, width = drawing.width) {
  const type = { png: 'image/png', jpg: 'image/jpeg', webp: 'image/webp' }[drawing.file.split('.').pop()];
  const height = Math.round(width * drawing.canvas[1] / drawing.canvas[0]);
  const url = await page.evaluate(async ([source, w, h, kind, quality]) => {
    const image = new Image(w, h), canvas = Object.assign(document.createElement('canvas'), { width: w, height: h });
    image.src = source;
    await image.decode();
    canvas.getContext('2d').drawImage(image, 0, 0, w, h);
    return canvas.toDataURL(kind, quality);
  }, [dataUrl(svgOf(drawing)), width, height, type, drawing.quality ?? 0.9]);
  const bytes = Buffer.from(url.split(',')[1], 'base64');
  return type === 'image/png' ? sharp(bytes).png({ palette: true, effort: 10 }).toBuffer() : bytes;
}

if (import.meta.url === pathToFileURL(process.argv[1]).href) {
  const asked = process.argv.slice(2), words = asked.filter(word => !Number(word)), widths = asked.map(Number).filter(Boolean);
  await withPage(async page => {
    for (const drawing of chosen(words)) for (const width of widths.length ? widths : [drawing.width]) {
      const out = fileURLToPath(new URL(widths.length ? './out/' : drawing.root ?? '../public/', import.meta.url));
      const file = join(out, widths.length ? drawing.file.replace(/(\.\w+)$/, `-${width}$1`) : drawing.file), bytes = await picture(page, drawing, width);
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, bytes);
      console.log(`${file}  ${width} px  ${Math.round(bytes.length / 1024)} kB`);
    }
  });
}
