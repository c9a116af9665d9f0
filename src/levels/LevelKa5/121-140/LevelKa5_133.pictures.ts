import {
  animal,
  bucket,
  cardLayer,
  draw,
  type Face,
  fill,
  group,
  hearts,
  oval,
  placeCard,
  rect,
  signpost,
  states,
  steam,
  stroke,
  word,
} from '#draw';

/** A bull: large horns, a ring in its nose and no patience. */
const bull = (face: Face, pose: 'stand' | 'walk' = 'stand') => {
  const body = animal('cow', 330, { face, pose, colour: 'bark', second: 'wood' });
  const [x, y] = body.spot('mouth');
  const [headX, headY] = body.spot('head');
  const horn = fill('M0 0C-10 -44 -46 -40 -58 -82C-16 -78 30 -50 34 -4Z', 'paper');
  return group(
    body.ink(),
    horn.at(headX - 46, headY + 66).ink(),
    horn
      .flip()
      .at(headX + 46, headY + 66)
      .ink(),
    stroke('M-17 -6C-34 38 34 38 17 -6', 9, 'gold')
      .at(x, y + 12)
      .ink(),
  );
};
const sipper = (() => {
  const drinker = bull('yum');
  const [x, y] = drinker.spot('mouth');
  return group(
    drinker,
    oval(74, 26, 'white')
      .plain()
      .at(x, y - 4),
    stroke(`M${x} ${4 - y}L${x - 92} ${-14 - y}L${x - 120} ${70 - y}`, 12, 'rose').ink(),
  );
})();
const cow = (face: Face) => {
  const body = animal('cow', 330, { face });
  const [x, y] = body.spot('head');
  return group(body.ink(), draw('🌼', 64).at(x + 62, y + 58));
};

export const pictures = {
  /** The sign says: "Milking: please queue." */
  farm: placeCard('farm', { ground: 0.4 }, signpost(150, 120, word('挤奶请排队', 25)).at(-160, -325)),
  ...states({
    cow_1: bull('smug'),
    bullSnorting: group(bull('furious'), steam(90).turn(-60).at(-190, -40)),
    bullLeaving: bull('whistle', 'walk'),
  }),
  ...states({ cow_2: cow('smile'), cowHappy: group(cow('happy'), hearts(80).at(30, 190)) }),
  /** The bull, back beside the cow, with a straw in the bucket and milk round his mouth. */
  sipper: cardLayer(sipper.scale(0.56).at(142, -225)),
  ...states({
    barrel: bucket(130, { colour: 'blue' }),
    /** Full, with the last jets of milk. */
    cow_milk: group(
      ...[-14, 14].map((x) => rect(8, 84, 'white', 4).plain().at(x, 86)),
      bucket(130, { colour: 'blue', level: 1, liquid: 'white' }).ink(),
    ),
  }),
};
