import {
  bubble,
  bust,
  button,
  type Colour,
  type Face,
  frame,
  group,
  mug,
  panel,
  placeCard,
  poster,
  rect,
  states,
  steps,
  withFace,
  word,
} from '#draw';

const WIDTH = 320;
const HEIGHT = 450;

/** A huge old mobile phone with a face on its display. */
const brick = (face: Face) =>
  group(
    rect(36, 100, 'coal', 14).ink().at(-112, 236),
    rect(WIDTH, HEIGHT, 'coal', 40).ink(),
    withFace(rect(150, 111, 'lime', 9), face)
      .scale(1.8)
      .ink()
      .at(0, 92),
    ...steps(0, 9).map((i) =>
      rect(72, 42, 'stone', 12)
        .ink()
        .at(-90 + (i % 3) * 90, -54 - Math.floor(i / 3) * 60),
    ),
  );

/** What the phone shows during a call, on its whole rectangle. */
const call = (face: Face, caption: string, colour: Colour) =>
  frame(
    WIDTH,
    HEIGHT,
    rect(WIDTH, HEIGHT, 'coal'),
    rect(WIDTH - 36, HEIGHT - 36, colour),
    bust('auntie', 130, { face }).centre().ink().at(0, 16),
    word(caption, 38).at(0, 178),
  );

export const pictures = {
  desk: placeCard('tableTop', {}, mug(130, { level: 0.8 }).at(168, -290)),
  note: poster(210, 130),
  dialler: panel(350, 530, 'teal', 34),
  ...states({ phone1: brick('sleep'), phoneSmug: brick('smug'), phoneRings: brick('happy') }),
  btNo: button(120, 80, 'red', '挂断'),
  btYes: button(120, 80, 'green', '接听'),
  phone2: call('talk', '呼叫中…', 'sea'),
  phone3: call('furious', '你打错啦！', 'wallPink'),
  /** "Hee hee, that tickles!" */
  tickles: bubble('嘻嘻，好痒！', 'middle'),
  /** "One finger can't push me!" */
  tooHeavy: bubble('一根手指推不动我！', 'middle'),
  /** "Just dial that!" */
  dialIt: bubble('照着拨就行！', 'middle'),
  /** "Hello? You want me?" */
  hello: bubble('喂？原来是找我呀', 'middle'),
};
