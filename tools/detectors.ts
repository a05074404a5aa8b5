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

/** A function of a library's script, whose strings hold no braces. */
function functionIn(script: string, name: string): string {
  const start = script.indexOf(`function ${name}(`);
  let [end, depth] = [script.indexOf('{', start) + 1, 1];
  for (; depth; end++) depth += { '{': 1, '}': -1 }[script[end]!] ?? 0;
  return script.slice(start, end);
}

/**
 * The face detector's script makes functions out of text, which the page's policy forbids. The newer one of the hand
 * detector doesn't, and of two functions of one name the last counts.
 */
function withoutEval(face: string): void {
  const newer = readFileSync('node_modules/@mediapipe/hands/hands_solution_simd_wasm_bin.js', 'utf8');
  const functions = ['createNamedFunction', 'craftInvokerFunction', '__emval_get_method_caller']
    .map(name => functionIn(newer, name))
    .join('')
    .replace(/\bemval_(?=lookupTypes|addMethodCaller)/g, '__emval_');
  const next = 'function __emval_incref(';
  const script = readFileSync(face, 'utf8').replace(next, () => `var emval_registeredMethods=[];${functions}${next}`);
  writeFileSync(face, `// Changed: functions are made without text.\n${script}`);
}

export function copyDetectors(out: string): void {
  for (const [name, { models, unused }] of Object.entries(DETECTORS)) {
    const [from, to] = [`node_modules/@mediapipe/${name}`, `${out}/${name}`];
    for (const file of [...ENDINGS.map(ending => name + ending), ...models]) cpSync(`${from}/${file}`, `${to}/${file}`);
    repack(`${from}/${name}_solution_packed_assets`, `${to}/${name}_solution_packed_assets`, unused);
  }
  withoutEval(`${out}/face_mesh/face_mesh_solution_simd_wasm_bin.js`);
}
