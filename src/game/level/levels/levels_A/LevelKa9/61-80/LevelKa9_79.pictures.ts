import { type AnimalOptions, animal, cloud, frame, group, moon, oval, placeCard, states, sun, word } from '#draw';

const onCloud = (options: AnimalOptions) =>
  group(
    cloud(230).at(0, -70),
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
    sunWritten: group(sun(290), word('日', 170, { colour: 'red' })),
  }),
  ...states({
    moon: moon(130, 'sad'),
    moonPuffing: moon(130, 'strain').scale(1.2),
    moonWritten: group(oval(130, 130, 'lemon').plain(), word('月', 104, { colour: 'red' })),
  }),
  ...states({
    rabbit: onCloud({ face: 'puzzled' }),
    rabbitDazzled: onCloud({ face: 'dizzy' }),
    rabbitGlad: onCloud({ face: 'wow' }),
  }),
};
