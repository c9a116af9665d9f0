import {
  bubble,
  type Face,
  fill,
  flower,
  group,
  melt,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stink,
  stroke,
  withFace,
  word,
} from '#draw';

/** A bag of rubbish with its neck tied up. */
const bag = (face: Face) =>
  withFace(
    melt(
      fill('M-26 -104L-52 -142L-18 -130L0 -150L20 -130L54 -140L28 -104Z', 'grey', 6),
      fill('M-24 -104H24Q118 -60 124 40Q124 112 0 112T-124 40Q-118 -60 -24 -104Z', 'grey', 6),
      stroke('M-30 -104H30', 14, 'red'),
      stroke('M-96 10Q-92 -34 -62 -62', 9, 'silver'),
    ),
    face,
    { width: 120, at: [0, -10] },
  );

const pair = (face: Face, pose: Pose) =>
  group(
    person('auntie', 300, { face, pose }).ink().at(-138, 0),
    person('grandpa', 310, { face, pose }).ink().at(138, 5),
  );

export const pictures = {
  street: placeCard('street', { ground: 0.5 }),
  ...states({
    neighbours: pair('sick', 'coverMouth'),
    neighboursSneezing: pair('sneeze', 'coverMouth'),
    neighboursRelieved: pair('happy', 'cheer'),
  }),
  stink: stink(130),
  ...states({
    rubbish1: bag('smug').ink(),
    /** Squeezed thin by two fingers. */
    rubbish2: bag('dizzy').scale(0.62, 1.12).ink(),
    rubbishStubborn: group(bag('angry').ink(), bubble('我就不走！', 'left').at(96, 150)),
    /** "Who's rubbish? My name is Grey!" It looks up at the question. */
    rubbishOffended: group(bag('pout').ink(), bubble('谁叫垃圾？\n我叫阿灰！', 'left').at(96, 170)),
  }),
  /** Grey, as the flower pot that he always wanted to be. */
  flowers: group(
    flower(140, 'rose').turn(-22).at(-34, 130),
    flower(170, 'amber').at(0, 150),
    flower(140, 'purple').turn(22).at(34, 130),
    bag('happy').ink(),
    group(rect(96, 46, 'lemon', 8).ink(), word('阿灰', 36))
      .turn(-5)
      .at(0, -76),
  ),
  // The question "快把垃圾扔出去，臭死了！", with a gap for the word "垃圾".
  title1: group(word('快把', 38).at(-175, 0), word('扔出去，臭死了！', 38).at(70, 0)),
  title2: word('垃圾', 38),
};
