import {
  choices,
  eased,
  fadeTo,
  hide,
  hopBy,
  hopTo,
  levelScene,
  moveBy,
  moveTo,
  offer,
  picture,
  place,
  SornLevel,
  show,
  wait,
} from '#kit';

const scene = levelScene('穿越到50年后的沙漠，怎样打开城堡的门？', {
  desert: picture('desert', { y: 60 }),
  hall: picture('bg', { y: -5 }),
  leftDoor: picture('door', { y: -5, anchorX: 0, scaleX: -1 }),
  rightDoor: picture('door', { y: -5, anchorX: 0 }),
  castle: picture('castle', { y: -114, anchorY: 0 }),
  boy: picture(
    { thinking: 'boy', shrugging: 'boyShrugging', cheering: 'boyCheering' },
    { x: -172, y: -135, life: 'breathe' },
  ),
  guest: picture('guest', { x: 215, y: -205, active: false }),
  food: picture(
    { sesame: 'sesame', mungBeans: 'mungBeans', soyBeans: 'soyBeans', potato: 'potato' },
    { active: false },
  ),
  outdated: picture('outdated', { y: 180, active: false }),
  welcome: picture('welcome', { y: 185, active: false }),
  itWorks: picture('itWorks', { x: -135, y: 128, active: false }),
  spells: choices('芝麻开门', '绿豆开门', '黄豆开门', '土豆开门'),
});

/** What each spell calls down onto the boy's head. */
const FOODS = ['sesame', 'mungBeans', 'soyBeans', 'potato'] as const;
/** The units by which each leaf of the door slides aside. */
const SLIDE = 71;
/** Where the boy stands in the open door. */
const DOORWAY = { x: -26, y: -24 };

/**
 * "You are in a desert, 50 years from now. How do you open the castle's door?" Walk the boy up to it: it is automatic.
 * So a potato can open it too, as one of the spells says.
 */
export class LevelSorn17_218 extends SornLevel.on(scene) {
  openTouch() {
    const { hall, leftDoor, rightDoor, boy, guest, food, outdated, welcome, itWorks, spells } = this;
    this.decoy(spells, (_touch, spell) => {
      food.picture = FOODS[spells.indexOf(spell)]!;
      const fall = eased(moveTo({ y: boy.y + 110 }, 0.3), 'in');
      const bounce = hopBy({ x: 110, y: -185 }, 0.4, { height: 110 });
      food.runAs('fall', place({ x: boy.x, y: 250 }), show(), fall, bounce, wait(0.7), hide());
      this.react(boy, 'shrugging');
      this.showBriefly(outdated);
    });
    this.touch([leftDoor, rightDoor], { on: 'lift', silent: true }, (_touch, leaf) => {
      leaf.runIfIdle(moveBy({ x: 4 }, 0.05), moveBy({ x: -8 }, 0.1), moveBy({ x: 4 }, 0.05));
      this.react(boy, 'shrugging');
    });
    this.drag(boy, {
      to: hall,
      tap: () => offer(boy),
      miss: 'home',
      hit: () => {
        this.put(boy, DOORWAY, 0);
        this.right(boy, 3);
        food.active = false;
        // The door shuts behind him, and opens for the next guest.
        for (const [leaf, x] of [
          [leftDoor, -SLIDE],
          [rightDoor, SLIDE],
        ] as const)
          leaf.run(moveTo({ x }, 0.2), wait(0.8), moveTo({ x: 0 }, 0.25), wait(0.45), moveTo({ x }, 0.2));
        boy.run('cheering', wait(1), fadeTo(0, 0.2), wait(0.5), fadeTo(255, 0.2));
        welcome.run(show(), wait(1), hide());
        guest.run(wait(1), show(), hopTo({ x: 42, y: -85 }, 0.7, { height: 50, hops: 3 }));
        itWorks.run(wait(1.9), show());
      },
    });
  }
}
