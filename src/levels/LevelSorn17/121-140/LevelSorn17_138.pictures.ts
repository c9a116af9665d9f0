import { bubble, burst, confetti, openHand, type PersonOptions, person, placeCard, states, word } from '#draw';

const singer = (options: PersonOptions) => person('singer', 340, { clothes: 'gown', ...options });

export const pictures = {
  stage: placeCard('stage', { ground: 0.52 }),
  ...states({
    singer: singer({ pose: 'give', face: 'talk', hold: '🎤' }),
    singerHurt: singer({ pose: 'give', face: 'pout', hold: '🎤' }),
    singerMoved: singer({ pose: 'cheer', face: 'wow', hold: '🎤' }),
  }),
  hand: openHand(280),
  clap: burst(150, { colour: 'yellow', content: word('啪！', 40) }),
  confetti: confetti(460, 340),
  /** "Why is there no sound?" */
  silence: bubble('怎么没响？', 'left'),
};
