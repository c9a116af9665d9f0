import { animal, bubble, bust, draw, group, type PersonOptions, placeCard, rect, states } from '#draw';

const man = (options: PersonOptions) => bust('neighbour', 270, { clothes: 'vest', colour: 'orange', ...options });

export const pictures = {
  gym: placeCard('gym', { colouring: 'blue' }, rect(520, 14, 'wood').ink().at(0, 372)),
  ...states({
    face: man({ face: 'smile' }),
    faceStraining: man({ face: 'strain', tilt: -6 }),
    /** He hangs head down, and clutches his face. */
    faceUpended: man({ face: 'shock', pose: 'cheeks' }),
  }),
  ...states({
    bat: animal('bat', 130, { face: 'sleep' }).turn(180),
    batDelighted: animal('bat', 130, { face: 'happy' }).turn(180),
  }),
  // What falls out of his pockets, towards the beam.
  pockets: group(
    draw('🔑', 84).turn(200).at(-75, 40),
    draw('🪙', 56).at(0, -35),
    draw('🪙', 56).at(35, 50),
    draw('🍬', 76).turn(150).at(90, -20),
  ),
  ouch: bubble('别揪我眉毛！', 'middle'),
  /** The bat: "At last you stand up straight!" */
  praise: bubble('你总算站直了！', 'left').turn(180),
  // It is read while the phone stands on its head.
  plea: bubble('快把我转回去！', 'middle').turn(180),
};
