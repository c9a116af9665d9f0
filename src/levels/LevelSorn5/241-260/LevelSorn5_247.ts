import { area, bob, customNames, isTap, levelScene, nameTag, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('朋友们把生日惊喜藏哪儿了？', {
  park: picture('park', { y: -40 }),
  confetti: picture('confetti', { y: 220, active: false, life: 'float' }),
  man: picture(
    { whistling: 'man1', denying: 'manDenying', giving: 'man2' },
    { x: 0, y: -62, life: 'breathe' },
    {
      manSpot: area({ y: 145, width: 150, height: 130 }),
      manName: nameTag('小强', { y: -212 }),
    },
  ),
  girl: picture(
    { whistling: 'girl1', denying: 'girlDenying', giving: 'girl2' },
    { x: 142, y: -110, life: 'breathe' },
    {
      girlSpot: area({ x: 83, y: -85, width: 75, height: 150 }),
      girlName: nameTag('小美', { y: -164 }),
    },
  ),
  master: picture(
    { sad: 'master1', overjoyed: 'master2' },
    { x: -158, y: -275, life: 'breathe' },
    { masterName: nameTag('小明', { y: 134 }) },
  ),
  gift: picture({ shut: 'gift', open: 'giftOpen' }, { x: 70, y: -368, life: 'sway' }),
  stowaway: picture('stowaway', { x: 40, y: -308, active: false }),
  oneMore: picture('oneMore', { active: false }),
  names: customNames(3, { premise: '今天是第一位的生日，另外两位却好像什么都忘了……' }),
});

/** Where the birthday child jumps for joy, and where its name is then. */
const JUMP = { x: -130, y: -195 };
const NAME_AT_JUMP = { x: 0, y: 168 };

/**
 * "Where have the friends hidden the birthday surprise?" Tap the cake that peeps out behind her back, and his far too
 * big hat. In the big parcel sits only a frog, and in the hat sat a hungry rabbit.
 */
export class LevelSorn5_247 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.masterName, this.girlName, this.manName];
  }

  openTouch() {
    const { confetti, man, manSpot, girl, girlSpot, girlName, master, masterName, gift, stowaway, oneMore } = this;
    const friends = [
      { friend: girl, spot: girlSpot, words: { x: 130, y: 95 } },
      { friend: man, spot: manSpot, words: { x: 0, y: 260 } },
    ] as const;
    const celebrate = () => {
      master.position = JUMP;
      this.right(master, 2.4);
      master.picture = 'overjoyed';
      masterName.position = NAME_AT_JUMP;
      girlName.y = 174; // above her head: the rabbit sits at her feet
      for (const friend of [master, girl, man]) friend.run(bob(2));
      confetti.active = true;
      gift.active = false;
      stowaway.run(wait(0.9), show(), bob(2));
    };

    this.clickError({ elementNode: master });
    // The big parcel is a joke of theirs, and they can't keep quite still about it.
    this.clickTarget({
      elementNode: gift,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(gift);
        this.react(gift, 'open');
        if (man.picture === 'whistling') this.react(man, 'denying');
        girl.runIfIdle(wobble());
      },
    });
    for (const { friend, spot, words } of friends) {
      // Who has been found out already waits for the other surprise.
      const askForTheOther = () => {
        oneMore.position = words;
        this.showBriefly(oneMore);
      };
      const find = () => {
        if (friend.picture === 'giving') return askForTheOther();
        friend.picture = 'giving';
        // Now she holds the cake before her.
        if (friend === girl) Object.assign(girlSpot, { x: 25, width: 190 });
        if (friends.every((one) => one.friend.picture === 'giving')) celebrate();
      };
      this.clickError({
        elementNode: friend,
        wrongCallback: () => {
          if (friend.picture === 'giving') askForTheOther();
          else this.react(friend, 'denying');
        },
      });
      this.clickCallBack({ elementNode: spot, stopPropagation: true, endCallback: find });
      // Pulling at the hat or the cake uncovers it too.
      this.clickTarget({ elementNode: spot, endType: 'userCallback', endCallback: (event) => isTap(event) || find() });
    }
  }
}
