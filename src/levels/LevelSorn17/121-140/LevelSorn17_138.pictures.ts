import {
  type Art,
  bubble,
  burst,
  bust,
  confetti,
  draw,
  type Face,
  group,
  melt,
  musicNotes,
  openHand,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  smoke,
  states,
  stroke,
  word,
  zzz,
} from '#draw';

const singer = (options: PersonOptions) => person('singer', 340, { clothes: 'gown', ...options });

/** A listener in his box at the side of the stage. */
const listener = (face: Face, y = 40, ...hands: Art[]) =>
  group(
    bust('grandpa', 100, { face }).at(0, y),
    ...hands,
    melt(rect(150, 80, 'crimson', 10), rect(160, 18, 'amber', 8).at(0, 40))
      .ink()
      .at(0, -60),
  );
/** A tin with the label "applause". */
const can = () =>
  melt(
    rect(126, 130, 'red', 16),
    rect(126, 62, 'paper'),
    oval(126, 34, 'grey').at(0, 62),
    stroke('M-16 -64H16', 8, 'stone'),
    word('掌声', 44),
  )
    .ink()
    .standing();

export const pictures = {
  stage: placeCard('stage', { ground: 0.52 }),
  ...states({
    singer: singer({ pose: 'give', face: 'talk', hold: '🎤' }),
    singerHurt: singer({ pose: 'give', face: 'pout', hold: '🎤' }),
    singerLouder: group(singer({ pose: 'wide', face: 'yawn', hold: '🎤' }).ink(), musicNotes(110).at(125, 10)),
    singerAmused: singer({ pose: 'give', face: 'happy', look: 'left', hold: '🎤' }),
    singerMoved: singer({ pose: 'cheer', face: 'wow', hold: '🎤' }),
  }),
  ...states({
    grandpa: group(listener('sleep'), zzz(60).at(50, 110)),
    grandpaDrowsy: listener('yawn'),
    grandpaAwake: listener('wow'),
    /** On his feet. */
    grandpaClapping: listener('talk', 76, draw('👏', 64).at(36, 0)),
  }),
  hand: openHand(280),
  ...states({
    can: can(),
    /** "Pfft": no applause at all. */
    canOpen: group(can(), smoke(130, { colour: 'wallGreen' }).at(0, 140), word('噗～', 46).plain().at(0, 140)),
  }),
  clap: burst(150, { colour: 'yellow', content: word('啪！', 40) }),
  confetti: confetti(420, 300),
  /** "That's past its date!" */
  expired: bubble('这掌声过期了！', 'left'),
  /** "One hand alone, and no clap?" */
  silence: bubble('一个巴掌，\n拍不响？', 'left'),
  /** "Has she begun?" */
  drowsy: bubble('开始唱了吗？', 'left'),
  /** "Keep it down, people are sleeping!" */
  tooLoud: bubble('小点声，\n睡觉呢！', 'left'),
  /** "Then who was snoring?" */
  whoSnored: bubble('那谁在打呼噜？', 'left'),
  /** "I wasn't asleep! Encore!" */
  encore: bubble('我没睡！\n再来一个！', 'left'),
  /** "Snoring? That was harmony!" */
  harmony: bubble('打呼噜？\n那是和声！', 'left'),
};
