import {
  type Art,
  bubble,
  bust,
  type Face,
  frame,
  group,
  oval,
  place,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
} from '#draw';

/** What the camera sees: the man before a backdrop. */
const view = (backdrop: Art, man: Art) => frame(380, 540, backdrop, man.pin('bottom', [0, -274]));

/** Seen from below, he is squat and has only sky behind him. */
const fromBelow = (face: Face) =>
  view(place('sky', 380, 540), bust('man', 230, { face, colour: 'orange' }).scale(1.22, 0.86));

export const pictures = {
  street: placeCard('street', { colouring: 'evening' }),
  phone: group(
    rect(416, 760, 'coal', 48),
    oval(16, 16, 'stone').at(0, 356),
    ring(78, 78, 5, 'white').at(0, -318),
    oval(58, 58, 'white').at(0, -318),
  ),
  ...states({
    man1: fromBelow('bored'),
    manHopeful: view(place('meadow', 380, 540, 0.4), bust('man', 235, { face: 'smile', colour: 'orange' })),
    manSquashed: view(
      place('meadow', 380, 540, 0.9),
      bust('man', 250, { face: 'dizzy', colour: 'orange' }).scale(1, 0.7),
    ),
    manBlinking: fromBelow('sneeze'),
    man2: view(place('meadow', 380, 540, 0.8), bust('man', 240, { face: 'wink', colour: 'orange', tilt: 8 })),
  }),
  sparkles: sparkles(110),
  /** "This angle isn't handsome…" */
  unhappy: bubble('这个角度不帅啊……', 'middle'),
  /** "That's better. A little more!" */
  more: bubble('好点了，再斜一些！', 'middle'),
  /** "Too far! Come back a bit!" */
  tooFar: bubble('过头啦，收回来一点！', 'middle'),
  /** "The wrong way: nothing but chin!" */
  wrongWay: bubble('反啦，只看见下巴！', 'middle'),
  /** "Wait, the angle's not right yet!" */
  tooSoon: bubble('别拍，角度还不对！', 'middle'),
  /** "That's the one!" */
  perfect: bubble('就是这个角度！', 'middle'),
};
