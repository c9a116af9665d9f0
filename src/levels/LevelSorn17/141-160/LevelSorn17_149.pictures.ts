import {
  bubble,
  draw,
  type Face,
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
  states,
  stroke,
} from '#draw';

const BAR_Y = 250;

/** The puppet with her strings and the wooden bar that they hang from. */
const puppet = (face: Face, options: PersonOptions) => {
  const figure = person('princess', 320, { face, clothes: 'dress', ...options });
  const string = (x: number, spot: string) => line([[x, BAR_Y], figure.spot(spot)], 3, 'stone').plain();
  return group(
    string(-84, 'leftHand'),
    string(84, 'rightHand'),
    string(0, 'head'),
    figure,
    melt(rect(24, 76, 'tan', 10), rect(200, 24, 'tan', 10), oval(10, 10, 'bark')).at(0, BAR_Y),
  );
};

const cone = (size: number) =>
  melt(oval(size, size, 'silver'), oval(size * 0.74, size * 0.74, 'coal'), oval(size * 0.3, size * 0.3, 'rose'));

export const pictures = {
  stage: placeCard('stage'),
  ...states({
    boy: puppet('sad', { pose: 'stand', tilt: 16 }),
    puppetGiddy: puppet('dizzy', { pose: 'jump', tilt: -16 }),
    puppetUp: puppet('wow', { pose: 'cheer' }),
    puppetDown: puppet('happy', { pose: 'run' }),
    puppetLeaping: puppet('happy', { pose: 'jump' }),
  }),
  spring: stroke(`M0 0v14${'c58 0 58 36 0 36c-52 0 -52 -12 0 -12'.repeat(7)}v30`, 6, 'amber'),
  audio: melt(rect(110, 160, 'purple', 16), cone(80).at(0, -28), cone(42).at(0, 48)),
  ...states({
    dress: group(stroke('M0 -60V110M-36 112H36', 8, 'wood').ink(), draw('👗', 140).at(0, 10)),
    dressDancing: draw('👗', 150).turn(-14).at(0, 6),
  }),
  shoes: draw('🩰', 100),
  notes: frame(80, 77, musicNotes(65)),
  /** "I have all I need. I just can't move!" */
  stiff: bubble('这些我都有，\n就是动不了', 'right'),
  /** "That's swinging. I want to leap!" */
  noSwing: bubble('这是荡秋千，\n我想“跳”！', 'right'),
  /** "The phone is dancing, I'm not!" */
  phoneDances: bubble('手机在跳，\n我没跳！', 'right'),
  /** "One more song!" */
  encore: bubble('再来\n一曲！', 'rightSide'),
  /** "That's the way! Several times running, and don't let go." */
  tooFew: bubble('对！别松手，\n连着多蹦几下', 'right'),
};
