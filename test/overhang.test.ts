import { expect, test } from 'vitest';
import { registerPictures } from '#catalogue/resUtils';
import { KaLevel, levelScene, picture } from '#kit';
import { overhangs } from './overhang';
import { openWith } from './plays';

const sizes = { card: [510, 590], cat: [100, 100], dog: [100, 100] } as const;
const measured = Object.entries(sizes).map(([key, size]) => [key, [`scenes/TriedLevel/${key}.png`, ...size]] as const);
registerPictures({ TriedLevel: Object.fromEntries(measured) }, {});

const scene = levelScene('', {
  card: picture('card'),
  cat: picture('cat', { x: 230 }),
  dog: picture('dog', { x: 230, y: 100 }),
  cloud: picture('cat', { x: -400 }),
});

test('tells what juts out of the card, without the transparent edge of a picture', async () => {
  const play = await openWith(KaLevel.on(scene), () => {});
  play.ready();
  // Four pixels in a row, of which the cat fills all and the dog the left two.
  const opacities = (url: string) => (url.includes('dog') ? [255, 255, 0, 0] : [255, 255, 255, 255]);
  const pixelsOf = async (url: string) => ({
    width: 4,
    height: 1,
    data: opacities(url).flatMap((opacity) => [0, 0, 0, opacity]),
  });
  expect(await overhangs(pixelsOf)).toEqual(['cat 13 over the right edge']);
});
