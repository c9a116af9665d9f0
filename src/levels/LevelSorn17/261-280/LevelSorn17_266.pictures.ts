/*
 * Draws the art for a video call that comes at a bad moment: a tidy library, a littered room, a
 * boy in three moods and a phone in three states. The helpers `boy` and `call` fix the figure and
 * size within each set, so that its pictures differ only in expression, pose and added things.
 */
import {
  type Art,
  box,
  bust,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  phone,
  placeCard,
  rect,
  states,
  stink,
  stroke,
  word,
} from '#draw';

const boy = (options: PersonOptions) => person('boy', 300, options);
/**
 * Whatever is passed as `behind` goes into the group first, so the teacher's bust and the green
 * caption plate lie over it. The first two calls pass nothing and leave the background bare; the
 * envious one passes four small things that also lie about in the boy's room.
 */
const call = (face: Face, caption: string, ...behind: readonly Art[]) =>
  phone(230, {
    content: group(
      ...behind,
      bust('teacher', 66, { face }).at(0, 22),
      rect(120, 44, 'green').plain().at(0, -72),
      word(caption, 26, { colour: 'white' }).at(0, -70),
    ),
  });

export const pictures = {
  library: placeCard('library', { colouring: 'mint' }),
  room: placeCard(
    'room',
    { ground: 0.42, colouring: 'lilac' },
    stroke('M-260 -240Q-60 -160 260 -260', 3, 'ink').plain(),
    draw('🧦', 90).at(-190, 178),
    draw('👕', 120).turn(10).at(-60, 154),
    draw('🕸️', 110).at(-205, 360),
    box(150, { open: true, content: draw('🧸', 100) })
      .turn(-8)
      .at(-150, -50),
    stink(110).at(170, -20),
    draw('🗑️', 120).turn(20).at(175, -120),
    draw('🍕', 90).turn(30).at(-180, -200),
    draw('👟', 95).turn(-25).at(175, -250),
    draw('🍌', 85).at(-170, -340),
    draw('📚', 90).turn(24).at(165, -345),
    draw('⚽', 70).at(30, -80),
  ),
  ...states({
    boy: boy({ face: 'scared', pose: 'coverEars' }),
    boyHiding: boy({ face: 'worry', pose: 'coverEyes' }),
    boyStudying: group(boy({ face: 'smug', pose: 'carry', extra: ['glasses'] }), draw('📖', 110).at(0, -66)),
  }),
  ...states({
    callRinging: call('calm', '班主任'),
    callPleased: call('wow', '真用功'),
    /** "Teach me that!" Her own room is behind her. */
    callEnvious: call(
      'shy',
      '教教我！',
      draw('👕', 40).turn(-12).at(-30, 68),
      draw('🧦', 36).turn(14).at(32, 66),
      draw('🍕', 32).turn(20).at(-36, 22),
      draw('👟', 36).at(34, 16),
    ),
  }),
};
