import {
  beyondEdge,
  bob,
  eased,
  hide,
  hopTo,
  inTurn,
  label,
  layer,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  pulse,
  Sorn13Level,
  show,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene(
  { forHer: '帮奶奶', fillUp: '加满水球' },
  {
    mainLayer: layer({
      playground: picture('playground', { y: -40 }),
      grandma: picture(
        { waiting: 'boy', splashed: 'grandmaSplashed', cheering: 'grandmaCheering' },
        { x: -20, y: 5, life: 'breathe' },
      ),
      duck: picture({ calm: 'gun', squirting: 'duckSquirting' }, { x: 160, y: -110 }),
      bucket: picture({ full: 'bomb', empty: 'bucketEmpty' }, { x: -190, y: -85, life: 'breathe' }),
      can: picture('oil', { x: -175, y: -225 }),
      heap: picture('heap', { x: 0, y: -255, active: false }),
      basket: picture('box', { x: 0, y: -295 }, { numLabel: label('00/30', { y: -44, fontSize: 40 }) }),
      balloons: [
        { x: -165, y: 175 },
        { x: 128, y: 118 },
        { x: 190, y: 5 },
        { x: -190, y: -355 },
        { x: 190, y: -240 },
        { x: 165, y: -370 },
      ].map((place) => picture('bullet', place)),
      // These two lie beyond the edges of the screen.
      farLeft: picture('bullet', { y: -230 }),
      farRight: picture('bullet', { y: -300 }),
      remark: picture({ none: null, more: 'manyMore', duckGivesIn: 'duckGivesIn' }, { x: 0, y: 225 }),
    }),
    // They fly from the words of the question into the basket, in turn.
    poured: [0, 1, 2, 3].map(() => picture('bullet', { active: false })),
  },
);

const FULL = 30;
/**
 * The balloons that the words of the question give, one at each tap. The others lie about, two of them beyond the edges
 * of the screen.
 */
const FROM_WORDS = 22;

/** Shows a little of what lies beyond either edge of the screen, and ends as it began. */
const sway = inTurn(
  eased(moveBy({ x: -90 }, 0.35), 'inOut'),
  eased(moveBy({ x: 180 }, 0.6), 'inOut'),
  eased(moveBy({ x: -90 }, 0.35), 'inOut'),
);

/**
 * "Fill up the water balloons / for Grandma." Collect the eight that lie about. The others are in the words "fill up
 * the water balloons": tap them.
 */
export class LevelSorn13_19 extends Sorn13Level.on(scene) {
  openTouch() {
    const { fillUp, mainLayer, grandma, duck, bucket, can, heap, basket, numLabel, farLeft, farRight } = this;
    const { remark, poured } = this;
    beyondEdge(farLeft, 'left', 20);
    beyondEdge(farRight, 'right', 20);
    let collected = 0;
    let fromWords = 0;
    const collect = () => {
      collected += 1;
      numLabel.text = `${collected}/${FULL}`;
      basket.runIfIdle(pulse(1, 1.06));
      if (collected < FULL) return;
      this.right(basket, 2.4);
      heap.active = true;
      grandma.run('cheering', bob());
      // The duck takes cover under the bucket.
      bucket.run('empty', together(hopTo({ x: duck.x - 22, y: duck.y + 78 }, 0.6, { height: 120 }), turnTo(180, 0.6)));
      remark.run(place({ x: duck.x + 12, y: duck.y + 200 }), wait(0.6), 'duckGivesIn');
      // The last balloon may have been found far from Grandma.
      mainLayer.stopRuns();
      mainLayer.run(moveTo({ x: 0 }, 0.5));
    };

    const balloons = [...this.balloons, farLeft, farRight];
    for (const thing of [...balloons, fillUp]) stir(thing);
    this.touch(balloons, 'release', (_touch, balloon) => {
      balloon.active = false;
      collect();
      if (!this.gameOver && this.balloons.every(({ active }) => !active)) mainLayer.runIfIdle(sway);
    });
    this.touch(fillUp, { on: 'release', when: () => fromWords < FROM_WORDS }, () => {
      const balloon = poured[fromWords % poured.length]!;
      fromWords += 1;
      balloon.runAs('pour', place(fillUp), show(), eased(moveTo(basket.placeIn(this.node), 0.3), 'in'), hide());
      collect();
    });
    /** The duck squirts at Grandma, and she says what is missing. */
    this.decoy([grandma, duck, bucket, can], (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(duck, 'squirting', 1);
      this.react(grandma, 'splashed', 1);
      this.react(remark, 'more');
    });
    const reach = this.node.width / 2 + 500;
    this.scroll(mainLayer, -reach, reach);
  }
}
