import { box, bubble, card, chilled, draw, fill, group, person, place, states } from '#draw';

const coat = { clothes: 'coat', colour: 'rose', second: 'crimson' } as const;

export const pictures = {
  park: card(place('park', 2556, 820, { colouring: 'autumn' })),
  leaves: group(draw('🍂', 84), draw('🍁', 60).at(80, 50), draw('🍂', 54).turn(60).at(-80, 60)),
  ...states({
    girl1: chilled('woman', 400, { clothes: 'jumper', colour: 'sky' }),
    girl2: person('woman', 400, { face: 'happy', ...coat }),
  }),
  box1: box(190),
  /** Its tape is coming off. */
  boxPeeling: group(box(190), fill('M-14 0Q-34 -34 4 -50L18 -40Q-8 -28 12 0Z', '#F5DFC0').at(0, 40)),
  box2: box(190, { open: true }),
  /** The coat. */
  skirt: person('woman', 400, { only: 'clothes', ...coat })
    .centre()
    .fit({ height: 190 }),
  /** "Too slow, the tape has stuck again!" */
  sticky: bubble('太慢啦，胶带又粘回去了！'),
  /** "Too heavy! Open it first." */
  heavy: bubble('太重啦！先打开它'),
  /** "And where is my luggage?" */
  lost: bubble('我的箱子落哪儿了？'),
};
