import { expect, test } from 'vitest';
import { KaLevel, label, levelScene, mask, picture, set, wait } from '#kit';
import { openWith } from '#plays';

const [small, large] = ['levelScene.plus', 'commentImage.smallbg'];
const scene = levelScene('?', {
  square: picture({ empty: null, small, large }, {}, { price: label('一二三', { maxWidth: 80, opacity: 9 }) }),
  bar: picture({ small, large }, { width: 300, fill: 'down', share: 0 }),
  lens: mask({ radius: 30 }, {}),
  canvas: mask({ inverted: true }, {}),
});
const TestLevel = KaLevel.on(scene);

async function opened() {
  const play = (await openWith(TestLevel, () => {})).ready();
  const { square, price, bar, lens, canvas } = play.component as unknown as InstanceType<typeof TestLevel>;
  return { play, square, price, bar, lens, canvas };
}

test('a look without a picture shows nothing, but has a size to touch', async () => {
  const { play, square, bar } = await opened();
  expect([square.url, square.height]).toEqual([undefined, bar.height]);
  square.flip(['small', 'empty'], { fps: 1 });
  expect(square.url).toBe(bar.url);
  play.wait(1.5);
  expect(square.url).toBeUndefined();
  expect(play.platform.logged.filter(({ level }) => level === 'error')).toEqual([]);
});

test('a new look ends a flip-book', async () => {
  const { play, square } = await opened();
  square.flip(['small'], { times: Infinity });
  square.picture = 'empty';
  play.wait(0.5);
  expect(square.url).toBeUndefined();
});

test('the name of a look is a step, and no other name is; changes that come first happen at once', async () => {
  const { play, square } = await opened();
  square.runAs('ending', 'small', set({ x: 7 }), wait(0.5), 'large', set({ life: 'float', z: 1 }));
  expect(square).toMatchObject({ picture: 'small', x: 7 });
  play.wait(0.4);
  expect(square).toMatchObject({ picture: 'small', life: undefined });
  play.wait(0.2);
  expect(square).toMatchObject({ picture: 'large', life: 'float', z: 1 });
  // @ts-expect-error A misspelt look.
  square.run(wait(9), 'lage');
});

test("a picture's given width and direction of filling outlast its changes", async () => {
  const { bar } = await opened();
  const { height } = bar;
  bar.picture = 'large';
  bar.share += 0.4;
  expect([bar.width, bar.height > height, bar.fill]).toEqual([300, true, { axis: 'y', from: 1, share: -0.4 }]);
  bar.share += 0.9;
  expect(bar.share).toBe(1);
});

test('a mask starts round or empty', async () => {
  const { lens, canvas } = await opened();
  expect([lens.shapes, canvas.shapes, canvas.inverted]).toEqual([[{ circle: { x: 0, y: 0 }, radius: 30 }], [], true]);
});

test('a copy looks like its original, and then goes its own way', async () => {
  const { square, price } = await opened();
  square.picture = 'small';
  square.on('end', () => {});
  const copy = square.copy();
  expect(copy).toMatchObject({ picture: 'small', url: square.url, parent: undefined, hasTouchListeners: false });
  expect(copy.child('price')).toMatchObject({ lines: price.lines, height: price.height, opacity: 9 });
  copy.picture = 'large';
  expect([square.picture, copy.width > square.width, price.parent]).toEqual(['small', true, square]);
});
