import { hopBy, isTap, levelScene, moveTo, offer, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('狐狸次次考满分，找出它作弊的证据', {
  classroom: picture('classroom', { y: -40 }),
  body: picture('girl2', { x: -41, y: -110 }),
  desk: picture('table', { y: -120, springy: false }),
  head: picture({ smug: 'girl1', whistling: 'foxWhistling', caught: 'foxCaught' }, { y: 165, life: 'breathe' }),
});

/** How far a finger must push the desk or pull the fox up, in units. Sideways or up, the desk jumps off its rails and drops. */
const PUSH = 60;
/** How far the desk must lie below the middle of the fox's body, in units: then the first crib shows. */
const UNCOVERED = 73;
/** Where the desk sinks to when the fox is caught. */
const SUNK = -300;

/** "The fox has full marks each time: find the proof that it cheats." Push its desk away, or make it stand up: the cribs are behind the desk. */
export class LevelSorn5_138 extends WriteLevel.on(scene) {
  openTouch() {
    const { body, desk, head } = this;
    const whistle = () => {
      this.react(head, 'whistling');
      head.runIfIdle(wobble(2));
    };
    const find = (pulledUp = false) => {
      this.right(body);
      head.picture = 'caught';
      if (pulledUp) for (const part of [head, body]) part.run(hopBy({}, 0.4, { height: 50 }));
      if (desk.y > SUNK) desk.run(moveTo({ y: SUNK }, 0.3));
    };
    for (const part of [head, body])
      this.clickTarget({
        elementNode: part,
        endType: 'userCallback',
        endCallback: (event) => {
          if (this.gameOver) return;
          if (event.point.y - event.start.y >= PUSH) return find(true);
          if (isTap(event)) this.wrong(event, 'click');
          whistle();
        },
      });
    this.clickTarget({
      elementNode: desk,
      limitedRange: 'custom',
      moveX: false,
      limitedCustomArr: { yMax: desk.y },
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        const pushed = Math.hypot(event.point.x - event.start.x, event.point.y - event.start.y) >= PUSH;
        if (!pushed && desk.y > body.y - UNCOVERED) {
          if (isTap(event)) offer(desk);
          whistle();
          return;
        }
        find();
      },
    });
  }
}
