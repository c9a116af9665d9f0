import {
  area,
  hopBy,
  hopTo,
  isTap,
  levelScene,
  meet,
  offer,
  picture,
  scaleTo,
  show,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('喜剧排练！怎样让老戏骨笑倒？', {
  stage: picture('stage', { y: -40 }),
  mountain: picture('mountain', { x: 45, y: 70 }),
  mat: picture('mat', { y: -358 }),
  actor: picture(
    { ready: 'role1', clowning: 'role2', surprised: 'roleSurprised', scolded: 'roleScolded' },
    { x: -115, y: -25 },
  ),
  face: area({ x: -115, y: 70, width: 80, height: 90 }),
  hair: picture('hair', { x: -115, y: 136 }),
  actress: picture(
    {
      ready: 'grandma1',
      unmoved: 'grandma2',
      laughing: 'grandma3',
      rolling: 'actressRolls',
      glancing: 'actressGlances',
    },
    { x: 115, y: -45 },
    // Her gestures take more room than she does when she stands still.
    { figure: area({ width: 120, height: 330 }) },
  ),
  roof: picture('roof', { x: -50, y: 264, active: false }),
  remark: picture({ none: null, isThatAll: 'bubble', notTicklish: 'notTicklish' }, { x: 75, y: 185 }),
});

/** Where she lies in the end: on the mat. */
const ON_MAT = { x: -5, y: -345 };
/** Where the wig lands, under her head. */
const PILLOW = { x: -118, y: -330 };

/**
 * "Rehearsal! How do you make the old actress laugh until she drops?" Pull the actor's wig off his face. His clowning
 * leaves her cold.
 */
export class LevelSorn5_161 extends WriteLevel.on(scene) {
  openTouch() {
    const { mountain, actor, face, hair, actress, figure, remark, roof } = this;
    const clown = () => {
      hair.isNotMove = true;
      // It sits loosely.
      hair.run(hopBy({}, 0.8, { height: 34, hops: 2 }));
      actor.run('clowning', wait(1.4), 'ready', () => {
        hair.isNotMove = false;
      });
      this.after(0.4, () => {
        this.react(actress, 'unmoved', 1);
        this.react(remark, 'isThatAll', 1);
      });
    };

    this.clickError({ elementNode: mountain, wrongCallback: () => mountain.runIfIdle(wobble()) });
    // Whoever tickles her learns that it takes more, and sees what she looks at. It costs only before the mountain.
    this.clickTarget({
      elementNode: figure,
      endType: 'userCallback',
      startCallback: () => {
        if (actor.busy) return;
        this.react(actress, 'glancing');
        this.react(remark, 'notTicklish');
        hair.runIfIdle(wobble(2, 4));
      },
      endCallback: (event) => {
        if (isTap(event) && mountain.covers(event.point)) this.wrong(event, 'click');
      },
    });
    this.clickTarget({
      elementNode: actor,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (actor.busy) return;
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
        if (actor.busy) return;
        if (meet(hair, face)) {
          this.wrong(event, 'click');
          if (isTap(event)) offer(hair);
          else this.moveTargetTo(hair);
          return;
        }
        this.win(2.8);
        hair.run(together(scaleTo(0.85, 0.8), hopTo(PILLOW, 0.8, { height: 50 })));
        actor.run('surprised', wait(1.4), 'scolded', wobble(2, 2));
        actress.run('laughing', wait(0.6), together(turnTo(-80, 0.8), hopTo(ON_MAT, 0.8, { height: 50 })), 'rolling');
        roof.run(wait(1.4), show());
      },
    });
  }
}
