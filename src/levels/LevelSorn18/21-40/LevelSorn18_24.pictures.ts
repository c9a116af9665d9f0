import { bubble, draw, type Face, group, musicNotes, oval, type Pose, person, placeCard, states, table } from '#draw';

const boy = (face: Face, pose: Pose) => person('boy', 270, { face, pose });
const wolf = (face: Face, pose: Pose, tilt = 0) =>
  person('wolf', 370, { face, pose, tilt, clothes: 'vest', colour: 'red', second: 'navy' });

export const pictures = {
  village: placeCard('village', { colouring: 'evening', ground: 0.4 }, table(190, 100).at(-140, -72)),
  ...states({
    boy: boy('strain', 'fold'),
    boyDeafened: boy('cry', 'coverEars'),
    boyGlad: boy('happy', 'cheer'),
    boyDancing: boy('happy', 'dance'),
  }),
  /** A foam earplug. */
  earplug: group(oval(44, 40, 'orange'), oval(22, 20, 'amber').at(-4, 4)),
  tube: draw('📻️', 180),
  /** "It can't be switched off, nor carried away!" */
  stuck: bubble('关不掉，也搬不走！', 'left'),
  sound1: musicNotes(160, { count: 3 }),
  sound2: musicNotes(160, { count: 3 }).turn(14),
  ...states({
    wolf1: wolf('happy', 'cheer', -8),
    wolf2: wolf('happy', 'jump', 8),
    wolfPuzzled: wolf('puzzled', 'shrug'),
  }),
};
