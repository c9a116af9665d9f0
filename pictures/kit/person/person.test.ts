import sharp from 'sharp';
import { expect, test } from 'vitest';
import { type Art, type Point, type Pose, pair, person } from '../index';
import { channelsOf } from '../palette';
import { png } from '../render';

/** The red, green and blue that are painted at a point of a drawing. */
async function colourAt(art: Art, [x, y]: Point): Promise<number[]> {
  const file = await png(art.plain().crop(2, 2, x, y), 1);
  return [...(await sharp(file).raw().toBuffer()).subarray(0, 3)];
}

const poses: Pose[] = ['stand', 'dance', 'seated', 'sideRun', 'lie', 'swim'];

test.each(poses)('in the pose %s, spots lie on what they name', async (pose) => {
  const man = person('man', 600, { pose, face: 'shock', clothes: 'spacesuit' }).flip();
  expect(await colourAt(man, man.spot('mouth'))).toEqual(channelsOf('#8E2340'));
  expect(await colourAt(man, man.spot('leftEye'))).toEqual(channelsOf('ink'));
  // A spacesuit's gloves and boots are orange.
  expect(await colourAt(man, man.spot('leftHand'))).toEqual(channelsOf('orange'));
  expect(await colourAt(man, man.spot('leftFoot'))).toEqual(channelsOf('orange'));
});

test.each(poses)('in the pose %s, a hand reaches the given point', (pose) => {
  const hand = person('girl', 300, { pose, reach: { right: [90, 20] } }).spot('rightHand');
  expect(hand).toEqual([expect.closeTo(90), expect.closeTo(20)]);
});

test.each<Pose>(['stand', 'wide', 'sit', 'seated', 'kneel', 'sideWalk'])(
  'in the pose %s, a figure rests on the ground',
  (pose) => {
    expect(person('woman', 300, { pose }).box.bottom).toBeCloseTo(-150);
  },
);

test('a loose part lies where it does on the whole figure', () => {
  const whole = person('man', 300, { pose: 'seated' });
  expect(person('man', 300, { pose: 'seated', only: 'hair' }).box.top).toBeCloseTo(whole.box.top);
});

test.each(['kiss', 'armInArm'] as const)('a pair in the pose %s refuses a child', (pose) => {
  expect(() => pair('man', 'girl', 300, { pose })).toThrow('for grown-ups');
});
