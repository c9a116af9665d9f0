import {
  bubble,
  bulb,
  draw,
  type Face,
  group,
  nightcap,
  panel,
  person,
  pillow,
  placeCard,
  quilt,
  rect,
  states,
  wearing,
  word,
} from '#draw';

const PYJAMAS = { clothes: 'pyjamas' } as const;

/** Three comrades in one bed: the chatterbox, one who can't sleep, and a dog that hides under the quilt and reads. */
const people = (chatterbox: Face, mulan: Face) =>
  group(
    wearing(nightcap('blue'))(person('man', 430, { ...PYJAMAS, colour: 'cyan', face: chatterbox }))
      .ink()
      .at(-120, 0),
    person('heroine', 430, { ...PYJAMAS, colour: 'pink', face: mulan, pose: 'coverEars' })
      .ink()
      .at(120, 0),
    person('dog', 200, { face: 'shy', hold: '📖' }).ink().at(0, -75),
  );

export const pictures = {
  tent: placeCard(
    'room',
    { colouring: 'blue' },
    rect(510, 820, 'navy').plain().fade(0.28),
    rect(490, 560, 'wood', 24).ink().at(0, -125),
    pillow(200).at(-120, 45),
    pillow(200).at(120, 45),
  ),
  notice: group(panel(226, 112, 'paper', 14), word('熄灯后\n说话', 36).at(-45, 0)),
  fork: draw('❌️', 84),
  ...states({
    people: people('talk', 'angry'),
    peopleShouting: people('happy', 'furious'),
    peopleSilent: people('shock', 'happy'),
  }),
  ...states({ chatter: bubble('话说那年啊……', 'middle'), moreChatter: bubble('别急，还有呢！', 'middle') }),
  bulb: bulb(62, { on: true }),
  quilt: quilt(480, 250),
  tooShort: bubble('被子不够长！', 'middle'),
};
