import {
  area,
  customNames,
  hide,
  INK,
  isTap,
  levelScene,
  meetAlone,
  moveTo,
  nameTag,
  offer,
  picture,
  scaleTo,
  show,
  WHITE,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('停电了，屋里缺个电灯泡', {
  room: picture('bg', { y: -40 }),
  deadBulb: picture('deadBulb', { y: 282, anchorY: 1, life: 'sway' }),
  darkness: picture('darkness', { y: -40 }),
  chair: area({ x: 165, y: -310, width: 150, height: 200 }),
  shine: picture('shine', { y: 0, active: false, life: 'flicker' }),
  couple: picture(
    { squinting: 'couple', reading: 'coupleReading' },
    { y: 10, life: 'breathe' },
    {
      hisName: nameTag('阿强', { x: -146, y: -177, tint: WHITE }),
      herName: nameTag('小美', { x: 146, y: -177, tint: WHITE }),
    },
  ),
  // The dead bulb hangs down between their heads.
  bulbGrip: area({ y: 185, width: 90, height: 130 }),
  heart: picture('heart', { y: 100, life: 'float' }),
  betweenThem: area({ y: 25, width: 330, height: 240 }),
  friend: picture(
    { standing: 'boy1', seated: 'boy2' },
    { x: -130, y: -280, life: 'breathe' },
    {
      light: picture('light', { y: -74, active: false, life: 'flicker' }),
      friendName: nameTag('小亮', { y: -112, tint: WHITE }),
    },
  ),
  moths: picture('moths', { y: 255, scale: 0, active: false, life: 'float' }),
  names: customNames(3, { premise: '两个好朋友在家看故事书，\n偏偏停电了' }),
});

/**
 * "The power is out, and the room needs a light bulb." Seat the third friend between the two on the sofa: whoever comes
 * third is called a light bulb, and this one is a firefly, who shines with joy as soon as somebody makes room for it.
 * Its light brings more of them.
 */
export class LevelSorn5_227 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName, this.friendName];
  }

  openTouch() {
    const {
      deadBulb,
      bulbGrip,
      darkness,
      moths,
      couple,
      heart,
      shine,
      hisName,
      friend,
      light,
      friendName,
      chair,
      betweenThem,
    } = this;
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

    const squeezeIn = () => {
      friend.picture = 'seated';
      friend.position = betweenThem.position;
      this.right(friend, 2.8);
      shine.active = light.active = true;
      friendName.position = { x: 0, y: couple.y + hisName.y - friend.y };
      for (const thing of [deadBulb, darkness]) thing.active = false;
      for (const name of this.customLabel) name.tint = INK;
      couple.picture = 'reading';
      // A light in the night never stays alone: the hearts fly up, and moths in love come down.
      heart.run(moveTo({ y: 255 }, 0.8), wait(0.2), hide());
      moths.run(wait(1), show(), scaleTo(1, 0.4));
    };

    this.clickTarget({ elementNode: bulbGrip, endType: 'none', startCallback: () => deadBulb.runIfIdle(wobble(2)) });
    this.clickError({ elementNode: couple });
    this.clickCallBack({ elementNode: chair, endCallback: sitDown });
    this.clickTarget({
      elementNode: friend,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          standUp();
          offer(friend);
        } else if (meetAlone(friend, betweenThem)) {
          squeezeIn();
        } else friend.position = seat;
      },
    });
  }
}
