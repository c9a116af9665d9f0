import { animal, bubble, bush, dizzyStars, draw, type PersonOptions, person, placeCard, states } from '#draw';

const pig = (options: PersonOptions) => person('pig', 390, options);

export const pictures = {
  forest: placeCard('forest', { ground: 0.42, colouring: 'morning' }),
  ...states({
    boy: pig({ pose: 'give', face: 'yum', hold: '🥄' }),
    boyGaping: pig({ pose: 'give', face: 'love', hold: '🥄' }),
    boyWarned: pig({ pose: 'coverMouth', face: 'shock' }),
  }),
  ...states({
    mouse1: animal('mouse', 115, { face: 'sly' }),
    mouse2: animal('mouse', 150, { face: 'dizzy', pose: 'sit' }),
  }),
  bush: bush(165),
  mushroom: draw('🍄', 150),
  stars: dizzyStars(150),
  /** "So pretty, it must be tasty!" */
  hungry: bubble('这么好看，肯定好吃', 'left'),
  /** "For me? Then I'll really eat it!" */
  eager: bubble('给我？那我真吃啦！', 'left'),
  /** "Never again anything wild!" */
  cured: bubble('再也不乱吃了！', 'left'),
};
