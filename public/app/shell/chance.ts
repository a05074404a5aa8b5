// For decoration and small talk. Whatever must be the same all day is seeded, and readings have a better source.

export const between = (least: number, most: number): number => least + Math.random() * (most - least);

export const anyOf = <T>(choices: readonly T[]): T => choices[Math.floor(Math.random() * choices.length)]!;
