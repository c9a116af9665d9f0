/*
 * Draws a desert scene with a crow, a sun and a lemon soda bottle, along with loose fizz, froth
 * and a stone. The bottle's three pictures share `soda` and differ in how full it is: 0.6, 0.1 or
 * 0.95.
 */
import {
  animal,
  bottle,
  bubble,
  bubbles,
  draw,
  type Face,
  foam,
  group,
  panel,
  placeCard,
  states,
  stroke,
  sun,
  word,
} from '#draw';

const soda = (level: number) =>
  group(
    bottle(340, { level, liquid: '#C9F29B', open: true }),
    panel(104, 84, 'lime', 12).at(0, -106),
    draw('🍋', 42).at(0, -90),
    word('汽水', 28).at(0, -128),
  );
const crow = (face: Face, open = false) => animal('crow', 190, { face, open });

/**
 * In `lemon2` the curved jet comes before the bottle in the group, so the bottle covers its lower
 * end. Its colour repeats the liquid's in `soda`; change the two together.
 */
export const pictures = {
  desert: placeCard('desert', { ground: 0.42 }),
  ...states({ sun: sun(150, 'smug'), sunLaughing: sun(150, 'happy') }),
  ...states({
    crow: crow('hot', true),
    crowDizzy: crow('dizzy'),
    crowBurping: crow('shock', true),
    crowDrinking: animal('crow', 190, { face: 'happy', open: true, pose: 'fly' }),
  }),
  ...states({
    lemon1: soda(0.6),
    lemon3: soda(0.1),
    lemon2: group(
      stroke('M0 -150Q10 -340 100 -290Q160 -240 172 50', 30, '#C9F29B').ink(),
      stroke('M0 -150Q10 -340 100 -290Q160 -240 172 50', 10, 'white', { dash: [4, 26] }).plain(),
      foam(70).at(172, -48),
      soda(0.95),
      foam(110).at(0, 172),
      bubbles(100).at(90, 320),
    ),
  }),
  /** "Burp!" */
  burp: word('嗝——！', 84, { colour: 'red', rim: 'white' }),
  /** "The schoolbook fooled me!" */
  protest: bubble('课本骗我！', 'middle'),
  fizz: bubbles(70),
  froth: foam(84),
  stone: draw('🪨', 84),
};
