import {
  area,
  bob,
  hide,
  hopTo,
  levelScene,
  picture,
  Slots,
  scaleTo,
  set,
  show,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/**
 * A family with a frame in one corner. The `target` is the middle of the family, but anchored in the frame: marks lie
 * there.
 */
const family = (number: 1 | 2 | 3 | 4, x: number, y: number) =>
  picture(
    { calm: `people${number}`, refusing: `refusing${number}` },
    { x, y },
    {
      frame: picture('case', { x: 74, y: -86 }),
      target: area({ x: 74, y: -86, width: 150, height: 172, anchorX: 1, anchorY: 0 }),
    },
  );

/** The scale at which the baby whale lies with its mother. */
const SMALL = 0.3;

const scene = levelScene('谁的宝宝要喝奶？给每家打上√或×', {
  beach: picture('nursery', { y: -40 }),
  families: [family(1, 124, 212), family(2, -124, 212), family(3, -124, -62), family(4, 124, -62)],
  tray: picture('tray', { y: -320 }),
  whaleBaby: picture({ hungry: 'whaleBaby', full: 'whaleBabyFull' }, { x: 70, y: 150, scale: SMALL }),
  ticks: [picture('right', { x: -156, y: -320 })],
  milk: picture('milk', { x: 107, y: 186, active: false }),
  burp: picture('burp', { x: 95, y: -225, active: false }),
  crosses: [-52, 52, 156].map((x) => picture('wrong', { x, y: -320 })),
});

/** "Whose baby drinks milk? Mark each family with √ or ×." Tick the whales, which are no fish: the others lay eggs. */
export class LevelSorn7_71 extends WriteLevel.on(scene) {
  openTouch() {
    const { families, ticks, crosses, milk, whaleBaby, burp } = this;
    const refuse = (one: (typeof families)[number]) => {
      this.react(one, 'refusing');
      one.runIfIdle(wobble(3));
    };
    for (const one of families) this.clickError({ elementNode: one, wrongCallback: () => refuse(one) });

    const slots = new Slots(families.map((one) => one.child('target')!));
    const judge = () => {
      if (!slots.full) return;
      const ticked = slots.things.indexOf(ticks[0]);
      if (ticked !== 0) {
        refuse(families[ticked]!);
        return this.wrong();
      }
      this.right(undefined, 2.8);
      families[0]!.run(bob(3));
      milk.run(show(), bob(3), hide());
      // Milk makes it grow: it needs the whole tray.
      const grow = together(hopTo({ x: -10, y: -325 }, 0.7, { height: 60 }), scaleTo(1, 0.7));
      whaleBaby.run(wait(0.9), set({ z: 1 }), 'full', grow);
      burp.run(wait(1.6), show());
    };
    for (const mark of [...ticks, ...crosses])
      this.clickTarget({
        elementNode: mark,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallbackNotBack',
        crashResultFun: () => slots.under(mark) !== undefined,
        endCallback: () => {
          slots.drop(mark);
          judge();
        },
        crashOtherEndCallback: (_event, tap) => {
          if (!tap) slots.sendHome(mark);
        },
      });
  }
}
