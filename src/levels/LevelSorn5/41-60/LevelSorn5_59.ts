import {
  faceDown,
  hide,
  levelScene,
  moveTo,
  picture,
  place,
  SornLevel,
  set,
  show,
  squash,
  upsideDown,
  wait,
} from '#kit';

/** The sheep as it is seen, without the corners in which the fox looks out. */
const SHEEP = [
  [-70, 193],
  [70, 193],
  [137, 95],
  [137, 48],
  [90, 40],
  [55, -20],
  [84, -55],
  [84, -130],
  [60, -193],
  [-60, -193],
  [-84, -130],
  [-84, -55],
  [-55, -20],
  [-90, 40],
  [-137, 48],
  [-137, 95],
] as const;

const scene = levelScene('她在包惊喜礼物，不想被人看见', {
  giftShop: picture('giftShop', { y: -40 }),
  fox: picture({ curious: 'role', caught: 'foxCaught', cheering: 'foxCheering' }, { x: -48, y: -130, life: 'breathe' }),
  sheep: picture(
    { hiding: 'girl', staring: 'girlStares', pointing: 'girlPoints', dizzy: 'girlDizzy', done: 'girlDone' },
    { x: 115, y: -95, life: 'breathe', outline: SHEEP, exact: true },
  ),
  curtain: picture('curtain', { x: -165, y: 60 }),
  remark: picture({ none: null, stillSeen: 'stillSeen', you: 'you', forYou: 'forYou' }, { x: 108, y: 190 }),
  gift: picture('gift', { x: 10, y: -285, active: false }),
  scissors: picture('scissor', { x: 180, y: -360 }),
  paper: picture('quilt', { x: -160, y: -355 }),
  water: picture('water', { x: 15, y: -355 }),
});

/**
 * "She is wrapping a surprise present, and doesn't want to be seen." Lay the phone on its face: the last one who looks
 * on is the player, for whom the present is.
 */
export class LevelSorn5_59 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, curtain, sheep, remark, gift, scissors, paper, water } = this;
    let foxIsGone = false;
    const stare = () => {
      this.react(sheep, foxIsGone ? 'pointing' : 'staring');
      this.react(remark, foxIsGone ? 'you' : 'stillSeen');
      // Only the player is left, so she comes out in front of everything.
      if (foxIsGone) for (const one of [sheep, remark]) one.z = 1;
    };
    this.touch(fox, { on: 'press', silent: true }, () => this.react(fox, 'caught'));
    this.decoy(sheep, stare);
    const prop = { within: 'middle', tap: 'drop', missSound: 'click', missed: stare } as const;
    this.drag([scissors, paper, water], prop);
    this.drag(curtain, {
      ...prop,
      axis: 'x',
      miss: 'wrong',
      moved: () => {
        if (foxIsGone) return;
        foxIsGone = true;
        fox.runAs('way', 'caught', wait(0.25), moveTo({ x: -420 }, 0.4), hide());
      },
    });
    this.tilt(
      (reading) => {
        // Head down, she can be seen as well.
        if (upsideDown(reading)) this.react(sheep, 'dizzy');
        return faceDown(reading);
      },
      () => {
        this.right(sheep, 2);
        for (const tool of [scissors, paper, water]) tool.active = false;
        curtain.run(place({ x: -212, y: 60 }), set({ scaleX: 0.4 }));
        fox.runAs('way', show(), 'cheering', place({ x: -95, y: -130 }));
        sheep.run('done', place({ x: 90, y: -95 }));
        remark.picture = 'forYou';
        gift.run(show(), set({ z: 1 }), squash());
      },
    );
  }
}
