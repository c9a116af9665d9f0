import sharp from 'sharp';
import { expect, test } from 'vitest';
import { type Art, animal, draw, flower, line, person, sketch, word } from './index';
import { cast, type Who } from './person/cast';
import { poses } from './person/poses';
import { png } from './render';

const margin = 20;

/** How far inside its box the painted part begins, on each side; negative where it is cut off. */
async function gaps(art: Art): Promise<number[]> {
  const inked = art.ink().centre();
  const [width, height] = [Math.ceil(inked.width / 2) * 2, Math.ceil(inked.height / 2) * 2];
  const room = { left: -width / 2, right: width / 2, bottom: -height / 2, top: height / 2 };
  const file = await png(inked.boxed(room).pad(margin), 1);
  const { info } = await sharp(file).trim({ threshold: 40 }).toBuffer({ resolveWithObject: true });
  const [left, top] = [-info.trimOffsetLeft! - margin, -info.trimOffsetTop! - margin];
  return [left, top, width - left - info.width, height - top - info.height];
}

const things: Record<string, Art> = {
  ...Object.fromEntries((Object.keys(cast) as Who[]).map((who) => [who, person(who, 240)])),
  ...Object.fromEntries(
    (Object.keys(poses) as (keyof typeof poses)[]).map((pose) => [pose, person('emperor', 240, { pose })]),
  ),
  'only a head': person('man', 240, { only: 'head' }),
  'a large hat': person('boy', 240, { hat: '🎩', hold: '🌹', pose: 'give' }),
  'a bird': animal('crow', 240, { pose: 'fly' }),
  'a wilted flower': flower(240, 'red', { mood: 'wilts' }),
  drawing: draw('🚗', 150).flip(),
  'turned drawing': draw('🔑', 80).turn(40),
  sketch: sketch('sofa', 240),
  'bent line': line(
    [
      [-50, 20],
      [0, -40],
      [50, 20],
    ],
    15,
    'ink',
    { curve: true },
  ),
  writing: word('汽车', 80),
};

test.concurrent.each(Object.entries(things))('%s fills its box', async (_, art) => {
  const inside = await gaps(art);
  expect(Math.min(...inside)).toBeGreaterThanOrEqual(0);
  expect(Math.max(...inside)).toBeLessThanOrEqual(6);
});
