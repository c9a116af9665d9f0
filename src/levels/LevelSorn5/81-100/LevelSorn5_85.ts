import { keypad, layer, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('通讯录丢了，怎么给 Darlin 打电话？', {
  phone: picture('phone', { y: -40 }),
  screen: picture(
    {
      darlin: 'icon1',
      waving: 'icon2',
      quacking: 'icon3',
      menu: 'snackBarAnswers',
      answering: 'darlinAnswers',
      billing: 'duckBills',
    },
    { x: -95, y: 255, life: 'breathe' },
  ),
  idleView: layer({ lastCall: picture('lastCall', { x: 100, y: 255 }) }),
  diallingView: layer({ calling: picture('calling', { x: 100, y: 255, life: 'shiver' }) }, { active: false }),
  pad: keypad({ phone: true, longest: 11, y: -145, scale: 0.9 }),
});

/** "Darlin", spelt with the letters on the keys. */
const DARLIN = '327546';
/** The number of the last call. */
const ROAST_DUCK = '518518';

/**
 * "Your contacts are lost. How do you ring Darlin?" Key in the name with the letters on the keys. The number of the
 * last call looks like hers, and a tap on it rings it as well, but it belongs to a snack bar. There the duck tells how
 * one asks for somebody. Darlin is indeed there, and the duck has a bill for the player.
 */
export class LevelSorn5_85 extends SornLevel.on(scene) {
  openTouch() {
    const { screen, idleView, lastCall, diallingView, pad } = this;
    let ringing = false;
    const ringSnackBar = () => {
      if (ringing) return;
      ringing = true;
      idleView.active = false;
      diallingView.active = true;
      this.after(0.8, () => {
        if (!this.gameOver) screen.flip(['waving', 'quacking'], { fps: 10, times: 8 });
      });
      this.after(1.8, () => {
        if (this.gameOver) return;
        diallingView.active = false;
        screen.picture = 'menu';
        this.put(screen, { x: 0 }, 0);
      });
      this.after(4.6, () => {
        ringing = false;
        if (this.gameOver) return;
        idleView.active = true;
        screen.picture = 'darlin';
        this.put(screen, screen.startPos, 0);
        if (pad.value === ROAST_DUCK) pad.clear();
      });
    };

    const ringDarlin = () => {
      pad.locked = true;
      idleView.active = false;
      diallingView.active = false;
      screen.stopFlip();
      screen.picture = 'answering';
      this.put(screen, { x: 0 }, 0);
      this.after(1.5, () => {
        screen.picture = 'billing';
      });
    };

    this.touch(lastCall, () => {
      pad.value = ROAST_DUCK;
      ringSnackBar();
    });
    pad.onOverflow = (event) => this.wrong(event, 'lose');
    pad.onOk = (event) => {
      this.play(pad.value === DARLIN ? 'click' : 'lose');
      if (pad.value === DARLIN) {
        this.right(event, 3.2);
        ringDarlin();
      } else if (pad.value === ROAST_DUCK) ringSnackBar();
      else {
        this.wrong(event);
        this.after(0.3, () => pad.clear());
      }
    };
  }
}
