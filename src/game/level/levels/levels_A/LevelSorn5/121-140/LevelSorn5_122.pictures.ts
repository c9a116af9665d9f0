import { type Art, button, card, draw, type Face, frame, person, place } from '#draw';

/** The whole card: the prince, the princess with this face, and whatever is in the air between them. */
const palace = (princess: Face, ...air: readonly Art[]) =>
  card(
    frame(
      510,
      500,
      place('palace', 510, 500),
      person('prince', 310, { face: 'love', pose: 'give' }).at(-155, -70),
      person('princess', 310, { face: princess }).at(155, -70),
      ...air,
    ),
  );

export const pictures = {
  /** The princess sleeps, and the kiss is on its way. */
  icon: palace('sleep', draw('💤', 80).at(205, 170), draw('💋', 96).at(0, 20)),
  // The answers: beat gongs and drums, tickle her feet, shout "dinner", set an alarm clock.
  bt1: button(240, 88, 'amber', '敲锣打鼓'),
  bt2: button(240, 88, 'amber', '挠她脚心'),
  bt3: button(240, 88, 'amber', '大喊开饭'),
  bt4: button(240, 88, 'amber', '定个闹钟'),
  princessAwake: palace('love', draw('💋', 40).at(108, -44), draw('💕', 120).at(0, 110)),
};
