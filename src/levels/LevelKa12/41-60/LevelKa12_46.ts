import { area, customNames, levelScene, meet, nameTag, picture, WHITE, WriteLevel, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene('约会真无聊，怎样让两位姑娘开心？', {
  cinema: picture('cinema', { y: -40 }),
  backRow: picture('seat2', { y: 45 }),
  friend: picture(
    { bored: 'girl2', chatting: 'girl2Happy' },
    { x: 82, y: 75, life: 'breathe' },
    { friendName: nameTag('小丽', { y: 168, tint: WHITE }) },
  ),
  friendsDate: picture(
    'boy2',
    { x: -82, y: 75, life: 'breathe' },
    { friendsDateName: nameTag('老王', { y: 168, tint: WHITE }) },
  ),
  frontRow: picture('seat1', { y: -265 }),
  couple: picture(
    'couple',
    { x: -82, y: -235 },
    {
      hisName: nameTag('阿强', { x: -82, y: -174, tint: WHITE }),
      herName: nameTag('小美', { x: 82, y: -174, tint: WHITE }),
    },
  ),
  herFace: picture({ bored: 'girl1_face_1', laughing: 'girl1_face_2' }, { x: -82, y: -235 }),
  besideHer: area({ x: 85, y: -265, width: 330, height: 250 }),
  playing: picture('playing', { x: -150, y: -60, active: false }),
  gossip: picture('bubble2', { x: 150, y: 8, active: false }),
  laughter: picture('bubble1', { x: -85, y: -60, active: false }),
  names: customNames(4, { premise: '四个人约会看电影，\n两个男生只顾着打游戏' }),
});

/**
 * "What a dull date. How do you cheer the two girls up?" Seat the second girl beside the first: two best friends have
 * more to tell each other than either boy.
 */
export class LevelKa12_46 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.hisName, this.herName, this.friendName, this.friendsDateName];
  }

  openTouch() {
    const { backRow, friend, friendsDate, couple, herFace, besideHer, playing, gossip, laughter } = this;
    wobbleAtTouch(friendsDate);
    this.clickError({ elementNode: couple, wrongCallback: () => this.showBriefly(playing) });

    let inFront = false;
    this.clickTarget({
      elementNode: friend,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      moveCallback: () => {
        if (inFront) return;
        inFront = true;
        this.setSiblingValue(friend, couple);
      },
      crashResultFun: () => meet(friend, besideHer),
      endCallback: (event) => {
        this.right(event, 2);
        friend.position = { x: 165, y: -235 };
        friend.picture = 'chatting';
        herFace.picture = 'laughing';
        gossip.active = true;
        laughter.active = true;
      },
      crashOtherEndCallback: () => {
        friend.runIfIdle(wobble(1, 3));
        if (!inFront) return;
        inFront = false;
        this.setSiblingValue(friend, backRow, 1);
      },
    });
  }
}
