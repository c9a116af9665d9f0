// Draws the drawing kit on one sheet, look/gallery.png. The fewer drawings are asked for, the larger they are:
//   npm run gallery                          all of it
//   npm run gallery -- animals               a theme: places, people, moods, costumes, animals, props or screens
//   npm run gallery -- door window forest    by functions of the kit, or by captions of the sheet
//   npm run gallery -- ranks                 what the hero gains, in its order; also houses and wives
import { gallery } from '../pictures/gallery';
import { growth } from '../pictures/gallery/growth';
import { writeSheet } from '../pictures/sheet';

const asked = process.argv.slice(2).map((word) => word.toLowerCase());
const isAsked = (name: string) =>
  name
    .toLowerCase()
    .split(/\W+/)
    .some((word) => asked.includes(word));

const shown = asked.some((name) => Object.hasOwn(growth, name)) ? growth : gallery;
const pictures = Object.entries(shown).flatMap(([theme, exhibits]) =>
  exhibits.flatMap(({ call, samples }) => {
    const whole = asked.length === 0 || isAsked(theme) || isAsked(call.split('(')[0]!);
    return Object.entries(samples()).filter(([caption]) => whole || isAsked(caption));
  }),
);
if (pictures.length === 0) {
  console.error(`Nothing has such a name. The themes are ${Object.keys({ ...gallery, ...growth }).join(', ')}.`);
  process.exit(1);
}
const cell = pictures.length <= 16 ? 384 : pictures.length <= 42 ? 256 : pictures.length <= 72 ? 192 : 128;
await writeSheet('gallery.png', pictures, cell);
