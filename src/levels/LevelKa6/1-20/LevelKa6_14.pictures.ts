import {
  animal,
  bubble,
  cardLayer,
  draw,
  type Face,
  fill,
  group,
  placeCard,
  rect,
  shade,
  states,
  stroke,
  water,
} from '#draw';

const angler = (face: Face) => {
  const cat = animal('cat', 175, { pose: 'sit', face }).flip();
  return group(
    stroke('M30 30L205 -110', 9, 'wood').ink(),
    stroke('M205 -110V290', 4, 'ink').plain(),
    stroke('M205 286V306A14 14 0 0 1 178 306', 7, 'silver').ink(),
    cat.ink(),
  );
};
const fish = (face: Face, colour: 'orange' | 'pink' | 'cyan') => animal('fish', 96, { face, colour });

/** What the water hides: the sandy bed, with lost things. */
const bed = group(
  shade(510, 320, 'sand', 'sandDeep').plain(),
  draw('👢', 80).turn(-70).at(-30, -95).ink(),
  draw('⭐', 60).turn(20).at(-205, -110).ink(),
  draw('🐚', 60).at(205, -115).ink(),
);

export const pictures = {
  shore: placeCard('hills', { ground: 0.56, colouring: 'morning' }, bed.at(0, -250)),
  mountain: cardLayer(
    group(
      fill('M-150 330Q-128 -60 -70 -150Q-10 -186 60 -150Q108 -30 170 330Z', '#A9A3B5', 20),
      fill('M-70 -150Q-10 -186 60 -150Q40 -118 10 -128Q-20 -104 -44 -126Q-60 -120 -70 -150Z', 'lime', 6),
      stroke('M-60 -20L-30 20L-50 70M50 -40L70 10M10 140L40 190L20 230', 7, '#8F889E'),
    )
      .ink()
      .at(-130, -110),
  ),
  ...states({ cat: angler('bored'), catDelighted: angler('yum') }),
  ...states({ fish1: fish('smug', 'pink'), fish1Ashore: fish('dizzy', 'pink') }),
  ...states({ fish2: fish('whistle', 'orange'), fish2Ashore: fish('worry', 'orange') }),
  ...states({ fish3: fish('sly', 'cyan'), fish3Ashore: fish('shock', 'cyan') }),
  water: cardLayer(
    group(water(502, 330), rect(502, 10, 'white', 5).at(0, 162))
      .plain()
      .fade(0.72)
      .at(0, -242),
  ),
  /** "We won't bite!" */
  refusal: bubble('就不咬，就不咬～', 'middle'),
  /** "So slow: the water has come back." */
  tooSlow: bubble('慢吞吞的，水又流回来喽', 'middle'),
  /** "All right, I'll bite!" */
  surrender: bubble('我咬！我咬还不行吗', 'middle'),
};
