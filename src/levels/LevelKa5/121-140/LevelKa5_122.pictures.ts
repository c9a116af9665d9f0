/*
 * Draws the art for the sleeping scientist's level and exports it as a map from names to pictures,
 * which the level's scene looks up by those names. Apple, scientist and clock each come as a set
 * of states that the level swaps during play, with speech bubbles drawn into the state that
 * speaks.
 */
import {
  bubble,
  bulb,
  clock,
  dizzyStars,
  draw,
  group,
  type PersonOptions,
  person,
  placeCard,
  sparkles,
  states,
  tree,
  watermelon,
  withFace,
  zzz,
} from '#draw';

/**
 * The caller's options are spread last, so they win over these defaults; passing `extra` would
 * replace glasses and moustache, not add to them.
 */
const scientist = (options: PersonOptions) =>
  person('doctor', 360, {
    pose: 'sit',
    hair: 'curly',
    hairColour: 'hairGrey',
    extra: ['glasses', 'moustache'],
    ...options,
  });

/**
 * Measured on an untilted figure with the default pose, like the helmeted one below, so the melon
 * fits there; tilting only that figure would leave the helmet behind.
 */
const [headX, headY] = scientist({ face: 'smug' }).spot('top');

export const pictures = {
  hills: placeCard('hills', { ground: 0.36 }),
  tree_1: tree(600),
  tree_2: tree(200),
  ...states({
    apple: draw('🍎', 72),
    /** "Phew, that was close!" */
    appleRelieved: group(
      withFace(draw('🍎', 96), 'scared', { width: 76, at: [0, -9] }).ink(),
      bubble('好险！', 'right').ink().at(-46, 84),
    ),
    /** "Ow, my head!" */
    appleHurt: group(
      withFace(draw('🍎', 130), 'dizzy', { width: 104, at: [0, -12] }).ink(),
      bubble('哎哟，我的头！', 'right').ink().at(-58, 112),
    ),
  }),
  ...states({
    role_1: scientist({ face: 'sleep', tilt: 10 }),
    /** "Five more minutes…" */
    scientistMumbling: group(
      scientist({ face: 'yawn', tilt: -8 }).ink(),
      bubble('再睡五分钟…', 'middle').ink().at(-20, 160),
    ),
    role_2: scientist({ face: 'wow' }),
    scientistBumped: group(scientist({ face: 'dizzy', tilt: -6 }).ink(), dizzyStars(150).at(0, 118)),
    /** His great invention: half a watermelon as a helmet. */
    scientistHelmeted: group(
      scientist({ face: 'smile' }).ink(),
      watermelon(176, 180)
        .ink()
        .crop(190, 96, 0, 48)
        .endsAt('bottom')
        .at(headX, headY - 38),
    ),
  }),
  sleep: zzz(90),
  ...states({
    clock: clock(110),
    clockRinging: group(clock(110).turn(14).ink(), sparkles(60).at(70, 60), sparkles(60).flip().at(-70, 60)),
  }),
  /** The idea that comes with the apple. */
  effects: bulb(110, { on: true }),
};
