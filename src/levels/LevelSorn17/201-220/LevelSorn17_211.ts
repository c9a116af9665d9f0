import { area, bob, hide, levelScene, picture, place, SornLevel, set, show, stir, wait, wobble } from '#kit';

const scene = levelScene('帮卖火柴的小女孩卖光火柴', {
  street: picture({ lit: 'streetLit', dark: 'streetDark' }, { y: -40 }),
  rabbit: picture({ buying: 'rabbit', cheated: 'rabbitCheated' }, { x: -180, y: -280, active: false, life: 'breathe' }),
  passerBy: picture(
    { aloof: 'passerBy', startled: 'passerByStartled', buying: 'passerByBuying', cheated: 'passerByCheated' },
    { x: 172, y: -300, life: 'breathe' },
  ),
  girl: picture(
    { freezing: 'girl', pouting: 'girlPouting', soldOut: 'girlSoldOut', firm: 'girlFirm' },
    { x: -5, y: -280, life: 'shiver' },
  ),
  powerLine: area(
    { y: 275, width: 510, height: 150, emptyCorners: { lowerLeft: [70, 50], lowerRight: [250, 75] } },
    { cord: picture('cord', { x: 160, y: 65, anchorY: 1, life: 'sway' }) },
  ),
  wire: picture({ live: 'line1', dead: 'line2' }, { y: 280 }),
  // In the end she holds its knob in her hand.
  longCord: picture('longCord', { x: 113, y: 5, active: false }),
  remark: picture({ none: null, noNeed: 'noNeed', nearly: 'nearly', soldOut: 'soldOut' }, { x: 70, y: -65 }),
  noRefund: picture('noRefund', { x: -20, y: -75, active: false }),
});

/** The units that a stroke must go down to switch the power off. */
const PULL = 120;

/** "Help the little match girl to sell all her matches." Pull the power switch by its cord: in the dark they sell. */
export class LevelSorn17_211 extends SornLevel.on(scene) {
  openTouch() {
    const { street, rabbit, passerBy, girl, powerLine, cord, wire, longCord, remark, noRefund } = this;
    const refuse = () => {
      this.react(girl, 'pouting');
      this.react(remark, 'noNeed');
      passerBy.runIfIdle(wobble(2, 4));
    };

    this.decoy(girl, 'tap', refuse);
    this.touch(passerBy, { silent: true }, refuse);
    stir(cord, 200);
    this.decoy(powerLine, 'tap', () => cord.runIfIdle(wobble()));
    // The lamps flicker when the pull is too short.
    this.touch(powerLine, { on: 'lift', silent: true }, ({ way }) => {
      if (way.y >= 0 || way.y <= -PULL) return;
      this.react(street, 'dark', 0.3);
      this.react(wire, 'dead', 0.3);
      this.react(passerBy, 'startled');
      this.react(remark, 'nearly');
    });
    this.swipe(powerLine, 'down', PULL, (touch) => {
      this.right(touch, 2.8);
      // The power comes back as soon as everybody has paid.
      wire.run('dead', wait(1.5), 'live');
      street.run('dark', wait(1.5), 'lit');
      rabbit.run(show(), bob(2, 30));
      rabbit.run(wait(1.5), 'cheated', bob(1, 40));
      passerBy.run('buying', bob(2, 30));
      passerBy.run(wait(1.5), 'cheated', bob(1, 40));
      girl.run('soldOut', set({ life: 'breathe' }), bob());
      girl.run(wait(1.5), 'firm');
      // The rabbit says it: the tick is on the other side.
      remark.run(place({ x: -75, y: -95 }), 'soldOut', wait(1.5), 'none');
      noRefund.run(wait(1.5), show());
      cord.run(wait(1.5), hide());
      longCord.run(wait(1.5), show());
    });
  }
}
