import sharp from 'sharp';
import { expect, test } from 'vitest';
import * as kit from '#draw';
import { png } from '../render';

const bothWays = (look: (state: boolean) => kit.Art) => [look(false), look(true)];
const levels = (look: (level: number) => kit.Art) => [0, 0.5, 1].map(look);
const pixels = async (art: kit.Art) =>
  sharp(await png(art, 1))
    .ensureAlpha()
    .raw()
    .toBuffer();

const looks: Record<string, kit.Art[]> = {
  ...Object.fromEntries(
    [kit.box, kit.chest, kit.cage, kit.cabinet, kit.wardrobe, kit.fridge, kit.safe, kit.bottle, kit.car].map((prop) => [
      prop.name,
      bothWays((open) => prop(200, { open })),
    ]),
  ),
  ...Object.fromEntries(
    [kit.tv, kit.bulb, kit.lamp, kit.torch, kit.lightSwitch, kit.campFire, kit.match].map((prop) => [
      prop.name,
      bothWays((on) => prop(200, { on })),
    ]),
  ),
  ...Object.fromEntries(
    [kit.glass, kit.mug, kit.bucket, kit.candle, kit.foam].map((prop) => [
      prop.name,
      levels((level) => prop(200, { level })),
    ]),
  ),
  chestFilled: [kit.chest(200, { open: true }), kit.chest(200, { open: true, content: kit.oval(80, 80, 'red') })],
  shower: ([1, 2, 3] as const).map((frame) => kit.shower(160, 190, frame)),
  ice: levels((melted) => kit.ice(200, { melted })),
  dirt: levels((level) => kit.dirt(200, 150, { level })),
  balloon: bothWays((popped) => kit.balloon(200, { popped })),
  egg: [kit.egg(200), kit.egg(200, { only: 'top' })],
  burst: ([1, 2, 3] as const).map((frame) => kit.burst(200, { frame })),
  smoke: ([1, 2, 3] as const).map((frame) => kit.smoke(200, { frame })),
  balance: [kit.balance(400, { only: 'stand' }), ...[-20, 0, 20].map((tilt) => kit.balance(400, { tilt }))],
  seesaw: [kit.seesaw(400, { only: 'stand' }), ...[-20, 0, 20].map((tilt) => kit.seesaw(400, { tilt }))],
  clock: [kit.clock(200), kit.clock(200, { only: 'hourHand' })],
  matchDigit: [1, 8].map((digit) => kit.matchDigit(80, digit)),
};

test.each(Object.entries(looks))('the looks of %s differ, but have one box', async (_, arts) => {
  const boxes = arts.map((art) =>
    Object.values(art.ink().box)
      .map((edge) => edge.toFixed(1))
      .join(),
  );
  expect(new Set(boxes).size).toBe(1);
  const pictures = await Promise.all(arts.map(pixels));
  expect(new Set(pictures.map((picture) => picture.toString('base64'))).size).toBe(arts.length);
});

test('a thing between the layers of a holder looks as it does as its content', async () => {
  const ball = kit.oval(80, 80, 'red').ink();
  const [back, front] = [kit.basket(200, { only: 'back' }), kit.basket(200, { only: 'front' })];
  const stacked = kit.group(back, ball.at(0, ball.height / 2).at(...back.spot('inside')), front);
  const [expected, actual] = await Promise.all([pixels(kit.basket(200, { content: ball })), pixels(stacked)]);
  expect(actual.length).toBe(expected.length);
  expect(actual.every((value, i) => Math.abs(value - expected[i]!) < 8)).toBe(true);
});

test('content that sticks out does not move its holder', () => {
  const tall = kit.rect(20, 400, 'red');
  expect(kit.bucket(200, { content: tall }).spots).toEqual(kit.bucket(200).spots);
});
