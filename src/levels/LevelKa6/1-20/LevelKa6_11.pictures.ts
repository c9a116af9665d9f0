import { animal, bubble, type Face, fill, group, melt, oval, placeCard, rect, states, stroke, withFace } from '#draw';

const dog = (face: Face) => animal('dog', 135, { face, pose: 'sit' }).flip();

const HIDE = '#A79BC0';
const leg = (x: number) => rect(34, 44, '#9388AE', 10).at(x, -46);
/** It faces left. */
const hippo = (face: Face) =>
  group(
    melt(leg(-14), leg(74), rect(12, 34, HIDE, 6).turn(-35).at(102, 26), oval(172, 112, HIDE).at(24, 4)).ink(),
    melt(...[-84, -24].map((x) => oval(26, 28, HIDE).at(x, 66))).ink(),
    withFace(oval(112, 106, HIDE), face)
      .at(-54, 24)
      .ink(),
    melt(oval(128, 70, '#C4BAD8'))
      .ink()
      .at(-58, -12),
    ...[-80, -36].map((x) => oval(12, 9, 'plum').plain().at(x, 4)),
    stroke('M-34 0Q0 16 34 0', 5, 'ink').plain().at(-58, -24),
  );

export const pictures = {
  playground: placeCard('playground', { ground: 0.46 }),
  ...states({
    dog: dog('scared'),
    dogHappy: dog('happy'),
    dogDizzy: dog('dizzy'),
    dogTickled: dog('strain'),
  }),
  ...states({ hippo: hippo('mouthless'), hippoHappy: hippo('happy'), hippoAlarmed: hippo('shock') }),
  /** The plank, with a grip at its left end. Its pivot is the middle. */
  seesaw1: group(
    rect(446, 24, 'amber', 8).ink(),
    rect(426, 6, 'lemon', 3).plain().at(0, 5),
    oval(58, 58, 'red').ink().at(-216, 0),
    oval(20, 14, 'white').plain().at(-224, 12),
    oval(30, 30, 'white').ink(),
    rect(492, 110, 'white').fade(0),
  ),
  seesaw2: group(fill('M0 -20L84 150H-84Z', 'blue', 16), rect(230, 22, 'navy', 8).at(0, -150)),
  help: bubble('救命！我下不来了！', 'left'),
  /** "This end is too heavy to lift!" */
  tooHeavy: bubble('这头太沉，抬不动！', 'right'),
  /** "Move the board, not me!" */
  heavy: bubble('别动我，动板子去！', 'right'),
  /** "A bit more, a bit more!" */
  nearly: bubble('再来一点，再来一点！', 'left'),
  tooFar: bubble('过头了，过头了！', 'left'),
  butterfly: animal('butterfly', 54),
  /** "Hold it! Don't sneeze!" */
  noSneeze: bubble('憋住！别打喷嚏！', 'right'),
};
