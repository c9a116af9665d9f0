import { bob, hide, hopTo, isTap, levelScene, meetAlone, picture, show, WriteLevel, wait } from '#kit';

/**
 * A level in which no present moves somebody lazy to come along. Hand over the bag: whoever is needed gets up, is proud
 * of it when they arrive, and can't get enough.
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
    burden: picture('burden', { x: -20, y: -350, active: false }),
    heavy: picture('heavy', { x: -105, y: 165, active: false }),
    proud: picture({ proud: 'proud', keen: 'keen' }, { x: 95, y: 90, active: false }),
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
        this.right(undefined, 3);
        for (const present of [chocolate, ring, money]) present.active = false;
        land.run(wait(0.8), 'arrived');
        leader.run('leading', hopTo({ x: -112, y: -175 }, 0.8, { height: 14, hops: 3 }));
        idler.run('laden', hopTo({ x: 80, y: -165 }, 0.8, { height: 14, hops: 3 }));
        // The picture of the bearer shows it on his back.
        bag.run(hide());
        proud.run(wait(0.8), show(), wait(1), 'keen');
        burden.run(wait(1.8), show(), bob());
      };

      for (const one of [idler, leader])
        this.clickError({ elementNode: one, wrongCallback: () => stay('plopped', 'notNeeded') });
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
          const tap = isTap(event);
          if (!tap && meetAlone(bag, idler)) return setOff();
          if (tap) {
            bag.runIfIdle(bob(1, 10));
            this.wrong(event, 'click');
          } else {
            bag.picture = 'lying';
            bag.position = bag.startPos;
          }
          // Its owner can't lift it.
          this.react(leader, 'pouting');
          this.showBriefly(heavy);
        },
      });
    }
  };
}
