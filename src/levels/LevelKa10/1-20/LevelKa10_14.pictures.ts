import {
  bubble,
  button,
  draw,
  fill,
  group,
  melt,
  type PersonOptions,
  panel,
  person,
  placeCard,
  rect,
  remote,
  states,
  steps,
  table,
  tv,
  word,
} from '#draw';

const pig = (options: PersonOptions) => person('pig', 290, options);
/** A pile of pizza boxes. */
const boxes = (count: number) =>
  group(
    ...steps(0, count).map((i) =>
      melt(rect(190, 26, 'paper', 5), rect(70, 10, 'red', 5))
        .ink()
        .at(i % 2 ? 8 : -4, i * 26),
    ),
  );

export const pictures = {
  room: placeCard('room', { colouring: 'cream', ground: 0.52 }),
  /** A leaflet whose number has been bitten off. */
  leaflet: group(
    fill('M-70 -95H70V30Q44 22 42 50Q14 48 18 74Q-2 76 0 95H-70Z', 'lemon', 4).ink(),
    draw('🍕', 76).at(0, 46),
    word('订餐电话', 27).at(0, -10),
    word('5', 48, { colour: 'red' }).at(-38, -56),
  ),
  desk_1: table(320, 110),
  desk_2: table(230, 130, 'tan'),
  tv: tv(310, { on: false, aerial: false }),
  text: group(
    rect(228, 164, 'lemon', 14).plain(),
    draw('🍕', 66).at(-62, 38),
    word('订餐\n电话', 28).at(36, 38),
    word('517', 76, { colour: 'red', weight: 1 }).at(0, -38),
  ),
  control: remote(120).turn(50).pad(0, 10),
  phone: draw('☎️', 125),
  call_bg: panel(470, 560, 'wallBlue', 36),
  call_1: button(127, 92, 'white'),
  call_2: button(127, 92, 'green'),
  call_3: button(127, 92, 'red'),
  pizza: boxes(4),
  /** So high that nothing is seen of the courier. */
  tower: boxes(12),
  /** The courier: "There are nine more downstairs!" */
  moreBelow: bubble('楼下还有九盒！', 'middle'),
  /** The pig: "I was so hungry, I had a bite…", and "I'll move downstairs!" */
  ...states({ bitten: bubble('太饿，我啃的…', 'middle'), downstairs: bubble('我搬到楼下住！', 'middle') }),
  courier: person('fox', 350, { face: 'happy', hat: 'cap', clothes: 'jumper', colour: 'red' }),
  ...states({
    pig: pig({ face: 'sad', pose: 'carry' }),
    pigFaint: pig({ face: 'dizzy', pose: 'carry' }),
    pigAmazed: pig({ face: 'shock', hold: draw('🍕', 110) }),
    pigThrilled: pig({ face: 'love', pose: 'cheer' }),
    pigFeasting: pig({ face: 'yum', hold: draw('🍕', 110) }),
  }),
};
