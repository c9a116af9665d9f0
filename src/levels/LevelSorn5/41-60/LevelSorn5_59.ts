import { faceDown, levelScene, picture, SornLevel, squash } from '#kit';

const scene = levelScene('她在包惊喜礼物，不想被人看见', {
  giftShop: picture('giftShop', { y: -40 }),
  fox: picture({ curious: 'role', cheering: 'foxCheering' }, { x: -48, y: -130, life: 'breathe' }),
  curtain: picture('curtain', { x: -165, y: 60 }),
  sheep: picture({ hiding: 'girl', staring: 'girlStares', done: 'girlDone' }, { x: 115, y: -95, life: 'breathe' }),
  remark: picture({ none: null, stillSeen: 'stillSeen', forYou: 'forYou' }, { x: 125, y: 190 }),
  gift: picture('gift', { x: 10, y: -285, active: false }),
  scissors: picture('scissor', { x: 180, y: -360 }),
  quilt: picture('quilt', { x: -160, y: -355 }),
  water: picture('water', { x: 15, y: -355 }),
});

/**
 * "She is wrapping a surprise present, and doesn't want to be seen." Lay the phone on its face: the last one who looks
 * on is the player, for whom the present is.
 */
export class LevelSorn5_59 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, curtain, sheep, remark, gift, scissors, quilt, water } = this;
    const stare = () => {
      this.react(sheep, 'staring');
      this.react(remark, 'stillSeen');
    };
    this.decoy(sheep, stare);
    const prop = { within: 'middle', tap: 'drop', missSound: 'click', missed: stare } as const;
    this.drag([scissors, quilt, water], prop);
    this.drag(curtain, {
      ...prop,
      miss: 'wrong',
      moved: () => {
        fox.active = false;
      },
    });
    this.tilt(faceDown, () => {
      this.right(sheep);
      for (const tool of [scissors, quilt, water]) tool.active = false;
      fox.active = true;
      fox.picture = 'cheering';
      fox.x = -95;
      curtain.position = { x: -212, y: 60 };
      curtain.scaleX = 0.4;
      sheep.x = 90;
      sheep.picture = 'done';
      remark.picture = 'forYou';
      gift.active = true;
      gift.run(squash());
    });
  }
}
