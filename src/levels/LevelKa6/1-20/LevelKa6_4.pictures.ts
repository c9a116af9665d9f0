import { animal, bubble, button, draw, type Face, group, person, placeCard, rect, states, word } from '#draw';

const santa = (face: Face, pose: 'think' | 'shrug' | 'cheer') => person('santa', 420, { face, pose });

export const pictures = {
  snow: placeCard('snow', { colouring: 'evening', ground: 0.5 }),
  ...states({
    santa: santa('puzzled', 'think'),
    santaShrugging: santa('worry', 'shrug'),
    santaHappy: santa('happy', 'cheer').at(-7, 0),
    santaCatches: santa('shock', 'shrug'),
  }),
  /** The door of the store, with room for the keypad. */
  storeDoor: group(
    rect(450, 500, 'crimson', 20).ink(),
    rect(410, 460, 'red', 14).plain(),
    word('礼物仓库', 34, { colour: 'lemon' }).at(0, 214),
  ),
  /** The store behind the door, with its code on a note. */
  store: group(
    rect(450, 500, 'crimson', 20).ink(),
    rect(410, 460, 'bark', 14).plain(),
    rect(410, 16, 'wood').plain().at(0, 60),
    draw('🎁', 110).ink().at(-50, 122),
    draw('⚽', 90).ink().at(60, 112),
    draw('🪁', 100).ink().at(150, 120),
    group(rect(112, 54, 'lemon', 8).ink(), word('1225', 38)).at(-128, 196),
  ),
  bBtn: button(127, 93, 'green'),
  yBtn: button(127, 93, 'yellow'),
  gifts: group(
    draw('🎁', 180).ink().at(-105, -20),
    draw('🧸', 170).ink().at(110, -10),
    draw('🎁', 150).turn(8).ink().at(10, -80),
    draw('🍭', 110).turn(-14).ink().at(-150, -96),
    draw('🚂', 120).ink().at(140, -95),
  ),
  reindeer: group(animal('deer', 250, { pose: 'sit', face: 'yum' }).ink(), draw('🍭', 90).turn(-30).at(-70, -20).ink()),
  otherReindeer: group(
    animal('deer', 215, { pose: 'sit', face: 'shy' }).ink(),
    draw('🍭', 80).turn(-30).at(-60, -10).ink(),
  ),
  /** "We're counting, too!" */
  allCounting: bubble('我们也在点数！', 'middle', 'lemon'),
  /** The reindeer: "I'm … I'm only counting them!" */
  counting: bubble('我、我在点数呢！', 'middle', 'lemon'),
  excuse: bubble('我一年才\n上一天班，\n早忘光啦！', 'right'),
  guess: bubble('嗯…好像不对？', 'right'),
  thanks: bubble('就是这一天！', 'right'),
};
