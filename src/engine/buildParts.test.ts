import { expect, it } from 'vitest';
import { area, KaLevel, layer, levelScene } from '#kit';
import { openWith } from '#plays';
import type { Scene } from './scene';

const spot = area({ width: 80, height: 80 });
const withPart = (name: string): Scene => levelScene('1', { [name]: spot });

/** Opens a level on the scene, past the compiler's own check, and waits for it as a play does. */
async function play(scene: Scene): Promise<void> {
  abstract class Own extends KaLevel {
    static override readonly scene = scene;
    score = 0;
    chosen: string | undefined;
    private readonly secret = 7;
    get total(): number {
      throw new Error(`The getter was called: ${this.secret}`);
    }
  }
  (await openWith(Own, () => {})).ready();
}

const members = {
  'a method': 'right',
  'a protected method': 'playIfAny',
  'a field': 'gameOver',
  'a protected field': 'manners',
  'a getter': 'alive',
  "the level's own field": 'score',
  "the level's own undefined field": 'chosen',
  "the level's own private field": 'secret',
  "the level's own getter": 'total',
  'the node': 'node',
  'the kind': 'kind',
  'the background': 'background',
  'a hook of components': 'update',
  'a hook for pictures': 'onStart',
  'the hook of levels': 'openTouch',
};

it.each<readonly [string, Scene, string]>([
  ...Object.entries(members).map(
    ([what, name]) => [what, withPart(name), `The part "${name}" is named like a member of TriedLevel`] as const,
  ),
  ['a member, inside another part', levelScene('1', { box: layer({ win: spot }) }), 'The part "win" is named like'],
  [
    'another part',
    levelScene('1', { hat: spot, box: layer({ hat: spot }) }),
    'Two parts of TriedLevel are named "hat"',
  ],
  ['a word of the question', levelScene({ hat: '1' }, { hat: spot }), 'Two parts of TriedLevel are named "hat"'],
])('refuses a part that is named like %s', async (_, scene, message) => {
  await expect(play(scene)).rejects.toThrow(message);
});

// The compiler refuses the members of the base class at the call; `npm run check` runs these lines.
// @ts-expect-error a public member
KaLevel.on(levelScene('1', { right: spot }));
// @ts-expect-error a protected member, inside another part
KaLevel.on(levelScene('1', { box: layer({ manners: spot }) }));
// @ts-expect-error an optional hook
KaLevel.on(levelScene('1', { update: spot }));
