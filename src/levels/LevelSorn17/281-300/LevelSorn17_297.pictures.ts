import {
  type Art,
  bubble,
  bust,
  type Face,
  frame,
  group,
  melt,
  oval,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
  stroke,
  type Who,
} from '#draw';

/** What the camera sees: everybody before a backdrop, those in front last. */
const view = (backdrop: Art, ...everybody: readonly Art[]) => frame(380, 540, backdrop, ...everybody);
const friend = (who: Who, width: number, face: Face, x: number, y: number) =>
  bust(who, width, { face }).pin('bottom', [x, y]).ink();
const man = (width: number, face: Face) =>
  bust('man', width, { face, colour: 'orange' }).pin('bottom', [0, -274]).ink();

const sky = rect(380, 540, 'sky').plain();
const grass = rect(380, 540, 'meadow').plain();

/** Held straight, the camera sees hardly more than the man. His friends are behind him. */
const straight = (face: Face) =>
  view(
    sky,
    friend('rabbit', 120, 'puzzled', -112, -150),
    friend('bear', 150, 'puzzled', 100, -190),
    rect(380, 150, 'meadow').plain().at(0, -195),
    man(270, face),
  );

export const pictures = {
  street: placeCard('street', { colouring: 'evening' }),
  phone: group(
    rect(416, 760, 'coal', 48),
    oval(16, 16, 'stone').at(0, 356),
    ring(78, 78, 5, 'white').at(0, -318),
    oval(58, 58, 'white').at(0, -318),
  ),
  ...states({
    man1: straight('bored'),
    manHopeful: view(
      sky,
      friend('rabbit', 120, 'smile', -120, -130),
      friend('bear', 140, 'smile', 112, -130),
      rect(380, 170, 'meadow').plain().at(0, -185),
      man(215, 'smile'),
    ),
    /** From right above: the crown of his head. */
    manSquashed: view(
      grass,
      melt(
        oval(330, 170, 'orange'),
        oval(210, 220, 'ink'),
        stroke('M0 0q14 -16 26 0t-26 30t-52 -30t52 -56', 7, 'stone'),
      )
        .at(0, -110)
        .ink(),
    ),
    /** From far below: hardly more than his chin. */
    manChin: view(sky, man(760, 'bored').at(0, -270)),
    /** The phone lies on its side, and so does he. */
    manTumbling: view(sky, bust('man', 290, { face: 'dizzy', colour: 'orange' }).turn(75).ink().at(-70, -110)),
    man2: view(
      grass,
      friend('rabbit', 112, 'wink', -122, -150),
      friend('cat', 112, 'happy', 122, -150),
      friend('bear', 120, 'happy', 0, -90),
      friend('dog', 112, 'happy', -128, -274),
      friend('pig', 112, 'happy', 128, -274),
      man(140, 'wink'),
    ),
  }),
  /** Just as it clicks. "Wait, not everybody's in it yet!" */
  manBlinking: view(sky, man(215, 'sneeze'), bubble('别拍，人还没齐呢！', 'middle').at(0, 212)),
  /** The bear: "You are holding the real phone!" */
  realPhone: bubble('真手机在你手里呢！', 'topRight'),
  sparkles: sparkles(96),
  /** "I'm the only one in it…" */
  unhappy: bubble('怎么只拍到我呀……', 'middle'),
  /** "That's better. A little more!" */
  more: bubble('好点了，再斜一些！', 'middle'),
  /** "Too far! Nothing but hair!" */
  tooFar: bubble('过头啦，只剩头发了！', 'middle'),
  /** "The wrong way: nothing but chin!" */
  wrongWay: bubble('反啦，只看见下巴！', 'middle'),
  /** "Sideways doesn't fit us either!" */
  sideways: bubble('哎哟，横着也装不下！', 'middle'),
  /** "Am I standing on my head?" */
  headstand: bubble('我倒立了？', 'middle'),
  /** "We're all in it!" */
  perfect: bubble('全员到齐，茄子！', 'middle'),
};
