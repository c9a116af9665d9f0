import {
  type Art,
  bubble,
  type Colour,
  card,
  draw,
  type Face,
  frame,
  group,
  line,
  oval,
  pair,
  person,
  place,
  rect,
  row,
  smoke,
  sparkles,
  states,
  steps,
  sweat,
  wateringCan,
  window,
} from '#draw';

/** A burst of rays in the sky. */
const firework = (radius: number, colours: readonly [Colour, Colour]) =>
  frame(
    270,
    270,
    ...steps(0, 360, 30).map((angle, i) =>
      group(
        line(
          [
            [0, radius * 0.35],
            [0, radius * 0.8],
          ],
          9,
          colours[i % 2]!,
        ),
        oval(16, 16, colours[(i + 1) % 2]!).at(0, radius),
      )
        .plain()
        .turn(angle),
    ),
  );
/** The man down to his belt: the balcony hides the rest. */
const man = (face: Face, can: Art) =>
  group(
    person('uncle', 380, { clothes: 'pyjamas', extra: ['darkEyes'], face, pose: 'give' })
      .ink()
      .crop(260, 210, 0, 95)
      .at(0, -95),
    can,
  );
/** Water that falls from the can into the street. */
const water = group(...steps(0, 9).map((i) => sweat(34).at(i % 2 ? 10 : -10, -38 * i)));
const couple = (face: Face) => pair('neighbour', 'woman', 290, { left: { face }, right: { face } });

export const pictures = {
  customIcon: row([person('uncle', 300, { clothes: 'pyjamas' }), person('neighbour', 300), person('woman', 300)], 40),
  /** A street at night, with the house of the man who can't sleep on the left. */
  street: card(
    group(
      place('street', 510, 820, { ground: 0.3, colouring: 'night' }),
      rect(230, 640, '#8C7BB8').plain().at(-150, 90),
      window(150, 260, 'lemon').at(-150, 150),
    ).crop(510, 820),
  ),
  balcony: group(
    rect(200, 100, '#B9AEDD'),
    rect(212, 18, 'silver', 8).at(0, 52),
    ...steps(-80, 81, 40).map((x) => rect(12, 100, 'silver', 4).at(x, 0)),
    rect(216, 26, 'stone', 6).at(0, -56),
    draw('🪴', 80).at(-70, 96),
  ),
  firework_1: firework(75, ['yellow', 'rose']),
  firework_2: firework(112, ['rose', 'yellow']),
  ...states({
    man_stand: man('yawn', wateringCan(130).at(90, -25)),
    man_pee: man('smug', group(water.at(135, -85), wateringCan(130).turn(50).at(90, -15))),
  }),
  ...states({
    firecrackers: group(draw('🧨', 96), sparkles(90).at(40, 70)),
    firecrackersSoaked: group(draw('🧨', 96).grey(), smoke(80).at(20, 80)),
  }),
  ...states({ couple: couple('wow'), couple_expression: couple('shock') }),
  /** "Another one!" */
  again: bubble('再放一个！', 'middle'),
};
