import { area, customNames, INK, isTap, levelScene, meet, picture, stir, WriteLevel } from '#kit';
import { nameTag, ON_DARK } from './nameTag';

const scene = levelScene('停电了，屋里缺个电灯泡', {
  room: picture('bg', { y: -40 }),
  deadBulb: picture('deadBulb', { y: 282, anchorY: 1, life: 'sway' }),
  darkness: picture('darkness', { y: -40 }),
  chairCheckNode: area({ x: 165, y: -310, width: 150, height: 200 }),
  couple: picture(
    { cosy: 'couple', dazzled: 'coupleDazzled' },
    { y: 10, life: 'breathe' },
    {
      hisName: nameTag('阿强', { x: -118, y: 165, tint: ON_DARK }),
      herName: nameTag('小美', { x: 118, y: 165, tint: ON_DARK }),
    },
  ),
  coupleCheckNode: area({ y: 25, width: 330, height: 240 }),
  boy: picture(
    { standing: 'boy1', seated: 'boy2' },
    { x: -130, y: -300, life: 'breathe' },
    {
      light: picture('light', { y: 175, active: false, life: 'flicker' }),
      loner: nameTag('老王', { y: 142, tint: ON_DARK }),
    },
  ),
  names: customNames(3, { premise: '情侣约单身朋友来家里\n看电影，偏偏停电了' }),
});

/**
 * "The power is out, and the room needs a light bulb." Seat the single friend between the lovers: whoever disturbs a
 * couple is called a light bulb.
 */
export class LevelSorn5_227 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName, this.loner];
  }

  openTouch() {
    const { deadBulb, darkness, couple, boy, light, loner, chairCheckNode, coupleCheckNode } = this;
    let seat = boy.startPos;
    const sitDown = () => {
      seat = chairCheckNode.position;
      boy.picture = 'seated';
      boy.position = seat;
    };
    const standUp = () => {
      seat = boy.startPos;
      boy.picture = 'standing';
      boy.position = seat;
    };

    stir(deadBulb);
    this.clickError({ elementNode: couple });
    this.clickCallBack({ elementNode: chairCheckNode, endCallback: sitDown });
    this.clickTarget({
      elementNode: boy,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        if (isTap(event)) {
          this.wrong(event, 'click');
          standUp();
        } else if (meet(boy, coupleCheckNode)) {
          boy.picture = 'seated';
          boy.position = coupleCheckNode.position;
          this.right(boy, 1.8);
          light.active = true;
          loner.y = -172;
          darkness.active = false;
          for (const name of this.customLabel) name.tint = INK;
          couple.picture = 'dazzled';
        } else if (meet(boy, chairCheckNode)) sitDown();
        else boy.position = seat;
      },
    });
  }
}
