import {
  animal,
  bubble,
  button,
  card,
  draw,
  type Face,
  fill,
  group,
  inBed,
  oval,
  person,
  place,
  states,
  withFace,
  zzz,
} from '#draw';

/** The princess in her bed, with her head on the right. */
const princess = (face: Face) => inBed('princess', 450, { face, quilt: 'pink' }).flip();

const slyPea = withFace(oval(66, 66, 'lime'), 'sly');

export const pictures = {
  palace: card(place('palace', 510, 590, { ground: 0.36, colouring: 'marble' })),
  ...states({
    prince: person('prince', 380, { face: 'wink', pose: 'give' }),
    princeDozing: person('prince', 380, { face: 'sleep', pose: 'stand', lean: 12 }),
  }),
  /** The pea, as in the fairy tale. */
  ...states({ peaPlain: oval(66, 66, 'lime'), icon: slyPea }),
  /** The pea under the edge of her quilt, which it lifts. */
  peaInBed: group(
    fill('M-66 42C-46 40 -46 -40 0 -40S46 40 66 42Z', 'pink').ink(),
    fill('M-36 42C-36 -2 -24 -24 0 -24S36 -2 36 42Z', 'plum').plain(),
    slyPea.scale(0.85).ink().at(0, -14),
  ),
  ...states({
    princess: princess('sleep'),
    princessFrowning: princess('strain'),
    princessGiggling: princess('blink'),
    princessDreaming: princess('yum'),
    princessYawning: princess('yawn'),
    princessAwake: princess('shock'),
  }),
  snores: zzz(90),
  /** "Hey, wake up!" */
  notYou: bubble('喂，醒醒！', 'right'),
  /** "There's a pea in my bed!" */
  complaint: bubble('床里有豌豆！', 'right'),
  // The answers: beat gongs and drums, let the rooster crow, shout "dinner", set an alarm clock.
  bt1: button(240, 88, 'amber', '敲锣打鼓'),
  bt2: button(240, 88, 'amber', '公鸡打鸣'),
  bt3: button(240, 88, 'amber', '大喊开饭'),
  bt4: button(240, 88, 'amber', '定个闹钟'),
  drum: draw('🥁', 130),
  rooster: animal('rooster', 130, { face: 'talk' }),
  dinner: draw('🍜', 120),
  alarm: draw('⏰', 120),
};
