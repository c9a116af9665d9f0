import { bubble, draw, group, melt, type PersonOptions, person, placeCard, rect, states } from '#draw';

const sunbather = (options: PersonOptions) => person('lady', 400, { hat: 'straw', extra: ['sunglasses'], ...options });

export const pictures = {
  beach: placeCard('beach', { ground: 0.5 }),
  ...states({
    girl: sunbather({ pose: 'hips' }),
    womanCalling: sunbather({ pose: 'lift', face: 'shock' }),
    womanDozing: sunbather({ pose: 'cheer', face: 'happy', hold: '🍉' }),
  }),
  ...states({
    crab: draw('🦀', 110),
    crabSunbathing: group(draw('🦀', 140).ink(), draw('🕶️', 76).at(0, 6), draw('🍹', 64).ink().at(74, 44)),
  }),
  /** A beach towel with fringes. */
  tshirt: melt(
    ...[-84, -56, -28, 0, 28, 56, 84].map((x) => rect(14, 270, 'white', 6).at(x, 0)),
    rect(196, 244, 'white', 8),
    ...[-90, -45, 0, 45, 90].map((y, i) => rect(196, 24, i % 2 ? 'amber' : 'cyan').at(0, y)),
  ),
  /** "My towel stays here!" */
  complaint: bubble('我的毛巾，别拿走！'),
  /** "There's somebody here already", but with a crab in the place of the person. */
  taken: bubble('这儿有蟹了！', 'middle'),
};
