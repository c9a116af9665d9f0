import {
  animal,
  bubble,
  type Face,
  fill,
  group,
  numbered,
  oval,
  type Pose,
  person,
  placeCard,
  shower,
  states,
  umbrella,
} from '#draw';

const cap = group(
  fill('M-90 0C-94 -104 94 -104 90 0Q0 -36 -90 0Z', 'cyan').ink(),
  ...[
    [-40, 34],
    [0, 54],
    [42, 34],
  ].map(([x, y]) => oval(18, 18, 'white').plain().at(x!, y!)),
);

/** An actress who wears a bathing cap under her wig. */
function actress(face: Face, pose: Pose) {
  const figure = person('auntie', 500, {
    face,
    pose,
    without: ['hair', 'backHair'],
    clothes: 'coat',
    colour: 'yellow',
    second: 'purple',
  });
  const [x, y] = figure.spot('eyes');
  return group(figure.ink(), cap.at(x, y + 34));
}

export const pictures = {
  street: placeCard('street', { ground: 0.4, colouring: 'evening' }),
  ...numbered(
    'rain',
    ([1, 2, 3] as const).map((frame) => shower(500, 800, frame)),
    1,
  ),
  ...states({
    girl: actress('worry', 'stand'),
    girlPouting: actress('pout', 'hips'),
    girlProud: actress('happy', 'wave'),
  }),
  hair: person('auntie', 500, { only: 'hair' }),
  ...states({
    frog: animal('frog', 100, { face: 'happy' }),
    frogLeaping: animal('frog', 100, { face: 'happy', pose: 'jump' }),
    /** Her curls suit him, and a lotus leaf keeps them dry. */
    frogWigged: group(
      person('auntie', 330, { only: 'hair' }).centre().at(0, 78).ink(),
      animal('frog', 120, { face: 'smug' }).ink().at(0, 10),
      person('auntie', 330, { only: 'hair' }).centre().at(0, 78),
      umbrella(190, 230, { colour: 'green' }).at(58, 92).ink(),
    ),
  }),
  /** "It's raining everywhere!" */
  everywhere: bubble('走到哪儿都在下！', 'right'),
  /** "It's still on me, getting wet!" */
  stillOn: bubble('还在我身上淋着呢！', 'right'),
  /** "It's only a wig!" */
  secret: bubble('嘿嘿，是假发！', 'right'),
};
