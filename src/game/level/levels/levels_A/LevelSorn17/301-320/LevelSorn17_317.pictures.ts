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
  person(who, 340, { clothes: 'suit', colour: 'white', second: 'white', ...options });
const looks = (who: Who, prim: string, name: string) =>
  states({
    [prim]: neat(who, { pose: 'fold', face: 'smug' }),
    [`${name}Scrubbing`]: neat(who, { pose: 'coverMouth', face: 'angry' }),
    [`${name}Disgusted`]: neat(who, { pose: 'cheer', face: 'sick' }),
  });
const peeping = (who: Who, face: Face) => neat(who, { only: 'head', face }).centre();

export const pictures = {
  hills: placeCard('hills', { ground: 0.45 }),
  ...looks('cat', 'boy', 'cat'),
  ...looks('rabbit', 'girl', 'rabbit'),
  /** A stick with something smelly on its tip. */
  shit: group(
    stroke('M-150 40L62 -8M-60 18L-86 -22M-16 10L4 42', 20, 'wood').ink(),
    stink(130).plain().at(78, 66),
    draw('💩', 108).at(78, 26),
  ),
  rocket: draw('🚀', 170).turn(-45).fit({ height: 175 }),
  cloud: cloud(400),
  /** The two, as they look down over a cloud. */
  airborne: group(peeping('cat', 'happy').ink().at(-78, 0), peeping('rabbit', 'happy').ink().at(78, 0)),
  noFuel: bubble('没油了，飞不动', 'middle'),
  relief: bubble('呼，天上最干净！', 'middle'),
};
