import {
  bubble,
  cardShade,
  cloud,
  draw,
  type Face,
  fill,
  group,
  oval,
  type Pose,
  person,
  placeCard,
  rod,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

const sunbather = (face: Face, pose: Pose, hold?: '🍉') =>
  person('man', 330, { face, pose, clothes: 'shorts', colour: 'orange', ...(hold && { hold }) });

export const pictures = {
  beach: placeCard('beach', { ground: 0.45 }),
  mat: group(oval(330, 90, 'rose'), oval(290, 66, 'pink').plain().at(0, 3)),
  ...states({
    sun: sun(135, 'happy'),
    sunSmug: sun(135, 'smug'),
    sunCool: group(sun(135, 'yum').ink(), draw('🍧', 84).ink().at(52, -44)),
  }),
  ...states({
    cloud1: withFace(cloud(120), 'wink'),
    cloudBoiledAway: withFace(cloud(58), 'shock'),
  }),
  ...states({
    cloud2: withFace(cloud(330), 'calm'),
    cloudProud: withFace(cloud(330), 'smug'),
  }),
  ...states({
    boy1: sunbather('hot', 'sit'),
    boyDizzy: sunbather('dizzy', 'sit'),
    boy2: sunbather('happy', 'sit', '🍉'),
  }),
  /** A parasol that has lost its cloth, but for a rag. */
  umbrella: group(
    rod(250).turn(90).at(0, -20),
    stroke('M0 -110Q-70 -100 -115 -30M0 -110Q-36 -80 -50 -24M0 -110Q36 -80 50 -24M0 -110Q70 -100 115 -30', 8, 'silver'),
    fill('M0 -110Q-36 -80 -50 -24L-66 -44L-78 -26L-115 -30Q-70 -100 0 -110Z', 'red'),
  ),
  /** "I'm boiling too!" */
  phew: bubble('我也热坏了！', 'top'),
  shade: cardShade('night', 0.16),
};
