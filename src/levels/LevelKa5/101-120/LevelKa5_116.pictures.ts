import { box, bubble, curtain, fill, group, melt, person, place, rect, rod, states, umbrella, word } from '#draw';

/** A giggle from beyond the right edge (`side` 1) or the left one (-1). */
const giggle = (side: 1 | -1) => {
  const tail = fill('M52 20L108 40L72 -2Z', 'white', 4);
  return melt(rect(150, 60, 'white', 30), side > 0 ? tail : tail.flip(), word('嘻嘻……', 30));
};

export const pictures = {
  /** As wide as the widest screen, so that its edges are those of the screen. */
  room: place('livingRoom', 852, 820, { ground: 0.45 }),
  ...states({
    fox: person('fox', 250, { pose: 'coverEyes', face: 'smile' }),
    foxTurning: person('fox', 250, { pose: 'hips', face: 'sly' }),
    foxBaffled: person('fox', 250, { pose: 'shrug', face: 'puzzled' }),
  }),
  ...states({
    /** "Ten, nine, eight…" */
    count: bubble('十、九、八…', 'right'),
    /** "My eyes are covered already!" */
    covered: bubble('我早就捂着眼啦！', 'right'),
    /** "Have you seen the pig?" */
    seenHim: bubble('你看见小猪了吗？', 'right'),
    /** "Lights out? I see better at night!" */
    nightSight: bubble('关灯？我夜里更看得清！', 'right'),
  }),
  ...states({
    pig: person('pig', 290, { pose: 'hug', face: 'worry' }),
    pigWorried: person('pig', 290, { pose: 'shrug', face: 'pout' }),
    pigSneaking: person('pig', 290, { pose: 'coverMouth', face: 'sly' }),
    pigRunning: person('pig', 290, { pose: 'sideRun', face: 'happy' }),
  }),
  ...states({ giggleRight: giggle(1), giggleLeft: giggle(-1) }),
  // In the end, the rabbit leans in from beyond the right edge, or mirrored from the left one.
  rabbitLeaningIn: person('rabbit', 240, { pose: 'coverMouth', face: 'sly' }).turn(-48),
  rabbit: person('rabbit', 240, { pose: 'coverMouth', face: 'sly', tilt: -10 }),
  // Each leaves a good part of the pig in sight.
  box: box(120, { open: true }),
  curtain: group(curtain(90, 130, 'blue'), rod(120).at(0, 66)),
  umbrella: umbrella(150, 150, { colour: 'purple' }),
  ...states({
    tooSmall: bubble('挤不进去呀！'),
    tooShort: bubble('脚露出来啦！'),
    tooThin: bubble('挡不住我呀！'),
  }),
};
