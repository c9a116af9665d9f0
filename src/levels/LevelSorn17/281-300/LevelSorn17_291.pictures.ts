/*
 * Draws a night scene with a moon, a sun, an archer and a progress bar, plus the speech bubbles.
 * States of one figure share their size and differ mainly in the face, so a swap doesn't make the
 * figure jump.
 */
import {
  bubble,
  draw,
  moon,
  mound,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  sun,
  table,
  toyArrow,
  toyBow,
} from '#draw';

const bow = toyBow(178);
/**
 * The options come last, so a state could also replace the pose or the bow.
 */
const archer = (options: PersonOptions) => person('archer', 340, { pose: 'give', hold: bow, ...options });

/**
 * The bar's filling is 10 units smaller each way than its ground, which leaves a rim of 5.
 */
export const pictures = {
  hills: placeCard('hills', { ground: 0.33, colouring: 'night' }),
  ...states({
    moon: moon(220, 'sleep'),
    moonPoked: moon(220, 'strain'),
    moonCross: moon(220, 'angry'),
    moonRelieved: moon(220, 'happy'),
  }),
  mooncake: draw('🥮', 140),
  table: table(190, 90),
  hill: mound(190, 90, '#4F6E78').plain(),
  ...states({ sun: sun(120, 'whistle'), sunBegging: sun(120, 'scared'), sunHit: sun(120, 'dizzy') }),
  ...states({
    archer: archer({ face: 'calm' }),
    archerHungry: archer({ face: 'yum' }),
    archerAiming: archer({ face: 'strain', look: 'up' }),
    archerProud: archer({ face: 'wink' }),
  }),
  arrow: toyArrow(130).fit({ height: 38, width: 130 }),
  processbar1: rect(420, 32, 'white', 16),
  processbar2: rect(410, 22, 'amber', 11).plain(),
  /** "That's for eating!" */
  forEating: bubble('那是拿来吃的！', 'left'),
  /** "Whom shall I shoot? You say!" */
  atWhom: bubble('射谁？听你的！', 'left'),
  /** "It wasn't me he shot!" */
  notMe: bubble('射的又不是我！', 'left'),
  /** "Found, even by night!" */
  found: bubble('躲到晚上\n也没用啊！', 'right'),
};
