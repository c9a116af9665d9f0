import {
  bubble,
  cloud,
  draw,
  group,
  melt,
  oval,
  person,
  placeCard,
  rain,
  rect,
  states,
  steps,
  withFace,
  word,
  zzz,
} from '#draw';

/** A bubble of a cloud's: its tail points up, at the left or the right. */
const fromAbove = (text: string, tail: 'left' | 'right') =>
  bubble(word(text, 30).turn(180), tail === 'left' ? 'right' : 'left').turn(180);

const potato = group(draw('🌿', 80).ink().at(0, 52), draw('🍠', 110).turn(225).ink().at(0, -18));

export const pictures = {
  farm: placeCard('farm', { ground: 0.42, colouring: 'autumn' }),
  ...states({
    cloud1: withFace(cloud(180, 'silver'), 'smile'),
    cloud1Happy: withFace(cloud(180, 'silver'), 'wink'),
  }),
  ...states({
    cloud2: group(withFace(cloud(220, 'silver'), 'sleep').ink(), zzz(60).at(80, 70)),
    cloud2Awake: withFace(cloud(220, 'silver'), 'sneeze'),
  }),
  rain: rain(230, 330),
  /** A ploughed field. */
  land: group(
    melt(rect(490, 190, 'wood', 20), ...steps(-205, 205, 82).map((x) => oval(84, 44, 'wood').at(x, 92))),
    ...steps(-205, 205, 82).map((x) => rect(8, 130, 'bark', 4).plain().at(x, -15)),
  ),
  ...states({
    boy: person('boss', 340, { pose: 'bow', face: 'sad' }),
    boyGrumpy: person('boss', 340, { pose: 'hips', face: 'pout' }),
    boyEating: person('boss', 340, { pose: 'wave', face: 'yum', hold: '🍠' }).flip(),
  }),
  sweetpotatoes: group(...[-150, -50, 50].map((x) => potato.at(x, 0))),
  /** The left cloud: "I'm asleep, don't push me…" */
  asleep: fromAbove('睡着呢，推不动…', 'left'),
  /** The left cloud: "Nobody to play with, so I won't wake up…" */
  lonely: fromAbove('没有伴儿，不想醒…', 'left'),
  /** The right cloud: "I can't make rain on my own!" */
  alone: fromAbove('我一朵下不了雨呀', 'right'),
  /** "The soil is as hard as stone." */
  dry: bubble('土太干，挖不动'),
  /** A sweet potato: "I'm still stuck in the soil!" */
  buried: bubble('土还埋着我呢！'),
};
