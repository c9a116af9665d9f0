/** The classes that levels extend, one for each set of manners. Several series of levels may share a class. */
import type { Manners } from './manners';
import { TrickLevel } from './trickLevel';

const sorn: Manners = {
  answers: 'release',
  sound: 'click',
  tap: 'wrong',
  miss: 'lose',
  seconds: 0.2,
  wear: { by: 2, until: 119 },
  fade: 0.3,
  okMark: 'input',
  clearSeconds: 0.3,
};
const ka: Manners = {
  answers: 'press',
  tap: 'drop',
  miss: 'lose',
  seconds: 0,
  wear: { by: 10, until: 20 },
  fade: 0,
  quickSwipes: true,
  countsEarly: true,
  okSound: 'click',
  okMark: 'finger',
  clearSeconds: 0,
};

/**
 * The base of the series Sorn1 and Sorn18, of Sorn17 from 161 on, and of the Sorn5 levels below 122, except 100.
 * - A touch clicks and is answered when the finger lifts over the thing.
 * - A tap on a thing that can be dragged is wrong. A missed drop glides home in 0.2 s and loses.
 * - A swipe is measured from press to lift. `rubAway` takes 68 steps; with the next the rest of the layer fades in 0.3
 *   s.
 */
export abstract class SornLevel extends TrickLevel {
  protected readonly manners: Manners = sorn;
}

/** The base of the Sorn17 levels up to 160. Its manners are those of `SornLevel`, but a missed drop loses nothing. */
export abstract class EarlySorn17Level extends TrickLevel {
  protected readonly manners: Manners = { ...sorn, miss: 'home' };
}

/**
 * The base of the series Sorn13. Its manners are those of `SornLevel`, with two differences: a touch is answered only
 * if the finger has not moved, and a missed drop clicks too.
 */
export abstract class Sorn13Level extends TrickLevel {
  protected readonly manners: Manners = { ...sorn, answers: 'tap', missSound: 'click' };
}

/**
 * The base of the series Ka5, Ka6, Ka8, Ka9 and Ka10.
 * - A touch is silent and is answered as the finger comes down. "确定" and "清除" of a counter click.
 * - A tap on a thing that can be dragged is judged as a drop. A missed drop is home at once and loses.
 * - A swipe is one quick step of the finger. `rubAway` takes 24 steps; with the next the rest of the layer goes at
 *   once.
 */
export abstract class KaLevel extends TrickLevel {
  protected readonly manners: Manners = ka;
}

/** The base of the series Ka1 to Ka4. Its manners are those of `KaLevel`, but a touch clicks. */
export abstract class Ka1Level extends TrickLevel {
  protected readonly manners: Manners = { ...ka, sound: 'click' };
}

/**
 * The base of the earliest series: Level, Level2, Level3, Other, Pel and qv.
 * - A touch is silent and is answered when the finger lifts over the thing. "确定" and "清除" of a counter click.
 * - A tap on a thing that can be dragged is wrong. A missed drop is home at once and loses nothing.
 * - `swipe` and `rubAway` work as in `KaLevel`.
 */
export abstract class FirstLevel extends TrickLevel {
  protected readonly manners: Manners = {
    ...ka,
    answers: 'release',
    tap: 'wrong',
    miss: 'home',
    countsEarly: false,
    clearSeconds: 0.3,
  };
}
