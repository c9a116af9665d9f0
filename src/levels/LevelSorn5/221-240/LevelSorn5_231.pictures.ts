/*
 * Draws the artwork for a room much wider than the screen, where a present is handed over in the
 * dark. Each exported key is the name by which the level's scene picks a drawing, so a key can't
 * be renamed here alone. Drawings that replace each other on one thing, such as the lit and unlit
 * lamp, stand together in one states call and share their parts.
 */
import {
  bubble,
  bulb,
  card,
  confetti,
  desk,
  draw,
  frame,
  glow,
  group,
  lightSwitch,
  person,
  place,
  rect,
  row,
  states,
  stroke,
  word,
} from '#draw';

/**
 * Both lamp pictures come from here, so cord and bulb keep their shape when the light changes;
 * only the lit one adds a glow.
 */
const hanging = (on: boolean) => group(rect(6, 50, 'coal').at(0, 70), bulb(100, { on }).turn(180));

/** A frog on a spring, out of the present. */
const jack = group(
  stroke('M0 90L-26 74L26 52L-26 30L26 8L-26 -14L0 -34', 10, 'silver').ink(),
  draw('🐸', 132).at(0, 96),
  group(rect(122, 24, 'red', 6), rect(20, 24, 'amber'))
    .turn(-14)
    .at(4, 160)
    .ink(),
  rect(104, 70, 'red', 8).ink().at(0, -116),
  rect(20, 70, 'amber').at(0, -116),
);

/**
 * The night sheet has the same 2600 by 820 as the office and lies at the same y in the scene, so
 * resize both together.
 */
export const pictures = {
  office: card(place('office', 2600, 820, { ground: 0.42 })),
  wire: rect(900, 8, 'coal', 4),
  ...states({ light1: group(glow(260), hanging(true)), light2: hanging(false) }),
  bt: group(rect(8, 40, 'coal').at(0, 60), lightSwitch(96, { on: true })),
  ...states({
    trash1: draw('🗑️', 150),
    trash2: group(row([draw('📄', 50), draw('🍌', 50)], -10).at(0, 76), draw('🗑️', 150)),
  }),
  girl1: person('clerk', 360, { face: 'wink', pose: 'back' }),
  ...states({
    boy1: person('dad', 360, { face: 'bored', pose: 'desk' }),
    boy2: person('dad', 360, { face: 'shock', pose: 'startle' }),
  }),
  table: desk(300, 180),
  /** The office at night. */
  dark: frame(2600, 820, rect(2600, 820, 'night'))
    .fade(0.62)
    .plain(),
  gift: draw('🎁', 110),
  ...states({
    jack,
    /** With its staff badge. */
    jackEmployed: group(
      jack,
      stroke('M-34 -52L0 -4L34 -52', 7, 'blue').ink(),
      group(rect(92, 62, 'white', 8), rect(92, 14, 'blue', 4).at(0, 24), word('员工', 32).at(0, -7))
        .ink()
        .at(0, -30),
    ),
  }),
  /** "I saw it long ago." */
  sawIt: bubble('早看见啦，没惊喜', 'middle'),
  /** The lamp says: "My switch is elsewhere." */
  notMe: bubble('我可管不了自己，\n顺着电线找！', 'topLeft'),
  confetti: confetti(460, 320),
};
