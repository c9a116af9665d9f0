import { type AnimalOptions, animal, badge, bubble, card, draw, fill, group, panel, place, states, word } from '#draw';

/** The monkey, with the figure that it has pulled off a locker behind its back until it laughs. */
const monkey = (options: AnimalOptions) =>
  group(
    animal('monkey', 165, { pose: 'sit', ...options }).ink(),
    ...(options.face === 'whistle' || options.face === 'worry'
      ? []
      : [word('1', 90, { weight: 1, rim: 'white' }).turn(10).at(-80, -46)]),
  );

export const pictures = {
  gym: card(place('gym', 510, 590, { ground: 0.2, colouring: 'blue' })),
  box_1: panel(90, 84, 'white', 12),
  /** A note with a curled corner. */
  box_2: group(
    fill('M-46 -44H46V20L22 44H-46Z', 'yellow', 3).ink(),
    fill('M46 20L22 44L20 18Z', 'amber', 2).ink(),
    word('?', 64, { colour: 'red', weight: 1 }).at(-4, 4),
  ),
  ...states({
    monkey: monkey({ face: 'whistle' }),
    monkeyNervous: monkey({ face: 'worry' }),
    monkeyLaughing: monkey({ face: 'happy' }),
    monkeyCaught: monkey({ face: 'shy' }),
    /** With the key of its own locker. */
    monkeyLockedOut: group(
      monkey({ face: 'shock' }).ink(),
      draw('🔑', 76).ink().at(84, 30),
      badge(58, 17).at(100, -18),
    ),
  }),
  /** "Where's my 17?" */
  lost: bubble('我的17号柜呢？！', 'right'),
  giggle: bubble('嘻嘻，不对！', 'right'),
  confession: bubble('1 被我抠走啦', 'right'),
};
