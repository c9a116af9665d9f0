import {
  beyondEdge,
  bob,
  hopTo,
  layer,
  lengthOf,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  wait,
  widenGrip,
} from '#kit';

const scene = levelScene(
  { ball: '球', rest: '不见了，快把它找出来' },
  {
    park: layer({
      backdrop: picture('park', { x: -150, y: -40 }),
      girl: picture(
        { searching: 'girl', cross: 'girlCross', amazed: 'girlAmazed', shocked: 'girlShocked' },
        { x: 5, y: 30, life: 'breathe' },
      ),
      cactus: picture(
        'cactus',
        { x: -145, y: -275 },
        { cactusClaim: picture('cactusClaim', { x: 40, y: 135, active: false }) },
      ),
      yoyo: picture(
        'yoyo',
        { x: 140, y: -285 },
        { yoyoClaim: picture('yoyoClaim', { x: -40, y: 135, active: false }) },
      ),
      onlyWord: picture('onlyWord', { x: 60, y: 285, active: false }),
      feathers: picture('feathers', { x: -180, y: -424 }),
      football: picture({ brooded: 'football', hatched: 'footballHatched', kicked: 'footballKicked' }, { y: -250 }),
      shot: picture({ round: 'shot', flat: 'shotFlat' }, { active: false }),
    }),
  },
);

/** How far the park can be moved to the right, in units. */
const PAN = 300;

/** From this way of the finger on it swipes the park, in units. */
const SWIPE = 60;

/**
 * "The ball is gone. Find it." Pan the park and tap the football beyond the left edge. The round things in view have
 * "ball" in their names alone. A hen, whose feathers lie about, has taken the ball for an egg, and she is right. The
 * chick's first shot lands on the cactus.
 */
export class LevelSorn5_7 extends SornLevel.on(scene) {
  openTouch() {
    const { shot, park, girl, cactus, cactusClaim, yoyo, yoyoClaim, onlyWord, football, ball } = this;
    widenGrip(ball);
    this.touch(ball, () => {
      ball.runIfIdle(bob(1));
      this.react(girl, 'cross');
      this.showBriefly(onlyWord);
    });
    beyondEdge(football, 'left', 25);
    this.scroll(park, 0, PAN);
    // Whoever pulls the wrong way learns that there is more of the park: the ball peeps in.
    this.touch(this.node, { on: 'lift', silent: true }, ({ way }) => {
      if (way.x < 0 && park.x === 0) football.runIfIdle(moveBy({ x: 85 }, 0.3), wait(0.4), moveBy({ x: -85 }, 0.3));
    });
    // Whoever swipes the park may begin on one of these. They are judged without a rule of their own, which would keep
    // the finger.
    this.touch(this.node, { on: 'lift', silent: true }, (touch) => {
      const thing = [yoyo, cactus, girl].find((one) => touch.over(one));
      if (!thing || lengthOf(touch.way) > SWIPE) return;
      this.wrong(touch);
      if (thing === cactus) this.showBriefly(cactusClaim);
      if (thing === yoyo) this.showBriefly(yoyoClaim);
      this.react(girl, 'cross');
    });
    this.drag(football, {
      tap: 'drop',
      drop: (touch) => {
        this.right(touch, 3.2);
        football.picture = 'hatched';
        football.run(bob(2, 14));
        park.run(moveTo({ x: PAN }, 0.3));
        girl.picture = 'amazed';
        girl.run(hopTo({ x: football.x + 210, y: girl.y }, 0.6, { height: 60 }));
        // The chick's first shot is saved.
        this.after(1.2, () => {
          football.picture = 'kicked';
          shot.position = { x: football.x, y: football.y - 56 };
          shot.active = true;
          shot.run(hopTo({ x: cactus.x, y: cactus.y + 140 }, 0.6, { height: 150 }), () => {
            shot.picture = 'flat';
            girl.picture = 'shocked';
          });
        });
      },
    });
  }
}
