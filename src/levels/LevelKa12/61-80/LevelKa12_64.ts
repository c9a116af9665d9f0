import {
  area,
  bob,
  levelScene,
  meet,
  type Node,
  picture,
  pulse,
  repeatWhileHeld,
  WriteLevel,
  wobble,
  wobbleAtTouch,
} from '#kit';
import { GOAL, START, STEP, WALLS } from './tadpoleMaze';

const scene = levelScene('小蝌蚪找妈妈，送它过去吧', {
  pond: picture('pond', { y: -40 }),
  maze: picture(
    'maze',
    { y: 138 },
    {
      walls: WALLS.map(area),
      mother: picture({ waiting: 'ovum', glad: 'motherGlad' }, { ...GOAL, life: 'breathe' }),
      tadpole: picture({ plain: 'sperm', crowned: 'sperm_2' }, START, {
        // It feels ahead for walls.
        feeler: area({ x: STEP / 2, width: 16, height: 16 }),
      }),
    },
  ),
  up: picture('button_1', { x: -60, y: -170 }),
  down: picture('button_2', { x: -60, y: -370 }),
  left: picture('button_3', { x: -165, y: -270 }),
  rightwards: picture('button_4', { x: 45, y: -270 }),
  dressUp: picture('button_5', { x: 175, y: -370 }),
  hearts: picture('hearts', { x: 120, y: 50, active: false, life: 'float' }),
});

/**
 * "The tadpole looks for its mother: bring it to her." Tap the arrows, and lead it through the water plants. The fifth
 * button shows a video, for which the tadpole gets a crown.
 */
export class LevelKa12_64 extends WriteLevel.on(scene) {
  openTouch() {
    const { walls, mother, tadpole, feeler, up, down, left, rightwards, dressUp, hearts } = this;
    /** Turns the tadpole, and lets it swim on unless it faces a wall. During a step, further taps do nothing. */
    const swim = (angle: number, by: { x: number; y: number }) => {
      if (tadpole.busy) return;
      tadpole.angle = angle;
      const arrives = meet(feeler, mother);
      if (!arrives && walls.some((wall) => meet(feeler, wall))) return;
      // The last step ends beside the mother, not on her.
      const share = arrives ? 0.4 : 1;
      this.moveTargetTo(tadpole, { x: tadpole.x + share * by.x, y: tadpole.y + share * by.y });
      if (!arrives) return;
      this.right(tadpole, 1.5);
      mother.picture = 'glad';
      mother.run(bob(3, 8));
      hearts.active = true;
    };
    const steer = (arrow: Node, angle: number, x: number, y: number) => {
      this.clickCallBack({ elementNode: arrow, endCallback: () => swim(angle, { x: x * STEP, y: y * STEP }) });
      repeatWhileHeld(arrow);
    };

    steer(up, 90, 0, 1);
    steer(down, -90, 0, -1);
    steer(left, 180, -1, 0);
    steer(rightwards, 0, 1, 0);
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
    // Whoever pulls at the tadpole is shown what it obeys.
    this.clickTarget({
      elementNode: tadpole,
      endType: 'none',
      startCallback: () => {
        tadpole.runIfIdle(wobble(1));
        for (const arrow of [up, down, left, rightwards]) arrow.runIfIdle(pulse());
      },
    });
  }
}
