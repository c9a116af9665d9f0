import {
  area,
  customNames,
  held,
  hide,
  isTap,
  levelScene,
  meetAlone,
  moveBy,
  nameTag,
  picture,
  place,
  scaleTo,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('谁都不好意思先挪，让他俩坐到一起', {
  restaurant: picture('restaurant', { y: -40 }),
  hearts: picture('hearts', { y: 262, active: false, life: 'float' }),
  girl: picture(
    { calm: 'girl1', shy: 'girlShy', shocked: 'girlShocked', happy: 'girl2', sucking: 'girlSucking' },
    { x: -152, y: -45, life: 'breathe' },
    {
      girlName: nameTag('小美', { y: 222 }),
      girlWaits: picture('girlWaits', { x: 15, y: 280, active: false }),
    },
  ),
  man: picture(
    { calm: 'man1', shy: 'manShy', shocked: 'manShocked', happy: 'man2', sucking: 'manSucking' },
    { x: 152, y: -45, life: 'breathe' },
    {
      manName: nameTag('阿强', { y: 222 }),
      manWaits: picture('manWaits', { x: -15, y: 280, active: false }),
    },
  ),
  noodle: picture('noodle', { y: -3, active: false }),
  table: picture('table', { y: -267 }, { rose: picture('rose', { y: 132 }) }),
  cloth: area({ y: -306, width: 470, height: 268 }),
  dishes: [-95, 95].map((x) => area({ x, y: -150, width: 90, height: 80 })),
  notMyRose: picture('notMyRose', { x: 115, y: 262, active: false }),
  notTheTable: picture('notTheTable', { y: 262, active: false }),
  names: customNames(2, { premise: '两人相亲，各坐一头，\n等着对方先挪过来……' }),
});

/** How far each of the two sits from the middle in the end, in units. */
const SIDE_BY_SIDE = 102;

/**
 * "Neither dares to move up first. Seat them together." Hold both, and slide them towards each other: whoever is pushed
 * alone waits for the other.
 */
export class LevelSorn5_222 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.girlName, this.manName];
  }

  openTouch() {
    const { hearts, noodle, girl, girlWaits, man, manWaits, table, rose, notMyRose, cloth, dishes, notTheTable } = this;
    const sitTogether = () => {
      this.right({ x: 0, y: 0 }, 3);
      // Each finds an end of a noodle. It is the same one.
      girl.run('happy', place({ x: -SIDE_BY_SIDE }), wait(0.9), 'sucking', wait(0.7), moveBy({ x: 12 }, 0.3));
      man.run('happy', place({ x: SIDE_BY_SIDE }), wait(0.9), 'sucking', wait(0.7), moveBy({ x: -12 }, 0.3));
      noodle.run(wait(0.9), show(), wait(0.7), scaleTo({ x: 0.88, y: 0.4 }, 0.3));
      hearts.run(show(), wait(0.9), hide(), wait(1), show());
    };
    for (const thing of [cloth, ...dishes])
      this.clickTarget({
        elementNode: thing,
        endType: 'none',
        startCallback: () => {
          table.runIfIdle(wobble(2, 3));
          for (const one of [girl, man]) this.react(one, 'shocked');
          this.showBriefly(notTheTable);
        },
      });
    this.clickTarget({
      elementNode: rose,
      endType: 'none',
      startCallback: () => {
        this.react(man, 'shy');
        this.showBriefly(notMyRose);
      },
    });
    /** Whether the two are on their way: a finger that only rests on one of them is no tap then. */
    let moving = false;
    for (const [one, remark] of [
      [girl, girlWaits],
      [man, manWaits],
    ] as const) {
      const hesitate = () => {
        this.react(one, 'shy');
        this.showBriefly(remark);
        one.runIfIdle(wobble(1, 3));
      };
      this.clickTarget({
        elementNode: one,
        limitedRange: 'callback',
        startCallback: () => {
          moving = false;
        },
        moveCallback: ({ step }) => {
          moving = held(girl) && held(man);
          if (moving) one.x = Math.min(man.startPos.x, Math.max(girl.startPos.x, one.x + step.x));
          else hesitate();
        },
        endType: 'userCallback',
        endCallback: (event) => {
          if (meetAlone(girl, man)) return sitTogether();
          if (moving || !isTap(event)) return;
          this.wrong(event, 'click');
          hesitate();
        },
      });
    }
  }
}
