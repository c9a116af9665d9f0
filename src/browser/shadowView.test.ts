/*
 * Checks where a picture's ground shadow is drawn, by updating a view tree without rendering it
 * and reading the bounds of the shadow's graphic. Each test builds the same card and man, then
 * moves the man by hand or by a hop.
 */
import { type Container, Texture } from 'pixi.js';
import { beforeEach, expect, it, vi } from 'vitest';
import { hopBy } from '#engine/actions';
import { engine, startEngine } from '#engine/engine';
import { registerPictureSizes } from '#engine/files';
import { groundShadows, grounds } from '#engine/groundShadow';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { testPlatform } from '../../test/platform';
import { NodeView } from './nodeView';
import type { Textures } from './textures';

// PixiJS reads it while it loads, and Node.js 20 has none.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: '' }));
// Vitest would call a function returned from here as cleanup, so void drops the result.
beforeEach(() => void startEngine(testPlatform()));

const MAN = { width: 100, height: 200 };

/** A man on a card whose ground reaches up to y = -100, and the height at which his shadow is drawn. */
function manOnCard() {
  registerPictureSizes({ card: [500, 800], man: [MAN.width, MAN.height] });
  grounds.set('card', -100);
  // The oval lies at the man's feet, 100 below his middle.
  groundShadows.set('man', [[0, -MAN.height / 2, 80]]);
  const root = new Node();
  root.add(Object.assign(new Picture(), { url: 'card', width: 500, height: 800 }));
  const man = root.add(Object.assign(new Picture(), { url: 'man', ...MAN }));
  const view = new NodeView(root, { picture: () => Texture.EMPTY } as unknown as Textures);
  const heightOfShadow = () => {
    view.update({ seconds: 0, calm: true, touched: undefined, strains: new Map() });
    const shadow = (view.container.children[1] as Container).children[0]!.children[0]!;
    const { minY, maxY, isValid } = shadow.getLocalBounds();
    // A cleared graphic has no area, which counts as no shadow. The bounds' y points down, hence
    // the subtraction.
    return isValid && maxY > minY ? man.y - (minY + maxY) / 2 : undefined;
  };
  return { root, man, heightOfShadow };
}

// At -200 the feet are at -300, below the ground's top of -100 plus a margin of 12. At 150 they
// are at 50, above it, so no oval is drawn.
it.each<[string, number, number | undefined]>([
  ['on the ground', -200, -300],
  ['on the wall', 150, undefined],
])('a thing %s', (_, y, height) => {
  const { man, heightOfShadow } = manOnCard();
  man.y = y;
  expect(heightOfShadow()).toEqual(height === undefined ? undefined : expect.closeTo(height, 0));
});

it('leaves the shadow of a hopping thing on the ground', () => {
  const { root, man, heightOfShadow } = manOnCard();
  engine.swap(() => root);
  man.y = -200;
  man.run(hopBy({}, 1, { height: 80 }));
  for (let tick = 0; tick < 30; tick += 1) engine.tick();
  // Proves that he is more than 60 up, or the next check would pass without a hop.
  expect(man.y).toBeGreaterThan(-140);
  expect(heightOfShadow()).toBeCloseTo(-300, 0);
});
