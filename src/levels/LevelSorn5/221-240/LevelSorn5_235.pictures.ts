import {
  bed,
  bubble,
  draw,
  group,
  musicNotes,
  type PersonOptions,
  person,
  pillow,
  placeCard,
  quilt,
  rect,
  states,
  withFace,
  word,
} from '#draw';

const cactus = withFace(draw('🌵', 150), 'happy', { width: 60 });

const thief = (options: PersonOptions) =>
  person('dog', 330, { clothes: 'jumper', colour: 'white', second: 'coal', extra: ['stripes', 'mask'], ...options });

export const pictures = {
  bedroom: placeCard('bedroom', { ground: 0.5, colouring: 'blue' }),
  ...states({
    theif1: thief({ pose: 'sneak', face: 'sly' }).flip(),
    thiefListening: thief({ pose: 'sneak', face: 'puzzled' }).flip(),
    theif2: group(thief({ pose: 'lift', face: 'shock' }).ink(), cactus.at(0, 215), musicNotes(80).at(-105, 215)),
  }),
  /** With a cream sheet, so that it looks like no pool. */
  bed: group(
    bed(260, 390).ink(),
    rect(224, 326, 'paper', 10).plain().at(0, -6),
    pillow(170, { colour: 'white' }).ink().at(0, 104),
  ),
  quiltPlain: quilt(280, 230, 'pink'),
  /** Its label: "Extra thick: pull sideways with both hands." */
  quilt: group(quilt(280, 230, 'pink'), word('加厚款\n两手往旁边拉', 28, { rim: 'white' }).at(0, -20)),
  cactus,
  song: musicNotes(70),
  mask: draw('👹', 120),
  /** "Hello, colleague! Hm, who is singing there?" */
  colleague: bubble('同行你好呀！\n咦，谁在唱歌？', 'right'),
  /** "A colleague who sings! That nearly startled me!" */
  masked: bubble('同行会唱歌？\n差点吓到我！', 'right'),
  /** "Too far away, he can't hear me!" */
  tooFar: bubble('太远了，他听不见！', 'left'),
};
