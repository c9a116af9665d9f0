import { bubble, button, door, person, placeCard, states } from '#draw';

export const pictures = {
  cellar: placeCard('cellar', { ground: 0.42 }),
  gate: door(230, 330, { colour: 'amber' }),
  gateOpen: door(230, 330, { colour: 'amber', open: true }),
  ...states({
    hero: person('archer', 330, { pose: 'think', face: 'calm' }),
    heroPuzzled: person('archer', 330, { pose: 'shrug', face: 'puzzled' }),
    heroWaving: person('archer', 330, { pose: 'wave', face: 'happy' }),
  }),
  /** "But I've just come from there!" */
  complaint: bubble('我刚从那儿来！'),
  /** "Those are only words!" */
  onlyWords: bubble('那是字，不是按钮'),
  /** "Oh, is there something beneath it?" */
  glimpse: bubble('咦，底下有东西？'),
  bt1: button(270, 88, 'green', '下一关'),
  /** Hangs a little askew: it isn't fixed. */
  bt2: button(310, 102, 'rose', '上一关').turn(-3),
};
