import {
  banana,
  bubble,
  bust,
  chair,
  draw,
  fill,
  group,
  net,
  oval,
  pair,
  person,
  place,
  placeCard,
  rect,
  remote,
  states,
  tv,
} from '#draw';

const goal = [place('meadow', 260, 200, { ground: 0.5 }), net(170, 80).plain().at(0, 20)];

export const pictures = {
  room: placeCard(
    'room',
    { colouring: 'blue' },
    // The shelf of the TV.
    group(...[-110, 110].map((x) => rect(14, 30, 'bark', 4).at(x, -20)), rect(330, 18, 'wood', 6).ink()).at(0, 108),
  ),
  screen1: tv(290, { on: false }),
  /** A goalkeeper who has missed the ball. */
  screen2: tv(290, {
    content: group(...goal, person('bear', 120, { pose: 'fall', face: 'dizzy' }).at(0, -30)),
  }),
  screenDeserted: tv(290, { content: group(...goal) }),
  /** The goalkeeper leans out of the screen. */
  keeper: group(bust('bear', 130, { face: 'furious' }), ...[-66, 66].map((x) => oval(44, 34, 'wood').at(x, -98).ink())),
  ball: draw('⚽️', 74),
  ...states({
    couple: pair('grandpa', 'grandma', 290, { pose: 'handInHand', left: { face: 'worry' }, right: { face: 'worry' } }),
    coupleHappy: pair('grandpa', 'grandma', 290, {
      pose: 'handInHand',
      left: { face: 'happy' },
      right: { face: 'happy' },
    }),
  }),
  ...states({
    girl: person('auntie', 290, { pose: 'think', face: 'puzzled' }),
    /** She points the banana at the TV. */
    auntiePointing: person('auntie', 290, { pose: 'wave', face: 'strain', hold: banana(84) }).flip(),
    auntieCaught: person('auntie', 290, { face: 'shock', hold: remote(74) }),
    auntieHappy: person('auntie', 290, { face: 'happy', hold: remote(74) }),
  }),
  /** A chair whose cover hangs down to the floor and hides what lies under it. */
  chair: group(
    chair(170).ink(),
    fill('M-60 28H60L64 82Q48 74 32 82Q16 74 0 82Q-16 74 -32 82Q-48 74 -64 82Z', 'red', 5).ink(),
  ),
  remote: remote(80).turn(88),
  /** A table on castors, whose cloth nearly reaches the floor. */
  table: group(
    ...[-93, 93].map((x) => group(oval(36, 36, 'bark').ink(), oval(12, 12, 'lemon').plain()).at(x, -108)),
    fill(
      'M-125 -80H125L140 90Q116 104 93 90Q70 104 47 90Q24 104 0 90Q-24 104 -47 90Q-70 104 -93 90Q-116 104 -140 90Z',
      'rose',
      5,
    ).ink(),
    rect(280, 26, 'wood', 8).ink().at(0, 84),
    draw('🍿', 70).at(-50, 130),
  ),
  bag: draw('👜', 110),
  icon: banana(100),
  /** The goalkeeper on TV: "Where's the ball?" */
  lostBall: bubble('球呢？', 'left'),
  /** "Give me my ball!" */
  giveBack: bubble('还我球！', 'left'),
  /** "Something is underneath! But this hasn't moved aside yet." */
  rattle: bubble('底下有东西！\n可还没挪开呢～', 'middle'),
  /** "Nothing under this one!" */
  nothingHere: bubble('这把底下没有！', 'middle'),
  /** "Press it, don't carry it!" */
  pressIt: bubble('按一下就行，不用搬！', 'middle'),
  /** "The button is broken: first find the remote control!" */
  brokenButton: bubble('按钮坏了，先找遥控器！', 'left'),
};
