import { keypad, layer, levelScene, picture, place, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('通讯录丢了，怎么给Darlin打电话？', {
  phone: picture('phone', { y: -40 }),
  screen: picture(
    { darlin: 'icon1', waving: 'icon2', quacking: 'icon3', answering: 'darlinAnswers', billing: 'duckBills' },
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
 * last call looks like hers, and a tap on it rings it as well, but it belongs to a snack bar. Darlin is indeed there,
 * and the duck has a bill for the player.
 */
export class LevelSorn5_85 extends SornLevel.on(scene) {
  openTouch() {
    const { screen, idleView, lastCall, diallingView, pad } = this;
    const ringSnackBar = () => {
      idleView.active = false;
      diallingView.active = true;
      screen.runAs(
        'call',
        wait(0.8),
        () => screen.flip(['waving', 'quacking'], { fps: 10, times: 8 }),
        wait(1.6),
        'darlin',
        () => {
          idleView.active = true;
          diallingView.active = false;
        },
      );
    };

    // Only her portrait.
    this.touch(screen, { silent: true }, () => screen.runIfIdle(wobble()));
    this.touch(lastCall, () => {
      pad.value = ROAST_DUCK;
      ringSnackBar();
    });
    pad.onOverflow = (event) => this.wrong(event, 'lose');
    pad.onOk = (event) => {
      this.play('lose');
      if (pad.value === ROAST_DUCK) return ringSnackBar();
      if (pad.value !== DARLIN) return this.wrong(event);
      this.right(event, 2.7);
      pad.locked = true;
      idleView.active = diallingView.active = false;
      screen.runAs('call', 'answering', place({ x: 0 }), wait(1.5), 'billing');
    };
  }
}
