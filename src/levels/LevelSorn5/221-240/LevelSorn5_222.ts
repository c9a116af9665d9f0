import {
  area,
  customNames,
  held,
  isTap,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  type Node,
  nameTag,
  picture,
  scaleTo,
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
  noodle: picture('noodle', { y: -38, active: false }),
  table: picture('table', { y: -255 }),
  cloth: area({ y: -345, width: 470, height: 190 }),
  notTheTable: picture('notTheTable', { y: 262, active: false }),
  names: customNames(2, { premise: '两人相亲，各坐一头，\n等着对方先挪过来……' }),
});

/** How far each of the two sits from the middle in the end, in units. */
const SIDE_BY_SIDE = 76;
/**
 * How far a finger pushes one of them towards the other for it to count, and how far the one then moves up, in units.
 */
const PUSH = 40;
const MOVES_UP = 35;

/**
 * "Neither dares to move up first. Seat them together." Hold both, and slide them towards each other: whoever is alone
 * in it moves up a little, and waits for the other to do the same.
 */
export class LevelSorn5_222 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.girlName, this.manName];
  }

  openTouch() {
    const { hearts, noodle, girl, girlWaits, man, manWaits, table, cloth, notTheTable } = this;
    const sitTogether = () => {
      this.right({ x: 0, y: 0 }, 3);
      for (const one of [girl, man]) one.stopRuns();
      girl.x = -SIDE_BY_SIDE;
      man.x = SIDE_BY_SIDE;
      for (const one of [girl, man]) one.picture = 'happy';
      // Each has found an end of a noodle. It is the same one.
      this.after(0.9, () => {
        for (const one of [girl, man]) one.picture = 'sucking';
        hearts.active = false;
        noodle.active = true;
        noodle.run(wait(0.7), scaleTo({ x: 0.78, y: 0.4 }, 0.3), () => {
          hearts.active = true;
        });
        girl.run(wait(0.7), moveBy({ x: 16 }, 0.3));
        man.run(wait(0.7), moveBy({ x: -16 }, 0.3));
      });
      hearts.active = true;
    };
    this.clickTarget({
      elementNode: cloth,
      endType: 'none',
      startCallback: () => {
        table.runIfIdle(wobble(2, 3));
        for (const one of [girl, man]) this.react(one, 'shocked');
        this.showBriefly(notTheTable);
      },
    });
    let together = false;
    /** Those who have been pushed towards the other. */
    const willing = new Set<Node>();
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
          together = held(girl) && held(man);
        },
        moveCallback: ({ step }) => {
          if (held(girl) && held(man)) {
            one.x = Math.min(man.startPos.x, Math.max(girl.startPos.x, one.x + step.x));
            return;
          }
          hesitate();
        },
        endType: 'userCallback',
        endCallback: (event) => {
          const inwards = one === girl ? 1 : -1;
          if (!together && (event.point.x - event.start.x) * inwards >= PUSH) {
            willing.add(one);
            one.run(moveTo({ x: one.startPos.x + MOVES_UP * inwards }, 0.2));
          }
          if (willing.size === 2 || meetAlone(girl, man)) sitTogether();
          else if (isTap(event) && !together) {
            this.play('click');
            hesitate();
          }
        },
      });
    }
  }
}
