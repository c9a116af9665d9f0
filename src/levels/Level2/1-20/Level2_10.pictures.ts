import { card, melt, oval, type PersonOptions, person, place, rect, states } from '#draw';

const mum = (options: PersonOptions) => person('mum', 390, options);
const dad = (options: PersonOptions) => person('dad', 410, options);

export const pictures = {
  room: card(place('room', 510, 590, { colouring: 'pink' })),
  ...states({
    mum: mum({ face: 'puzzled', pose: 'think' }),
    mumDoubting: mum({ face: 'angry', pose: 'hips' }),
    mumProud: mum({ face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    dad: dad({ face: 'sly', pose: 'hips' }),
    dadWhistling: dad({ face: 'whistle', pose: 'shrug' }),
    dadCaught: dad({ face: 'shock', pose: 'stand' }),
    dadCrying: dad({ face: 'cry', pose: 'coverMouth' }),
  }),
  table: melt(rect(506, 200, 'wood', 22), rect(486, 176, 'tan', 16).at(0, 4)),
  // The empty space keeps the edge smooth when a bill lies turned.
  money: melt(rect(146, 70, 'rose', 10), rect(130, 54, 'pink', 6), oval(104, 44, 'white'))
    .ink()
    .pad(3),
};
