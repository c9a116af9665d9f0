import { bubble, fill, group, match, melt, oval, type PersonOptions, panel, person, rect, states, stroke } from '#draw';

const crayon = melt(rect(20, 76, 'purple', 3), rect(20, 36, 'lilac'), fill('M-9 -38L0 -60L9 -38Z', 'purple', 3));
const monkey = (options: PersonOptions) => person('monkey', 370, options);
/** The crayon sticks out from behind his back. */
const givenAway = (options: PersonOptions) => group(crayon.turn(55).at(66, -92), monkey({ pose: 'back', ...options }));

export const pictures = {
  paper: panel(510, 330, 'wallBlue'),
  match: match(92).crop(46, 100),
  // A waxy scribble, in several goes.
  stick: group(
    stroke('M30 -88L-30 88', 13, 'purple'),
    stroke('M38 -80L-22 84M24 -82L-36 76', 4, 'purple', { dash: [34, 7, 16, 5] }),
    stroke('M29 -82L-28 82', 3, 'lilac', { dash: [5, 15, 2, 9] }),
  ).plain(),
  ...states({
    monkey: monkey({ pose: 'back', face: 'whistle' }),
    monkeyNervous: givenAway({ face: 'scared' }),
    monkeyLaughing: givenAway({ face: 'happy' }),
    monkeyCaught: monkey({ face: 'shy', pose: 'wave', hold: crayon }),
  }),
  /** "I didn't do anything." */
  notMe: bubble('我可什么\n都没干', 'right'),
  /** "Hee hee, it isn't the matches." */
  notMatches: bubble('嘻嘻，火柴\n又没摆错', 'right'),
  /** "Don't! It's coming off!" */
  stop: bubble('别再蹭了，\n要掉色啦！', 'right'),
  /** A beak, an eye, a wing and water round the matches make a duck of the 2. */
  doodle: group(
    fill('M-52 -112L-82 -96L-52 -82Z', 'orange').ink(),
    oval(40, 42, 'white').ink().at(12, 50),
    oval(17, 20, 'ink').plain().at(5, 48),
    stroke('M2 36Q30 64 46 26', 8, 'purple').plain(),
    stroke('M-86 128q14 -16 28 0t28 0t28 0t28 0t28 0t28 0', 9, 'purple').plain(),
  ),
  /** "But 2 is a duck!" */
  duck: bubble('可2本来就\n像只鸭子', 'right'),
  /** "All right, I drew it." */
  caught: bubble('好吧，\n是我画的', 'right'),
};
