import {
  bubble,
  cloud,
  draw,
  frame,
  group,
  moon,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  sun,
  word,
} from '#draw';

const onCloud = (options: PersonOptions) =>
  group(
    cloud(300).at(0, -60),
    person('rabbit', 200, { look: 'up', ...options })
      .at(0, 50)
      .ink(),
  );

/** Who is the bigger one wears the sunglasses. */
const shades = draw('🕶️', 150);

export const pictures = {
  sky: placeCard('sky', { colouring: 'evening' }),
  text_1: word('聪', 40),
  /** White, to be tinted, and in a box that a finger can hit without taking in the characters beside it. */
  text_2: frame(64, 84, word('明', 40, { colour: 'white' })),
  text_3: word('人，哪里的月比日大？', 40),
  ...states({
    sun: group(sun(290, 'smug'), shades.at(0, 22)),
    sunLaughing: group(sun(290, 'happy'), shades.at(0, 22)),
    sunAghast: sun(290, 'shock'),
    sunRobbed: sun(290, 'angry'),
  }),
  ...states({
    moon: moon(130, 'sad'),
    moonPuffing: moon(130, 'strain').scale(1.2),
    moonTriumphant: group(moon(130, 'happy'), shades.scale(0.65).at(0, 14)),
  }),
  /** "Give me back my shades!" */
  grumble: bubble('墨镜还我！', 'middle'),
  /** "You're getting warm!" */
  close: bubble('有点接近了！', 'left'),
  /** The two halves of 明, each as narrow as it is written there. */
  sunHalf: group(rect(64, 92, 'white').plain(), word('日', 150, { colour: 'red', rim: 'white' }).scale(0.8, 1)),
  moonHalf: word('月', 230, { colour: 'red', rim: 'white' }).scale(0.8, 1),
  ...states({
    rabbit: onCloud({ face: 'puzzled' }),
    rabbitDazzled: onCloud({ face: 'dizzy' }),
    rabbitGlad: onCloud({ face: 'happy', pose: 'cheer' }),
  }),
};
