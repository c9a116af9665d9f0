import {
  bubble,
  bust,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  placeCard,
  plate,
  rect,
  sparkles,
  states,
  stroke,
} from '#draw';

const emperor = (options: PersonOptions) => bust('emperor', 310, options);

export const pictures = {
  palace: placeCard('palace'),
  ...states({
    face: emperor({ face: 'bored' }),
    faceCross: emperor({ face: 'angry' }),
    faceSneezing: emperor({ face: 'sneeze' }),
    faceBeaming: emperor({ face: 'happy', without: ['mouth'] }),
    faceSad: emperor({ face: 'cry', without: ['mouth'] }),
  }),
  table: group(
    melt(
      rect(440, 130, 'crimson', 6).at(0, -20),
      rect(440, 12, 'gold').at(0, -62),
      rect(476, 110, 'wood', 14).at(0, 40),
    ),
    plate(180, 44).at(115, 22),
  ),
  feather: draw('🪶', 165).tint('cyan'),
  /** A slice of melon. Its corners turn up like those of a mouth. */
  smile: melt(
    fill('M-76 -30Q0 -8 76 -30C66 52 -66 52 -76 -30Z', 'green', 4),
    fill('M-68 -28Q0 -8 68 -28C56 40 -56 40 -68 -28Z', 'white'),
    fill('M-62 -27Q0 -8 62 -27C50 31 -50 31 -62 -27Z', 'rose'),
    ...[-34, -12, 12, 34].map((x) => oval(7, 11, 'ink').at(x, Math.abs(x) > 20 ? 8 : 0)),
  ),
  /** All that is left of the smile. Its corners turn down. */
  rind: melt(
    fill('M-84 34Q-66 -50 0 -50T84 34Q66 20 56 12Q40 -18 0 -18T-56 12Q-66 20 -84 34Z', 'green', 6),
    stroke('M-58 10Q-40 -24 0 -24T58 10', 9, 'white'),
  ),
  /** "I've eaten my smile!" */
  more: bubble('笑容被我吃完了！', 'top'),
  sparkles: sparkles(100),
};
