import {
  bubble,
  bust,
  coin,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  portrait,
  rect,
  row,
  sparkles,
  states,
  steps,
  withFace,
} from '#draw';

/** A street artist who stands on a pedestal as if made of stone. */
const statue = (who: 'emperor' | 'archer', face: Face, options: PersonOptions = {}) =>
  group(
    group(rect(140, 130, 'stone', 8), rect(156, 26, 'silver', 6).at(0, 62), rect(156, 26, 'silver', 6).at(0, -58)).at(
      0,
      -200,
    ),
    person(who, 350, { ...options, face })
      .grey()
      .ink()
      .at(0, 45),
  );
const boy = (face: Face, pose: 'think' | 'cheer') => person('dad', 310, { face, pose });

export const pictures = {
  /** A street. The coin has left a trail that leads towards the left pedestal. */
  street: placeCard(
    'street',
    { ground: 0.42 },
    ...steps(0, 6).map((i) =>
      oval(18, 9, 'amber')
        .plain()
        .at(-225 + 24 * i, -388),
    ),
  ),
  ...states({ boy: boy('worry', 'think'), boyHappy: boy('happy', 'cheer') }),
  ...states({
    people_1: statue('archer', 'calm', { pose: 'salute' }),
    statueSneezing: statue('archer', 'sneeze', { pose: 'salute' }),
    statueGiggling: statue('archer', 'happy', { pose: 'coverMouth' }),
  }),
  ...states({
    people_2: statue('emperor', 'calm', { pose: 'hips' }),
    statueWinking: statue('emperor', 'wink', { pose: 'hips' }),
    statueCaught: statue('emperor', 'shy', { pose: 'hips' }),
  }),
  money: group(sparkles(150), withFace(coin(104), 'happy')),
  /** The photograph from his pocket. */
  picture: portrait(140, 120, { content: row([bust('grandma', 40), bust('grandpa', 40)], 6) }),
  /** The statue: "Hush, that's my secret pocket money!" */
  kaca: bubble('嘘，我的私房钱！', 'middle'),
};
