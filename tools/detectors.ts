import { cpSync } from 'node:fs';

// The face and hand detectors are plain scripts that fetch their other files by name. Every web view that can show the
// app has WebAssembly's vector instructions, so the builds without them stay behind, and so does the coarser hand model.

const FILES = { face_mesh: [], hands: ['hand_landmark_full.tflite'] };
const ENDINGS = [
  '.js',
  '.binarypb',
  '_solution_packed_assets.data',
  '_solution_packed_assets_loader.js',
  '_solution_simd_wasm_bin.js',
  '_solution_simd_wasm_bin.wasm',
];

export function copyDetectors(out: string): void {
  for (const [name, models] of Object.entries(FILES))
    for (const file of [...ENDINGS.map(ending => name + ending), ...models])
      cpSync(`node_modules/@mediapipe/${name}/${file}`, `${out}/${name}/${file}`);
}
