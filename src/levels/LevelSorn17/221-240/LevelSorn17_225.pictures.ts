import {
  bigFace,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stool,
  stroke,
  zzz,
} from '#draw';

/** The princess from the foot of her bed: her head on the pillow, and the quilt up to her chin. */
const sleeper = (face: Face) =>
  group(
    bigFace('princess', 140, { face }).at(0, 146).ink(),
    melt(
      fill('M-140 -56Q0 -76 140 -56L176 190H-176Z', 'purple', 10),
      stroke('M-134 -50Q0 -70 134 -50', 34, 'white'),
      ...[-100, 0, 100].map((x) => oval(20, 20, 'lilac').at(x, -20)),
      ...[-130, 130].map((x) => oval(20, 20, 'lilac').at(x, -110)),
    ).ink(),
  );

const sole = melt(
  fill('M-26 -26Q0 -42 28 -28Q32 0 20 26Q18 46 0 46T-18 24Q-14 6 -26 -26Z', 'skin', 6),
  oval(24, 28, 'skin').at(-17, 44),
  oval(15, 20, 'skin').at(3, 46),
  oval(13, 18, 'skin').at(16, 42),
  oval(12, 16, 'skin').at(27, 34),
  oval(32, 20, 'blush').at(2, 12),
  stroke('M-5 -48v10M10 -46v9M22 -40v8', 2, 'skinShade'),
)
  .turn(12)
  .at(42, 0);

export const pictures = {
  chamber: placeCard('room', { colouring: 'pink', ground: 0.42 }),
  bed: group(
    melt(fill('M-156 0V-200Q0 -330 156 -200V0Z', 'gold', 10), fill('M-134 0V-188Q0 -300 134 -188V0Z', 'pink')),
    rect(250, 120, 'white', 44).at(0, 96),
    melt(rect(380, 50, 'gold', 14).at(0, -236), ...[-165, 165].map((x) => rect(32, 50, 'gold', 10).at(x, -272))),
  ),
  ...states({ girl1: sleeper('sleep'), girlGiggling: sleeper('shy'), girl2: sleeper('talk') }),
  feet: group(sole.flip(), sole),
  zzz: zzz(90),
  alarmClock: group(stool(60).at(0, -72), draw('⏰️', 100)),
  ...states({
    prince: person('prince', 250, { face: 'bored', extra: ['beard'], hairColour: 'hairGrey' }),
    princeCalling: person('prince', 250, { face: 'sneeze', pose: 'wave', extra: ['beard'], hairColour: 'hairGrey' }),
    princeCheering: person('prince', 250, { face: 'wow', pose: 'cheer', extra: ['beard'], hairColour: 'hairGrey' }),
  }),
  /** "Five hundred more years." */
  snooze: bubble('再睡五百年……', 'middle'),
  /** "Hee hee. Slow pokes don't scare me." */
  giggle: bubble('嘻嘻，慢吞吞的可不怕', 'middle'),
  /** "Ha ha, I'm up, I'm up!" */
  awake: bubble('哈哈哈，我起我起！', 'middle'),
};
