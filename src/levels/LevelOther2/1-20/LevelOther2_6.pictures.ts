import { animal, bubble, draw, group, melt, oval, person, placeCard, states, stroke, withFace } from '#draw';

/** A ball of cotton on its stem. */
const cotton = group(
  stroke('M0 90Q-8 50 0 20', 9, 'wood'),
  withFace(
    melt(
      oval(84, 80, 'white').at(-36, 24),
      oval(84, 80, 'white').at(36, 24),
      oval(90, 84, 'white').at(0, 54),
      oval(90, 70, 'white').at(0, 2),
    ).ink(),
    'smile',
    { width: 90 },
  ),
  melt(oval(50, 22, 'green').turn(-24).at(-20, -34), oval(50, 22, 'green').turn(24).at(20, -34)),
);

export const pictures = {
  hills: placeCard('hills', { ground: 0.6 }),
  cotton,
  crocodile: animal('crocodile', 94),
  ...states({ dianosaur: animal('dinosaur', 185), dinosaurHurt: animal('dinosaur', 185, { face: 'cry' }) }),
  ...states({
    fairy: person('fairy', 215, { face: 'smile', pose: 'wave' }).hovering(),
    fairyAmused: person('fairy', 215, { face: 'pout', pose: 'hips' }).hovering(),
  }),
  /** "But I live on the moon!" */
  onTheMoon: bubble('可我住在月亮上！', 'right'),
  /** "A hundred million years away, and still not far enough?" */
  longAgo: bubble('隔着一亿年，\n还不够远？', 'middle'),
  pig: animal('pig', 135),
  ...states({
    tortoise: animal('tortoise', 110),
    tortoiseTravelling: group(
      animal('tortoise', 110, { pose: 'walk', face: 'hot' }).ink(),
      draw('🧳', 66).turn(14).at(62, 66),
    ),
  }),
  /** "I set out three years ago!" */
  longAway: bubble('我三年前就出发了！', 'right'),
};
