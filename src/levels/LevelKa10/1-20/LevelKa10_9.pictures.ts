import { animal, blackboard, bubble, flower, group, oval, pillow, placeCard, states, stool, vase, word } from '#draw';

const chalk = (text: string, size: number) => word(text, size, { colour: 'white' });

export const pictures = {
  library: placeCard('library', { colouring: 'mint', ground: 0.42 }, stool(90).at(175, -188)),
  /** The alphabet breaks off just before its last letter. */
  blackboard: group(
    blackboard(380, 260),
    chalk('S  T  U  V', 62).at(0, 62),
    chalk('W  X  Y', 62).at(-42, -14),
    chalk('1 + 1 = 2', 40).at(0, -80),
  ),
  ...states({
    smudge: oval(76, 60, 'white').plain().fade(0.25).turn(-20).pad(6),
    // "On duty today: the kitten." It has wiped the letter off.
    smudgeWiped: chalk('值日生：\n小猫', 26),
  }),
  flower: group(flower(150, 'pink').at(0, 20), vase(110)),
  sleep: pillow(230, { colour: 'rose' }).scale(1, 0.7),
  ...states({
    cat_1: animal('cat', 220, { pose: 'sit', face: 'yawn' }),
    catSneezes: animal('cat', 220, { pose: 'sit', face: 'sneeze' }),
    catRobbed: animal('cat', 250, { pose: 'sit', face: 'furious' }),
  }),
  cat_2: animal('cat', 220, { pose: 'lie', face: 'sleep' }),
  /** "Give me back my Z!" */
  giveBack: bubble('把我的Z还来！', 'middle'),
  text: word('Z', 100, { colour: 'blue', rim: 'white', weight: 1 }),
};
