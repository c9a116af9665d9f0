import { INK, levelScene, meet, picture, RED, SornLevel, wobble } from '#kit';

const scene = levelScene('', {
  questionStart: picture('title1', { x: -42, y: 430 }),
  museum: picture('museum', { y: -40 }),
  leftPainting: picture(
    { hung: 'icon1', rubbed: 'icon2', exposed: 'paintingExposed', proud: 'paintingProud' },
    { x: -124, y: 95 },
  ),
  rightPainting: picture(
    { hung: 'icon1', rubbed: 'icon2', exposed: 'paintingExposed', proud: 'paintingProud' },
    { x: 124, y: 95 },
  ),
  expert: picture({ puzzled: 'expert', angry: 'expertAngry', amazed: 'expertAmazed' }, { y: -265, life: 'breathe' }),
  boast: picture('boast', { y: 292, active: false }),
  fake: picture('title2', { x: 202, y: 430, tint: INK }),
});

/** The strokes that rub the paint off a painting. */
const STROKES = 10;
/** Where the word sticks on a painting, from its middle. */
const LABEL_AT = { x: 60, y: 100 };

/**
 * "Two famous paintings: which one should be labelled a fake?" Drag the word 假的, "fake", from the question onto either:
 * whichever bears the label is one. Once one has lost its paint, only that one will do.
 */
export class LevelSorn5_80 extends SornLevel.on(scene) {
  openTouch() {
    const { leftPainting, rightPainting, expert, boast, fake } = this;
    const paintings = [leftPainting, rightPainting];
    type Painting = (typeof paintings)[number];
    let rubbed: Painting | undefined;

    for (const painting of paintings) {
      this.decoy(painting, 'tap', () => {
        this.react(expert, 'angry');
        painting.runIfIdle(wobble(2, 3));
      });
      const shake = (_share: number, wearsOff = false) => !wearsOff && painting.runIfIdle(wobble(1, 1));
      this.rub(painting, STROKES, { silent: true, when: () => !rubbed, progress: shake }, () => {
        rubbed = painting;
        painting.picture = 'rubbed';
        expert.picture = 'amazed';
      });
    }
    const expose = (painting: Painting) => {
      const other = painting === leftPainting ? rightPainting : leftPainting;
      other.picture = 'proud';
      boast.x = other.x * 0.7;
      boast.active = true;
      if (painting !== rubbed) painting.picture = 'exposed';
      painting.adopt(fake);
      this.put(fake, LABEL_AT, 0.1);
      fake.tint = RED;
      expert.picture = 'amazed';
    };
    // A painting that is pulled up to the word is meant as well.
    this.touch(paintings, { on: 'lift', silent: true }, (touch, painting) => {
      if (!touch.over(fake) || (rubbed && rubbed !== painting)) return;
      this.right(painting);
      expose(painting);
    });
    this.drag(fake, {
      to: paintings,
      fits: () => !rubbed || meet(fake, rubbed),
      tap: 'drop',
      miss: 'home',
      hit: (_touch, _word, target) => {
        const painting = rubbed ?? paintings.find((one) => one === target)!;
        this.right(painting);
        expose(painting);
      },
    });
  }
}
