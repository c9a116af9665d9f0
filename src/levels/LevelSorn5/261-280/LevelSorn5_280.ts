import { area, bob, hide, levelScene, offer, picture, show, WriteLevel, wait, wobbleAtTouch } from '#kit';

const scene = levelScene('怎样让小店开门营业？', {
  street: picture('street', { y: -40 }),
  keeper: picture(
    { bored: 'girl', refusing: 'keeperRefusing', happy: 'keeperHappy', relieved: 'dogKeeper' },
    { y: -165, life: 'breathe' },
  ),
  counter: picture('counter', { y: -275 }),
  shutter: picture('board', { y: -146, springy: false }),
  shopFront: picture('shopFront', { y: 190 }),
  placard: picture('placard', { x: 0, y: -365 }),
  not: picture('text', { x: 17, y: -356 }, { notGrip: area({ x: -8, width: 72, height: 94 }) }),
  customer: picture({ waiting: 'customer', served: 'customerServed' }, { x: -194, y: -368, life: 'breathe' }),
  holiday: picture('holiday', { x: -182, y: -312, active: false }),
  notToday: picture('notToday', { x: 95, y: 55, active: false }),
  chalk: picture('chalk', { x: 17, y: -280, active: false }),
});

/** The heights of the shutter after one push and after two. */
const RAISED = [31, 208] as const;

/**
 * "How do you get the little shop to open?" Its placard says "not open today": rub out the "not". Pushing up the
 * shutter only shows the shopkeeper, who minds the placard. Then the first customer has to mind the shop.
 */
export class LevelSorn5_280 extends WriteLevel.on(scene) {
  openTouch() {
    const { holiday, keeper, shutter, not, notGrip, customer, notToday, chalk } = this;
    wobbleAtTouch(customer);
    const refuse = () => {
      this.react(keeper, 'refusing');
      this.showBriefly(notToday);
    };
    let pushes = 0;
    this.clickError({ elementNode: notGrip, wrongCallback: () => offer(not) });
    this.clickError({ elementNode: keeper, wrongCallback: refuse });
    this.rubTarget({
      elementNode: notGrip,
      axis: 'any',
      progressCallback: (share, wearsOff) => {
        not.opacity = 255 * (1 - 0.8 * share);
        if (wearsOff) this.showBriefly(chalk);
      },
      rubCallback: () => {
        not.active = false;
        this.right(not, 2.8);
        shutter.y = RAISED[1];
        // "Open" doesn't say who has to stand there.
        keeper.run('happy', bob(3), wait(0.2), 'relieved', bob(1));
        customer.run('served', bob(2), wait(0.5), hide());
        holiday.run(wait(1.1), show(), bob(2, 10));
      },
    });
    this.slideTarget({
      elementNode: shutter,
      direction: 'topY',
      winDis: 70,
      endCallback: () => {
        shutter.y = RAISED[pushes] ?? RAISED[1];
        pushes += 1;
        refuse();
      },
    });
  }
}
