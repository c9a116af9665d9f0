import { animal, bubble, type Face, group, line, match, melt, oval, poly, states } from '#draw';

/** A match and the trace that it leaves have one box, wide enough for a finger. */
const TOUCH_BOX = { left: -34, right: 34, bottom: -72, top: 72 };

const mouse = (face: Face) => animal('mouse', 150, { face, pose: 'sit' }).flip();

/** As round as a ball, and picking its teeth with a match. */
const fullMouse = () => {
  const round = animal('mouse', 215, { face: 'yum', pose: 'sit' }).flip().scale(1.3, 1);
  const [x, y] = round.spot('mouth');
  return group(
    round.ink(),
    match(130)
      .turn(62)
      .at(x + 62, y + 22)
      .ink(),
  );
};

export const pictures = {
  match: match(138).ink().boxed(TOUCH_BOX),
  trace: line(
    [
      [0, -56],
      [0, 56],
    ],
    4,
    'sandDeep',
    { dash: [0.1, 14] },
  )
    .plain()
    .boxed(TOUCH_BOX),
  cheese: group(
    melt(
      poly(
        [
          [0, 112],
          [62, 0],
          [0, -112],
          [-62, 0],
        ],
        'yellow',
        6,
      ),
      oval(30, 30, 'amber').at(-16, 14),
      oval(20, 20, 'amber').at(22, -18),
      oval(16, 16, 'amber').at(4, 58),
      oval(18, 18, 'amber').at(-6, -58),
    ),
  ),
  ...states({ mouse: mouse('smile'), mouseDizzy: mouse('dizzy'), mouseInLove: mouse('love') }),
  mouseFull: fullMouse(),
  /** "And a toothpick with it!" */
  toothpick: bubble('还送牙签！', 'left'),
  /** "No match may be left over!" */
  wish: bubble('多余的一根也不能留哦', 'left'),
  /** "Six are gone, but that isn't it." */
  notYet: bubble('够6根了，可还不对呀', 'left'),
  /** "That's more than six!" */
  tooMany: bubble('拿多啦，再点能放回去', 'left'),
  /** "Three pieces of cheese, all mine!" */
  feast: bubble('三块奶酪，都归我！', 'left'),
};
