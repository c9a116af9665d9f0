import { animal, card, type Face, group, melt, oval, type PersonOptions, person, place, rect, states } from '#draw';

const kid = (options: PersonOptions) => person('kid', 330, options);
/** A piggy bank: a pig with a slot in its back. */
const piggyBank = (face: Face) => {
  const pig = animal('pig', 210, { face, colour: 'amber' });
  const [x, y] = pig.spot('back');
  return group(
    pig.ink(),
    rect(62, 12, 'ink', 6)
      .plain()
      .at(x, y - 22),
  );
};

export const pictures = {
  room: card(place('room', 510, 560, { colouring: 'mint' })),
  ...states({
    kid: kid({ face: 'puzzled', pose: 'think', look: 'right' }),
    kidDoubting: kid({ face: 'pout' }),
    kidProud: kid({ face: 'happy' }),
    kidBlinded: kid({ face: 'wow', pose: 'startle' }),
  }),
  ...states({
    piggyBank: piggyBank('sneeze'),
    piggyBankWhistling: piggyBank('whistle'),
    piggyBankCaught: piggyBank('shock'),
    piggyBankHappy: piggyBank('happy'),
  }),
  table: melt(rect(506, 200, 'wood', 22), rect(486, 176, 'tan', 16).at(0, 4)),
  // The empty space keeps the edge smooth when a bill lies turned.
  money: melt(rect(146, 70, 'rose', 10), rect(130, 54, 'pink', 6), oval(104, 44, 'white'))
    .ink()
    .pad(3),
};
