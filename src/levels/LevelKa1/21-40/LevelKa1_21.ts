import { bob, counter, hide, hopTo, Ka1Level, levelScene, picture, place, show, wait } from '#kit';

const scene = levelScene('三年级的题，你会做吗？', {
  classroom: picture('classroom', { y: 75 }),
  sums: picture('pic', { y: 160 }),
  owl: picture(
    { waiting: 'owl', hooting: 'owlHooting', amazed: 'owlAmazed', caught: 'owlCaught', dignified: 'owlDignified' },
    { x: -130, y: -135, life: 'breathe' },
  ),
  advice: picture({ closer: 'advice', hat: 'adviceHat', order: 'adviceOrder' }, { x: 84, y: -110, active: false }),
  praise: picture('praise', { x: 60, y: -110, active: false }),
  cat: picture('bootedCat', { x: 150, y: 40, active: false }),
  myBoot: picture({ cat: 'myBoot', owl: 'doctor' }, { x: 25, y: -72, active: false }),
  input: counter({ start: 10, clear: false }),
});

/** The sums of those who overlook the boot or the cat below it, or see two boots. */
const WITHOUT_BOOT = [12, 13, 20];
/** The sum of those who add before they multiply. */
const ADDED_FIRST = 30;

/**
 * "A sum for the third year at school: can you do it?" A pair of boots is 8 and a cat 3. The first cat of the last line
 * wears a single boot as a hat, and multiplication comes first: 7 + 3 × 3 = 16. The owl knows the two favourite
 * mistakes, and wears the other boot in the end.
 */
export class LevelKa1_21 extends Ka1Level.on(scene) {
  openTouch() {
    const { owl, advice, praise, cat, myBoot, input } = this;
    this.touch(owl, { silent: true }, () => this.react(owl, 'hooting'));
    this.answer(input, 16, {
      delay: 3.4,
      solved: () => {
        praise.run(show(), wait(1), hide());
        // The cat of the sum comes for its other boot.
        cat.run(wait(1), show(), hopTo({ x: 178, y: -130 }, 0.5, { height: 50 }), bob());
        owl.run('amazed', wait(1.5), 'caught', wait(0.9), 'dignified', bob(1, 12));
        myBoot.run(wait(1.5), show(), wait(0.9), 'owl', place({ x: 10, y: -88 }));
      },
      missed: () => {
        this.react(owl, 'hooting');
        const sum = Number(input.value);
        advice.picture = WITHOUT_BOOT.includes(sum) ? 'hat' : sum === ADDED_FIRST ? 'order' : 'closer';
        this.showBriefly(advice);
      },
    });
  }
}
