import {
  type Art,
  bubble,
  bust,
  draw,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  withFace,
  word,
} from '#draw';

const astronaut = (face: Face, options: PersonOptions = {}) => person('astronaut', 400, { face, ...options });
const panel = group(
  rect(110, 74, 'navy', 6),
  ...[-27, 0, 27].map((x) => rect(4, 74, 'sky').at(x, 0)),
  rect(110, 4, 'sky'),
).ink();

/** The space station, with this in its hatch. */
const station = (...hatch: Art[]) =>
  group(
    panel.at(-160, 0),
    panel.at(160, 0),
    rect(250, 20, 'stone'),
    rect(180, 130, 'smoke', 34),
    oval(92, 92, 'silver'),
    ...hatch,
  );

/** His house, with him at the window. On the roof: "My home" */
const home = (face: Face, options: PersonOptions = {}) =>
  group(
    rect(210, 130, 'sand', 6).at(0, -30),
    rect(104, 104, 'lemon', 6).at(-32, -30),
    bust('astronaut', 54, { face, ...options })
      .endsAt('bottom')
      .at(-32, -27),
    rect(124, 14, 'wood', 4).at(-32, -84),
    draw('🔑', 50).at(62, -30),
    fill('M-124 -30L0 -96L124 -30Z', 'red', 8),
    word('我家', 36, { colour: 'white' }).at(0, 52),
  );

/** A doormat: "Welcome" */
const mat = () => group(rect(150, 74, 'wood', 8), rect(126, 52, 'tan', 6), word('欢迎', 36, { colour: 'bark' })).ink();

export const pictures = {
  space: placeCard('space'),
  ...states({ astronaut: astronaut('worry'), astronautGlad: astronaut('happy', { reach: { left: [-105, 32] } }) }),
  /** The pocket on his belly. */
  pocket: group(rect(112, 78, 'silver', 14), rect(112, 16, 'lilac', 8).at(0, 33)),
  passport: group(
    rect(84, 112, 'crimson', 8),
    word('护照', 34, { colour: 'gold' }).at(0, 28),
    oval(40, 40, 'gold').at(0, -20),
  ),
  /** The space station: a locked hatch between two pairs of solar panels. */
  ...states({
    spacestaion: station(oval(70, 70, 'blue'), draw('🔒️', 40)),
    /** An alien has moved in. */
    stationOpen: station(oval(80, 80, 'night'), draw('👽', 84).at(0, 6)),
  }),
  spacecraft: draw('🚀', 150),
  earth: withFace(draw('🌏️', 190), 'smile'),
  earthAmazed: withFace(draw('🌏️', 190), 'wow'),
  ...states({
    doormat: mat(),
    /** Under it sits an alien, with a passport of its own. */
    doormatLifted: group(
      draw('👽', 96).ink().at(0, 26),
      group(rect(40, 54, 'green', 5), oval(20, 20, 'gold').at(0, -4))
        .ink()
        .at(62, 16),
      oval(22, 22, 'lime').ink().at(40, 6),
      mat().turn(-16).at(-4, 88),
    ),
  }),
  /** "The key? I haven't got it either!" */
  meToo: bubble('钥匙？\n我也没带！', 'middle'),
  /** The station says: "No key, no entry!" */
  noKey: bubble('没钥匙？不开门！', 'middle'),
  /** "That key is only a word, it has no teeth!" */
  noTeeth: bubble('这钥匙光有字，\n没有齿！', 'middle'),
  /** Earth says: "One of ours! I'll fetch you." */
  coming: bubble('自己人！这就来接', 'right'),
  /** Back on Earth, at his own window. The key hangs beside it. */
  ...states({
    home: home('happy'),
    homeStunned: home('shock', { look: 'up' }),
  }),
  /** "Why did you go home? You only had to knock!" */
  knock: bubble('怎么回家了？\n敲门就行呀！', 'middle'),
};
