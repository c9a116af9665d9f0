import {
  basket,
  cardShade,
  draw,
  type Face,
  frame,
  group,
  moon,
  musicNotes,
  oval,
  type PersonOptions,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stroke,
  window,
  zzz,
} from '#draw';

const baby = (face: Face, pose: Pose, options: PersonOptions = {}) =>
  frame(440, 440, person('baby', 400, { face, pose, ...options }));
const bottle = draw('🍼', 110);
/** Headphones whose cups lie on the baby's ears. */
const headset = group(
  stroke('M-104 64V20A104 122 0 0 1 104 20V64', 22, 'grey'),
  ...[-1, 1].map((side) =>
    group(rect(26, 92, 'stone', 12).at(side * 92, -66), rect(34, 76, 'red', 16).at(side * 112, -66)),
  ),
);

const cat = (options: PersonOptions) => person('cat', 240, options);
/** The cat with the headphones on its head. */
function dancer(pose: Pose, side: 1 | -1) {
  const dancing = cat({ face: 'happy', pose, tilt: 8 * side });
  const [x, y] = dancing.spot('head');
  return group(
    dancing.ink(),
    headset
      .scale(0.54)
      .ink()
      .turn(8 * side)
      .at(x, y + 14),
  );
}

const cradle = { handle: false, colour: 'sky' } as const;

export const pictures = {
  /** A dark bedroom, with the moon in the window. */
  bedroom: group(
    placeCard('room', { colouring: 'lilac' }, oval(440, 90, 'pink').plain().at(0, -330)),
    cardShade('night', 0.42),
    window(
      190,
      190,
      group(
        rect(190, 190, 'night').plain(),
        moon(70).at(34, 38),
        draw('⭐', 22).at(-46, 54),
        draw('⭐', 16).at(-62, -34),
      ),
    ).at(-130, 250),
  ),
  /** The cradle behind the baby. */
  fetal: basket(400, { ...cradle, only: 'back' }),
  cradleFront: basket(400, { ...cradle, only: 'front' }),
  /** The music shakes the air. */
  Jitter_line: group(
    ...[-1, 1].flatMap((side) =>
      [0, 1, 2].map((i) =>
        stroke(`M0 ${-34 - 14 * i}Q${side * 22} 0 0 ${34 + 14 * i}`, 9, 'rose')
          .at(side * (130 + 24 * i), 0)
          .plain(),
      ),
    ),
  ),
  baby_1: baby('happy', 'cheer'),
  baby_2: baby('wow', 'lift'),
  baby_3: baby('sleep', 'bow'),
  /** It shakes its bottle to the beat. */
  baby_4: baby('happy', 'lift', { hold: bottle.turn(-25) }),
  baby_5: baby('wow', 'cheer', { hold: bottle.turn(25) }),
  milk: bottle,
  babyYawning: baby('yawn', 'lift'),
  headset,
  ...states({
    cat: cat({ face: 'strain', pose: 'coverEars' }),
    catDancing: dancer('dance', 1),
    catDancing2: dancer('pump', -1),
  }),
  film_1: frame(260, 130, musicNotes(110, { count: 4 }).centre()),
  film_2: frame(260, 130, musicNotes(110, { count: 4 }).centre().flip()),
  snores: zzz(110),
};
