/** Which of four messages a percentage gets, the best first. */
export const matchBand = (p: number): number => [90, 70, 50].filter(least => p < least).length;
