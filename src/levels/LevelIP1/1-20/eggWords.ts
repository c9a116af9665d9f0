/** What an egg says in a level of `hatching`. */
import { bubble } from '#draw';

export const eggWords = {
  /** "Don't knock, I'm cold!" */
  brr: bubble('别敲啦，我冷！', 'middle'),
  /** "That doesn't warm me!" */
  stillCold: bubble('盖这个也冷呀！', 'middle'),
  /** "I haven't got legs yet!" */
  noLegs: bubble('我还没长腿呢！', 'middle'),
  /** "Nice and warm! But you stop, and it's cold." */
  rubbed: bubble('搓着真暖，\n一停又冷了！', 'middle'),
};
