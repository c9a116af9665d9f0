import { bob, hopTo, isTap, levelScene, meet, middleOf, picture, show, WriteLevel } from '#kit';

/** Where the leader's last word stands. */
const OVER_THE_LEADER = { x: -92, y: 22 };
/** Where the bag ends. */
const IN_HIS_LAP = { x: 70, y: -290 };

/**
 * A level in which no present moves somebody lazy to come along. Hand over the bag: whoever is needed gets up, and is
 * proud of it when they arrive, but not for long.
 */
export function carryingTheBag(question: string) {
  const scene = levelScene(question, {
    land: picture({ setOut: 'land', arrived: 'arrived' }, { y: -40, springy: false }),
    leader: picture(
      { asking: 'girl1', pouting: 'princessPouting', leading: 'girl2' },
      { x: -112, y: -60, life: 'breathe' },
    ),
    idler: picture(
      {
        idle: 'boy1',
        chewing: 'princeChewing',
        plopped: 'princePlopped',
        laden: 'boy2',
      },
      { x: 112, y: -50, life: 'breathe' },
    ),
    chocolate: picture('chocolate', { x: -130, y: -345 }),
    ring: picture('ring', { x: 10, y: -345 }),
    money: picture('money', { x: 150, y: -345 }),
    bag: picture({ lying: 'bag1', held: 'bag2' }, { x: -190, y: -205, life: 'breathe' }),
    excuse: picture(
      { none: null, notNeeded: 'notGoing', chocolate: 'notForSweets', ring: 'notForRings', money: 'notForMoney' },
      { x: 90, y: 205 },
    ),
    burden: picture('burden', { x: 180, y: -255, active: false }),
    heavy: picture('heavy', { x: -105, y: 165, active: false }),
    proud: picture({ proud: 'proud', corrected: 'corrected' }, { x: 95, y: 90, active: false }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { land, idler, leader, chocolate, ring, money, bag, excuse, heavy, burden, proud } = this;
      const stay = (look: 'chewing' | 'plopped', why: 'notNeeded' | 'chocolate' | 'ring' | 'money') => {
        this.react(idler, look);
        this.react(leader, 'pouting');
        this.react(excuse, why);
        // Nobody has thought of the bag yet.
        bag.runIfIdle(bob(2));
      };
      const setOff = () => {
        for (const present of [chocolate, ring, money]) present.active = false;
        // The picture of the bearer shows it on his back.
        bag.active = false;
        idler.picture = 'laden';
        leader.picture = 'leading';
        leader.run(hopTo({ x: -112, y: -175 }, 0.8, { height: 14, hops: 3 }));
        idler.run(hopTo({ x: 80, y: -165 }, 0.8, { height: 14, hops: 3 }), () => {
          land.picture = 'arrived';
          proud.active = true;
          // He has been proud too early.
          this.after(1, () => {
            proud.picture = 'corrected';
            proud.position = OVER_THE_LEADER;
            idler.picture = 'plopped';
            bag.active = true;
            bag.picture = 'lying';
            bag.position = IN_HIS_LAP;
            burden.run(show(), bob());
          });
        });
      };

      for (const one of [idler, leader]) {
        this.clickError({ elementNode: one, wrongCallback: () => stay('plopped', 'notNeeded') });
        this.clickTarget({
          elementNode: one,
          limitedRange: 'callback',
          endType: 'userCallback',
          endCallback: (event) => {
            // Who is led to the bag takes it, too.
            if (one !== idler || isTap(event) || !bag.covers(event.point)) return;
            this.right(undefined, 3);
            setOff();
          },
          moveCallback: () => {
            // Whoever is pulled sits down on the floor.
            stay('plopped', 'notNeeded');
          },
        });
      }
      for (const [present, look, why] of [
        [chocolate, 'chewing', 'chocolate'],
        [ring, 'plopped', 'ring'],
        [money, 'plopped', 'money'],
      ] as const)
        this.clickTarget({ elementNode: present, limitedRange: 'default', wrongCallback: () => stay(look, why) });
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
          if (isTap(event)) {
            // Its owner can't lift it.
            bag.picture = 'lying';
            bag.runIfIdle(bob(1, 10));
            this.play('click');
            this.react(leader, 'pouting');
            this.showBriefly(heavy);
          } else if (meet(middleOf(bag, 0.5), idler)) {
            this.right(undefined, 3);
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
