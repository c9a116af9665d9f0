import { expect, test } from 'vitest';
import { spotsOf } from '../art';
import { svgDocument } from '../svg';
import { type AnimalKind, animal, species } from './animal';
import type { AnimalOptions } from './species';

const kinds = Object.keys(species) as AnimalKind[];

test.each(kinds)('the %s has its spots inside its picture and stays on the ground, in every pose', (kind) => {
  for (const pose of ['stand', ...species[kind].poses] as const) {
    const art = animal(kind, 200, { pose });
    const spots = expect.arrayContaining(['head', 'eyes', 'mouth', 'back', 'tail', 'feet']);
    expect(Object.keys(spotsOf(art)), pose).toEqual(spots);
    if (!['jump', 'fly', 'fly2'].includes(pose)) expect(Math.abs(art.box.bottom + 100), pose).toBeLessThan(5);
  }
});

test.each(kinds)('the %s shows a mood and a blink', (kind) => {
  const looks: AnimalOptions[] = [{}, { face: 'sad' }, { face: 'angry' }, { blink: true }];
  expect(new Set(looks.map((options) => svgDocument(animal(kind, 200, options), 1))).size).toBe(looks.length);
});

test('a longer neck lifts the head and leaves the body where it is', () => {
  const [usual, long] = [animal('giraffe', 400), animal('giraffe', 400, { neck: 2 })];
  expect(long.spot('back')).toEqual(usual.spot('back'));
  expect(long.spot('head')[1]).toBeGreaterThan(usual.spot('head')[1] + 50);
});

test('a pose that the kind lacks is refused with those that it has', () => {
  expect(() => animal('frog', 100, { pose: 'fly' })).toThrow('The frog has no pose "fly". It has: stand, jump');
});
