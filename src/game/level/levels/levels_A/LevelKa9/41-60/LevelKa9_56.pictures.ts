import { bird, bubble, button, card, draw, frame, group, line, oval, place, ring, states, word } from '#draw';

/** The crow, with a beak that is hard to overlook. */
const crow = (calls: boolean) => bird(330, { colour: '#4B4760', belly: '#726D8C', beakSize: [1.9, 1.9], calls });

export const pictures = {
  sky: card(
    frame(
      510,
      590,
      place('hills', 510, 590, 0.2),
      line(
        [
          [-260, -215],
          [-60, -235],
          [150, -205],
          [270, -170],
        ],
        30,
        'bark',
        { curve: true },
      ),
      draw('🌿', 96).at(196, -146),
    ),
  ),
  ...states({ bird: crow(true), crowSilenced: crow(false) }),
  // "You're sure to get it wrong!", and then only "Mmph".
  ...states({ speechTaunting: bubble(word('你肯定会答错！', 36)), speechMuffled: bubble(word('唔唔唔……', 36)) }),
  /** The plaster for the beak, which says "Shh". */
  circle: group(
    oval(136, 122, 'pink'),
    ring(118, 104, 4, 'white'),
    word('嘘', 66, { colour: 'white', weight: 1 }),
  ).turn(-8),
  button: button(236, 90, 'amber'),
};
