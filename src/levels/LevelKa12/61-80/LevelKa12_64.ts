import {
  area,
  bob,
  distance,
  hide,
  levelScene,
  meet,
  type Node,
  on,
  type Point,
  picture,
  pulse,
  repeatWhileHeld,
  scaleTo,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';
import { GOAL, isOpen, START, STEP, squareAt, WALLS } from './tadpoleMaze';

const scene = levelScene('小蝌蚪找妈妈，送它过去吧', {
  pond: picture('pond', { y: -40 }),
  maze: picture(
    'maze',
    { y: 138 },
    {
      walls: WALLS.map(area),
      mother: picture({ waiting: 'ovum', glad: 'motherGlad' }, { ...GOAL, life: 'breathe' }),
      tortoise: picture({ calm: 'tortoise', addressed: 'tortoiseAddressed' }, squareAt(2, 1)),
      fish: picture({ calm: 'fish', addressed: 'fishAddressed' }, squareAt(4, 4)),
      tadpole: picture({ plain: 'sperm', crowned: 'sperm_2' }, START, {
        // It feels ahead for walls.
        feeler: area({ x: STEP / 2, width: 16, height: 16 }),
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

/** The tadpole follows a finger that is so many units away from it. */
const REACH = 0.6 * STEP;

/** A step of the tadpole, as the square that it leads to from the tadpole's own. */
type Step = Readonly<Point>;

/**
 * "The tadpole looks for its mother: bring it to her." Tap the arrows, or draw it along with a finger, and lead it
 * through the water plants. It takes a tortoise and a fish for its mother on the way, and at her side it grows legs.
 * The fifth button shows a video, for which the tadpole gets a crown.
 */
export class LevelKa12_64 extends WriteLevel.on(scene) {
  /** The steps that the tadpole has yet to make. */
  readonly #ahead: Step[] = [];
  /** Where it will be after them. */
  #planned: Point = START;
  readonly #greeted = new Set<Node>();

  openTouch() {
    const { maze, mother, tadpole, up, down, left, rightwards, dressUp } = this;
    const steer = (arrow: Node, x: number, y: number) => {
      this.clickCallBack({ elementNode: arrow, endCallback: () => this.plan({ x: x * STEP, y: y * STEP }) });
      repeatWhileHeld(arrow);
    };

    steer(up, 0, 1);
    steer(down, 0, -1);
    steer(left, -1, 0);
    steer(rightwards, 1, 0);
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
    this.clickTarget({
      elementNode: tadpole,
      limitedRange: 'callback',
      endType: 'none',
      // Whoever touches the tadpole is shown what else it obeys.
      startCallback: () => {
        tadpole.runIfIdle(wobble(1));
        for (const arrow of [up, down, left, rightwards]) arrow.runIfIdle(pulse());
      },
      moveCallback: ({ point }) => this.follow(maze.fromWorld(point)),
    });
  }

  /** Plans the open steps that bring the tadpole nearer to a finger at `point` of the maze. */
  follow({ x, y }: Point) {
    const next = (): Step | undefined => {
      const [dx, dy] = [x - this.#planned.x, y - this.#planned.y];
      const across = { x: Math.sign(dx) * STEP, y: 0 };
      const along = { x: 0, y: Math.sign(dy) * STEP };
      const steps = [...(Math.abs(dx) > REACH ? [across] : []), ...(Math.abs(dy) > REACH ? [along] : [])];
      if (Math.abs(dy) > Math.abs(dx)) steps.reverse();
      return steps.find((step) => isOpen(this.#planned, step));
    };
    for (let step = next(); step; step = next()) this.plan(step);
  }

  plan(step: Step) {
    this.#ahead.push(step);
    if (isOpen(this.#planned, step)) this.#planned = { x: this.#planned.x + step.x, y: this.#planned.y + step.y };
    this.swim();
  }

  override update() {
    this.swim();
  }

  /** Turns the tadpole for its next step, and lets it swim on unless it faces a wall. */
  swim() {
    const { walls, mother, tadpole, feeler, stars } = this;
    if (this.gameOver || this.#ahead.length === 0 || tadpole.busy) return;
    const { x, y } = this.#ahead.shift()!;
    tadpole.angle = (Math.atan2(y, x) * 180) / Math.PI;
    const arrives = meet(feeler, mother);
    if (!arrives && walls.some((wall) => meet(feeler, wall))) return this.showBriefly(stars, 0.6);
    // The last step ends beside the mother, not on her.
    const share = arrives ? 0.4 : 1;
    const next = { x: tadpole.x + share * x, y: tadpole.y + share * y };
    this.moveTargetTo(tadpole, next);
    this.greet(next);
    if (arrives) this.reunite();
  }

  /** Whoever has the tadpole at the next square for the first time is taken for its mother. */
  greet(place: Point) {
    const { tortoise, fish, notMe, norMe } = this;
    for (const [stranger, denial] of [
      [tortoise, notMe],
      [fish, norMe],
    ] as const) {
      if (this.#greeted.has(stranger) || distance(place, stranger) > 1.1 * STEP) continue;
      this.#greeted.add(stranger);
      this.react(stranger, 'addressed', 1.8);
      this.showBriefly(denial, 1.8);
    }
  }

  reunite() {
    const { mother, tadpole, reunion, crown, greeting } = this;
    this.right(tadpole, 2);
    mother.picture = 'glad';
    mother.run(bob(2, 8));
    // Who comes with a crown is greeted like a prince.
    if (tadpole.picture === 'crowned') {
      crown.active = true;
      greeting.picture = 'prince';
    }
    reunion.scale = 0.2;
    reunion.run(wait(0.4), on(tadpole, hide()), on(mother, hide()), show(), scaleTo(1, 0.25), bob(2, 8));
  }
}
