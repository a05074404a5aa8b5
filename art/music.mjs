// node music.mjs   the background music, played by the app's own instruments, into tools/stand-in/. Needs ffmpeg on the PATH.
import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { build } from 'vite';
import { withPage } from './render.mjs';

const path = file => fileURLToPath(new URL(file, import.meta.url));
const rate = 32_000;

// Three verses over the four chords, twelve beats to a chord. A number is a MIDI note, a dot a rest.
const verses = [
  ['.  .  78 .  81 .  76 .  .  74 .  .', '.  .  78 .  74 .  71 .  .  .  .  .', '.  .  74 .  76 .  78 .  .  83 .  .', '81 .  .  .  76 .  .  .  .  .  .  .'],
  ['.  .  81 83 86 .  81 .  78 .  .  .', '.  .  83 81 78 .  74 .  76 78 .  .', '.  .  83 .  86 .  88 .  86 83 .  .', '81 .  .  78 76 .  .  .  69 .  .  .'],
  ['.  .  78 .  81 .  86 .  .  90 .  .', '.  .  86 .  83 .  78 .  .  .  .  .', '.  .  83 .  81 78 .  .  74 .  .  .', '76 .  .  .  74 .  .  .  .  .  .  .'],
];
const broken = [[50, 57, 66], [47, 54, 62], [43, 50, 59], [45, 52, 64]];

/** Runs in the page. What rings on after the end is laid over the beginning, so the loop has no seam. */
async function play([bars, chords, sampleRate]) {
  const { CHORD_LENGTH, musBuild, musNote, musPad } = Instruments;
  const fadeIn = 3, tail = 8, length = bars.length * CHORD_LENGTH, beat = CHORD_LENGTH / 12;
  const context = new OfflineAudioContext(2, (fadeIn + length + tail) * sampleRate, sampleRate);
  const music = musBuild(context, context.destination, 0);
  for (const drone of music.endless) drone.stop(0);
  for (const [i, bar] of bars.entries()) {
    const start = fadeIn + i * CHORD_LENGTH;
    musPad(music, start);
    for (const [k, note] of bar.split(/ +/).entries()) if (Number(note)) musNote(music, start + k * beat, Number(note), 0.045, 3.4, true);
    for (const half of [0, 6]) for (const [k, note] of chords[i % 4].entries()) musNote(music, start + (half + k) * beat, note, half ? 0.03 : 0.045, 4.5);
  }
  const sound = await context.startRendering(), frames = length * sampleRate, loop = new Float32Array(frames * 2);
  for (const side of [0, 1]) sound.getChannelData(side).subarray(fadeIn * sampleRate).forEach((value, i) => { loop[i % frames * 2 + side] += value; });
  const peak = loop.reduce((most, value) => Math.max(most, Math.abs(value)), 0), reader = new FileReader();
  reader.readAsDataURL(new Blob([Int16Array.from(loop, value => value / peak * 20_000)]));
  await new Promise(done => { reader.onload = done; });
  return reader.result.split(',')[1];
}

const lib = { entry: path('../public/app/sound/compose.ts'), name: 'Instruments', formats: ['iife'] };
const [{ output: [{ code }] }] = await build({ configFile: false, publicDir: false, logLevel: 'warn', build: { write: false, lib } });
const samples = await withPage(async page => {
  await page.addScriptTag({ content: code });
  return page.evaluate(play, [verses.flat(), broken, rate]);
});
execFileSync('ffmpeg', ['-y', '-loglevel', 'error', '-f', 's16le', '-ar', rate, '-ac', 2, '-i', '-', '-c:a', 'aac', '-b:a', '48k', '-movflags', '+faststart',
  path('../tools/stand-in/cosmic.m4a')], { input: Buffer.from(samples, 'base64') });
