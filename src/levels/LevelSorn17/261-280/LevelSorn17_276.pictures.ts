import {
  bubble,
  type Colour,
  card,
  draw,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  row,
  states,
  stroke,
  word,
} from '#draw';

const asterisk = group(...[0, 60, 120].map((angle) => rect(7, 32, 'ink', 3).turn(angle))).plain();
const wifi = (colour: Colour) =>
  group(stroke('M-44 -16Q0 -56 44 -16M-26 4Q0 -20 26 4', 11, colour), oval(18, 18, colour).at(0, -22)).plain();
const guest = (options: PersonOptions) => person('fox', 250, { hold: '📱', ...options });
const cook = (options: PersonOptions) => person('cook', 255, options);

export const pictures = {
  restaurant: card(place('restaurant', 510, 590, { ground: 0.25, colouring: 'cream' })),
  icon: group(
    rect(450, 220, 'lemon', 8).ink(),
    oval(22, 22, 'red').at(0, 104).ink(),
    word('免费WiFi', 44).at(0, 58),
    word('密码:', 36).at(-168, -6),
    row(
      Array.from({ length: 8 }, () => asterisk),
      10,
    ).at(48, -6),
    word('订餐电话 66668888', 30, { colour: 'red' }).at(0, -70),
  ),
  /** "Sitting down: 8 yuan a minute" */
  bill: group(rect(430, 76, 'red', 8).ink(), word('坐下：8元/分钟', 50, { colour: 'white' })),
  /** What is written on the wall behind the note: "Nothing here. Order something!" */
  behind: group(
    rect(400, 150, 'paper', 8).ink('tan', 3).at(0, -20),
    word('后面也没有！', 46, { colour: 'red' }).at(0, 10),
    word('快点菜吧', 40).at(0, -52),
  ),
  ...states({
    noSignal: bubble(wifi('silver'), 'left'),
    refused: bubble(wifi('red'), 'left'),
    /** "Hello! A table for how many?" */
    booking: bubble('喂？\n订几位？', 'right'),
    /** "Don't tap me, order a dish!", which is one word. */
    order: bubble('别点我，\n点菜！', 'right'),
    /** Everything that was waiting for a connection, all at once. */
    online: group(
      wifi('green').scale(1.5).at(0, -40),
      draw('🎵', 46).turn(-12).at(-58, 40),
      draw('🎬', 56).at(0, 62),
      draw('💌', 50).turn(10).at(60, 40),
    ),
  }),
  ...states({
    guest: guest({ face: 'puzzled' }),
    guestCrying: guest({ face: 'cry' }),
    guestOnline: guest({ face: 'wow', pose: 'hop' }),
  }),
  ...states({
    cook: cook({ face: 'whistle', pose: 'fold' }),
    cookLaughing: cook({ face: 'happy', pose: 'coverMouth' }),
    cookAnswering: cook({ face: 'talk', hold: draw('📞', 50), reach: { right: [60, 30] } }),
    cookWinking: cook({ face: 'wink', pose: 'wave' }),
  }),
};
