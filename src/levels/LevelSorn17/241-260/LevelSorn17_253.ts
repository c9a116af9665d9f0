/*
 * Runs a question with four named heroes, whose beds are hidden behind a curtain. A wrong name
 * lifts the curtain for a moment on that hero asleep, while the right one lifts it for good and
 * lets a bat drop on its head. One sleeper picture serves the three wrong heroes, so it has to be
 * set before the curtain rises.
 */
import { bob, choices, eased, levelScene, moveTo, picture, SornLevel, scaleTo, squash, wait, wobble } from '#kit';

const scene = levelScene('四位大侠，谁睡觉的时候最危险？', {
  stage: picture('stage', { y: 60 }),
  sleeper: picture({ none: null, loner: 'loner', armoured: 'armoured', typist: 'typist' }, { y: -50, life: 'breathe' }),
  cushion: picture('cushion', { y: -150, active: false }),
  bat: picture({ asleep: 'bat', fedUp: 'batFedUp' }, { y: 135, rotation: 180, active: false }),
  curtain: picture(
    'curtain',
    { y: 210, anchorY: 1, life: 'breathe' },
    { snores: picture('snores', { y: -170, life: 'float' }) },
  ),
  beam: picture('beam', { y: 210 }),
  banner: picture('banner', { y: 285 }),
  slippers: picture('slippers', { x: -52, y: -207 }),
  host: picture({ hushing: 'host', startled: 'hostStartled' }, { x: 183, y: -116, life: 'breathe' }),
  hush: picture({ soft: 'hush', loud: 'hushLoud' }, { x: 150, y: 55, life: 'float' }),
  thirdTime: picture('thirdTime', { y: 60, active: false }),
  heroes: choices('硬壳侠', '键盘侠', '蝠气侠', '独行侠'),
});

/** The seconds that he hangs at ease before he drops. */
const HANGS = 0.6;

/**
 * "Which of the four heroes is in most danger when he sleeps?" Tap the one with a bat in his name: bats sleep upside
 * down, and so do his slippers.
 */
export class LevelSorn17_253 extends SornLevel.on(scene) {
  openTouch() {
    const { sleeper, cushion, bat, curtain, slippers, host, hush, thirdTime, heroes } = this;
    // Follows the order of the names in choices; swapping two names there without swapping them
    // here would change which one counts as right.
    const [shellHero, keyboardHero, batHero, loneHero] = heroes;
    // The curtain is anchored at its top edge, level with the beam, so shrinking its height to 0
    // draws it upwards instead of towards its middle.
    const raise = scaleTo({ x: 1, y: 0 }, 0.2);

    // The host lets nobody peep.
    this.touch([curtain, slippers, host], { on: 'press', silent: true }, () => {
      this.react(hush, 'loud');
      this.react(host, 'startled');
      host.runIfIdle(wobble(3, 5));
    });
    this.decoy([shellHero, keyboardHero, loneHero], (_touch, hero) => {
      // Needs no test for the third hero, since only these three are registered above.
      sleeper.picture = hero === shellHero ? 'armoured' : hero === keyboardHero ? 'typist' : 'loner';
      // Up in 0.2 seconds, open for 1.4 and down in 0.2.
      curtain.runAs('show', raise, wait(1.4), scaleTo(1, 0.2));
    });
    this.touch(batHero, (touch) => {
      this.right(touch, 2.8);
      // The sleeper of an earlier wrong guess would otherwise lie where the bat lands.
      sleeper.picture = 'none';
      hush.active = false;
      cushion.active = true;
      bat.active = true;
      curtain.runAs('show', raise);
      // Runs as a step between the fall and the squash, so the faces change on impact and not on
      // the tap.
      const land = () => {
        bat.picture = 'fedUp';
        host.picture = 'startled';
        thirdTime.active = true;
      };
      // Falls 220 units, from 135 to -85, and gathers speed on the way. The rotation stays at 180,
      // so it lands head first.
      bat.run(wait(HANGS), wobble(2, 12), eased(moveTo({ y: -85 }, 0.25), 'in'), land, squash(0.35), bob(1, 30));
    });
  }
}
