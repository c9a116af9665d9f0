import { held, hide, INK, levelScene, meet, moveTo, type Node, picture, RED, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('', {
  questionStart: picture('title1', { x: -33, y: 430 }),
  museum: picture('museum', { y: -40 }),
  leftPainting: picture(
    { hung: 'icon1', rubbed: 'icon2', exposed: 'paintingExposed', proud: 'paintingProud' },
    { x: -124, y: 95 },
  ),
  rightPainting: picture(
    { hung: 'icon1', rubbed: 'icon2', exposed: 'paintingExposed', proud: 'paintingProud' },
    { x: 124, y: 95 },
  ),
  fly: picture({ sitting: 'beautySpot', flying: 'fly' }, { x: 151, y: 19, springy: false }),
  sameAgain: picture('sameAgain', { y: -62, active: false }),
  expert: picture({ puzzled: 'expert', angry: 'expertAngry', amazed: 'expertAmazed' }, { y: -265, life: 'breathe' }),
  boast: picture('boast', { y: 292, active: false }),
  fake: picture('title2', { x: 192, y: 430, tint: INK }),
});

/** The strokes that rub the paint off a painting. */
const STROKES = 10;
/** Where the word sticks on a painting, from its middle. */
const LABEL_AT = { x: 60, y: 100 };

/**
 * "Two famous paintings: which one should be labelled a fake?" Drag the word 假的, "fake", from the question onto either:
 * whichever bears the label is one. Once one has lost its paint, only that one will do. The beauty spot on the right
 * one is a fly. Found out, the fake sheds its paint, and the other one boasts.
 */
export class LevelSorn5_80 extends SornLevel.on(scene) {
  openTouch() {
    const { leftPainting, rightPainting, fly, sameAgain, expert, boast, fake } = this;
    const paintings = [leftPainting, rightPainting];
    type Painting = (typeof paintings)[number];
    let rubbed: Painting | undefined;

    // The only difference between them is a fly.
    const flyOff = () => {
      if (fly.picture === 'flying') return;
      fly.picture = 'flying';
      fly.run(moveTo({ x: 60, y: 330 }, 0.5), moveTo({ x: 460, y: 420 }, 0.8), hide());
    };
    // While a finger holds one of them, a second finger does nothing to the paintings.
    let firstHeld: Node = fake;
    this.touch([...paintings, fake], { on: 'press', silent: true }, (_touch, thing) => {
      if (!held(firstHeld)) firstHeld = thing;
    });
    for (const painting of paintings) {
      const isFirst = () => firstHeld === painting;
      this.decoy(painting, { on: 'tap', when: isFirst }, () => {
        painting.runIfIdle(wobble(2, 3));
        if (painting === rightPainting && fly.picture === 'sitting') {
          flyOff();
          this.showBriefly(sameAgain);
        } else this.react(expert, 'angry');
      });
      const shake = (_share: number, wearsOff = false) => !wearsOff && painting.runIfIdle(wobble(1, 1));
      this.rub(painting, STROKES, { silent: true, when: () => !rubbed && isFirst(), progress: shake }, () => {
        flyOff();
        rubbed = painting;
        painting.picture = 'rubbed';
        expert.picture = 'amazed';
      });
    }
    const expose = (painting: Painting) => {
      const other = painting === leftPainting ? rightPainting : leftPainting;
      this.right(painting, 2.6);
      flyOff();
      if (painting !== rubbed) painting.run('exposed', wait(1.3), 'rubbed', wobble(2, 2));
      painting.adopt(fake);
      this.put(fake, LABEL_AT, 0.1);
      fake.tint = RED;
      boast.x = other.x * 0.7;
      boast.active = true;
      other.run('proud');
      expert.run(wait(1.3), 'amazed');
    };
    this.drag(fake, {
      to: paintings,
      fits: () => !rubbed || meet(fake, rubbed),
      tap: 'drop',
      miss: 'home',
      hit: (_touch, _word, target) => expose(rubbed ?? paintings.find((one) => one === target)!),
    });
  }
}
