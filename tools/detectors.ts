import { cpSync, readFileSync, writeFileSync } from 'node:fs';

// The face and hand detectors are plain scripts that fetch their other files by name. Every web view that can show the
// app has WebAssembly's vector instructions, so the builds without them stay behind, and so do the coarser models,
// which the options in app/reading/detector.ts never choose.

const DETECTORS = {
  face_mesh: { models: [], unused: 'face_landmark.tflite' },
  hands: { models: ['hand_landmark_full.tflite'], unused: 'palm_detection_lite.tflite' },
};
const ENDINGS = ['.js', '.binarypb', '_solution_simd_wasm_bin.js', '_solution_simd_wasm_bin.wasm'];

/** The loader of a pack ends on this call, which tells where in the pack each file lies. */
const CONTENTS = /(?<=loadPackage\()\{.*\}(?=\);)/;

interface Contents {
  files: { filename: string; start: number; end: number }[];
}

/** Copies a pack of models and its loader, less one model. */
function repack(from: string, to: string, unused: string): void {
  const [pack, loader] = [readFileSync(`${from}.data`), readFileSync(`${from}_loader.js`, 'utf8')];
  const contents: Contents = JSON.parse(loader.match(CONTENTS)![0]);
  const kept = contents.files.filter(({ filename }) => !filename.endsWith(`/${unused}`));
  let size = 0;
  const files = kept.map(file => {
    const start = size;
    size += file.end - file.start;
    return { ...file, start, end: size };
  });
  const shortened = loader.replace(CONTENTS, () => JSON.stringify({ ...contents, files, remote_package_size: size }));
  writeFileSync(`${to}.data`, Buffer.concat(kept.map(({ start, end }) => pack.subarray(start, end))));
  writeFileSync(`${to}_loader.js`, `// Changed: ${unused} is left out of the pack.\n${shortened}`);
}

export function copyDetectors(out: string): void {
  for (const [name, { models, unused }] of Object.entries(DETECTORS)) {
    const [from, to] = [`node_modules/@mediapipe/${name}`, `${out}/${name}`];
    for (const file of [...ENDINGS.map(ending => name + ending), ...models]) cpSync(`${from}/${file}`, `${to}/${file}`);
    repack(`${from}/${name}_solution_packed_assets`, `${to}/${name}_solution_packed_assets`, unused);
  }
}
