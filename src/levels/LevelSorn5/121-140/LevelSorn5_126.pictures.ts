import {
  type Art,
  fill,
  frame,
  group,
  line,
  melt,
  musicNotes,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  states,
} from '#draw';

const HEIGHT = 520;
/** The princess in a jumper and leggings; her skirt is a picture of its own. */
const princess = (options: PersonOptions = {}) =>
  person('princess', HEIGHT, { clothes: 'jumper', colour: 'pink', second: 'plum', ...options });
const BROW = princess().spot('eyes')[1] + 55;

/** A skirt that hangs like a blind, with a ring in its hem to pull it down. All lengths have one box, for a flip-book. */
function skirt(length: number) {
  const hem = 60 + length * 0.3;
  const cloth = fill(`M-53 0H53L${hem} ${length}Q0 ${length + 16} ${-hem} ${length}Z`, 'rose');
  const pleats = [-0.5, 0, 0.5].map((share) =>
    line(
      [
        [share * 92, -16],
        [share * hem * 1.5, 6 - length],
      ],
      4,
      'crimson',
    ),
  );
  const pull = ring(38, 38, 8, 'gold').at(0, -length - 24);
  return frame(
    260,
    300,
    group(pull, cloth, ...pleats, rect(116, 20, 'crimson', 10))
      .ink()
      .at(0, 130),
  );
}

const tutu = melt(
  ...[-48, -24, 0, 24, 48].map((x) => oval(46, 40, 'cyan').at(x, -6 - Math.abs(x) / 6)),
  rect(70, 16, 'navy', 8).at(0, 12),
);
const grassSkirt = melt(
  ...[-44, -22, 0, 22, 44].map((x) =>
    rect(20, 62, 'lime', 8)
      .turn(-x / 3)
      .at(x, -20),
  ),
  rect(84, 16, 'leaf', 8).at(0, 12),
);
/** What hangs on the rail, with a clip and a margin for the finger. */
const hung = (garment: Art) =>
  group(
    line(
      [
        [0, 12],
        [0, 44],
      ],
      6,
      'stone',
    ),
    garment,
  ).pad(0, 8);

export const pictures = {
  dressingRoom: placeCard(
    'bedroom',
    { colouring: 'pink' },
    group(
      rect(12, 410, 'wood', 6).at(-165, -75),
      rect(110, 14, 'wood', 7).at(-165, -276),
      ...[132, -22].map((y) => rect(150, 14, 'wood', 7).at(-165, y)),
    ),
  ),
  ...states({
    girl: princess(),
    princessPuzzled: princess({ face: 'puzzled', pose: 'shrug' }),
    princessShocked: princess({ face: 'shock', pose: 'coverMouth' }),
    princessInTutu: group(princess({ face: 'pout' }), tutu.scale(1.3).at(0, BROW)),
    princessInGrass: group(princess({ face: 'pout' }), grassSkirt.scale(1.3).at(0, BROW)),
    princessDancing: princess({ face: 'happy', pose: 'cheer' }),
    /** Her dancing shoes. */
    foot: princess({ only: 'shoes' }).tint('rose'),
  }),
  skirt1: skirt(58),
  skirt2: skirt(106),
  skirt3: skirt(148),
  skirt4: skirt(192),
  clothe1: hung(tutu),
  clothe2: hung(grassSkirt.scale(1.15)),
  ...states({
    poodle: person('dog', 150, { face: 'smile' }),
    poodleInTutu: group(person('dog', 150, { face: 'love', pose: 'cheer' }), tutu.scale(0.8).at(0, -30)),
  }),
  music: musicNotes(110),
};
