import {
  animal,
  bubble,
  card,
  draw,
  type Face,
  frame,
  group,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  track,
} from '#draw';

const snail = (face: Face, pose: 'walk' | 'walk2') => animal('snail', 105, { face, pose }).flip();
const patient = (options: PersonOptions) => person('uncle', 240, { clothes: 'pyjamas', colour: 'cyan', ...options });
const feverish = patient({ face: 'sick', pose: 'fold' });

export const pictures = {
  stadium: card(
    frame(
      510,
      820,
      place('raceTrack', 510, 820, 0.6),
      rect(510, 492, 'meadow').plain().at(0, -164),
      track(510, 340, { lanes: 2, finish: false }).at(0, -100),
    ),
  ),
  line: group(
    rect(32, 336, 'white'),
    ...Array.from({ length: 21 }, (_, i) => rect(16, 16, 'coal').at(i % 2 ? 8 : -8, 160 - 16 * i)),
  ).plain(),
  car: draw('🚑️', 190).flip(),
  ...states({
    snail1: snail('strain', 'walk'),
    snail2: snail('strain', 'walk2'),
    snailWaiting: snail('worry', 'walk'),
    snailWinning: snail('happy', 'walk'),
  }),
  ...states({
    man: group(
      feverish,
      draw('🌡️', 70)
        .turn(70)
        .at(26, 4)
        .at(...feverish.spot('mouth')),
    ),
    manWaving: patient({ face: 'sneeze', pose: 'wave' }),
    manCured: patient({ face: 'happy' }),
  }),
  /** "Patients first!" */
  duty: bubble('先看病，不比了！', 'left'),
  /** "Atishoo!" */
  sneeze: bubble('阿嚏！', 'right'),
  /** "Hands off the racers!" */
  fairPlay: bubble('不许碰选手！', 'middle'),
  cup: draw('🏆', 80),
};
