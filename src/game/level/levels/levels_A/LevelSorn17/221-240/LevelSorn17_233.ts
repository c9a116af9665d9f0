import { choices, levelScene, moveTo, picture, SornLevel } from '#kit';

const scene = levelScene('哪张贴纸比另外两张更高？', {
  corridor: picture('icon', { y: 55 }),
  stickers: [
    picture({ standing: 'standingA', cheering: 'cheeringA' }, { x: -50, y: 108 }),
    picture({ standing: 'standingB', cheering: 'cheeringB' }, { x: 62, y: 10 }),
    picture({ standing: 'standingC', cheering: 'cheeringC' }, { x: 180, y: -118 }),
  ],
  ruler: picture('ruler', { y: 250, active: false }),
  answers: choices('A更高', 'B更高', 'C更高', '一样高'),
});

/** How long the stickers take to line up, in seconds. */
const LINE_UP_SECONDS = 0.3;

/**
 * "Which sticker is taller than the other two?" Tap the last answer, "all the same": only the narrowing corridor makes
 * the one at its far end look tall.
 */
export class LevelSorn17_233 extends SornLevel.on(scene) {
  openTouch() {
    const { stickers, ruler, answers } = this;
    const [aIsTaller, bIsTaller, cIsTaller, allTheSame] = answers;
    const layRulerOnHeads = () => {
      ruler.active = true;
      ruler.run(moveTo({ y: 62 }, 0.15));
      for (const sticker of stickers) sticker.picture = 'cheering';
    };
    this.decoy([aIsTaller, bIsTaller, cIsTaller]);
    this.touch(allTheSame, (touch) => {
      this.right(touch);
      for (const [i, sticker] of stickers.entries()) this.put(sticker, { x: 160 * (i - 1), y: -110 }, LINE_UP_SECONDS);
      this.after(LINE_UP_SECONDS, layRulerOnHeads);
    });
  }
}
