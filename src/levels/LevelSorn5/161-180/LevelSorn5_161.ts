import {
  fadeTo,
  hopBy,
  hopTo,
  isTap,
  levelScene,
  offer,
  picture,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('喜剧排练！怎样让老戏骨笑倒？', {
  stage: picture('stage', { y: -40 }),
  mountain: picture('mountain', { x: 45, y: 70 }),
  mat: picture('mat', { y: -358 }),
  actor: picture(
    { ready: 'role1', clowning: 'role2', surprised: 'roleSurprised', scolded: 'roleScolded' },
    { x: -115, y: -25 },
  ),
  hair: picture('hair', { x: -115, y: 136 }),
  actress: picture(
    {
      ready: 'grandma1',
      unmoved: 'grandma2',
      laughing: 'grandma3',
      winking: 'actressWinks',
      glancing: 'actressGlances',
    },
    { x: 115, y: -45 },
  ),
  roof: picture('roof', { x: 45, y: 245, active: false }),
  remark: picture({ none: null, isThatAll: 'bubble', notTicklish: 'notTicklish' }, { x: 75, y: 185 }),
});

/** How far the wig has to be pulled to come off, in units. */
const OFF = 80;
/** Where she lies in the end: on the mat. */
const ON_MAT = { x: -5, y: -345 };

/**
 * "Rehearsal! How does the old actress faint for fright on the spot?" Pull the actor's wig off. His clowning leaves her
 * cold.
 */
export class LevelSorn5_161 extends WriteLevel.on(scene) {
  openTouch() {
    const { mountain, actor, hair, actress, remark, roof } = this;
    let clowning = false;
    const clown = () => {
      clowning = true;
      hair.isNotMove = true;
      // It sits loosely.
      hair.run(hopBy({}, 0.8, { height: 34, hops: 2 }));
      actor.picture = 'clowning';
      this.after(0.4, () => {
        this.react(actress, 'unmoved');
        this.react(remark, 'isThatAll');
      });
      this.after(1.4, () => {
        clowning = false;
        hair.isNotMove = false;
        actor.picture = 'ready';
      });
    };

    this.clickError({ elementNode: mountain, wrongCallback: () => mountain.runIfIdle(wobble()) });
    wobbleAtTouch(actress);
    // Whoever tickles her is told that it takes more, and sees what she is looking at.
    actress.on('move', () => {
      if (this.gameOver || clowning) return;
      this.react(actress, 'glancing');
      this.react(remark, 'notTicklish');
      hair.runIfIdle(wobble(2, 4));
    });
    this.clickTarget({
      elementNode: actor,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (clowning) return;
        clown();
        this.wrong(event, 'click');
      },
    });
    this.clickTarget({
      elementNode: hair,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (clowning) return;
        if (Math.hypot(hair.x - hair.startPos.x, hair.y - hair.startPos.y) < OFF) {
          this.wrong(event, 'click');
          if (isTap(event)) offer(hair);
          else this.moveTargetTo(hair);
          return;
        }
        this.win(2.8);
        hair.run(fadeTo(0, 0.1));
        actor.picture = 'surprised';
        actress.picture = 'laughing';
        actress.run(wait(0.6), together(turnTo(-80, 0.8), hopTo(ON_MAT, 0.8, { height: 50 })), () => {
          actress.picture = 'winking';
          actor.picture = 'scolded';
          actor.run(wobble(2, 2));
          roof.active = true;
        });
      },
    });
  }
}
