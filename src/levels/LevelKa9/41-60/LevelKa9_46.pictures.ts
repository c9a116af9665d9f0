import {
  bubble,
  type Colour,
  draw,
  type Face,
  glow,
  groundShadow,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  steps,
  word,
} from '#draw';

const santa = (face: Face, options: PersonOptions) => person('santa', 400, { face, ...options });

/** A present with a tag that says "Thank you". */
const present = (size: number) =>
  group(
    draw('🎁', size),
    group(rect(76, 36, 'white', 6), word('谢谢您', 21))
      .ink()
      .turn(-8)
      .at(4, -size * 0.16),
  );
const holdingGift = (face: Face) => group(santa(face, { pose: 'carry' }), present(110).at(0, -62));

const tier = (width: number, y: number, height: number) =>
  poly(
    [
      [-width / 2, y],
      [width / 2, y],
      [0, y + height],
    ],
    'green',
    8,
  ).ink();
const bauble = (x: number, y: number, colour: Colour) => oval(26, 26, colour).ink().at(x, y);

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.36, colouring: 'blue' }),
  tree: group(
    groundShadow(200).at(0, -225),
    rect(36, 70, 'bark').ink().at(0, -160),
    rect(96, 54, 'red', 8).ink().at(0, -200),
    tier(230, -140, 210),
    tier(190, -25, 170),
    tier(135, 85, 145),
    bauble(-60, -105, 'red'),
    bauble(5, -70, 'white'),
    bauble(62, -110, 'purple'),
    bauble(-38, 10, 'cyan'),
    bauble(36, 25, 'red'),
    bauble(-4, 120, 'pink'),
  ),
  ...states({
    role_1: santa('puzzled', { pose: 'salute' }),
    role_2: holdingGift('wow'),
    santaTickled: santa('happy', { pose: 'fold' }),
    /** Looks into the sock that he got. */
    santaUnpacked: group(santa('shock', { pose: 'carry', look: 'down' }), draw('🧦', 170).ink().at(0, -70)),
    santaPleased: holdingGift('happy'),
  }),
  /** "I forgot the star, what a memory!" */
  forgot: bubble('星星忘带了，\n瞧我这记性！', 'middle'),
  /** "For somebody else again, I suppose …" */
  forOthers: bubble('唉，又是\n送给别人的吧…', 'middle'),
  /** "Empty-handed, are you?" */
  emptyHanded: bubble('咦，你空着\n手来的？', 'middle'),
  /** "The presents are here, but no star!" */
  noStar: bubble('礼物有了，\n可星星呢？', 'middle'),
  /** "That one is only written!" */
  onlyAWord: bubble('这颗是写的，\n挂不住呀！', 'middle'),
  /** "My first present ever!" */
  thanks: bubble('头一回有人\n送我礼物！', 'middle'),
  /** "A sock with no present in it?" */
  sock: bubble('袜子里怎么\n没有礼物？！', 'middle'),
  halo: glow(220),
  /** Joy that shines out of somebody's eyes. */
  dizzy: group(...steps(-75, 75, 30).map((lean) => rect(11, 42, 'amber', 5).at(0, 88).turn(lean)))
    .ink()
    .pad(0, 40),
  star: draw('⭐', 100).pad(20),
  /** A present for the one who brings the presents. */
  axe: present(130),
};
