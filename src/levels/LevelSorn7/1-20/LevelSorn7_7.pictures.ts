import {
  bigFace,
  bubble,
  type Colour,
  curtain,
  door,
  type Face,
  fill,
  foam,
  frame,
  group,
  musicNotes,
  numbered,
  person,
  placeCard,
  rect,
  sketch,
  states,
  type Who,
} from '#draw';

/** Mulan behind a washtub, in her robe, with foam on her long hair. */
const washer = (face: Face) =>
  group(
    person('heroine', 300, { face, hair: 'long' }).ink().centre(),
    foam(100).at(0, 140),
    rect(180, 80, 'wood', 20).ink().at(0, -118),
    rect(180, 10, 'bark').at(0, -100),
    rect(180, 10, 'bark').at(0, -138),
    ...[-50, 50].map((x) => foam(80).at(x, -80)),
  );
const passerBy = (step: number) =>
  frame(
    200,
    310,
    person('uncle', 300, { pose: 'sideWalk', step, clothes: 'robe', colour: 'cyan', face: 'whistle' }).ink().flip(),
  );

/** A comrade with a beard of foam. */
const bearded = (who: Who, colour: Colour) => {
  const man = person(who, 300, { pose: 'hips', clothes: 'robe', colour, face: 'smug' });
  const [x, y] = man.spot('mouth');
  return frame(200, 310, man.ink(), foam(104).at(x, y - 22), foam(64).at(x, y - 56));
};

export const pictures = {
  bathhouse: placeCard('bathroom', { ground: 0.56, colouring: 'mint' }, rect(412, 10, 'gold', 5).at(-46, 296)),
  ...states({ girl: washer('shy'), girlStartled: washer('shock') }),
  door: door(96, 250, { open: true }),
  doorShut: door(96, 250),
  clothes: sketch('breastplate', 150, 'silver'),
  curtain: curtain(407, 420, 'rose'),
  man: passerBy(0),
  manStepping: passerBy(2),
  manPolite: frame(
    200,
    310,
    person('uncle', 300, { pose: 'coverEyes', clothes: 'robe', colour: 'cyan', face: 'shy' }).ink(),
  ),
  manSaluting: frame(
    200,
    310,
    person('uncle', 300, { pose: 'salute', clothes: 'robe', colour: 'cyan', face: 'shock' }).ink(),
  ),
  /** He has helped himself to the foam. */
  manBearded: bearded('uncle', 'cyan'),
  ...numbered('comrade', [bearded('man', 'green'), bearded('dad', 'orange')]),
  /** Mulan looks out between the folds. Her hair is up, under the foam, and more foam is her beard. */
  general: group(
    fill(
      'M0 -190C70 -110 122 -70 122 0C122 70 70 110 0 190C-70 110 -122 70 -122 0C-122 -70 -70 -110 0 -190Z',
      '#8E0E36',
    ),
    bigFace('heroine', 150, { face: 'smug', hair: 'topknot' }),
    foam(190).at(0, 78),
    foam(120).at(0, 130),
    foam(150).at(0, -62),
    foam(90).at(0, -104),
  ).scale(0.78),
  /** "Good day, General Beard!" */
  hail: bubble('大胡子将军好！', 'middle'),
  /** "Now I've got one too!" */
  imitation: bubble('我也留了一把！', 'middle'),
  song: group(bubble('哗啦啦～', 'middle'), musicNotes(100).at(130, 40)),
  noLock: bubble('大营房，不锁门！', 'right'),
  /** "The armour is too heavy for one finger." */
  tooHeavy: bubble('铁甲太沉，\n一根手指搬不动', 'middle'),
  /** "I'm still rinsing my hair. No war now!" */
  noWar: bubble('头还没冲，\n先不打仗！', 'middle'),
};
