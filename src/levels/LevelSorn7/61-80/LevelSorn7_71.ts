import { area, bob, levelScene, middleOf, picture, Slots, WriteLevel, wobble } from '#kit';

/** A feeder with a frame in one corner. The `target` covers the feeder, but is anchored in the frame: marks lie there. */
const feeder = (number: 1 | 2 | 3 | 4, x: number, y: number) =>
  picture(
    `people${number}`,
    { x, y },
    {
      frame: picture('case', { x: 74, y: -86 }),
      target: area({ x: 74, y: -86, width: 228, height: 262, anchorX: 0.81, anchorY: 0.17 }),
    },
  );

const scene = levelScene('谁喂奶的方法对？给每人打上√或×', {
  nursery: picture('nursery', { y: -40 }),
  people: [feeder(1, 124, 212), feeder(2, -124, 212), feeder(3, -124, -62), feeder(4, 124, -62)],
  tray: picture('tray', { y: -320 }),
  ticks: [picture('right', { x: -156, y: -320 })],
  crosses: [-52, 52, 156].map((x) => picture('wrong', { x, y: -320 })),
});

/** "Who feeds the baby the right way? Mark each with √ or ×." Tick the mother with the shawl, and cross the others. */
export class LevelSorn7_71 extends WriteLevel.on(scene) {
  openTouch() {
    const { people, ticks, crosses } = this;
    const marks = [...ticks, ...crosses];
    const slots = new Slots(people.map((person) => person.child('target')!));
    const judge = () => {
      if (!slots.full) return;
      if (!ticks.some((tick) => slots.things[0] === tick)) return this.wrong();
      this.right();
      for (const one of [people[0]!, ...marks]) one.run(bob(3));
    };

    // Whoever points at a person learns that the marks want to be there.
    const offerMarks = () => {
      for (const mark of marks) if (!slots.slotOf(mark)) mark.runIfIdle(wobble(2));
    };

    for (const person of people) this.clickError({ elementNode: person, wrongCallback: offerMarks });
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
