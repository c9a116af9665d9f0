import { bob, button, hopTo, KaLevel, levelScene, moveBy, picture, place, wait } from '#kit';

const scene = levelScene('去狐狸帽店买帽子，怎样才不吃亏？', {
  shop: picture('parlour', { y: -40 }),
  light: picture({ big: 'leftlight', small: 'rightlight' }, { x: -95, y: 195, springy: false }),
  sign: picture('sign', { x: 165, y: 200 }),
  door: picture({ shut: 'door_close', open: 'door_open' }, { x: 165, y: 27 }),
  fox: picture(
    { sly: 'fox', gloating: 'foxGloating', stunned: 'foxStunned', outwitted: 'foxOutwitted' },
    { x: -40, y: -150, life: 'breathe' },
  ),
  table: picture('table', { x: -40, y: -280 }),
  rabbit: picture(
    {
      puzzled: 'rabbit',
      wondering: 'rabbitWondering',
      inSmallHat: 'rabbitInSmallHat',
      inBigHat: 'rabbitInBigHat',
      gifted: 'rabbitGifted',
      selling: 'rabbitSelling',
    },
    { x: 190, y: -300, scale: 0.8, life: 'breathe' },
  ),
  remark: picture({ invitation: 'invitation', noReturn: 'mine', plea: 'plea', offer: 'offer' }, { x: -40, y: 70 }),
  ears: picture('ears', { x: 90, y: -65, active: false }),
  big: button('大号', { x: -120, y: -390 }),
  small: button('小号', { x: 40, y: -390 }),
});

/**
 * "How do you buy a hat from the fox without being fooled?" Go out by the door: whichever size is ordered, he has the
 * other. Once the rabbit leaves, he gives a hat away, and is offered it at half price.
 */
export class LevelKa6_36 extends KaLevel.on(scene) {
  openTouch() {
    const { light, sign, door, fox, rabbit, remark, ears, big, small } = this;
    let spinning = false;
    for (const [order, outcome] of [
      [big, 'small'],
      [small, 'big'],
    ] as const) {
      // Each size can be ordered once.
      let spent = false;
      this.touch(order, { when: () => !spinning && !spent }, (touch) => {
        spinning = true;
        light.flip(['small', 'big'], {
          fps: 8,
          times: 8,
          done: () => {
            spinning = false;
            spent = true;
            order.opacity = 110;
            light.picture = outcome;
            this.wrong(touch);
            this.react(fox, 'gloating');
            this.react(rabbit, outcome === 'small' ? 'inSmallHat' : 'inBigHat');
            this.react(remark, 'noReturn');
          },
        });
      });
    }
    this.touch(fox, () => this.react(fox, 'gloating', 1));
    this.touch(rabbit, () => {
      this.react(rabbit, 'wondering');
      this.showBriefly(ears);
    });
    this.touch([door, sign], { orBring: rabbit }, (touch) => {
      this.right(touch, 3);
      light.stopFlip();
      door.picture = 'open';
      rabbit.run(hopTo({ x: 128, y: -60 }, 0.7, { height: 40, hops: 3 }), 'gifted', wait(1), 'selling', bob(1, 20));
      // Now the fox is the customer.
      fox.run('stunned', moveBy({ x: -50 }, 0.3), wait(1.4), 'outwitted');
      remark.run('plea', wait(1.7), place({ x: 95, y: 84 }), 'offer');
    });
  }
}
