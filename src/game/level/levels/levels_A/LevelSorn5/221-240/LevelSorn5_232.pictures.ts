import {
  bubble,
  cabinet,
  candle,
  card,
  draw,
  frame,
  glow,
  group,
  hearts,
  lightSwitch,
  person,
  picnicCloth,
  place,
  rect,
  row,
  states,
} from '#draw';

const room = (dark: boolean) =>
  card(
    frame(
      2600,
      820,
      place('livingRoom', 2600, 820, { ground: 0.4, colouring: 'lilac' }),
      ...(dark ? [rect(2600, 820, 'night').fade(0.6).plain(), glow(620, { colour: 'amber' }).at(0, -120)] : []),
      lightSwitch(84, { on: !dark }).at(0, 210),
    ),
  );

export const pictures = {
  customIcon: row([person('groom', 300), person('singer', 300)], 60),
  room1: room(false),
  room2: room(true),
  cabinet: cabinet(250),
  flower: draw('💐', 120),
  ...states({
    boy1: person('groom', 370, { face: 'worry' }),
    boy2: person('groom', 370, { face: 'shy', pose: 'give', hold: draw('💐', 90) }),
  }),
  ...states({
    girl1: person('singer', 370, { face: 'bored' }),
    girl2: person('singer', 370, { face: 'love', pose: 'bow' }),
  }),
  dinner: group(
    picnicCloth(400, 170, { slant: 0, colour: 'pink' }).ink(),
    draw('🍝', 90).at(-110, 90),
    draw('🥗', 90).at(110, 90),
  ),
  candle: candle(110),
  hearts: hearts(100),
  /** "Only flowers are missing" and "The lamp is so bright". */
  wishFlowers: bubble('就差一束花啦', 'middle'),
  wishDark: bubble('灯好刺眼呀', 'middle'),
};
