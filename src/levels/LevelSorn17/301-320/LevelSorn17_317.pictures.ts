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
const looks = (who: Who, prim: string, name: string) =>
  states({
    [prim]: neat(who, { pose: 'fold', face: 'smug' }),
    [`${name}Scrubbing`]: neat(who, { pose: 'back', face: 'angry' }),
    [`${name}Disgusted`]: neat(who, { pose: 'coverMouth', face: 'sick' }),
  });
const peeping = (who: Who, face: Face) => neat(who, { only: 'head', face }).centre();

export const pictures = {
  hills: placeCard('hills', { ground: 0.45 }),
  ...looks('cat', 'boy', 'cat'),
  ...looks('rabbit', 'girl', 'rabbit'),
  /** A stick with something smelly on its tip. */
  shit: group(
    stroke('M-150 30L62 -8M-60 12L-86 -26M-16 6L4 34', 20, 'wood').ink(),
    stink(130).plain().at(78, 66),
    draw('💩', 108).at(78, 26),
  ),
  rocket: draw('🚀', 170).turn(-45).fit({ height: 175 }),
  cloud: cloud(370),
  /** The two, as they look down over a cloud. */
  airborne: group(peeping('cat', 'happy').ink().at(-78, 0), peeping('rabbit', 'happy').ink().at(78, 0)),
  noFuel: bubble('没油了，飞不动', 'middle'),
  relief: bubble('呼，天上最干净！', 'middle'),
};
