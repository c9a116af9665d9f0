/** Numbers from `first` on, before `end`, for rows of like things. */
export const steps = (first: number, end: number, step = 1): number[] =>
  Array.from({ length: Math.max(0, Math.ceil((end - first) / step)) }, (_, i) => first + i * step);
