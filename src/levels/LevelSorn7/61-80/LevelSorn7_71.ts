import { area, bob, hopTo, levelScene, middleOf, picture, Slots, scaleTo, together, WriteLevel, wobble } from '#kit';

/**
 * A family with a frame in one corner. The `target` covers the family, but is anchored in the frame: marks lie there.
 */
const family = (number: 1 | 2 | 3 | 4, x: number, y: number) =>
  picture(
    `people${number}`,
    { x, y },
    {
      frame: picture('case', { x: 74, y: -86 }),
      target: area({ x: 74, y: -86, width: 228, height: 262, anchorX: 0.81, anchorY: 0.17 }),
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

/**
 * "Whose baby drinks milk? Mark each family with √ or ×." Tick the whales, which are no fish: the others lay eggs. A
 * tap on a family sets the next mark.
 */
export class LevelSorn7_71 extends WriteLevel.on(scene) {
  openTouch() {
    const { families, ticks, crosses, milk, whaleBaby, burp } = this;
    const marks = [...ticks, ...crosses];
    const slots = new Slots(families.map((one) => one.child('target')!));
    const judge = () => {
      if (!slots.full) return;
      const ticked = slots.things.indexOf(ticks[0]);
      if (ticked !== 0) {
        // No milk for these: they shake themselves at the thought.
        for (const one of [families[ticked]!, slots.things[ticked]!]) one.run(wobble(3));
        return this.wrong();
      }
      this.right(undefined, 2.8);
      milk.active = true;
      for (const one of [families[0]!, milk, slots.things[0]!]) one.run(bob(3));
      // Milk makes it grow: it needs the whole tray.
      this.after(0.9, () => {
        milk.active = false;
        whaleBaby.z = 1;
        whaleBaby.picture = 'full';
        whaleBaby.run(together(hopTo({ x: -10, y: -325 }, 0.7, { height: 60 }), scaleTo(1, 0.7)), () => {
          burp.active = true;
        });
      });
    };

    // A tapped family gets the next mark: the tick is the first.
    for (const [i, one] of families.entries())
      this.clickCallBack({
        elementNode: one,
        endCallback: () => {
          const next = marks.find((mark) => !slots.slotOf(mark));
          if (!next || slots.things[i]) return;
          slots.put(next, one.child('target')!);
          judge();
        },
      });
    for (const mark of marks)
      this.clickTarget({
        elementNode: mark,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallbackNotBack',
        crashResultFun: () => slots.under(mark, middleOf(mark, 0.2)) !== undefined,
        endCallback: () => {
          slots.drop(mark, middleOf(mark, 0.2));
          judge();
        },
        crashOtherEndCallback: (_event, tap) => {
          if (!tap) slots.sendHome(mark);
        },
      });
  }
}
