import {
  type Art,
  bigFace,
  bubble,
  card,
  darker,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  panel,
  person,
  place,
  rect,
  smoke,
  states,
  stroke,
  wheel,
  word,
} from '#draw';

/** A car whose two ends are alike. Its driver looks at us, so he doesn't tell which is the front either. */
const car = (face: Face) =>
  group(
    fill('M-106 0C-100 -150 100 -150 106 0Z', 'sky'),
    bigFace('dad', 92, { face }).at(0, 44),
    melt(
      stroke('M-106 0C-100 -150 100 -150 106 0', 13, 'amber'),
      fill('M-110 -4H110Q148 0 148 44V74H-148V44Q-148 0 -110 -4Z', 'amber', 4),
      rect(298, 20, darker('amber'), 4).at(0, -66),
      stroke('M-46 2V54H46V2', 3, darker('amber', 0.35)),
      ...[-134, 134].map((x) => oval(18, 24, 'lemon').at(x, -26)),
    ).ink(),
    ...[-86, 86].map((x) => wheel(68).ink().at(x, -72)),
  );

/** A road sign on its post. `side` is -1 for one that points left. */
const roadSign = (city: string, side: 1 | -1) =>
  group(
    rect(14, 250, 'stone', 4).at(0, -125),
    fill('M-76 -44H50L92 0L50 44H-76Z', 'navy', 10).scale(side, 1).ink(),
    word(city, 52, { colour: 'white' }),
  );

/** A tower of the Great Wall, between two stretches of it. */
const greatWall: Art = group(
  fill('M-190 70Q-110 -10 0 10T190 -10V120H-190Z', 'lime').plain(),
  stroke('M-190 50Q-110 -20 0 0T190 -20', 34, 'tan', { flat: true }),
  stroke('M-190 28Q-110 -42 0 -22T190 -42', 14, 'tan', { flat: true, dash: [16, 12] }),
  melt(
    rect(76, 84, 'sandDeep'),
    ...[-29, 0, 29].map((x) => rect(18, 20, 'sandDeep').at(x, 48)),
    rect(22, 36, 'bark', 10),
  )
    .ink()
    .at(-80, 22),
);

export const pictures = {
  street: card(place('street', 510, 730, 0.42)),
  bj: roadSign('北京', -1),
  sh: roadSign('上海', 1),
  ...states({ car: car('smile'), carLost: car('dizzy'), carPuzzled: car('puzzled'), carKeen: car('happy') }),
  /** The exhaust pipe, with its mouth to the right. */
  handle: melt(rect(62, 26, 'silver', 8), rect(26, 36, 'silver', 6).at(22, 0), oval(12, 28, 'coal').at(33, 0))
    .ink()
    .pad(20, 30),
  fumes: smoke(46),
  /** What he brings back from Shanghai. */
  dumplings: group(...[-34, 34, 0].map((x) => draw('🥟', 62).at(x, 26)), rect(140, 34, 'tan', 8).ink()),
  /** "Shanghai again?" */
  wrongCity: bubble('怎么到上海了？', 'middle'),
  /** "It only drives forwards!" */
  forwards: bubble('车只会往前开！', 'middle'),
  /** "Another sign doesn't make it another road!" */
  sameRoad: bubble('换牌子可不换路！', 'middle'),
  friend: person('uncle', 300, { face: 'happy', hold: draw('🧳', 100) }),
  /** "I'll come along next time!" */
  nextTrip: bubble('下一趟带上我！', 'middle'),
  /** "We're in Beijing!" */
  postcard: group(
    panel(400, 320),
    frame(
      360,
      220,
      rect(360, 220, 'sky').plain(),
      greatWall.at(0, -10),
      person('dad', 280, { face: 'wink', pose: 'wave' }).at(85, -70),
    )
      .crop(360, 220)
      .at(0, 30),
    word('我们到北京啦！', 40, { colour: 'red' }).at(0, -120),
  ),
};
