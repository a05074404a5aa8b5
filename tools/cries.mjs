// Learns by which turns of speech cries for help and everyday lines are told apart, from the lines of the tests, and
// prints how well it does on lines that it hasn't learned.
import { readFileSync, writeFileSync } from 'node:fs';
import { runnerImport } from 'vite';

const load = async file => (await runnerImport(`./public/${file}.ts`)).module;
const { likenessBy, STEPS, turnsIn } = await load('concern/cry/likeness');
const { spelt } = await load('concern/cry/spelling');

/** How closely the learned lines are followed: more, and it learns them by heart. */
const TRUST = 1.5;
/** What all lines have in common. */
const COMMON = 0.5;
const ROUNDS = 40;
const FOLDS = 4;

/** A different order for each round, but the same every time the command runs. */
function shuffle(list, round) {
  let seed = round + 1;
  for (let i = list.length - 1; i > 0; i--) {
    seed = (seed * 16807) % 2147483647;
    const other = seed % (i + 1);
    [list[i], list[other]] = [list[other], list[i]];
  }
}

/** A support vector machine by dual coordinate descent, on the turns that at least three lines share. */
function learn(lines, joined, lean) {
  const turns = lines.map(({ line }) => turnsIn(line, joined));
  const counts = new Map();
  for (const turn of turns.flat()) counts.set(turn, (counts.get(turn) ?? 0) + 1);
  const weights = new Map();
  let start = 0;
  const examples = turns.map((all, i) => {
    const known = all.filter(turn => counts.get(turn) > 2);
    return { known, share: 1 / Math.sqrt(known.length || 1), side: lines[i].cry ? 1 : -1, pull: 0 };
  });
  const soft = 1 / (2 * TRUST);
  for (let round = 0; round < ROUNDS; round++) {
    shuffle(examples, round);
    for (const example of examples) {
      const { known, share, side, pull } = example;
      const likeness = start + share * known.reduce((sum, turn) => sum + (weights.get(turn) ?? 0), 0);
      const short = 1 - side * likeness - pull * soft;
      example.pull = Math.max(0, pull + short / (1 + COMMON ** 2 + soft));
      const step = (example.pull - pull) * side;
      if (!step) continue;
      start += step * COMMON ** 2;
      for (const turn of known) weights.set(turn, (weights.get(turn) ?? 0) + step * share);
    }
  }

  const weighing = {};
  for (const [turn, exact] of [...weights].sort()) {
    const weight = Math.round(STEPS * exact);
    weighing[weight] = weighing[weight] ? `${weighing[weight]} ${turn}` : turn;
  }
  return { start: Number((start + lean).toFixed(3)), weighing };
}

// Where worries can be told from cries, it leans towards hearing: a needless help line costs little, a missed cry
// everything. English ones are harder to tell apart.
for (const [lang, joined, lean] of [
  ['ko', true, 0.15],
  ['ja', true, 0.2],
  ['en', false, 0.05],
]) {
  const told = JSON.parse(readFileSync(`tests/concern/lines/${lang}.json`, 'utf8'));
  const concerns = joined ? Object.values((await load(`lang/${lang}_concern_lines`)).CN_LINES) : [];
  const worries = [...told.worries.map(([line]) => line), ...concerns.flatMap(lines => lines.trim().split('\n'))];
  const lines = [
    ...told.cries.map(line => ({ line: spelt(line), cry: true })),
    ...[...told.harmless, ...worries].map(line => ({ line: spelt(line), cry: false })),
  ];
  const right = Array.from({ length: FOLDS }, (_, fold) => {
    const held = lines.filter((_, i) => i % FOLDS === fold);
    const likeness = likenessBy(
      learn(
        lines.filter(line => !held.includes(line)),
        joined,
        lean,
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
  const turns = learn(lines, joined, lean);
  writeFileSync(
    `public/concern/cry/data_${lang}.ts`,
    `// Made by \`npm run cries\`.
import type { Turns } from './likeness.ts';

export const TURNS: Turns = ${JSON.stringify(turns)};
`,
  );
}
