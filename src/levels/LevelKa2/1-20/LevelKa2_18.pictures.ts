import {
  bubble,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  plate,
  sign,
  states,
  steps,
  word,
} from '#draw';

const RADIUS = 178;
/** How far the plates lie from the middle of the turning table. */
const REACH = 118;
const dish = oval(108, 108, 'white').ink('stone', 4);
const diner = (face: Face, options: PersonOptions = {}) => person('kid', 330, { face, ...options });

const eater = diner('yum', { pose: 'cheeks' });

export const pictures = {
  restaurant: placeCard('restaurant', { ground: 0.5 }),
  /** A round table from above. */
  rotary_table_1: group(oval(460, 460, 'wood').ink(), oval(430, 430, 'tan').plain()),
  /** The glass plate that turns on it, with six dishes. */
  rotary_table_2: group(
    oval(2 * RADIUS, 2 * RADIUS, 'ice').ink(),
    ...steps(8, 368, 60).map((angle) => dish.at(0, REACH).turn(angle)),
    oval(50, 50, 'amber').ink(),
  ),
  /** "Empty dish". */
  text: word('空盘', 34, { colour: 'coal' }),
  hot_dog: draw('🌭', 80),
  ...states({
    role: diner('wow', { pose: 'cheeks' }),
    boyCrying: diner('cry'),
    boyEating: group(
      eater,
      draw('🌭', 92)
        .ink()
        .at(...eater.spot('mouth'))
        .at(0, -36),
    ),
  }),
  plate: group(plate(190, 50), sign('刚出炉').fit({ width: 104 }).at(-155, 0)),
  /** "The table has to bring it to me!" */
  remark: bubble('我要自己\n转到的！', 'right'),
  /** "One more round!" */
  again: bubble('再转\n一圈！', 'right'),
};
