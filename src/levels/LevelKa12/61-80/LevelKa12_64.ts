import {
  bob,
  distance,
  hide,
  levelScene,
  type Node,
  type Point,
  picture,
  pulse,
  repeatWhileHeld,
  scaleTo,
  set,
  show,
  WriteLevel,
  wait,
  wobbleAtTouch,
} from '#kit';
import { GOAL, isOpen, START, STEP, squareAt } from './tadpoleMaze';

const scene = levelScene('小蝌蚪找妈妈，送它过去吧', {
  pond: picture('pond', { y: -40 }),
  maze: picture(
    'maze',
    { y: 138 },
    {
      mother: picture({ waiting: 'ovum', glad: 'motherGlad' }, { ...GOAL, life: 'breathe' }),
      tortoise: picture({ calm: 'tortoise', addressed: 'tortoiseAddressed' }, squareAt(2, 1)),
      fish: picture({ calm: 'fish', addressed: 'fishAddressed' }, squareAt(4, 4)),
      tadpole: picture({ plain: 'sperm', crowned: 'sperm_2' }, START, {
        stars: picture('stars', { x: 14, active: false }),
      }),
      notMe: picture('notMe', { x: -130, y: 182, active: false }),
      norMe: picture('norMe', { x: 76, y: 4, active: false }),
    },
  ),
  up: picture('button_1', { x: -60, y: -170 }),
  down: picture('button_2', { x: -60, y: -370 }),
  left: picture('button_3', { x: -165, y: -270 }),
  rightwards: picture('button_4', { x: 45, y: -270 }),
  dressUp: picture('button_5', { x: 175, y: -370 }),
  reunion: picture(
    'reunion',
    { y: 138, active: false, springy: false },
    {
      crown: picture('crown', { x: -92, y: 10, active: false }),
      greeting: picture({ croak: 'croak', prince: 'myPrince' }, { x: -130, y: 72 }),
    },
  ),
});

/**
 * "The tadpole looks for its mother: bring it to her." Tap the arrows, and lead it through the water plants. It takes a
 * tortoise and a fish for its mother on the way, and at her side it grows legs. The fifth button shows a video, for
 * which the tadpole gets a crown.
 */
export class LevelKa12_64 extends WriteLevel.on(scene) {
  /** The middle of the square that the tadpole is in, or on its way to. */
  #square: Point = START;

  openTouch() {
    const { mother, tortoise, fish, notMe, norMe, tadpole, up, down, left, rightwards, dressUp } = this;
    const arrows = [
      [up, { x: 0, y: STEP }],
      [down, { x: 0, y: -STEP }],
      [left, { x: -STEP, y: 0 }],
      [rightwards, { x: STEP, y: 0 }],
    ] as const;
    for (const [arrow, step] of arrows) {
      this.clickCallBack({ elementNode: arrow, endCallback: () => tadpole.busy || this.swim(step) });
      repeatWhileHeld(arrow);
    }
    this.clickCallBack({
      elementNode: dressUp,
      endCallback: () =>
        this.showVideoToGetSomething({
          type: 'userCallback',
          userCallback: () => {
            tadpole.picture = 'crowned';
          },
        }),
    });
    wobbleAtTouch(mother);
    tortoise.on('start', () => this.deny(tortoise, notMe));
    fish.on('start', () => this.deny(fish, norMe));
    // Whoever touches the tadpole is shown what it obeys.
    tadpole.on('start', () => {
      for (const [arrow] of arrows) arrow.runIfIdle(pulse());
    });
  }

  /** Turns the tadpole, and lets it swim to the next square unless it faces a wall. */
  swim(step: Point) {
    const { tortoise, fish, notMe, norMe, tadpole, stars } = this;
    tadpole.angle = (Math.atan2(step.y, step.x) * 180) / Math.PI;
    if (!isOpen(this.#square, step)) return this.showBriefly(stars, 0.6);
    this.#square = { x: this.#square.x + step.x, y: this.#square.y + step.y };
    this.moveTargetTo(tadpole, this.#square);
    // Whoever is on the next square is taken for its mother.
    if (distance(this.#square, tortoise) < 1.1 * STEP) this.deny(tortoise, notMe);
    if (distance(this.#square, fish) < 1.1 * STEP) this.deny(fish, norMe);
    if (distance(this.#square, GOAL) < 1) this.reunite();
  }

  deny(stranger: typeof this.tortoise | typeof this.fish, denial: Node) {
    this.react(stranger, 'addressed', 1.8);
    this.showBriefly(denial, 1.8);
  }

  reunite() {
    const { mother, tadpole, reunion, crown, greeting } = this;
    this.right(mother, 2);
    mother.picture = 'glad';
    // Who comes with a crown is greeted like a prince.
    if (tadpole.picture === 'crowned') {
      crown.active = true;
      greeting.picture = 'prince';
    }
    for (const one of [tadpole, mother]) one.run(wait(0.4), hide());
    reunion.run(set({ scale: 0.2 }), wait(0.4), show(), scaleTo(1, 0.25), bob(2, 8));
  }
}
