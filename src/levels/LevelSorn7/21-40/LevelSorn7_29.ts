import { area, hopBy, levelScene, moveTo, outlinesMeet, picture, show, squash, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('他只喝现挤的牛奶，怎么办？', {
  farm: picture('farm', { y: -40 }),
  cow: picture(
    { calm: 'girl', giggling: 'cowGiggling', refusing: 'cowRefusing', alarmed: 'cowAlarmed' },
    { x: -95, y: 30, life: 'breathe' },
  ),
  guest: picture(
    { waiting: 'guest', pouting: 'guestPouting', happy: 'guestHappy' },
    { x: 160, y: -30, life: 'breathe' },
  ),
  order: picture('order', { x: 100, y: 205, life: 'float' }),
  sign: picture({ dayOff: 'mark', atWork: 'markAtWork' }, { x: -196, y: -75 }),
  straw: picture('needle', { x: 185, y: -335, rotation: 35 }, { tip: area({ y: -70, width: 40, height: 110 }) }),
  carton: picture({ shut: 'box', bulging: 'boxBulging' }, { x: -85, y: -265 }),
  bowl: picture('bowl', { x: 50, y: -310 }),
  milk: picture('milk', { x: -5, y: -152, active: false }),
  complaint: picture('complaint', { x: -35, y: -125, active: false }),
  bottle: picture('nipple', { x: -199, y: -365 }),
});

/** Where the straw sticks in the carton, and from where it comes down, in units from the carton's middle. */
const IN_CARTON = { x: 12, y: 90 };
const ABOVE_CARTON = { x: 12, y: 220 };

/**
 * "He only drinks freshly squeezed milk. What now?" Drag the pointed straw to the carton, which is then squeezed:
 * nobody said that the milk has to be squeezed out of the cow, who has her day off. Now she fears for her job.
 */
export class LevelSorn7_29 extends WriteLevel.on(scene) {
  openTouch() {
    const { cow, guest, order, sign, straw, tip, carton, bowl, milk, complaint, bottle } = this;
    const above = (place: typeof IN_CARTON) => ({ x: carton.x + place.x, y: carton.y + place.y });

    guest.on('start', () => this.react(guest, 'pouting'));
    this.clickError({
      elementNode: cow,
      wrongCallback: () => {
        this.react(cow, 'giggling');
        sign.runIfIdle(wobble(3));
      },
    });
    // Squeezed without a hole, the carton only bulges, whether one finger does it or two.
    this.clickError({ elementNode: carton });
    carton.on('start', () => {
      this.react(carton, 'bulging');
      this.showBriefly(complaint);
    });
    // A bowl under a cow on her day off: she points that out.
    this.clickError({
      elementNode: bowl,
      wrongCallback: () => {
        this.react(cow, 'refusing', 2.5);
        sign.runIfIdle(wobble(3));
      },
    });
    this.clickTarget({ elementNode: bottle, limitedRange: 'default' });
    this.clickTarget({
      elementNode: sign,
      limitedRange: 'default',
      twoFinger: true,
      startCallback: () => sign.runIfIdle(wobble()),
    });
    this.clickTarget({
      elementNode: straw,
      limitedRange: 'default',
      endType: 'crashCallback',
      // The straw lies aslant: its box would reach the carton from the bowl.
      crashResultFun: () => outlinesMeet(tip, carton),
      endCallback: () => {
        this.win(2.8);
        this.after(0.4, () => this.showTick({ x: 0, y: 200 }));
        order.active = false;
        straw.rotation = 0;
        straw.position = above(ABOVE_CARTON);
        straw.run(moveTo(above(IN_CARTON), 0.3));
        carton.run(wait(0.4), squash(0.25));
        milk.run(wait(0.4), show());
        guest.run(wait(0.4), 'happy');
        cow.run(wait(1.3), 'alarmed', hopBy({ x: 0 }, 0.4, { height: 45 }));
        sign.run(wait(1.3), 'atWork', wobble(3));
      },
    });
  }
}
