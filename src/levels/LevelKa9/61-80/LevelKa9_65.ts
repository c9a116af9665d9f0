/*
 * Lays out four guests with their nameplates and decides what a touch on each does. A touch on one
 * of three guests, or on their plate, is a decoy that makes them dance; the princess or her plate
 * wins. The win then plays in two beats: she is barred while the others dance, and after a shared
 * wait she parties outside while the princes turn envious.
 */
import { bob, KaLevel, levelScene, picture, pulse, show, tile, wait, wobble } from '#kit';

const nameplate = (name: string, x: number, y: number) => tile('button', name, { x, y });

/**
 * The barrier shares the princess's x of -120, and its y of -305 lies between her at -234 and her
 * plate at -390, so it must move along with them.
 */
const scene = levelScene('四个人去跳舞，谁进不了门？', {
  palace: picture('palace', { y: -40 }),
  banner: picture({ ball: 'banner', idiom: 'bannerIdiom' }, { y: 305, life: 'sway' }),
  dowager: picture({ waiting: 'dowager', dancing: 'dowagerDancing' }, { x: -120, y: 106, life: 'breathe' }),
  eighthPrince: picture(
    { waiting: 'eighth', dancing: 'eighthDancing', envious: 'eighthEnvious' },
    { x: 120, y: 106, life: 'breathe' },
  ),
  princess: picture(
    { waiting: 'princess', barred: 'princessBarred', partying: 'princessPartying' },
    { x: -120, y: -234, life: 'breathe' },
  ),
  fifthPrince: picture(
    { waiting: 'fifth', dancing: 'fifthDancing', envious: 'fifthEnvious' },
    { x: 120, y: -234, life: 'breathe' },
  ),
  dowagerPlate: nameplate('老佛爷', -120, -48),
  eighthPlate: nameplate('八阿哥', 120, -48),
  princessPlate: nameplate('格格', -120, -390),
  fifthPlate: nameplate('五阿哥', 120, -390),
  barrier: picture('barrier', { x: -120, y: -305, active: false }),
  barMeToo: picture('barMeToo', { x: 0, y: -146, active: false }),
});

/**
 * "Four go dancing: who can't get in?" Choose 格格, the princess: the idiom 格格不入, "out of place", reads as "the princess
 * doesn't enter". A pillow and a broom are no obstacle. She dances outside, and the princes would rather be there.
 */
export class LevelKa9_65 extends KaLevel.on(scene) {
  openTouch() {
    const { banner, eighthPrince, fifthPrince, princess, princessPlate, barrier, barMeToo } = this;
    // Serves twice: for the decoys, and for the dance after the right answer. The princess must
    // stay out of it, or her touch would count as a decoy too.
    const admitted = [
      { guest: this.dowager, plate: this.dowagerPlate },
      { guest: this.eighthPrince, plate: this.eighthPlate },
      { guest: this.fifthPrince, plate: this.fifthPlate },
    ];

    for (const { guest, plate } of admitted) {
      this.decoy([plate, guest], () => {
        this.react(guest, 'dancing');
        guest.runIfIdle(wobble(4));
      });
    }
    this.touch([princessPlate, princess], (touch) => {
      this.right(touch, 2.4);
      banner.run('idiom', pulse(2));
      // The waits of 1.2 here, on the barrier, on the bubble and on the princes mark the same
      // moment, so change them together.
      princess.run('barred', wait(1.2), 'partying', bob(3, 40));
      barrier.run(show(), wait(1.2), wobble(3, 8));
      barMeToo.run(wait(1.2), show());
      for (const { guest } of admitted) guest.run('dancing', bob(3));
      // The wait lets the princes dance first. The dowager has no envious state and is left out.
      for (const prince of [eighthPrince, fifthPrince]) prince.run(wait(1.2), 'envious');
    });
  }
}
