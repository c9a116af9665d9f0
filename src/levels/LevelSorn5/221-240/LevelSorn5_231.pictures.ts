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
} from '#draw';

const hanging = (on: boolean) => group(rect(6, 50, 'coal').at(0, 70), bulb(100, { on }).turn(180));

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
    boy2: group(person('dad', 360, { face: 'wow', pose: 'cheer' }), draw('🎁', 90).at(0, -30)),
  }),
  table: desk(300, 180),
  /** The office at night. */
  dark: frame(2600, 820, rect(2600, 820, 'night'))
    .fade(0.62)
    .plain(),
  gift: draw('🎁', 110),
  /** "I saw it long ago." */
  sawIt: bubble('早看见啦，没惊喜', 'middle'),
  /** The lamp says: "My switch is elsewhere." */
  notMe: bubble('我可管不了自己', 'left'),
  confetti: confetti(460, 320),
};
