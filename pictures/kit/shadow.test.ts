import { expect, it } from 'vitest';
import { type Art, animal, box, group, pair, person, place, rect, shadowsOf, spotsOf, table } from '#draw';

const man = person('man', 300);
const cat = animal('cat', 80);
const onTable = group(table(300, 140), cat.at(0, 110));

it.each<[string, Art, number]>([
  ['a man', man, 1],
  ['a man who leans a little', man.turn(5), 1],
  ['a man who lies on his side', man.turn(90), 0],
  ['a man who sits', person('man', 300, { pose: 'seated' }), 0],
  ['his head alone', person('man', 300, { only: 'head' }), 0],
  ['a man cut off at the waist', man.crop(200, 150, 0, 75), 0],
  ['two people', pair('mum', 'dad', 300), 2],
  ['a table with a cat on it', onTable, 1],
  ['a cat in a box', box(200, { open: true, content: cat }), 1],
  ['a man in a place, which shows his shadow itself', group(place('meadow', 510, 820), man.at(0, -180)), 0],
])('%s', (_, art, count) => {
  expect(shadowsOf(art)).toHaveLength(count);
});

it('lies under the feet, wherever the drawing is moved to', () => {
  const picture = group(man.scale(0.5).at(40, 70), rect(60, 60, 'red').at(-200, 0));
  const [[x, y, width] = []] = shadowsOf(picture);
  const [feet, leftFoot, rightFoot] = ['feet', 'leftFoot', 'rightFoot'].map((spot) => spotsOf(picture)[spot]!);
  expect(Math.abs(x! - feet![0])).toBeLessThan(1);
  expect(Math.abs(y! - feet![1])).toBeLessThan(10);
  expect(width).toBeGreaterThan(rightFoot![0] - leftFoot![0]);
});
