import { bubble, type Colour, type Face, person, placeCard, states } from '#draw';

const dwarf = (colour: Colour, face: Face) => person('dwarf', 135, { colour, second: colour, hat: 'cap', face });
const princess = (face: Face) =>
  person('princess', 385, {
    face,
    hairColour: 'hair',
    colour: 'white',
    pose: face === 'wow' ? 'coverMouth' : face === 'happy' ? 'wave' : 'hips',
  });

export const pictures = {
  bg: placeCard('forest', 0.56),
  ...states({ princess: princess('smug'), princessGiggling: princess('happy'), princessAmazed: princess('wow') }),
  role_1: dwarf('red', 'pout'),
  role_2: dwarf('amber', 'puzzled'),
  role_3: dwarf('blue', 'wow'),
  role_4: dwarf('purple', 'sleep'),
  role_5: dwarf('green', 'angry'),
  role_6: dwarf('pink', 'happy'),
  role_7: dwarf('cyan', 'whistle'),
  tease: bubble('还差得远呢～', 'middle'),
  cheer: bubble('这回该你抬头啦！', 'left'),
};
