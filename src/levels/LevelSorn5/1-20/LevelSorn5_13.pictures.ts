import {
  type Art,
  bigFace,
  bubble,
  confetti,
  draw,
  type Face,
  fill,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sign,
  states,
  stroke,
  word,
} from '#draw';

/** A showwoman behind a big present. */
const showwoman = (options: PersonOptions, ...inFront: Art[]) =>
  group(person('singer', 470, { hat: '🎩', ...options }).ink(), ...inFront);

const parcel = melt(rect(270, 190, 'blue', 10), rect(46, 190, 'yellow'))
  .at(0, -175)
  .ink();
/** The tag on the parcel. */
const tag = (text: string) => sign(word(text, 42)).turn(-5).at(0, -180);
const lid = group(
  melt(rect(300, 58, 'cyan', 10), rect(50, 58, 'yellow')).ink(),
  fill('M0 -26C-70 -100 -110 -40 0 -26C110 -40 70 -100 0 -26Z', 'yellow', 6).ink(),
);
const jackWith = (face: Face) =>
  group(
    stroke('M-26 0L26 -22L-26 -44L26 -66L-26 -88L26 -110', 12, 'silver'),
    bigFace('monkey', 130, { face }).at(0, 160),
  );
const jack = jackWith('yum');

/** The monkey with the showwoman's hat. */
const hatted = (monkey: Art) => group(monkey.scale(1.1), draw('🎩', 140).at(0, 270));

export const pictures = {
  fair: placeCard('playground', { ground: 0.42 }),
  ...states({
    girl: showwoman({ pose: 'carry', face: 'wink' }, parcel, lid.at(0, -70), tag('点我！')),
    womanTeasing: showwoman(
      { pose: 'lift', face: 'happy' },
      jack.at(0, -90),
      parcel,
      lid.turn(-28).at(-150, -60),
      tag('骗你的！'),
    ).at(41, 0),
    womanRobbed: group(
      confetti(480, 420).at(0, 110),
      person('singer', 470, { pose: 'startle', face: 'shock', look: 'right' }).ink().at(-95, 0),
      hatted(jack).at(95, -90),
      parcel,
      lid.turn(-28).at(-150, -60),
    ).at(41, 0),
    /** She wears the lid, bow and all. */
    womanQuits: group(
      person('singer', 470, { pose: 'hips', face: 'smug', look: 'right' }).ink().at(-95, 0),
      lid.scale(0.62).turn(-6).at(-97, 236),
      hatted(jackWith('shock')).at(95, -90),
      parcel,
    ).at(41, 0),
  }),
  /** "Mine is larger!" */
  mineIsLarger: bubble('我这顶更大！', 'middle'),
};
