import { bubble, type Colour, type Face, person, placeCard, states } from '#draw';

/** The two looks of a dwarf: on his own, and in the tower. */
function dwarf(number: number, colour: Colour, face: Face) {
  const outfit = { colour, second: colour, hat: 'cap' } as const;
  return states({
    [`role_${number}`]: person('dwarf', 126, { ...outfit, face }),
    [`stacked_${number}`]: person('dwarf', 126, { ...outfit, face: 'happy', pose: 'cheer' }),
  });
}
const princess = (face: Face) =>
  person('princess', 384, {
    face,
    hairColour: 'hair',
    colour: 'white',
    pose: face === 'wow' ? 'coverMouth' : face === 'happy' ? 'wave' : 'hips',
  });

export const pictures = {
  bg: placeCard('forest', 0.56),
  ...states({
    princess: princess('smug'),
    princessGiggling: princess('happy').at(-28, 0),
    princessAmazed: princess('wow'),
  }),
  ...dwarf(1, 'red', 'pout'),
  ...dwarf(2, 'amber', 'puzzled'),
  ...dwarf(3, 'blue', 'wow'),
  ...dwarf(4, 'purple', 'sleep'),
  ...dwarf(5, 'green', 'angry'),
  ...dwarf(6, 'pink', 'worry'),
  ...dwarf(7, 'cyan', 'bored'),
  tease: bubble('还差得远呢～', 'middle'),
  /** "Not on my head!" */
  notOnMe: bubble('站我头上不算！', 'middle'),
  /** "Leaning on me doesn't help!" */
  leaning: bubble('靠着我也没用！', 'middle'),
  /** "Over here, to us!" */
  overHere: bubble('来我们这边！', 'middle'),
  /** "Climbing high isn't growing tall!" */
  climbing: bubble('爬得高不算长得高！', 'right'),
  /** "Who hasn't washed his feet?!" */
  smelly: bubble('谁没\n洗脚？！', 'right'),
  cheer: bubble('这回该你抬头啦！', 'left'),
};
