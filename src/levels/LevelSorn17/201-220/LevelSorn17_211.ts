import { area, bob, levelScene, picture, SornLevel, stir, type Touch, wobble } from '#kit';

const scene = levelScene('帮卖火柴的小女孩卖光火柴', {
  street: picture({ lit: 'streetLit', dark: 'streetDark' }, { y: -40 }),
  rabbit: picture({ buying: 'rabbit', cheated: 'rabbitCheated' }, { x: -180, y: -280, active: false, life: 'breathe' }),
  passerBy: picture(
    { aloof: 'passerBy', buying: 'passerByBuying', cheated: 'passerByCheated' },
    { x: 172, y: -300, life: 'breathe' },
  ),
  girl: picture(
    { freezing: 'girl', pouting: 'girlPouting', soldOut: 'girlSoldOut', firm: 'girlFirm' },
    { x: -5, y: -280, life: 'shiver' },
  ),
  powerLine: area(
    { y: 190, width: 510, height: 320 },
    { cord: picture('cord', { x: 160, y: 150, anchorY: 1, life: 'sway' }) },
  ),
  powerSwitch: area({ x: 160, y: 215, width: 120, height: 260 }),
  wire: picture({ live: 'line1', dead: 'line2' }, { y: 280 }),
  // In the end she holds its ring in her hand.
  longCord: picture('longCord', { x: 113, y: 5, active: false }),
  noNeed: picture('noNeed', { x: 80, y: -70, active: false }),
  soldOut: picture('soldOut', { x: 60, y: -60, active: false }),
  noRefund: picture('noRefund', { x: -20, y: -75, active: false }),
});

/** The units that a stroke must go down to switch the power off. */
const PULL = 60;

/**
 * "Help the little match girl to sell all her matches." Pull the cord of the power switch, or tap it: in the dark they
 * sell.
 */
export class LevelSorn17_211 extends SornLevel.on(scene) {
  openTouch() {
    const { street, rabbit, passerBy, girl, powerLine, powerSwitch, cord, wire, longCord, noNeed, soldOut, noRefund } =
      this;
    const refuse = () => {
      this.react(girl, 'pouting');
      this.showBriefly(noNeed);
      passerBy.run(wobble(2, 4));
    };

    this.decoy(girl, 'tap', refuse);
    this.touch(passerBy, { silent: true }, refuse);
    // Matches that are carried to the bear are refused as well.
    this.touch(girl, 'move', () => {
      if (!noNeed.active) refuse();
    });
    stir(cord, 200);
    const switchOff = (touch: Touch) => {
      this.right(touch, 2.8);
      wire.picture = 'dead';
      street.picture = 'dark';
      rabbit.active = true;
      for (const buyer of [rabbit, passerBy]) buyer.run(bob(2, 30));
      passerBy.picture = 'buying';
      girl.picture = 'soldOut';
      girl.life = 'breathe';
      girl.run(bob());
      soldOut.active = true;
      // The power comes back as soon as everybody has paid.
      this.after(1.5, () => {
        soldOut.active = false;
        wire.picture = 'live';
        street.picture = 'lit';
        for (const buyer of [rabbit, passerBy]) {
          buyer.picture = 'cheated';
          buyer.run(bob(1, 40));
        }
        girl.picture = 'firm';
        cord.active = false;
        longCord.active = true;
        noRefund.active = true;
      });
    };
    this.touch(powerLine, 'tap', (touch) => {
      if (touch.over(powerSwitch)) return switchOff(touch);
      this.wrong(touch);
      cord.run(wobble());
    });
    this.swipe(powerLine, 'down', PULL, switchOff);
  }
}
