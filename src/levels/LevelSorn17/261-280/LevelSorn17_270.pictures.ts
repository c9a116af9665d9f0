import {
  type Art,
  bubble,
  bust,
  type Colour,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

const boss = (options: PersonOptions) => bust('boss', 130, options);
const note = (text: string, colour: Colour) => group(rect(120, 62, colour, 4), word(text, 30)).ink();

const cabinet = group(
  ...[-170, 170].map((x) => rect(80, 40, 'coal', 10).at(x, -252).ink()),
  rect(480, 500, 'silver', 44).ink(),
);
/** The safe is a character: it has eyes, and its slot is a mouth. */
const safe = (eyes: 'open' | 'shut', mouth: Art, ...below: readonly Art[]) =>
  group(
    withFace(cabinet, 'mouthless', { width: 250, at: [0, 168], blink: eyes === 'shut' }),
    mouth.at(0, 80).ink(),
    ...below,
  );
const openMouth = melt(rect(270, 110, 'crimson', 44), oval(180, 50, 'pink').at(0, -26));

/** The inside of the safe, with its door wide open on the right. */
const inside = (height: number) =>
  group(rect(400, height, 'night', 20), fill(`M200 ${15 - height / 2}l46 -20V${height / 2 + 5}l-46 -20Z`, 'smoke', 4))
    .ink()
    .at(0, height / 2 - 231);

/** Codes that he has tried. */
const notes = [note('1234?', 'lemon').turn(-8).at(-120, -182), note('8888?', 'wallPink').turn(6).at(120, -180)];

export const pictures = {
  office: placeCard('office', { colouring: 'lilac' }),
  title1: word('要开保险箱，请给它', 42),
  title2: word('密码', 42).pad(22),
  ...states({
    box: safe('open', openMouth, ...notes),
    boxDisgusted: safe('shut', stroke('M-90 0q30 -30 60 0t60 0t60 0', 12, 'ink'), ...notes),
    boxOpen: safe(
      'shut',
      rect(270, 90, 'white', 40),
      inside(250),
      draw('🍭', 200).at(0, -106),
      sparkles(100).at(140, -40),
      sparkles(80).at(-140, -150),
    ),
    /** The lollipop is out. "Give me a taste!" */
    boxBegging: safe('open', openMouth, inside(210), word('给我尝一口！', 60, { colour: 'white' }).plain().at(0, -126)),
  }),
  ...states({
    boss: boss({ face: 'worry' }),
    bossFurious: boss({ face: 'furious' }),
    bossInLove: boss({ face: 'love' }),
    bossLicking: boss({ face: 'yum', hold: draw('🍭', 120).flip(), reach: { right: [100, 10] } }),
  }),
  /** "I only eat passwords!" */
  fussy: bubble('我只吃密码！', 'left'),
  /** "Yuck! I don't eat typing!" */
  yuck: bubble('呸！打的字不好吃', 'left'),
};
