import {
  bigFace,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  nightcap,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stool,
  stroke,
  wearing,
  zzz,
} from '#draw';

const quilt = melt(
  fill('M-140 -56Q0 -76 140 -56L176 190H-176Z', 'teal', 10),
  stroke('M-134 -50Q0 -70 134 -50', 34, 'white'),
  ...[-100, 0, 100].map((x) => oval(20, 20, 'lime').at(x, -20)),
  ...[-130, 130].map((x) => oval(20, 20, 'lime').at(x, -110)),
).ink();

/** The bear from the foot of his bed: his head on the pillow, and the quilt up to his chin. */
const sleeper = (face: Face, who: 'bear' | 'rabbit' = 'bear') =>
  group(
    wearing(nightcap('red'))(bigFace(who, 140, { face }))
      .at(0, 146)
      .ink(),
    quilt,
  );

/** The sole of a hind paw, with its pads. */
const sole = melt(
  oval(78, 96, '#A5714A'),
  oval(44, 40, 'blush').at(0, -14),
  ...[-24, 0, 24].map((x) => oval(18, 20, 'blush').at(x, x === 0 ? 28 : 20)),
)
  .turn(12)
  .at(46, 0);

const rabbit = (options: PersonOptions) => person('rabbit', 250, options);

export const pictures = {
  den: placeCard('room', { colouring: 'mint', ground: 0.42 }),
  bed: group(
    melt(fill('M-156 0V-200Q0 -330 156 -200V0Z', 'wood', 10), fill('M-134 0V-188Q0 -300 134 -188V0Z', 'tan')),
    rect(250, 120, 'white', 44).at(0, 96),
    melt(rect(380, 50, 'wood', 14).at(0, -236), ...[-165, 165].map((x) => rect(32, 50, 'wood', 10).at(x, -272))),
  ),
  ...states({
    girl1: sleeper('sleep'),
    bearGiggling: sleeper('happy'),
    bearCosy: sleeper('yum'),
    rabbitInBed: sleeper('sleep', 'rabbit'),
    /** Out of bed at last, with a stretch. */
    girl2: group(
      quilt.at(0, -14),
      wearing(nightcap('red'))(person('bear', 460, { pose: 'wide', face: 'happy' })).at(16, -72),
    ),
  }),
  /** The bear, with the flower that was meant to greet him. */
  riser: person('bear', 330, { face: 'puzzled', hold: '🥀' }),
  feet: group(sole.flip(), sole).ink(),
  zzz: zzz(90),
  alarmClock: group(stool(60).at(0, -72), draw('⏰️', 100)),
  ...states({
    rabbit: rabbit({ face: 'bored', hold: '🥀' }),
    rabbitCalling: rabbit({ face: 'talk', pose: 'wave', hold: '🥀' }),
    rabbitCheering: rabbit({ face: 'wow', pose: 'cheer' }).at(28, 0),
  }),
  /** "One more winter…" */
  snooze: bubble('再睡一个冬天……', 'middle'),
  /** "Lovely… a bit lower…" */
  lower: bubble('舒服……再往下点……', 'middle'),
  /** "A foot massage? Another hour, please!" */
  massage: bubble('足疗啊？再按一小时！', 'middle'),
  /** "Hee hee. Slow tickles don't scare me." */
  giggle: bubble('嘻嘻，慢吞吞的可不怕', 'middle'),
  /** "Hey, it's spring!" */
  spring: bubble('喂，春天啦！', 'middle'),
  /** "Ha ha, I'm up, I'm up!" */
  awake: bubble('哈哈哈，我起我起！', 'middle'),
};
