import { expect, test } from 'vitest';
import { type Art, frame, group, type Point, rect, spotsOf, states } from './index';

const door = rect(100, 200, 'wood').withSpots({ knob: [40, 10] });

test.each<[string, Art, Point]>([
  ['moved and scaled', door.at(10, 20).scale(2), [100, 60]],
  ['mirrored', door.flip(), [-40, 10]],
  ['turned', door.turn(90), [10, -40]],
  ['pinned', door.pin('knob', [5, 6]), [5, 6]],
  ['repainted, padded and cut', door.tint('blue').fade(0.5).pad(9).rounded(8), [40, 10]],
  ['framed in front of another', frame(400, 400, door, door.at(50, 0)), [90, 10]],
  ['framed behind a named one', frame(400, 400, door, door.at(50, 0).named('back')), [40, 10]],
])('a spot follows a drawing that is %s', (_, art, [x, y]) => {
  expect(art.spot('knob')).toEqual([expect.closeTo(x), expect.closeTo(y)]);
});

test("a picture's spots are measured from its middle, and those cut off are left out", () => {
  const wide = group(door, rect(100, 200, 'red').at(100, 0));
  expect(spotsOf(wide)).toEqual({ knob: [-10, 10] });
  expect(spotsOf(states({ door, wide }).wide)).toEqual({ knob: [40, 10] });
  expect(spotsOf(door.crop(40, 40))).toEqual({});
});

test('an unknown spot is refused with the names that there are', () => {
  expect(() => door.spot('bell')).toThrow('No spot "bell". The drawing has: knob');
});
