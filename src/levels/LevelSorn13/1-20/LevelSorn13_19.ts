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
  type Node,
  picture,
  place,
  pulse,
  Sorn13Level,
  show,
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
        { waiting: 'boy', splashed: 'grandmaSplashed', cheering: 'grandmaCheering', soaked: 'grandmaSoaked' },
        { x: -20, y: 5, life: 'breathe' },
      ),
      duck: picture({ calm: 'gun', squirting: 'duckSquirting' }, { x: 160, y: -110 }),
      bucket: picture({ full: 'bomb', empty: 'bucketEmpty' }, { x: -190, y: -85, life: 'breathe' }),
      can: picture('oil', { x: -175, y: -225 }),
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
      remark: picture(
        { none: null, more: 'manyMore', asked: 'readTheQuestion', duckGivesIn: 'duckGivesIn', ambush: 'ambush' },
        { x: 0, y: 225 },
      ),
    }),
    // They fly from the words of the question into the basket.
    poured: [0, 1, 2, 3, 4].map(() => picture('bullet', { active: false })),
  },
);

const FULL = 30;
/**
 * The balloons that the words of the question give. The others lie about, two of them beyond the edges of the screen.
 */
const FROM_WORDS = 22;
/** The balloons that one tap on the words gives. */
const PER_TAP = 5;

/** Shows a little of what lies beyond either edge of the screen, and ends as it began. */
const sway = () =>
  inTurn(
    eased(moveBy({ x: -90 }, 0.35), 'inOut'),
    eased(moveBy({ x: 180 }, 0.6), 'inOut'),
    eased(moveBy({ x: -90 }, 0.35), 'inOut'),
  );

/**
 * "Fill up the water balloons / for Grandma." Collect the eight that lie about. The others are in the words "fill up
 * the water balloons": tap them, or carry them to the basket.
 */
export class LevelSorn13_19 extends Sorn13Level.on(scene) {
  openTouch() {
    const { fillUp, mainLayer, grandma, duck, bucket, can, basket, numLabel, farLeft, farRight, remark, poured } = this;
    const far = [farLeft, farRight];
    const balloons = [...this.balloons, ...far];
    beyondEdge(farLeft, 'left', 20);
    beyondEdge(farRight, 'right', 20);
    let collected = 0;
    let fromWords = 0;
    const collect = (count: number) => {
      collected += count;
      numLabel.text = `${collected}/${FULL}`;
      basket.runIfIdle(pulse(1, 1.06));
      if (collected < FULL) return;
      this.right(basket, 3.4);
      // The duck takes cover under the bucket.
      bucket.picture = 'empty';
      bucket.run(together(hopTo({ x: duck.x - 22, y: duck.y + 78 }, 0.6, { height: 120 }), turnTo(180, 0.6)));
      remark.picture = 'duckGivesIn';
      remark.position = { x: duck.x + 12, y: duck.y + 200 };
      grandma.picture = 'cheering';
      grandma.run(bob());
      // It gives in only until she rejoices.
      this.after(1.5, () => {
        duck.picture = 'squirting';
        bucket.run(moveBy({ x: 12, y: 38 }, 0.15), wobble(1, 6));
        grandma.picture = 'splashed';
        remark.picture = 'ambush';
        remark.position = { x: duck.x - 20, y: duck.y + 240 };
        // It throws all that she has collected.
        for (const [i, balloon] of poured.entries())
          balloon.runAs(
            'pour',
            hide(),
            place({ x: basket.x, y: basket.y + 60 }),
            wait(0.14 * i),
            show(),
            hopTo({ x: grandma.x + 30 * ((i % 3) - 1), y: grandma.y + 110 - 45 * i }, 0.4, { height: 130 }),
            hide(),
          );
        grandma.run(wait(0.4), wobble(4, 8), () => {
          grandma.picture = 'soaked';
          numLabel.text = `0/${FULL}`;
        });
      });
      // The last balloon may have been found far from Grandma.
      mainLayer.stopRuns();
      mainLayer.run(moveTo({ x: 0 }, 0.5));
    };
    /**
     * Once no balloon is left but the far ones, the scene comes back to Grandma, or sways so that they peep in. She
     * asks for the question, and the words that hold the others can't keep still. Once these are empty, some are just
     * missing.
     */
    const leadOn = () => {
      if (this.gameOver || this.balloons.some((balloon) => balloon.active)) return;
      if (Math.abs(mainLayer.x) > 100) mainLayer.runIfIdle(moveTo({ x: 0 }, 0.4));
      else if (far.some((balloon) => balloon.active)) mainLayer.runIfIdle(sway());
      if (fromWords === FROM_WORDS) return this.react(remark, 'more', 3.5);
      fillUp.runIfIdle(pulse(3, 1.08));
      this.react(remark, 'asked', 3.5);
    };

    const pour = (from: Node, most: number) => {
      const count = Math.min(most, FROM_WORDS - fromWords);
      if (count === 0) return;
      fromWords += count;
      const start = from.position;
      for (const [i, balloon] of poured.entries())
        balloon.runAs(
          'pour',
          hide(),
          place({ x: start.x + 30 * (i - 2), y: start.y }),
          wait(0.05 * i),
          show(),
          eased(moveTo(basket.placeIn(this.node), 0.3), 'in'),
          hide(),
        );
      collect(count);
      if (fromWords === FROM_WORDS) leadOn();
    };

    /** The duck squirts at Grandma, and she says what is missing. */
    const squirt = () => {
      this.react(duck, 'squirting', 1);
      this.react(grandma, 'splashed', 1);
    };
    for (const thing of [grandma, duck, bucket, can])
      this.touch(thing, 'move', () => {
        thing.runIfIdle(wobble(1, 4));
        if (thing !== grandma) return squirt();
        if (this.balloons.some((balloon) => balloon.active)) this.react(remark, 'more');
        else leadOn();
      });
    // A balloon may be tapped or carried away: either way it is found.
    this.drag(balloons, {
      tap: 'drop',
      drop: (_touch, balloon) => {
        this.play('click');
        balloon.active = false;
        collect(1);
        leadOn();
      },
    });
    fillUp.z = 1;
    this.drag(fillUp, {
      when: () => fromWords < FROM_WORDS,
      to: [basket, grandma],
      miss: 'home',
      tap: () => {
        this.play('click');
        fillUp.runIfIdle(pulse());
        pour(fillUp, PER_TAP);
      },
      hit: () => {
        pour(fillUp, FROM_WORDS);
        this.sendHome(fillUp);
      },
      // Shaken, the words spill as many as at a tap.
      missed: () => pour(fillUp, PER_TAP),
    });
    this.decoy([grandma, duck, bucket, can], (_touch, thing) => {
      thing.runIfIdle(wobble());
      squirt();
      leadOn();
    });
    const reach = this.node.width / 2 + 500;
    this.scroll(mainLayer, -reach, reach);
  }
}
