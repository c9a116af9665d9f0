/*
 * Draws two figures in white suits, the stick, the rocket and the cloud for a level about
 * cleanliness. The figures come from one helper, which fixes their size and clothes and leaves
 * pose and face to the caller. The branch and the rocket are each drawn once and reused, so the
 * bare and smelly sticks match, and so do the empty and the ridden rocket.
 */
import {
  bubble,
  cloud,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  states,
  stink,
  stroke,
  type Who,
} from '#draw';

const neat = (who: Who, options: PersonOptions) =>
  person(who, 310, { clothes: 'suit', colour: 'white', second: 'white', ...options });
/**
 * The calm look has a key of its own, while the others are built from the name: 'cat' with 'boy'
 * gives boy, catScrubbing and catDisgusted.
 */
const looks = (who: Who, prim: string, name: string) =>
  states({
    [prim]: neat(who, { pose: 'fold', face: 'smug' }),
    [`${name}Scrubbing`]: neat(who, { pose: 'back', face: 'angry' }),
    [`${name}Disgusted`]: neat(who, { pose: 'coverMouth', face: 'sick' }),
  });
const sitting = (who: Who, face: Face) => neat(who, { pose: 'sit', face }).ink();

const branch = stroke('M-150 30L62 -8M-60 12L-86 -26M-16 6L4 34', 20, 'wood').ink();
const rocket = draw('🚀', 170).turn(-45).fit({ height: 175 });

export const pictures = {
  hills: placeCard('hills', { ground: 0.45 }),
  ...looks('cat', 'boy', 'cat'),
  ...looks('rabbit', 'girl', 'rabbit'),
  /** A stick with something smelly on its tip. */
  ...states({
    shit: group(branch, stink(130).plain().at(78, 66), draw('💩', 108).at(78, 26)),
    stickBare: branch,
  }),
  rocket,
  /** It rides on the rocket. */
  pursuer: group(rocket, draw('💩', 104).at(0, 92), stink(90).plain().at(0, 170)),
  cloud: cloud(370),
  /** The two, as they sit on a cloud. */
  ...states({
    airborne: group(sitting('cat', 'happy').at(-78, 0), sitting('rabbit', 'happy').at(78, 0)),
    airborneAghast: group(sitting('cat', 'shock').at(-78, 0), sitting('rabbit', 'shock').at(78, 0)),
  }),
  noFuel: bubble('没油了，飞不动', 'middle'),
  /** "Wait for me!" */
  waitForMe: bubble('等等我呀～', 'top'),
  relief: bubble('呼，天上最干净！', 'middle'),
};
