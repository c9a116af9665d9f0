/*
 * Draws the snail race: the track, the finish line, the two racers, the patient and what they say.
 * Small helpers fix the look of the snail and the patient, so that their pictures differ only in
 * face and pose when the level swaps them.
 */
import {
  animal,
  bubble,
  bust,
  chequers,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  track,
} from '#draw';

/**
 * Mirrored, as the race runs towards larger x. The level alternates `walk` and `walk2` at 5 frames
 * a second to make it crawl.
 */
const snail = (face: Face, pose: 'walk' | 'walk2') => animal('snail', 105, { face, pose }).flip();
/**
 * `options` is spread last, so a caller could also override the pyjamas.
 */
const patient = (options: PersonOptions) => person('man', 240, { clothes: 'pyjamas', colour: 'cyan', ...options });
/**
 * Kept by name because the thermometer is placed from this figure's own mouth spot.
 */
const feverish = patient({ face: 'sick', pose: 'fold' });

/**
 * The level's scene looks these up by key, so rename them in both places. `carOnDuty` isn't
 * mirrored like `car`, since it drives back to x -145.
 */
export const pictures = {
  stadium: placeCard(
    'raceTrack',
    0.6,
    rect(510, 492, 'meadow').plain().at(0, -164),
    track(510, 340, { lanes: 2, finish: false }).at(0, -100),
  ),
  line: chequers(16, 2, 21).plain(),
  ...states({
    car: draw('🚑️', 190).flip(),
    /** Turned round, with the patient looking out of the open roof hatch. */
    carOnDuty: group(
      rect(14, 66, 'red', 6).turn(16).at(100, 100).ink(),
      bust('man', 70, { face: 'happy', clothes: 'pyjamas', colour: 'cyan' }).at(34, 122).ink(),
      draw('🚑️', 190),
    ),
  }),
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
  }),
  /** "Patients first!" */
  duty: bubble('先看病，不比了！', 'left'),
  /** "Faster than an ambulance!" */
  tooFast: bubble('比救护车还快！', 'left'),
  /** "Atishoo!" */
  sneeze: bubble('阿嚏！', 'middle'),
  doctor: bubble('医生！', 'middle'),
  /** "Hands off the racers!" */
  fairPlay: bubble('不许碰选手！', 'middle'),
  cup: draw('🏆', 80),
};
