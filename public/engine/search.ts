/** Index of the last of `count` rising values that is at most `x`; −1 when there is none. */
export function lastAtMost(x: number, count: number, value: (index: number) => number): number {
  let low = 0;
  let high = count;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (value(middle) <= x) low = middle + 1;
    else high = middle;
  }
  return low - 1;
}
