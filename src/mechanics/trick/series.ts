/** The series of the hand-written levels. A class stands for manners, not for a number. */
import type { Manners } from './manners';
import { TrickLevel } from './trickLevel';

const sorn: Manners = {
  answers: 'release',
  sound: 'click',
  tap: 'wrong',
  miss: 'lose',
  seconds: 0.2,
  afterWin: true,
  wear: { by: 2, until: 119 },
  fade: 0.3,
  okMark: 'entry',
  clearSeconds: 0.3,
};
const ka: Manners = {
  answers: 'press',
  tap: 'drop',
  miss: 'lose',
  seconds: 0,
  afterWin: false,
  wear: { by: 10, until: 20 },
  fade: 0,
  quickSwipes: true,
  okSound: 'click',
  okMark: 'finger',
  clearSeconds: 0,
};

/** Sorn1, Sorn5, Sorn17, Sorn18: judged as the finger lifts; a missed drop glides home and loses. */
export abstract class SornLevel extends TrickLevel {
  protected readonly manners: Manners = sorn;
}
/** Sorn13: the same, but only taps are judged, and a missed drop clicks too. */
export abstract class Sorn13Level extends TrickLevel {
  protected readonly manners: Manners = { ...sorn, answers: 'tap', missSound: 'click' };
}
/** Ka6, Ka8, Ka9, Ka10, and of Ka5 138 and 160 to 171: judged as the finger comes down; a missed drop is home at once and loses. */
export abstract class KaLevel extends TrickLevel {
  protected readonly manners: Manners = ka;
}
/** Ka5 otherwise: the same, but things stay loose after the win. */
export abstract class Ka5Level extends TrickLevel {
  protected readonly manners: Manners = { ...ka, afterWin: true };
}
/** Ka1 to Ka4: as Ka5, and each touch clicks. */
export abstract class Ka1Level extends TrickLevel {
  protected readonly manners: Manners = { ...ka, afterWin: true, sound: 'click' };
}
/** The first levels (Level, Level2, Level3, Other, Pel, qv): silent, and a missed drop is home at once for free. */
export abstract class FirstLevel extends TrickLevel {
  protected readonly manners: Manners = {
    ...ka,
    answers: 'release',
    tap: 'wrong',
    miss: 'home',
    afterWin: true,
    clearSeconds: 0.3,
  };
}
