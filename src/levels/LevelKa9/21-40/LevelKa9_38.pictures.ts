import { animal, bubble, bush, draw, group, oval, person, placeCard, states, stroke, tree } from '#draw';

const berryBush = bush(188, { leaves: '#9DB040', fruit: 'red' }).ink();
/** A brown mouse, whose round ears pass for a cub's. */
const mouse = animal('mouse', 120, { colour: 'wood', pose: 'sit', face: 'puzzled' }).ink();

export const pictures = {
  forest: placeCard('forest', { ground: 0.45, colouring: 'autumn' }),
  tree: tree(500, { look: 'tall', leaves: 'orange' }),
  /** The honey pot, with the string that it hangs by. */
  bear_honey: group(stroke('M-28 -40L0 -80L28 -40', 4, 'tan').ink(), draw('🍯', 110)),
  bee: animal('bee', 50, { pose: 'fly' }),
  ...states({
    /** The big bear whistles as if he hid nobody. */
    bear_1: person('bear', 420, { pose: 'sit', face: 'whistle' }),
    bearGrumpy: person('bear', 420, { pose: 'sit', face: 'bored' }),
    bearWalking: person('bear', 420, { pose: 'walk', face: 'love' }),
    /** Whoever can't see can't be seen. */
    bearHides: person('bear', 420, { pose: 'coverEyes', face: 'happy' }),
    bearEating: person('bear', 420, { pose: 'sit', face: 'yum', hold: '🍯' }),
  }),
  /** "You can't find me!" */
  unseen: bubble('你找不到我！', 'left'),
  /** The bear says: "No food, no budging". */
  refusal: bubble('没吃的，\n不挪窝！', 'middle'),
  ...states({
    /** The cub. */
    bear_2: person('bear', 140, { pose: 'coverMouth', face: 'sly' }),
    cubFound: person('bear', 140, { pose: 'cheer', face: 'happy' }),
    cubSeeking: person('bear', 140, { pose: 'scratch', face: 'puzzled', look: 'left' }),
  }),
  ...states({
    bush: group(
      ...[-34, 34].map((x) =>
        group(oval(48, 48, 'wood'), oval(26, 26, 'blush'))
          .ink()
          .at(x, 52),
      ),
      berryBush,
    ),
    bushWithMouse: group(mouse.at(10, 76), berryBush),
  }),
};
