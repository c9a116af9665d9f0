import { bubble, fill, group, melt, oval, type PersonOptions, person, placeCard, states, stroke } from '#draw';

/** A gorilla has the broad body of a bear, no tail, and a monkey's head with a high crest. */
function gorilla(height: number, options: PersonOptions) {
  const body = person('bear', height, { ...options, skin: 'stone', without: ['head'] }).scale(1.25, 1);
  const head = person('monkey', height, { ...options, skin: 'stone', only: 'head' });
  const crest = fill('M-66 -30Q-50 -84 -16 -98L-14 -112L0 -102L12 -114L17 -98Q50 -84 66 -30Z', 'stone', 4);
  return melt(body, crest.scale(height / 330).at(...head.spot('head')), head);
}

const blind = person('monkey', 400, { only: 'head' });
/** The gorilla with its fists before its eyes. */
const countingGorilla = group(
  gorilla(400, { pose: 'coverEyes', face: 'smile' }).ink(),
  ...(['leftEye', 'rightEye'] as const).map((eye, i) =>
    group(
      melt(oval(84, 70, 'stone'), ...[-27, -9, 9, 27].map((x) => oval(21, 34, 'stone').at(x, 30))).ink(),
      stroke('M-18 -44V-14M0 -46V-14M18 -44V-14', 5, 'ink').plain(),
    ).at(blind.spot(eye)[0] + (i ? 12 : -12), blind.spot(eye)[1]),
  ),
).at(0, 20);

const branch = stroke('M-240 -150Q0 -126 240 -150', 24, '#C9A183').plain();

const MUD = '#9DA56B';
const footprint = melt(oval(44, 24, MUD), ...[-11, 0, 11].map((y) => oval(11, 9, MUD).at(-30, y))).plain();
/** Far too big for a monkey. */
const tracks = group(...[175, 110, 45, -20].map((x, i) => footprint.at(x, i % 2 ? -335 : -368)));

export const pictures = {
  forest: placeCard('forest', 0.42, branch, tracks),
  ...states({
    monkey: person('monkey', 300, { pose: 'sit' }),
    monkeyCounting: person('monkey', 300, { pose: 'coverEyes' }),
    monkeyTeasing: person('monkey', 300, { pose: 'sit', face: 'yum', tilt: 8 }),
  }),
  ...states({
    orang_utan: gorilla(330, { pose: 'sit', face: 'shock' }),
    gorillaCounting: countingGorilla,
    gorillaCaught: gorilla(400, { pose: 'cheer', face: 'happy' }).at(0, 20),
  }),
  /** "Your turn to hide! One, two …" */
  yourTurn: bubble('换你藏！一、二……', 'middle'),
  /** "You can't see me, you can't see me…" */
  unseen: bubble('你看不见我…', 'left'),
  /** "Not here!" */
  notHere: bubble('这儿没有！', 'middle'),
  /** "Those footprints aren't mine!" */
  notMine: bubble('脚印不是我的！', 'middle'),
};
