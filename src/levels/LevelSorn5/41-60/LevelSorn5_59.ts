import {
  area,
  faceDown,
  hide,
  levelScene,
  type Motion,
  moveTo,
  picture,
  SornLevel,
  squash,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她在包惊喜礼物，不想被人看见', {
  giftShop: picture('giftShop', { y: -40 }),
  awning: area({ y: 335, width: 500, height: 70 }),
  fox: picture({ curious: 'role', caught: 'foxCaught', cheering: 'foxCheering' }, { x: -48, y: -130, life: 'breathe' }),
  sheep: picture(
    { hiding: 'girl', staring: 'girlStares', pointing: 'girlPoints', dizzy: 'girlDizzy', done: 'girlDone' },
    { x: 115, y: -95, life: 'breathe' },
  ),
  curtain: picture('curtain', { x: -165, y: 60 }),
  remark: picture(
    { none: null, stillSeen: 'stillSeen', you: 'you', turnRound: 'turnRound', headDown: 'headDown', forYou: 'forYou' },
    { x: 108, y: 190 },
  ),
  gift: picture('gift', { x: 10, y: -285, active: false }),
  scissors: picture('scissor', { x: 180, y: -360 }),
  paper: picture('quilt', { x: -160, y: -355 }),
  water: picture('water', { x: 15, y: -355 }),
});

/**
 * "She is wrapping a surprise present, and doesn't want to be seen." Lay the phone on its face: the last one who looks
 * on is the player, for whom the present is. A phone that is only upside down makes her dizzy, and still shows her.
 */
export class LevelSorn5_59 extends SornLevel.on(scene) {
  openTouch() {
    const { awning, fox, curtain, sheep, remark, gift, scissors, paper, water } = this;
    let pointedOut = false;
    const stare = () => {
      if (fox.picture !== 'caught') {
        this.react(sheep, 'staring');
        this.react(remark, 'stillSeen');
        return;
      }
      // Nobody else is left, so she comes out in front of everything and points at the player.
      for (const one of [sheep, remark]) one.z = 1;
      this.react(sheep, 'pointing', 3);
      this.react(remark, pointedOut ? 'turnRound' : 'you', 3);
      pointedOut = true;
    };
    this.touch(awning, 'move', stare);
    const prop = { within: 'middle', tap: 'drop', missSound: 'click', missed: stare } as const;
    this.drag([sheep, scissors, paper, water], prop);
    const chaseAway = () => {
      if (fox.picture === 'caught') return;
      fox.picture = 'caught';
      fox.run(wait(0.25), moveTo({ x: -420 }, 0.4), hide());
    };
    this.drag(curtain, { ...prop, axis: 'x', miss: 'wrong', moved: chaseAway });
    // Whoever sends the fox away finds that somebody still looks on.
    this.touch(fox, { on: 'press', silent: true }, () => {
      chaseAway();
      this.after(0.7, stare);
    });
    let headDown = false;
    const tumble = (reading: Motion) => {
      const turned = upsideDown(reading);
      if (turned && !headDown) {
        this.react(sheep, 'dizzy', 2.5);
        this.react(remark, 'headDown', 2.5);
        sheep.runIfIdle(wobble(2));
        fox.runIfIdle(wobble(2));
      }
      headDown = turned;
      return faceDown(reading);
    };
    this.tilt(tumble, () => {
      this.right(sheep);
      for (const tool of [scissors, paper, water]) tool.active = false;
      fox.stopRuns();
      fox.active = true;
      fox.picture = 'cheering';
      fox.position = { x: -95, y: -130 };
      curtain.position = { x: -212, y: 60 };
      curtain.scaleX = 0.4;
      sheep.position = { x: 90, y: -95 };
      sheep.picture = 'done';
      remark.picture = 'forYou';
      gift.active = true;
      gift.z = 1;
      gift.run(squash());
    });
  }
}
