import { hopTo, isTap, levelScene, meet, middleOf, picture, WriteLevel } from '#kit';

/** Where the bag hangs on its bearer, from the middle of the picture. */
const IN_HANDS = { x: -40, y: -68 };

/** A level in which no present moves somebody lazy to come along. Hand over the bag: whoever is needed gets up. */
export function carryingTheBag(question: string) {
  const scene = levelScene(question, {
    land: picture('land', { y: -40 }),
    leader: picture(
      { asking: 'girl1', pouting: 'princessPouting', leading: 'girl2' },
      { x: -112, y: -60, life: 'breathe' },
    ),
    idler: picture(
      { idle: 'boy1', yawning: 'princeYawning', chewing: 'princeChewing', shy: 'princeShy', laden: 'boy2' },
      { x: 112, y: -50, life: 'breathe' },
    ),
    chocolate: picture('chocolate', { x: -50, y: -345 }),
    ring: picture('ring', { x: 70, y: -345 }),
    money: picture('money', { x: 175, y: -345 }),
    bag: picture({ lying: 'bag1', held: 'bag2' }, { x: -180, y: -335, life: 'breathe' }),
    notGoing: picture('notGoing', { x: 90, y: 205, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { idler, leader, chocolate, ring, money, bag, notGoing } = this;
      const stay = (look: 'yawning' | 'chewing' | 'shy') => {
        this.react(idler, look);
        this.react(leader, 'pouting');
        this.showBriefly(notGoing);
      };
      const setOff = () => {
        for (const present of [chocolate, ring, money]) present.active = false;
        idler.add(bag);
        bag.position = IN_HANDS;
        idler.picture = 'laden';
        leader.picture = 'leading';
        leader.run(hopTo({ x: -112, y: -175 }, 1.3, { height: 14, hops: 5 }));
        idler.run(hopTo({ x: 100, y: -165 }, 1.3, { height: 14, hops: 4 }));
      };

      for (const one of [idler, leader]) {
        this.clickError({ elementNode: one, wrongCallback: () => stay('yawning') });
        this.clickTarget({
          elementNode: one,
          limitedRange: 'callback',
          endType: 'none',
          moveCallback: () => {
            if (!this.gameOver) stay('yawning');
          },
        });
      }
      for (const [present, look] of [
        [chocolate, 'chewing'],
        [ring, 'shy'],
        [money, 'yawning'],
      ] as const)
        this.clickTarget({ elementNode: present, limitedRange: 'default', wrongCallback: () => stay(look) });
      this.clickTarget({
        elementNode: bag,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        startCallback: () => {
          bag.picture = 'held';
        },
        takenCallback: () => {
          bag.picture = 'lying';
        },
        endCallback: (event) => {
          if (this.gameOver) return;
          if (isTap(event)) {
            this.wrong(event, 'click');
          } else if (meet(middleOf(bag, 0.5), idler)) {
            this.right(undefined, 2);
            setOff();
          } else {
            bag.picture = 'lying';
            bag.position = bag.startPos;
          }
        },
      });
    }
  };
}
