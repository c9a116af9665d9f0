/** The numbers from `first` up to, but not including, `end`: `steps(0, 10, 4)` is `[0, 4, 8]`. */
export const steps = (first: number, end: number, step = 1): number[] =>
  Array.from({ length: Math.max(0, Math.ceil((end - first) / step)) }, (_, i) => first + i * step);
