import {
  bob,
  grid,
  hide,
  KaLevel,
  label,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
  randomInt,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** The seconds for which the photo is shown. */
const LOOK_SECONDS = 5;
/** How much larger the right brother is while he eats. */
const FEAST = 1.7;
const NUMBERS = Array.from({ length: 12 }, (_, i) => i + 1);

const PORTRAITS = Object.fromEntries(NUMBERS.map((n) => [`brother${n}`, `role_${n}`]));

const scene = levelScene('记住点外卖的人，只能送一次！', {
  street: picture('street', { y: -40 }),
  windows: layer(
    {
      brothers: NUMBERS.map((n) =>
        picture(
          { [`brother${n}`]: `role_${n}`, ...PORTRAITS },
          {},
          {
            glad: picture(`glad_${n}`, { y: -18, active: false }),
            hungry: picture(`hungry_${n}`, { y: -18, active: false }),
            claim: picture('claim', { x: 38, y: 46, active: false }),
          },
        ),
      ),
    },
    { y: -70, active: false },
  ),
  timer: picture('time', { y: 315 }, { countdown: label(String(LOOK_SECONDS), { y: -6 }) }),
  courier: picture({ searching: 'courier', loaded: 'courierLoaded' }, { x: -125, y: -240, life: 'breathe' }),
  startButton: picture('button', { x: 120, y: -360, life: 'breathe' }),
  order: picture('box', { y: -80, active: false }, { photo: picture(PORTRAITS, { y: 20, scale: 1.7 }) }),
  noodles: picture('noodles', { active: false }),
  whoIsWho: picture('whoIsWho', { y: -135, active: false }),
});

/**
 * "Remember who ordered the food. You can deliver only once!" Look at his photo, then tap him at his window. His eleven
 * brothers differ from him only by hat, glasses and moustache.
 */
export class LevelKa9_41 extends KaLevel.on(scene) {
  openTouch() {
    const { windows, brothers, countdown, courier, startButton, order, photo, noodles, whoIsWho } = this;
    this.oneChance();
    grid(brothers, { columns: 3, stepX: 152, stepY: 166 });
    const number = randomInt(1, brothers.length);
    const customer = brothers[number - 1]!;

    this.touch(courier, () => {
      this.react(courier, 'loaded', 1);
      courier.runIfIdle(wobble());
    });
    this.touch(startButton, () => {
      startButton.active = false;
      courier.active = false;
      photo.picture = `brother${number}`;
      order.active = true;
      let secondsLeft = LOOK_SECONDS;
      const stopCountdown = this.every(1, () => {
        secondsLeft -= 1;
        countdown.text = String(secondsLeft);
        if (secondsLeft > 0) return;
        stopCountdown();
        order.active = false;
        windows.active = true;
        // All of them say that it was them.
        for (const brother of brothers) {
          this.showBriefly(brother.child('claim')!, 1.5);
          brother.run(bob(2, 8));
        }
      });
    });

    this.touch(brothers, (touch, brother) => {
      noodles.position = { x: brother.x + 30, y: windows.y + brother.y - 50 };
      noodles.active = brother.child('glad')!.active = true;
      if (brother !== customer) {
        this.wrong(touch);
        brother.run(bob(2, 12));
        customer.child('hungry')!.active = true;
        customer.run(wobble(1, 4));
        return;
      }
      this.right(touch, 3.5);
      // He leans out far enough for all his brothers to see the noodles, and leaves room for the courier.
      const side = customer.x > 0 ? 1 : -1;
      const middle = { x: 85 * side, y: 0.72 * brother.y };
      // The noodles reach up to his mouth.
      const bowl = { x: middle.x - 14, y: windows.y + middle.y - 108 };
      brother.z = 1;
      brother.run(wait(0.4), together(moveTo(middle, 0.3), scaleTo(FEAST, 0.3)), bob(2, 12));
      noodles.run(wait(0.4), together(moveTo(bowl, 0.3), scaleTo(1.2, 0.3)));
      // For a bowl of noodles, all the others dress up as him. The courier comes back, and is none the wiser.
      for (const other of brothers) {
        if (other === customer) continue;
        other.run(wait(1.3), `brother${number}`, bob(2, 8));
        other.child('hungry')!.run(show(), wait(1.3), hide());
        other.child('claim')!.run(wait(1.7), show());
      }
      courier.run(wait(2.1), place({ x: -142 * side, y: -285 }), 'searching', show(), wobble(2, 4));
      whoIsWho.run(wait(2.1), place({ x: -160 * side }), show());
    });
  }
}
