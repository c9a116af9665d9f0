import {
  animal,
  bubble,
  bubbles,
  bust,
  button,
  card,
  draw,
  type Face,
  fill,
  foam,
  group,
  melt,
  openHand,
  oval,
  place,
  plate,
  rect,
  ring,
  sparkles,
  states,
  stroke,
} from '#draw';

const washer = (face: Face) => bust('man', 150, { face, extra: ['apron'], pose: 'desk' });

/** A tower of washed plates. */
const plates = group(...[0, 1, 2, 3, 4].map((i) => plate(104, 26).at(i % 2 === 0 ? 4 : -4, 14 * i)));

/** A ring as it is seen on a finger, of which it hides a part. */
const ringOnFinger = rect(33, 13, 'gold', 6).ink().turn(14).centre();

export const pictures = {
  kitchen: card(place('kitchen', 510, 620, { ground: 0.16, colouring: 'mint' })),
  ...states({
    girl: washer('worry'),
    washerPuzzled: washer('puzzled'),
    washerSad: washer('pout'),
    washerGlad: washer('wow'),
  }),
  /** A rubber glove, stuck on the handle of a mop to dry. */
  hand: group(
    rect(18, 230, 'wood', 6).ink().at(0, -180),
    ...[-48, 48, -24, 24, 0].map((x) => stroke(`M${x / 3} 290Q${x} 310 ${x * 1.15} 370`, 20, 'ice').ink()),
    rect(70, 28, 'blue', 8).ink().at(0, -288),
    openHand(190, { skin: 'yellow', sleeve: 'amber' }),
  ),
  /** A basin full of foam on a cupboard, and what is washed already. */
  basin: group(
    melt(rect(330, 150, 'tan', 8).at(0, -90), rect(350, 20, 'wood', 8).at(0, -18)).ink(),
    ...[-78, 78].map((x) =>
      group(rect(134, 104, 'wall', 8), oval(14, 14, 'wood').at(x > 0 ? -48 : 48, 16))
        .ink('wood', 4)
        .at(x, -92),
    ),
    plates.at(112, 6),
    foam(180).at(-50, 66),
    melt(fill('M-106 -22H106Q100 42 56 42H-56Q-100 42 -106 -22Z', 'white'), rect(228, 20, 'ice', 10).at(0, 24))
      .at(-50, 32)
      .ink(),
  ),
  duck: animal('duck', 70, { pose: 'sit', colour: 'yellow' }),
  bubbles: bubbles(110),
  ...states({
    ring1: rect(27, 8, 'gold', 4).ink('amber', 3).turn(14).centre().pad(34),
    /** Off the finger, with the band that this had hidden. */
    ring2: ring(44, 44, 9, 'gold').ink(),
  }),
  glint: sparkles(60),
  button: button(238, 90),
  /** "It waves back!" */
  waves: bubble('它也冲我挥手！', 'left'),
  /** "It just stands there." */
  idle: bubble('它光站着，不干活', 'left'),
  /** "There's nobody here washing up!" */
  nobody: bubble('这儿没人洗碗！', 'left'),
  /** "It won't come off!" */
  stuck: bubble('拽不下来！', 'left'),
  /** "That looks just like mine!" */
  alike: bubble('咦，跟我那只真像！', 'left'),
  /** "And my ring?" */
  myRing: bubble('那我的婚戒呢？', 'left'),
  /** "It came off with the glove! What luck." */
  found: bubble('摘手套时带下来的，\n可算找到啦！', 'left'),
  ...states({ heartbreak: draw('💔', 76), heart: draw('💖', 84) }),
  veil: group(
    fill('M-86 -70Q-96 60 0 66Q96 60 86 -70Q40 -20 0 -20T-86 -70Z', 'white').fade(0.8),
    ...[-54, -18, 18, 54].map((x) => draw('🌸', 44).at(x, 50 - x * x * 0.006)),
  ),
  /** The duck: "Marry me!" */
  marryMe: bubble('嫁给我吧！', 'top'),
  /** The glove: "So there won't be a wedding?" */
  jilted: bubble('那我的婚礼呢？', 'right'),
  /** His hand out of the foam, with the ring on its finger. */
  ringFound: group(openHand(185, { sleeve: 'green' }), ringOnFinger.at(20, 46), sparkles(50).at(68, 84)),
};
