import { area, bob, hopTo, levelScene, meet, picture, WriteLevel, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene('浴缸脏兮兮的，怎样弄干净？', {
  bathroom: picture('bathroom', { y: -40 }),
  woman: picture(
    { waiting: 'girl', disgusted: 'womanDisgusted', glad: 'womanGlad', washed: 'womanWashed' },
    { x: -105, y: 130, life: 'breathe' },
  ),
  foamFigure: picture(
    { beard: 'girl_2', hairdo: 'girl_3', man: 'man', culprit: 'culprit' },
    { x: 92, y: 165, active: false, life: 'float' },
  ),
  bottles: [
    picture({ outside: 'pharmacy_1', inside: 'pharmacy_5' }, { x: -190, y: -370 }),
    picture({ outside: 'pharmacy_2', inside: 'pharmacy_6' }, { x: -100, y: -370 }),
    picture({ outside: 'pharmacy_3', inside: 'pharmacy_7' }, { x: -15, y: -370 }),
    picture({ outside: 'pharmacy_4', inside: 'pharmacy_8' }, { x: 65, y: -370 }),
  ],
  tub: picture('toilet', { y: -120 }),
  smudge: picture('smudge', { y: -125 }, { opening: area({ y: 60, width: 380, height: 220 }) }),
  prints: [
    picture('print1', { x: -84, y: -113 }),
    picture('print2', { y: -139 }),
    picture('print3', { x: 84, y: -113 }),
  ],
  suds: picture('suds', { scale: 0.6, active: false }),
  shine: picture('shine', { y: -125, active: false }),
  whoScrubs: picture('whoScrubs', { x: 60, y: 318, active: false }),
  brush: picture('brush', { x: 188, y: -345 }, { bristles: area({ y: -40, width: 150, height: 100 }) }),
});

/** The mixtures that foam up, by the numbers of their bottles, and what rises from the tub. */
const MIXTURES = [
  { bottles: [0, 1], rises: 'beard' },
  { bottles: [2, 3], rises: 'hairdo' },
  { bottles: [0, 1, 2, 3], rises: 'man' },
] as const;
/** Where the dog stands in the clean bath. */
const BATHING = { x: 72, y: 100 };
/** How far the brush has to scrub over each paw print, in units. */
const SCRUBBING = 150;
/** Where the bottles float in the tub, as places in the level. */
const FLOATING = { x: -135, y: 12, gap: 90 };

/**
 * "The bath is filthy. How does it get clean?" Scrub it with the brush. The four bottles only make foam: put some into
 * the tub, tap it, and see what rises. Who left the paw prints is seen when the bath is clean: he has waited for it.
 */
export class LevelKa12_156 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, foamFigure, bottles, tub, smudge, opening, prints, suds, shine, brush, bristles, whoScrubs } = this;
    /** The bottles in the tub, in the order in which they were put in. */
    let inTub: (typeof bottles)[number][] = [];
    let foaming = false;
    const takeOut = (bottle: (typeof bottles)[number]) => {
      bottle.picture = 'outside';
      this.moveTargetTo(bottle);
    };

    /** The units scrubbed over each paw print. What is clean stays clean. */
    const scrubbed = prints.map(() => 0);
    this.clickTarget({
      elementNode: brush,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      moveCallback: (event) => {
        suds.active = meet(bristles, smudge);
        suds.position = bristles.placeIn(this.node);
        prints.forEach((print, i) => {
          if (!meet(bristles, print)) return;
          scrubbed[i]! += Math.hypot(event.step.x, event.step.y);
          print.opacity = 255 * Math.max(0, 1 - scrubbed[i]! / SCRUBBING);
        });
        const dirty = prints.filter((print) => print.opacity > 0).length;
        smudge.opacity = 255 * (0.4 + (0.6 * dirty) / prints.length);
        if (dirty > 0) return;
        this.right(event, 3);
        this.vibrate();
        smudge.active = false;
        suds.active = false;
        shine.active = true;
        woman.picture = 'glad';
        woman.run(bob(3));
        foaming = true; // The tub is taken.
        inTub.forEach(takeOut);
        foamFigure.picture = 'culprit';
        foamFigure.active = false;
        this.after(0.3, () => {
          foamFigure.active = true;
          foamFigure.position = { x: BATHING.x, y: BATHING.y - 150 };
          foamFigure.run(hopTo(BATHING, 0.5, { height: 20 }));
        });
        // He shakes himself.
        this.after(1.6, () => {
          foamFigure.run(wobble(4, 8));
          woman.picture = 'washed';
        });
        this.moveTargetTo(brush);
      },
      endCallback: () => {
        suds.active = false;
        this.moveTargetTo(brush);
      },
    });
    // A bare hand gets nothing clean.
    this.clickTarget({
      elementNode: tub,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.react(woman, 'disgusted', 1),
    });
    this.clickCallBack({
      elementNode: tub,
      stopPropagation: true,
      endCallback: (event) => {
        if (foaming) return;
        const reset = () => {
          if (this.gameOver) return;
          foaming = false;
          foamFigure.active = false;
          this.showCross(event);
          inTub = [];
          bottles.forEach(takeOut);
        };
        const mixture = MIXTURES.find(
          ({ bottles: needed }) =>
            needed.length === inTub.length &&
            inTub.every((bottle) => needed.some((number) => bottles[number] === bottle)),
        );
        tub.runIfIdle(wobble(1, 2));
        if (!mixture) return reset();
        foaming = true;
        whoScrubs.active = false;
        foamFigure.picture = mixture.rises;
        foamFigure.active = true;
        this.after(1, reset);
      },
    });
    bottles.forEach((bottle, i) => {
      this.clickTarget({
        elementNode: bottle,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => !foaming && meet(bottle, opening),
        endCallback: () => {
          this.moveTargetTo(bottle, { x: FLOATING.x + i * FLOATING.gap, y: FLOATING.y });
          bottle.picture = 'inside';
          this.showBriefly(whoScrubs);
          inTub.push(bottle);
        },
        crashOtherEndCallback: () => {
          if (foaming) return;
          inTub = inTub.filter((other) => other !== bottle);
          takeOut(bottle);
        },
      });
    });
    wobbleAtTouch(woman);
  }
}
