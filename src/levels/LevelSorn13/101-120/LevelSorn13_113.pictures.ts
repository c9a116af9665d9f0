import {
  bubble,
  cardLayer,
  chilled,
  draw,
  fill,
  frame,
  glow,
  group,
  melt,
  oval,
  panel,
  person,
  placeCard,
  rect,
  states,
  sun,
  withFace,
  word,
} from '#draw';

const frying = group(
  withFace(draw('🪨', 150), 'yum').ink(),
  melt(
    fill('M-62 8Q-78 -20 -34 -26Q-6 -44 26 -28Q74 -28 62 4Q70 30 24 26Q-4 42 -28 24Q-56 30 -62 8Z', 'white'),
    oval(44, 32, 'amber').at(2, 4),
  )
    .ink()
    .at(0, 64),
);

export const pictures = {
  snow: placeCard('snow', { ground: 0.42 }),
  beach: placeCard('beach', { ground: 0.42 }),
  ...states({
    man: chilled('dad', 350),
    manSneezing: person('dad', 350, { pose: 'fold', face: 'sneeze', tilt: 10 }),
    manWarm: person('dad', 350, {
      pose: 'give',
      face: 'happy',
      clothes: 'shorts',
      second: 'cyan',
      hat: 'straw',
      hold: '🍦',
    })
      .flip()
      .at(-19, 0),
  }),
  /** "My feet are frozen to the ground!" */
  stuck: bubble('脚冻住了，走不动！', 'right'),
  ...states({ sun: sun(150, 'smile'), sunStrong: sun(186, 'happy'), sunSquinting: sun(150, 'strain') }),
  /** The sun in winter: "No strength in midwinter!" And under the board "summer": "So bright, I can't open my eyes!" */
  weak: bubble('大冬天的，没力气！', 'left'),
  dazzled: bubble('好刺眼，睁不开！', 'left'),
  /** A board that names the season. */
  wood: frame(
    174,
    184,
    ...[-44, 44].map((x) => rect(16, 80, 'bark', 4).at(x, -48)),
    rect(166, 112, 'wood', 10).ink(),
    word('冬天', 52, { colour: 'white' }),
  ),
  ...states({
    stone: withFace(draw('🪨', 120), 'freeze'),
    stoneWarm: withFace(draw('🪨', 120), 'happy'),
    stoneFrying: frying,
  }),
  paper: group(panel(146, 94, 'lemon', 10), word('夏天', 52, { colour: 'red' })).ink(),
  glass: draw('🕶️', 130).pad(4, 16),
  light: cardLayer(glow(330).at(-160, 240)),
  /** The stone: "One fried egg?" */
  egg: bubble('来个煎蛋？', 'left'),
  /** A beach umbrella. */
  fire: draw('⛱️', 250, { without: [0] }),
};
