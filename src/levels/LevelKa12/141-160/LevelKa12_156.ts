import {
  area,
  bob,
  hopTo,
  levelScene,
  meet,
  picture,
  place,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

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
  shine: picture('shine', { y: -125, active: false }),
  keepScrubbing: picture('keepScrubbing', { x: 60, y: 318, active: false }),
  brush: picture('brush', { x: 188, y: -350 }, { suds: picture('suds', { y: -40, scale: 0.6, active: false }) }),
});

/** The mixtures that foam up, by the numbers of their bottles, and what rises from the tub. */
const MIXTURES = [
  { bottles: [0, 1], rises: 'beard' },
  { bottles: [2, 3], rises: 'hairdo' },
  { bottles: [0, 1, 2, 3], rises: 'man' },
] as const;
/** Where the dog stands in the clean bath. */
const BATHING = { x: 72, y: 100 };
/** Where the bottles float in the tub, as places in the level. */
const FLOATING = { x: -135, y: 12, gap: 90 };

/**
 * "The bath is filthy. How does it get clean?" Scrub it with the brush. The four bottles only make foam: put some into
 * the tub, tap it, and see what rises. Who left the paw prints is seen when the bath is clean: he has waited for it.
 */
export class LevelKa12_156 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, foamFigure, bottles, tub, smudge, opening, suds, shine, brush, keepScrubbing } = this;
    /** The bottles in the tub, in the order in which they were put in. */
    let inTub: (typeof bottles)[number][] = [];
    let foaming = false;
    const takeOut = (bottle: (typeof bottles)[number]) => {
      bottle.picture = 'outside';
      this.moveTargetTo(bottle);
    };
    this.rubTargetCrash({
      elementNode: brush,
      crashNode: tub,
      stopPropagation: true,
      axis: 'any',
      progressCallback: (share) => {
        suds.active = share > 0;
        smudge.opacity = 255 * (1 - 0.8 * share);
      },
      endCallback: () => {
        if (meet(brush, tub)) this.showBriefly(keepScrubbing);
        this.moveTargetTo(brush);
      },
      rubCallback: (event) => {
        this.right(event, 2.8);
        for (const gone of [smudge, suds, foamFigure, keepScrubbing]) gone.active = false;
        shine.active = true;
        inTub.forEach(takeOut);
        this.moveTargetTo(brush);
        // Who left the prints takes his bath, and shakes himself.
        foamFigure.run('culprit', place({ x: BATHING.x, y: BATHING.y - 150 }), wait(0.3), show());
        foamFigure.run(wait(0.3), hopTo(BATHING, 0.5, { height: 20 }), wait(0.8), wobble(4, 8));
        woman.run('glad', bob(3));
        woman.run(wait(1.6), 'washed');
      },
    });
    // A bare hand gets nothing clean.
    tub.on('move', () => this.react(woman, 'disgusted', 1));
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
        keepScrubbing.active = false;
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
          this.showBriefly(keepScrubbing);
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
