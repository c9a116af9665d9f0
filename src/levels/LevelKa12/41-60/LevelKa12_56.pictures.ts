import {
  animal,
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

const grate = oval(116, 50, 'stone').ink();
const bars = [-30, -10, 10, 30].map((x) => rect(9, 28, 'ink', 4).plain().at(x, 0));

export const pictures = {
  /** A street. The coin has left a trail that leads past the drain, towards the left pedestal. */
  street: placeCard(
    'street',
    { ground: 0.42 },
    ...[-240, -218, -80, -60].map((x) => oval(18, 9, 'amber').plain().at(x, -362)),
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
  /** A drain into which the coin seems to have fallen, and the mouse that lives there. */
  ...states({
    drain: group(grate, ...bars),
    drainOpen: group(
      oval(112, 46, 'ink'),
      animal('mouse', 92, { pose: 'sit', face: 'puzzled' }).flip().at(6, 42).ink(),
      group(grate, ...bars)
        .scale(0.72)
        .turn(-62)
        .at(-66, 26),
    ),
  }),
  /** "Nobody here but me!" */
  onlyMe: bubble('这儿只有我！', 'middle'),
  money: group(sparkles(150), withFace(coin(104), 'happy')),
  /** The photograph from his pocket. */
  picture: portrait(140, 120, { content: row([bust('grandma', 40), bust('grandpa', 40)], 6) }),
  /** The statue: "Hush, that's my secret pocket money!" */
  kaca: bubble('嘘，我的私房钱！', 'middle'),
};
