import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  type Hair,
  melt,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const witch = (hair: Hair, face: Face) =>
  person('woman', 380, { face, hair, hairColour: 'green', clothes: 'gown', colour: 'plum', second: 'amber' });

export const pictures = {
  cave: placeCard('cave', { ground: 0.4 }),
  cauldron: draw('🫕', 130),
  ...states({
    girl1: witch('topknot', 'smile'),
    witchHappy: witch('topknot', 'happy'),
    girl2: witch('none', 'smile'),
    witchProud: witch('none', 'smug'),
  }),
  /** A witch's hat with a wig sewn into it. */
  hat: group(
    melt(
      fill(
        'M-72 26C-84 70 -88 118 -78 150Q-62 158 -50 146C-58 110 -62 80 -56 40ZM72 26C84 70 88 118 78 150Q62 158 50 146C58 110 62 80 56 40Z',
        'hair',
        4,
      ),
      stroke('M-70 60Q-76 100 -68 140M70 60Q76 100 68 140', 3, 'bark'),
    ),
    melt(
      fill('M-62 24C-40 -30 -34 -80 10 -128Q24 -132 22 -116C26 -70 44 -20 62 24Z', 'night', 6),
      fill('M-104 30Q0 -6 104 30Q0 66 -104 30Z', 'night', 8),
      fill('M-58 14Q0 -6 58 14L52 -8Q0 -26 -50 -8Z', 'amber'),
      rect(26, 24, 'yellow', 4).at(0, 4),
    ),
  ),
  bird: animal('sparrow', 84, { pose: 'fly', face: 'happy' }),
  feather: draw('🪶', 76).turn(-30),
  magic: draw('🪄', 110),
  /** "Bald is cool!" */
  proud: bubble('光头多凉快！', 'middle'),
  /** "We are exactly alike!" */
  alike: bubble('我们一模一样～', 'middle'),
};
