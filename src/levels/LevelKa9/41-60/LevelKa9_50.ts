import { bob, KaLevel, levelScene, meet, picture, pulse, type Touch, wait, wobble } from '#kit';

/** The place of the misspelt character in the question. */
const TYPO = { x: -66, y: 430 };
/** The strokes in which a finger rubs it out without the eraser. */
const FINGER_STROKES = 8;

const scene = levelScene('', {
  library: picture('library', { y: -40 }),
  question: picture('title_1', { y: TYPO.y }),
  typo: picture('title_2', TYPO),
  correction: picture('correction', { ...TYPO, active: false }),
  owl: picture(
    { stern: 'owl', ruffled: 'owlRuffled', sheepish: 'owlSheepish', copying: 'owlCopying' },
    { x: 135, y: -235, life: 'breathe' },
  ),
  remark: picture(
    { none: null, never: 'never', fading: 'fading', oops: 'oops', sentence: 'sentence' },
    { x: -75, y: -170 },
  ),
  slips: ['text_1', 'text_2', 'text_3'].map((key, i) => picture({ idiom: key, lines: 'lines' }, { y: 235 - 120 * i })),
  eraser: picture({ idle: 'rubber', strict: 'rubberStrict' }, { x: -105, y: -300 }),
});

/**
 * "Rub out the character that is written wrongly." Rub the question with the eraser or a finger: there, "wrong" itself
 * is misspelt. The three idioms on the board are often misspelt, but here they are right.
 */
export class LevelKa9_50 extends KaLevel.on(scene) {
  openTouch() {
    const { typo, correction, owl, remark, slips, eraser } = this;
    const loose = [eraser, ...slips];
    this.touch(owl, 'lift', () => this.react(owl, 'ruffled', 1));
    this.touch(typo, () => eraser.runIfIdle(wobble()));
    this.drag(loose, {
      missed: (_touch, thing) => {
        if (thing === eraser && meet(eraser, typo)) return this.react(remark, 'fading');
        this.react(owl, 'ruffled');
        this.react(remark, 'never');
        owl.runIfIdle(bob(2, 30));
      },
    });
    const correct = (touch: Touch) => {
      this.right(touch, 2.8);
      for (const thing of loose) this.sendHome(thing, 0.3);
      correction.active = true;
      correction.run(pulse(2, 1.5));
      // Now it's the teacher who has to write lines.
      owl.run('sheepish', wait(1.3), 'copying');
      remark.run('oops', wait(1.3), 'sentence');
      eraser.run(wait(1.3), 'strict', bob());
      for (const slip of slips) slip.run(wait(1.3), 'lines');
    };
    const cheer = () => this.react(remark, 'fading');
    this.rubAway(typo, { tool: eraser, where: loose, progress: cheer }, correct);
    const fade = (share: number) => {
      typo.opacity = Math.min(typo.opacity, 255 * (1 - share));
      cheer();
    };
    this.rub(typo, FINGER_STROKES, { progress: fade }, correct);
  }
}
