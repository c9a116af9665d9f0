import { type AnimalOptions, animal, cloud, frame, group, moon, placeCard, rect, states, sun, word } from '#draw';

const onCloud = (options: AnimalOptions) =>
  group(
    cloud(330).at(0, -50),
    animal('rabbit', 190, { pose: 'sit', ...options })
      .at(0, 30)
      .ink(),
  );

export const pictures = {
  sky: placeCard('sky', { colouring: 'evening' }),
  text_1: word('聪', 40),
  /** White, to be tinted, and in a box that a finger can hit. */
  text_2: frame(80, 84, word('明', 40, { colour: 'white' })),
  text_3: word('人，哪里的月比日大？', 40),
  ...states({
    sun: sun(290, 'smug'),
    sunLaughing: sun(290, 'happy'),
    sunAghast: sun(290, 'shock'),
  }),
  ...states({
    moon: moon(130, 'sad'),
    moonPuffing: moon(130, 'strain').scale(1.2),
    moonTriumphant: moon(130, 'happy'),
  }),
  /** The two halves of 明, each as narrow as it is written there. */
  sunHalf: group(rect(64, 92, 'white').plain(), word('日', 150, { colour: 'red', rim: 'white' }).scale(0.8, 1)),
  moonHalf: word('月', 230, { colour: 'red', rim: 'white' }).scale(0.8, 1),
  ...states({
    rabbit: onCloud({ face: 'puzzled' }),
    rabbitDazzled: onCloud({ face: 'dizzy' }),
    rabbitGlad: onCloud({ face: 'wow' }),
  }),
};
