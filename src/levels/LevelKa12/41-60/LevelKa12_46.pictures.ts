import { bubble, card, draw, type Face, group, melt, person, poly, rect, row, shade, states, steps } from '#draw';

const HEIGHT = 330;
/** A row of cinema seats, each 165 wide. */
const seats = (count: number) =>
  group(
    ...steps(0, count).map((i) =>
      melt(rect(156, 210, 'red', 44), rect(116, 130, 'rose', 30).at(0, 20), rect(156, 60, '#C22647', 20).at(0, -90)).at(
        165 * (i - (count - 1) / 2),
        0,
      ),
    ),
  );
const gamer = (who: 'man' | 'neighbour', face: Face = 'strain') =>
  person(who, HEIGHT, { pose: 'seated', face, hold: '🎮' });
const girl = (face: Face) => person('lady', HEIGHT, { pose: 'seated', face });

export const pictures = {
  customIcon: row([person('man', 300), person('lady', 300), person('woman', 300), person('neighbour', 300)], 20),
  /** A dark cinema, with the beam of the projector. */
  cinema: card(
    group(
      shade(510, 820, '#3A2D63', '#6C4A8C'),
      poly(
        [
          [0, 430],
          [-300, -60],
          [300, -60],
        ],
        'lemon',
      )
        .plain()
        .fade(0.16),
    ).crop(510, 820),
  ),
  seat1: seats(3),
  seat2: seats(2),
  ...states({
    girl2: person('woman', HEIGHT, { pose: 'seated', face: 'bored' }),
    girl2Happy: person('woman', HEIGHT, { pose: 'seated', face: 'talk' }),
  }),
  ...states({ boy2: gamer('neighbour'), boy2Beaten: gamer('neighbour', 'shock') }),
  /** The first girl's date. */
  ...states({ couple: gamer('man'), coupleBeaten: gamer('man', 'shock') }),
  ...states({ girl1_face_1: girl('bored'), girl1_face_2: girl('happy') }),
  popcorn: draw('🍿', 170),
  /** "Crunch, crunch … Hm? Whose was that?" */
  crunching: bubble('咔嚓咔嚓……嗯？谁的？'),
  /** "Shh, I'm in the middle of a battle!" */
  playing: bubble('别吵，团战呢！'),
  /** "Nobody to chat with!" */
  lonely: bubble('没人陪我聊天！', 'middle'),
  /** "So it was YOU I've been fighting!" */
  rival: bubble('原来对手是你！', 'middle', 'lemon'),
  /** "Have you heard the latest?" and "Hahaha!" */
  bubble2: bubble('跟你说个八卦', 'right'),
  bubble1: bubble('哈哈哈哈！', 'right'),
};
