import {
  beyondEdge,
  bob,
  eased,
  inTurn,
  label,
  layer,
  levelScene,
  moveBy,
  moveTo,
  picture,
  pulse,
  repeatWhileHeld,
  Sorn13Level,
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
      duck: picture('gun', { x: 160, y: -110 }),
      bucket: picture('bomb', { x: -190, y: -85, life: 'breathe' }),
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
    }),
  },
);

const FULL = 30;
/** The balloons that the words of the question give. The others lie about, two of them beyond the edges of the screen. */
const FROM_WORDS = 22;

/** Shows a little of what lies beyond either edge of the screen, and ends as it began. */
const sway = () =>
  inTurn(
    eased(moveBy({ x: -90 }, 0.35), 'inOut'),
    eased(moveBy({ x: 180 }, 0.6), 'inOut'),
    eased(moveBy({ x: -90 }, 0.35), 'inOut'),
  );

/**
 * "Fill up the water balloons / for Grandma." Collect the eight that lie about, and tap "fill up the water balloons" for
 * the others.
 */
export class LevelSorn13_19 extends Sorn13Level.on(scene) {
  openTouch() {
    const { fillUp, mainLayer, grandma, duck, bucket, can, basket, numLabel, farLeft, farRight } = this;
    const far = [farLeft, farRight];
    const balloons = [...this.balloons, ...far];
    beyondEdge(farLeft, 'left', 20);
    beyondEdge(farRight, 'right', 20);
    let collected = 0;
    let fromWords = 0;
    const collect = () => {
      collected += 1;
      numLabel.text = `${collected}/${FULL}`;
      basket.runIfIdle(pulse(1, 1.06));
      if (collected < FULL) return;
      this.right(basket);
      grandma.picture = 'cheering';
      grandma.run(bob());
      // The last balloon may have been found far from Grandma.
      mainLayer.stopRuns();
      mainLayer.run(moveTo({ x: 0 }, 0.5));
    };
    /**
     * Once only the far balloons are left, the scene sways, so that they peep in. Once no balloon lies about any more, the
     * words that hold the others can't keep still.
     */
    const leadOn = () => {
      const left = balloons.filter((balloon) => balloon.active);
      if (left.length === 0) fillUp.runIfIdle(pulse(3, 1.08));
      else if (left.every((balloon) => far.includes(balloon))) mainLayer.runIfIdle(sway());
    };

    // Whoever carries the words to the basket sees that the two belong together.
    this.touch(fillUp, 'move', () => basket.runIfIdle(wobble(1, 4)));
    for (const thing of [fillUp, grandma, duck, bucket, can]) {
      this.touch(thing, 'move', () => thing.runIfIdle(wobble(1, 4)));
    }
    // A balloon may be tapped or carried away: either way it is found.
    this.drag(balloons, {
      tap: 'drop',
      drop: (_touch, balloon) => {
        this.play('click');
        balloon.active = false;
        collect();
        leadOn();
      },
    });
    this.touch(fillUp, { on: 'release', when: () => fromWords < FROM_WORDS }, () => {
      fromWords += 1;
      fillUp.runIfIdle(pulse());
      collect();
    });
    repeatWhileHeld(fillUp);
    this.decoy([grandma, duck, bucket, can], (_touch, thing) => {
      thing.runIfIdle(wobble());
      this.react(grandma, 'splashed');
      leadOn();
    });
    const reach = this.node.width / 2 + 500;
    this.scroll(mainLayer, -reach, reach);
  }
}
