import {
  bubble,
  bulb,
  draw,
  type Face,
  group,
  nightcap,
  type Pose,
  panel,
  person,
  pillow,
  placeCard,
  quilt,
  rect,
  states,
  wearing,
  word,
  zzz,
} from '#draw';

const BEDS = [-126, 126];
const PYJAMAS = { clothes: 'pyjamas' } as const;

const cap = nightcap('blue');
/** The nightcap, pulled down over the eyes. */
const lowCap = { ...cap, front: cap.front!.at(0, -22) };

/** A chatterbox, and one who can't sleep, each in a bed. */
const people = (chatterbox: Face, rabbit: Face, worn = cap, pose: Pose = 'coverEars') =>
  group(
    wearing(worn)(person('bear', 380, { ...PYJAMAS, colour: 'cyan', face: chatterbox, pose: 'stand' }))
      .ink()
      .at(-126, 0),
    person('rabbit', 340, { ...PYJAMAS, colour: 'pink', face: rabbit, pose })
      .ink()
      .at(126, -36),
  );

export const pictures = {
  tent: placeCard(
    'room',
    { colouring: 'blue' },
    rect(510, 820, 'navy').plain().fade(0.28),
    draw('🌙', 74).at(-196, 340),
    draw('⭐️', 34).at(-130, 356),
    ...BEDS.map((x) => rect(228, 560, 'wood', 24).ink().at(x, -125)),
    pillow(200).at(-126, 45),
    pillow(200).at(126, 45),
  ),
  notice: group(panel(226, 112, 'paper', 14), word('熄灯后\n说话', 36).at(-45, 0)),
  fork: draw('❌️', 84),
  ...states({
    people: people('talk', 'angry'),
    peopleShouting: people('happy', 'strain'),
    peopleSilent: people('puzzled', 'sleep', cap, 'stand'),
    peopleBlind: people('talk', 'strain', lowCap),
  }),
  /** Hides under the quilts and reads. */
  dog: person('dog', 200, { face: 'shy', hold: '📖' }),
  ...states({
    chatter: bubble('话说那年啊……', 'middle'),
    moreChatter: bubble('别急，还有呢！', 'middle'),
    blindChatter: bubble('看不见也能讲！', 'middle'),
  }),
  snoring: zzz(90),
  bulb: bulb(62, { on: true }),
  quilt: group(quilt(228, 250, 'blue').at(BEDS[0]!, 0), quilt(228, 250, 'rose').at(BEDS[1]!, 0)),
  tooShort: bubble('被子不够长！', 'middle'),
};
