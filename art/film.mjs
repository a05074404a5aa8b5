// node film.mjs: the opening film from its drawing, into public/. Needs ffmpeg on the PATH.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';
import { scene } from './drawings/intro.mjs';
import { picture, withPage } from './render.mjs';

const rate = 24, seconds = 3.5, out = fileURLToPath(new URL('../public/img/intro/velmo.mp4', import.meta.url));
// Colours are marked as BT.709, or the first frame would differ from the still it follows.
const colours = ['-vf', 'scale=out_color_matrix=bt709:out_range=tv', '-color_range', 'tv', ...['colorspace', 'color_primaries',
  'color_trc'].flatMap(name => [`-${name}`, 'bt709'])];

await withPage(async page => {
  const ffmpeg = spawn('ffmpeg', ['-y', '-loglevel', 'error', '-f', 'image2pipe', '-framerate', rate, '-c:v', 'mjpeg', '-i', '-', ...colours,
    '-c:v', 'libx264', '-preset', 'veryslow', '-crf', 22, '-pix_fmt', 'yuv420p', '-movflags', '+faststart', out], { stdio: ['pipe', 'inherit', 'inherit'] });
  for (let frame = 0; frame < rate * seconds; frame++) {
    ffmpeg.stdin.write(await picture(page, { file: 'frame.jpg', canvas: [540, 960], draw: () => scene(frame / rate) }, 1080));
  }
  ffmpeg.stdin.end();
  await once(ffmpeg, 'close');
});
