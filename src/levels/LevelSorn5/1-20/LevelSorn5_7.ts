import { beyondEdge, bob, hopTo, layer, levelScene, moveTo, picture, SornLevel, show, wait, widenGrip } from '#kit';

const scene = levelScene(
  { ball: '球', rest: '不见了，快把它找出来' },
  {
    park: layer({
      backdrop: picture('park', { x: -150, y: -40 }),
      girl: picture(
        { searching: 'girl', cross: 'girlCross', amazed: 'girlAmazed', happy: 'girlHappy' },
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
      remark: picture({ none: null, onlyWord: 'onlyWord', searched: 'searched' }, { x: 60, y: 285 }),
      feathers: picture('feathers', { x: -180, y: -424 }),
      football: picture({ brooded: 'football', hatched: 'footballHatched', kicked: 'footballKicked' }, { y: -250 }),
      shot: picture('shot', { active: false }),
    }),
  },
);

/** How far the park can be moved to the right, in units. */
const PAN = 300;

/**
 * "The ball is gone. Find it." Pan the park and tap the football beyond the left edge. On the right the boy has
 * searched already, and the round things in view have "ball" in their names alone. A hen, whose feathers lie about, has
 * taken the ball for an egg, and she is right. The chick's first shot lands on the boy's head.
 */
export class LevelSorn5_7 extends SornLevel.on(scene) {
  openTouch() {
    const { shot, park, girl, cactus, cactusClaim, yoyo, yoyoClaim, remark, football, ball } = this;
    widenGrip(ball);
    this.touch(ball, () => {
      ball.runIfIdle(bob(1));
      this.react(girl, 'cross');
      this.react(remark, 'onlyWord');
    });
    beyondEdge(football, 'left', 25);
    this.scroll(park, 0, PAN);
    this.touch(this.node, 'move', ({ way }) => way.x < 0 && park.x === 0 && this.react(remark, 'searched'));
    this.drag([girl, cactus, yoyo], {
      tap: 'drop',
      miss: 'wrong',
      missed: (_touch, thing) => {
        this.react(girl, 'cross');
        if (thing === cactus) this.showBriefly(cactusClaim);
        if (thing === yoyo) this.showBriefly(yoyoClaim);
      },
    });
    this.drag(football, {
      tap: 'drop',
      drop: (touch) => {
        this.right(touch, 3.2);
        park.run(moveTo({ x: PAN }, 0.3));
        this.sendHome(cactus);
        football.run('hatched', bob(2, 14), wait(0.6), 'kicked');
        girl.run('amazed', hopTo({ x: football.x + 175, y: girl.startPos.y }, 0.6, { height: 60 }), wait(1.2), 'happy');
        shot.position = { x: football.x, y: football.y - 56 };
        shot.run(wait(1.2), show(), hopTo({ x: football.x + 175, y: 285 }, 0.6, { height: 40 }), bob(2, 14));
      },
    });
  }
}
