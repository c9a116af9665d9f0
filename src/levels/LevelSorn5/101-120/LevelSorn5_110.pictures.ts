import {
  animal,
  bubble,
  doorLeaf,
  draw,
  type Face,
  fill,
  frame,
  group,
  line,
  oval,
  place,
  rect,
  sign,
  states,
  word,
} from '#draw';

const dog = (face: Face, pose: 'sit' | 'stand' = 'sit') => animal('dog', 230, { face, pose });

const hen = (face: Face, height = 110) => animal('hen', height, { face });
const robber = hen('happy', 140);

const happyDog = dog('happy');
const dogFed = group(
  happyDog,
  draw('🦴', 100)
    .turn(45)
    .at(...happyDog.spot('mouth'))
    .ink(),
);

export const pictures = {
  /** A barn in the fields. */
  farm: frame(
    1370,
    820,
    place('hills', 1370, 820, { colouring: 'autumn' }),
    group(
      rect(540, 420, 'rose').at(0, 40),
      ...[-180, -90, 0, 90, 180].map((x) => rect(5, 420, 'crimson').at(x, 40)),
      fill('M-300 0L-200 -120H200L300 0Z', 'bark').at(0, 250),
    ).at(250, 0),
  ),
  doorBG: group(rect(154, 330, 'white', 8), rect(126, 312, 'night', 4).at(0, -6)),
  ...states({
    door1: group(
      rect(126, 312, 'tan', 4),
      line(
        [
          [-50, -140],
          [50, 0],
        ],
        14,
        'wood',
      ),
      line(
        [
          [-50, 10],
          [50, 140],
        ],
        14,
        'wood',
      ),
      rect(126, 16, 'wood').at(0, 2),
      oval(30, 30, 'gold').at(42, -30),
      oval(10, 14, 'ink').at(42, -30),
    ).at(0, -6),
    door2: doorLeaf(126, 312, 'tan').at(0, -6),
  }),
  ...states({
    /** Marks the first door that the key fails, until the other one has been tried. */
    stuckOrNot: sign(word('打不开？', 28)),
    /** Marks the door that won't open. */
    stuckSign: sign(word('打不开', 28)),
  }),
  /** From behind the stuck door: "I'm in the bath!" */
  occupied: bubble('洗澡呢，别敲！', 'left'),
  ...states({
    hen: hen('puzzled'),
    /** With the bone in her beak. */
    henRobbing: group(
      robber.ink(),
      draw('🦴', 84)
        .turn(45)
        .at(robber.spot('mouth')[0], robber.spot('mouth')[1] - 12)
        .ink(),
    ),
  }),
  /** "It's open already!" */
  alreadyOpen: bubble('门本来就开着！', 'right'),
  /** "Try the shut ones!" */
  tryShut: bubble('试试关着的！', 'right'),
  /** "That was a leg of my bed!" */
  outraged: bubble('那是我的床腿！', 'right'),
  /** "Give me back the key of my diary!" */
  myDiary: bubble('还我日记钥匙！', 'right'),
  /** "The key to the doors hangs outside!" */
  hangsOutside: bubble('门钥匙挂在外头！', 'right'),
  bone: draw('🦴', 100),
  key: draw('🗝️', 160).turn(-45),
  ...states({
    dog: dog('puzzled'),
    dogDisappointed: dog('pout'),
    dogHappy: dog('happy'),
    dogFed,
    dogRobbed: dog('shock'),
  }),
};
