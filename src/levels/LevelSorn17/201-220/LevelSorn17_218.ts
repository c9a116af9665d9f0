import {
  bob,
  choices,
  eased,
  fadeTo,
  hide,
  hopBy,
  levelScene,
  moveBy,
  moveTo,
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
  captive: picture('captive', { y: 224, active: false, life: 'breathe' }),
  castle: picture('castle', { y: -114, anchorY: 0 }),
  boy: picture(
    { thinking: 'boy', shrugging: 'boyShrugging', cheering: 'boyCheering' },
    { x: -172, y: -135, life: 'breathe' },
  ),
  food: picture(
    { sesame: 'sesame', mungBeans: 'mungBeans', soyBeans: 'soyBeans', potato: 'potato' },
    { active: false },
  ),
  outdated: picture('outdated', { y: 180, active: false }),
  welcome: picture('welcome', { y: 185, active: false }),
  letMeOut: picture('letMeOut', { y: 322, active: false }),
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
 */
export class LevelSorn17_218 extends SornLevel.on(scene) {
  openTouch() {
    const { hall, leftDoor, rightDoor, captive, boy, food, outdated, welcome, letMeOut, spells } = this;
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
      tap: 'offer',
      miss: 'home',
      hit: () => {
        leftDoor.run(moveTo({ x: -SLIDE }, 0.2));
        rightDoor.run(moveTo({ x: SLIDE }, 0.2));
        this.put(boy, DOORWAY, 0);
        this.right(boy, 2.6);
        boy.picture = 'cheering';
        food.active = false;
        welcome.active = true;
        // The door shuts by itself as well, and has no sensor inside.
        this.after(1, () => {
          boy.run(fadeTo(0, 0.2));
          welcome.active = false;
          for (const leaf of [leftDoor, rightDoor]) leaf.run(moveTo({ x: 0 }, 0.25));
        });
        this.after(1.5, () => {
          captive.active = true;
          captive.run(bob(2));
          letMeOut.active = true;
        });
      },
    });
  }
}
