import {
  area,
  customNames,
  INK,
  isTap,
  levelScene,
  meet,
  meetAlone,
  nameTag,
  picture,
  stir,
  WHITE,
  WriteLevel,
} from '#kit';

const scene = levelScene('停电了，屋里缺个电灯泡', {
  room: picture('bg', { y: -40 }),
  deadBulb: picture('deadBulb', { y: 282, anchorY: 1, life: 'sway' }),
  darkness: picture('darkness', { y: -40 }),
  chair: area({ x: 165, y: -310, width: 150, height: 200 }),
  couple: picture(
    { cosy: 'couple', dazzled: 'coupleDazzled' },
    { y: 10, life: 'breathe' },
    {
      hisName: nameTag('阿强', { x: -118, y: 165, tint: WHITE }),
      herName: nameTag('小美', { x: 118, y: 165, tint: WHITE }),
    },
  ),
  betweenThem: area({ y: 25, width: 330, height: 240 }),
  friend: picture(
    { standing: 'boy1', seated: 'boy2' },
    { x: -130, y: -300, life: 'breathe' },
    {
      light: picture('light', { y: 175, active: false, life: 'flicker' }),
      friendName: nameTag('老王', { y: 142, tint: WHITE }),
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
    return [this.hisName, this.herName, this.friendName];
  }

  openTouch() {
    const { deadBulb, darkness, couple, friend, light, friendName, chair, betweenThem } = this;
    let seat = friend.startPos;
    const sitDown = () => {
      seat = chair.position;
      friend.picture = 'seated';
      friend.position = seat;
    };
    const standUp = () => {
      seat = friend.startPos;
      friend.picture = 'standing';
      friend.position = seat;
    };

    stir(deadBulb);
    this.clickError({ elementNode: couple });
    this.clickCallBack({ elementNode: chair, endCallback: sitDown });
    this.clickTarget({
      elementNode: friend,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        if (isTap(event)) {
          this.wrong(event, 'click');
          standUp();
        } else if (meetAlone(friend, betweenThem)) {
          friend.picture = 'seated';
          friend.position = betweenThem.position;
          this.right(friend, 1.8);
          light.active = true;
          friendName.y = -172;
          darkness.active = false;
          for (const name of this.customLabel) name.tint = INK;
          couple.picture = 'dazzled';
        } else if (meet(friend, chair)) sitDown();
        else friend.position = seat;
      },
    });
  }
}
