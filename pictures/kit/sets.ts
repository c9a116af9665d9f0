// The shapes of the two drawing sets. Each set is megabytes of JSON, so it is read only when a picture needs it.
import { createRequire } from 'node:module';
import type { SetDrawing, SetSketch } from './content';
import { hex } from './palette';

const require = createRequire(import.meta.url);
type IconSet = { icons: Record<string, { body: string }> };

/** The markup of a drawing of the coloured set, with the recipe's changes. */
export function drawingMarkup({ name, without, swap }: SetDrawing): string {
  const { icons } = require('@iconify-json/fluent-emoji-flat/icons.json') as IconSet;
  // People and hands come in several skin tones; the light one matches the cast.
  const { body } = icons[`${name}-light`] ?? icons[name]!;
  let index = 0;
  const kept = body.replace(/<(path|circle|ellipse|rect)\b[^>]*\/>/g, (shape) =>
    without.includes(index++) ? '' : shape,
  );
  return Object.entries(swap).reduce((markup, [from, to]) => markup.replaceAll(from.toLowerCase(), hex(to)), kept);
}

/** The markup of a drawing of the one-colour set. Its shapes inherit their fill. */
export function sketchMarkup({ name }: SetSketch): string {
  const { icons } = require('@iconify-json/game-icons/icons.json') as IconSet;
  return icons[name]!.body.replaceAll(' fill="currentColor"', '');
}
