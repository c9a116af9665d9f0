import {
  bubble,
  burst,
  bust,
  confetti,
  type Face,
  group,
  melt,
  musicNotes,
  openHand,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  word,
  zzz,
} from '#draw';

const singer = (options: PersonOptions) => person('singer', 340, { clothes: 'gown', ...options });

/** A listener in his box at the side of the stage. */
const listener = (face: Face) =>
  group(
    bust('grandpa', 100, { face }).at(0, 40),
    melt(rect(150, 80, 'crimson', 10), rect(160, 18, 'amber', 8).at(0, 40))
      .ink()
      .at(0, -60),
  );

export const pictures = {
  stage: placeCard('stage', { ground: 0.52 }),
  ...states({
    singer: singer({ pose: 'give', face: 'talk', hold: '🎤' }),
    singerHurt: singer({ pose: 'give', face: 'pout', hold: '🎤' }),
    singerLouder: group(singer({ pose: 'wide', face: 'yawn', hold: '🎤' }).ink(), musicNotes(110).at(125, 10)),
    singerMoved: singer({ pose: 'cheer', face: 'wow', hold: '🎤' }),
  }),
  ...states({
    grandpa: group(listener('sleep'), zzz(60).at(50, 110)),
    grandpaDrowsy: listener('yawn'),
    grandpaAwake: listener('wow'),
  }),
  hand: openHand(280),
  clap: burst(150, { colour: 'yellow', content: word('啪！', 40) }),
  confetti: confetti(460, 340),
  /** "Why is there no sound?" */
  silence: bubble('怎么没响？', 'left'),
  /** "Has she begun?" */
  drowsy: bubble('开始唱了吗？', 'left'),
  /** "Keep it down, people are sleeping!" */
  tooLoud: bubble('小点声，\n睡觉呢！', 'left'),
  /** "I wasn't asleep! Encore!" */
  encore: bubble('我没睡！\n再来一个！', 'left'),
};
