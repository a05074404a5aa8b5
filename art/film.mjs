// node film.mjs             every film from its drawing, into public/. Needs ffmpeg on the PATH.
// node film.mjs room fairy  only files whose name holds one of the words
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { films } from './lists/films.mjs';
import { picture, withPage } from './render.mjs';

const rate = 24, words = process.argv.slice(2);
// Colours are marked as BT.709, or the first frame would differ from the still it follows.
const colours = ['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-color_range', 'tv', ...['colorspace', 'color_primaries',
  'color_trc'].flatMap(name => [`-${name}`, 'bt709'])];
// Only a webm keeps a transparent ground.
const kinds = {
  mp4: { frame: 'frame.jpg', decoder: 'mjpeg', encoder: ['libx264', '-preset', 'veryslow', '-pix_fmt', 'yuv420p', '-movflags', '+faststart'] },
  webm: { frame: 'frame.webp', decoder: 'webp', encoder: ['libvpx-vp9', '-b:v', 0, '-pix_fmt', 'yuva420p'] },
};

async function shoot(page, { file, canvas, width, seconds, crf, draw }) {
  const out = fileURLToPath(new URL(`../public/${file}`, import.meta.url)), { frame, decoder, encoder } = kinds[file.split('.').pop()];
  const ffmpeg = spawn('ffmpeg', ['-y', '-loglevel', 'error', '-f', 'image2pipe', '-framerate', rate, '-c:v', decoder, '-i', '-', ...colours,
    '-c:v', ...encoder, '-crf', crf, out], { stdio: ['pipe', 'inherit', 'inherit'] });
  const count = rate * seconds;
  for (let i = 0; i < count; i++) ffmpeg.stdin.write(await picture(page, { file: frame, canvas, draw: () => draw(i / count, i / rate) }, width));
  ffmpeg.stdin.end();
  const [failure] = await once(ffmpeg, 'close');
  if (failure) throw new Error(`ffmpeg could not write ${file}`);
  console.log(`${out}  ${seconds} s  ${Math.round(statSync(out).size / 1024)} kB`);
}

await withPage(async page => {
  for (const film of films) if (!words.length || words.some(word => film.file.includes(word))) await shoot(page, film);
});
