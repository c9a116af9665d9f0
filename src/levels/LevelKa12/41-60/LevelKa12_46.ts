import {
  area,
  customNames,
  hide,
  isTap,
  levelScene,
  meet,
  moveTo,
  nameTag,
  near,
  offer,
  picture,
  WHITE,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The y of a name above somebody in the back row, and below somebody in the front row. */
const ABOVE = 168;
const BELOW = -174;

const scene = levelScene('约会真无聊，怎样让两位姑娘开心？', {
  cinema: picture('cinema', { y: -40 }),
  backRow: picture('seat2', { y: 45 }),
  friend: picture(
    { bored: 'girl2', chatting: 'girl2Happy' },
    { x: 82, y: 75, life: 'breathe' },
    { friendName: nameTag('小丽', { y: ABOVE, tint: WHITE }) },
  ),
  friendsDate: picture(
    { playing: 'boy2', beaten: 'boy2Beaten' },
    { x: -82, y: 75, life: 'breathe' },
    { friendsDateName: nameTag('老王', { y: ABOVE, tint: WHITE }) },
  ),
  frontRow: picture('seat1', { y: -265 }),
  boyfriend: picture(
    { playing: 'couple', beaten: 'coupleBeaten' },
    { x: -164, y: -235 },
    { hisName: nameTag('阿强', { y: BELOW, tint: WHITE }) },
  ),
  girl: picture(
    { bored: 'girl1_face_1', laughing: 'girl1_face_2' },
    { y: -235, life: 'breathe' },
    { herName: nameTag('小美', { y: BELOW, tint: WHITE }) },
  ),
  besideHer: area({ x: 85, y: -265, width: 330, height: 250 }),
  popcorn: picture('popcorn', { x: 165, y: -270 }),
  crunching: picture('crunching', { x: -98, y: -60, active: false }),
  playing: picture('playing', { x: -150, y: -60, active: false }),
  gossip: picture('bubble2', { x: 150, y: 8, active: false }),
  rival: picture('rival', { active: false }),
  laughter: picture('bubble1', { x: -85, y: -60, active: false }),
  names: customNames(4, { premise: '四个人约会看电影，\n两个男生只顾着打游戏' }),
});

/** How close somebody must be dropped to somebody else to change seats with them, in units. */
const ON_THE_SEAT = 110;

/** Where the popcorn is eaten. */
const ON_HIS_LAP = { x: -165, y: -275 };

/**
 * "What a dull date. How do you cheer the two girls up?" Seat them side by side: two best friends have more to tell
 * each other than either boy. The popcorn that hides the empty seat only feeds the boys. These find out at last against
 * whom they have been playing all evening.
 *  One moves to the empty seat, or a girl and the other one's boy change seats.
 */
export class LevelKa12_46 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.hisName, this.herName, this.friendName, this.friendsDateName];
  }

  openTouch() {
    const { friend, friendsDate, boyfriend, girl, besideHer, popcorn, crunching, playing, gossip, laughter, rival } =
      this;
    const { hisName, herName, friendName, friendsDateName } = this;
    const named = [
      [boyfriend, hisName],
      [girl, herName],
      [friend, friendName],
      [friendsDate, friendsDateName],
    ] as const;
    const swaps = [
      [friend, boyfriend],
      [boyfriend, friend],
      [girl, friendsDate],
      [friendsDate, girl],
    ] as const;
    for (const inFront of [popcorn, crunching, playing, gossip, laughter, rival]) inFront.z = 2;

    // Whoever gets it, the boy next to him eats it without looking up.
    this.clickTarget({
      elementNode: popcorn,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (popcorn.busy) return;
        if (isTap(event)) return offer(popcorn);
        this.wrong(event, 'click');
        popcorn.isNotMove = true;
        popcorn.run(moveTo(ON_HIS_LAP, 0.3), wobble(4), wait(0.4), hide());
        this.showBriefly(crunching, 2.2);
      },
    });

    for (const [person, other] of swaps)
      this.clickTarget({
        elementNode: person,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        moveCallback: () => {
          person.z = 1;
        },
        crashResultFun: () =>
          (person === friend && meet(friend, besideHer)) ||
          near(person, other, ON_THE_SEAT) ||
          (person === girl && near(girl, friend, ON_THE_SEAT)) ||
          // Two boys side by side leave two girls side by side.
          (person === boyfriend && near(boyfriend, friendsDate, ON_THE_SEAT)) ||
          (person === friendsDate && near(friendsDate, boyfriend, ON_THE_SEAT)),
        endCallback: (event) => {
          this.right(event, 3);
          if (person === friend && meet(friend, besideHer)) {
            friend.position = { x: 165, y: -235 };
            popcorn.position = { x: 165, y: -330 };
            popcorn.scale = 0.55;
            friendName.y = BELOW;
          } else {
            person.position = other.startPos;
            other.position = person.startPos;
            other.z = 1;
            // The names stand above the back row and below the front row.
            for (const [one, name] of named) name.y = one.y > 0 ? ABOVE : BELOW;
          }
          friend.picture = 'chatting';
          girl.picture = 'laughing';
          gossip.position = { x: Math.max(-135, friend.x - 15), y: friend.y + 243 };
          gossip.active = true;
          laughter.position = { x: Math.max(-145, girl.x - 85), y: girl.y + (girl.y > 0 ? 220 : 175) };
          laughter.active = friend.x > girl.x;
          this.after(1.4, () => {
            boyfriend.picture = friendsDate.picture = 'beaten';
            rival.position = { x: Math.max(-100, friendsDate.x), y: friendsDate.y + 215 };
            rival.active = true;
          });
        },
        crashOtherEndCallback: () => {
          person.z = 0;
          person.runIfIdle(wobble(1, 3));
          if (person !== boyfriend && person !== friendsDate) return;
          playing.position = { x: person.startPos.x + 14, y: person.startPos.y + 175 };
          this.showBriefly(playing);
        },
      });
  }
}
