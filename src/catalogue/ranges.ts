/** Expands `girl1-3` to `girl1`, `girl2`, `girl3`. Any other text gives a list of that text alone. */
export function range(text: string): string[] {
  const [, name = '', first, last] = /^(.*?)(\d+)-(\d+)$/.exec(text) ?? [];
  if (!first) return [text];
  return Array.from({ length: Number(last) - Number(first) + 1 }, (_, i) => `${name}${Number(first) + i}`);
}
