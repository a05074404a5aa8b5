// Learns by which turns of speech cries for help and everyday lines are told apart, from the lines of the tests, and
// prints how well it does on lines that it hasn't learned.
import { readFileSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';

const load = async file => (await runnerImport(`./public/concern/cry/${file}.ts`)).module;
const { likenessBy, turnsIn } = await load('likeness');
const { spelt } = await load('spelling');

/** How closely the learned lines are followed: more, and it learns them by heart. */
const TRUST = 4;
/** What all lines have in common. */
const COMMON = 0.3;
const FOLDS = 5;

/** Solves a symmetric, positive system by Cholesky's method. */
function solve(matrix, values) {
  const size = values.length;
  const lower = matrix.map(row => Float64Array.from(row));
  const result = Float64Array.from(values);
  for (let i = 0; i < size; i++) {
    for (let j = 0; j <= i; j++) {
      let rest = lower[i][j];
      for (let k = 0; k < j; k++) rest -= lower[i][k] * lower[j][k];
      lower[i][j] = i === j ? Math.sqrt(rest) : rest / lower[j][j];
    }
  }
  for (let i = 0; i < size; i++) {
    for (let k = 0; k < i; k++) result[i] -= lower[i][k] * result[k];
    result[i] /= lower[i][i];
  }
  for (let i = size - 1; i >= 0; i--) {
    for (let k = i + 1; k < size; k++) result[i] -= lower[k][i] * result[k];
    result[i] /= lower[i][i];
  }
  return result;
}

/** Ridge regression on the turns that at least two lines share. */
function learn(lines, joined) {
  const turns = lines.map(({ line }) => turnsIn(line, joined));
  const counts = new Map();
  for (const turn of turns.flat()) counts.set(turn, (counts.get(turn) ?? 0) + 1);
  const known = turns.map(all => new Set(all.filter(turn => counts.get(turn) > 1)));
  const share = known.map(({ size }) => 1 / Math.sqrt(size || 1));

  const cries = lines.filter(({ cry }) => cry).length;
  const weightOf = ({ cry }) => (cry ? 1 : cries / (lines.length - cries));
  const alike = known.map((mine, i) =>
    known.map((others, j) => {
      let shared = 0;
      for (const turn of mine) if (others.has(turn)) shared++;
      return shared * share[i] * share[j] + COMMON + (i === j ? 1 / (TRUST * weightOf(lines[i])) : 0);
    }),
  );
  const pull = solve(
    alike,
    lines.map(({ cry }) => (cry ? 1 : -1)),
  );

  const weights = new Map();
  known.forEach((mine, i) => {
    for (const turn of mine) weights.set(turn, (weights.get(turn) ?? 0) + pull[i] * share[i]);
  });
  const weighing = {};
  for (const [turn, exact] of [...weights].sort()) {
    const weight = Math.round(100 * exact);
    weighing[weight] = weighing[weight] ? `${weighing[weight]} ${turn}` : turn;
  }
  return { start: Number((COMMON * pull.reduce((sum, one) => sum + one, 0)).toFixed(3)), weighing };
}

for (const [lang, joined] of [
  ['ko', true],
  ['ja', true],
  ['en', false],
]) {
  const told = JSON.parse(readFileSync(`tests/concern/lines/${lang}.json`, 'utf8'));
  const lines = [
    ...told.cries.map(line => ({ line: spelt(line), cry: true })),
    ...[...told.harmless, ...told.worries.map(([line]) => line)].map(line => ({ line: spelt(line), cry: false })),
  ];
  const right = Array.from({ length: FOLDS }, (_, fold) => {
    const held = lines.filter((_, i) => i % FOLDS === fold);
    const likeness = likenessBy(
      learn(
        lines.filter(line => !held.includes(line)),
        joined,
      ),
      joined,
    );
    return held.map(({ line, cry }) => ({ cry, right: likeness(line) > 0 === cry }));
  }).flat();
  const percent = cry => {
    const some = right.filter(one => one.cry === cry);
    return Math.round((100 * some.filter(one => one.right).length) / some.length);
  };
  console.log(`${lang}: ${percent(true)} % of new cries, and ${percent(false)} % of other new lines are told rightly`);
  const turns = learn(lines, joined);
  writeFileSync(
    `public/concern/cry/data_${lang}.ts`,
    `// Made by \`npm run cries\`.
import type { Turns } from './likeness.ts';

export const TURNS: Turns = ${JSON.stringify(turns)};
`,
  );
}
