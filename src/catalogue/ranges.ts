/** `girl1-3` → girl1, girl2, girl3; anything else stands for itself. */
export function range(text: string): string[] {
  const [, name = '', first, last] = /^(.*?)(\d+)-(\d+)$/.exec(text) ?? [];
  if (!first) return [text];
  return Array.from({ length: Number(last) - Number(first) + 1 }, (_, i) => `${name}${Number(first) + i}`);
}
