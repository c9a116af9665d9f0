/*
 * Holds the wives' drawn pictures against their layouts in both directions: a picture that a
 * layout needs must exist, and one that no layout asks for fails too.
 */
import { expect, test } from 'vitest';
import { sizeOf } from '#draw';
import { pictures } from './pictures';
import { wifeData } from './wifeData';
import { Wife } from './wives';

test('every part of a layout has its picture, and frames of one size', () => {
  const drawn = pictures['common/GrowSystem/wife'];
  const expected = Wife.flatMap(({ id }) => {
    const [, head, headLight, footLights, animation] = wifeData.WifeDataArr[id - 1]!;
    // The body counts as the first frame, so a `frameNum` of 3 adds `2-2` and `2-3`.
    const frames = Array.from({ length: (animation?.frameNum ?? 1) - 1 }, (_, i) => `2-${i + 2}`);
    for (const frame of frames) expect(sizeOf(drawn[`wife_${id}_${frame}`]!)).toEqual(sizeOf(drawn[`wife_${id}_2`]!));
    const suffixes = [head && '1', '2', headLight && '3', ...(footLights ? ['4-1', '4-2'] : []), ...frames];
    return suffixes.filter(Boolean).map((suffix) => `wife_${id}_${suffix}`);
  });
  expect(Object.keys(drawn).sort()).toEqual(expected.sort());
});
