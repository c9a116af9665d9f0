import {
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
const call = (face: Face, caption: string) =>
  phone(230, {
    content: group(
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
    boyBuried: group(boy({ face: 'dizzy', pose: 'stand', extra: ['glasses'] }), draw('👕', 150).turn(-12).at(4, 132)),
    boyStudying: group(boy({ face: 'smug', pose: 'carry', extra: ['glasses'] }), draw('📖', 110).at(0, -66)),
  }),
  ...states({
    callRinging: call('calm', '班主任'),
    callPleased: call('wow', '真用功'),
    callAghast: call('shock', '还没挂呢'),
  }),
  /** All that lay about in the room, in one heap. */
  mess: group(
    draw('🧸', 130).turn(-14).at(-130, 52),
    draw('🗑️', 130).turn(64).at(130, 50),
    draw('📚', 120).turn(12).at(-40, 20),
    draw('⚽', 90).at(54, 26),
    draw('👟', 110).turn(-18).at(-190, -20),
    draw('🍕', 105).turn(24).at(-96, -34),
    draw('🧦', 110).turn(30).at(4, -38),
    draw('🍌', 100).at(96, -34),
    draw('👟', 110).flip().turn(16).at(186, -22),
  ),
};
