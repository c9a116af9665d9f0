import {
  area,
  customNames,
  hide,
  isTap,
  levelScene,
  meet,
  moveTo,
  type Node,
  nameTag,
  offer,
  picture,
  place,
  set,
  show,
  WHITE,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('约会真无聊，怎样让两位姑娘开心？', {
  cinema: picture('cinema', { y: -40 }),
  backRow: picture('seat2', { y: 45 }),
  friend: picture(
    { bored: 'girl2', chatting: 'girl2Happy' },
    { x: 82, y: 75, life: 'breathe' },
    { friendName: nameTag('小丽', { y: 168, tint: WHITE }) },
  ),
  friendsDate: picture(
    { playing: 'boy2', beaten: 'boy2Beaten' },
    { x: -82, y: 75, life: 'breathe' },
    { friendsDateName: nameTag('老王', { y: 168, tint: WHITE }) },
  ),
  frontRow: picture('seat1', { y: -265 }),
  boyfriend: picture(
    { playing: 'couple', beaten: 'coupleBeaten' },
    { x: -164, y: -235 },
    { hisName: nameTag('阿强', { y: -174, tint: WHITE }) },
  ),
  girl: picture(
    { bored: 'girl1_face_1', laughing: 'girl1_face_2' },
    { y: -235, life: 'breathe' },
    { herName: nameTag('小美', { y: -174, tint: WHITE }) },
  ),
  besideHer: area({ x: 136, y: -265, width: 172, height: 232 }),
  popcorn: picture('popcorn', { x: 165, y: -270 }),
  crunching: picture('crunching', { x: -74, y: -60, active: false }),
  playing: picture('playing', { active: false }),
  lonely: picture('lonely', { x: 5, y: -58, active: false, z: 2 }),
  gossip: picture('bubble2', { x: 125, y: 8, active: false, z: 2 }),
  rival: picture('rival', { x: -82, y: 307, active: false }),
  laughter: picture('bubble1', { x: -85, y: -60, active: false, z: 2 }),
  names: customNames(4, { premise: '四个人约会看电影，\n两个男生只顾着打游戏' }),
});

/** The empty seat beside the girl, what is left of the popcorn there, and where her friend's name then stands. */
const EMPTY_SEAT = { x: 165, y: -235 };
const ON_HER_LAP = { x: 165, y: -330 };
const BELOW = -174;
/** Where the popcorn is eaten. */
const ON_HIS_LAP = { x: -165, y: -275 };

/**
 * "What a dull date. How do you cheer the two girls up?" Seat the one from the back row beside the other: two best
 * friends have more to tell each other than either boy. The popcorn that hides the empty seat only feeds the boys.
 * These find out at last against whom they have been playing all evening.
 */
export class LevelKa12_46 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.hisName, this.herName, this.friendName, this.friendsDateName];
  }

  openTouch() {
    const { friend, friendName, friendsDate, boyfriend, girl, besideHer, popcorn } = this;
    const { crunching, playing, lonely, gossip, laughter, rival } = this;
    const playOn = (boy: Node) => {
      playing.position = { x: boy.x + 36, y: boy.y + 175 };
      this.showBriefly(playing);
      boy.runIfIdle(wobble(1, 3));
    };
    friendsDate.on('start', () => playOn(friendsDate));
    this.clickError({ elementNode: boyfriend, wrongCallback: () => playOn(boyfriend) });
    this.clickError({
      elementNode: girl,
      wrongCallback: () => {
        girl.runIfIdle(wobble(1, 3));
        this.showBriefly(lonely);
      },
    });
    // Whoever gets it, the boy next to him eats it without looking up.
    this.clickTarget({
      elementNode: popcorn,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (popcorn.busy) return;
        if (isTap(event)) return offer(popcorn);
        popcorn.isNotMove = true;
        popcorn.run(moveTo(ON_HIS_LAP, 0.3), wobble(4), wait(0.4), hide());
        this.showBriefly(crunching, 2.2);
      },
    });
    this.clickTarget({
      elementNode: friend,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      moveCallback: () => {
        friend.z = 1;
      },
      crashResultFun: () => meet(friend, besideHer),
      crashOtherEndCallback: () => {
        friend.z = 0;
      },
      endCallback: (event) => {
        this.right(event, 2.6);
        friend.picture = 'chatting';
        girl.picture = 'laughing';
        for (const bubble of [gossip, laughter]) bubble.active = true;
        friend.run(set({ z: 1 }), place(EMPTY_SEAT));
        friendName.y = BELOW;
        popcorn.run(set({ z: 1, scale: 0.55 }), place(ON_HER_LAP));
        // The boys have looked up.
        for (const boy of [boyfriend, friendsDate]) boy.run(wait(1.4), 'beaten');
        rival.run(wait(1.4), show());
      },
    });
  }
}
