/*
 * Runs a test in which four candidates look alike until the phone is shaken. The shake makes the
 * first one dizzy, and that look is itself the state that decides whether a tap is right or wrong.
 */
import { bob, eased, levelScene, moveBy, picture, SornLevel, shaken, wobble } from '#kit';

const candidate = (x: number, y: number) =>
  picture(
    { fit: 'pilot1', offended: 'pilotOffended', passed: 'pilotPassed', dizzy: 'pilot2', driving: 'pilotDriving' },
    { x, y, life: 'sway' },
  );

/**
 * The order matters: index 0, at the upper right, is the one who gets dizzy.
 */
const scene = levelScene('飞行员考试四选三，该淘汰谁？', {
  gym: picture('gym', { y: -40 }),
  subject: picture('subject', { y: 308 }),
  // The first has a weak stomach.
  pilots: [candidate(122, -12), candidate(-122, -12), candidate(-122, -298), candidate(122, -298)],
  protest: picture('steady', { active: false }),
  farewell: picture('bus', { y: 218, active: false }),
});

/** "Three of four pilots pass the test. Who is out?" Shake the phone, and tap the one who gets dizzy. */
export class LevelSorn17_256 extends SornLevel.on(scene) {
  openTouch() {
    const { pilots, protest, farewell } = this;
    // Shakes all four alike, so nothing gives the answer away before the shake is complete.
    const jolt = () => {
      for (const pilot of pilots) pilot.run(wobble(1, 6));
    };
    this.tilt(shaken({ progress: jolt }), () => {
      pilots[0]!.picture = 'dizzy';
    });
    // Checked through when by both handlers below, with opposite results. Before the shake even
    // the first candidate is a wrong choice.
    const isDizzy = (pilot: (typeof pilots)[number]) => pilot.picture === 'dizzy';
    this.decoy(pilots, { when: (pilot) => !isDizzy(pilot) }, (_touch, pilot) => {
      this.react(pilot, 'offended');
      pilot.run(wobble(3, 6));
      // Pulls the bubble towards the middle, from 122 to 91.5, and sets it above the candidate's
      // head.
      protest.position = { x: pilot.x * 0.75, y: pilot.y + 152 };
      this.showBriefly(protest);
    });
    this.touch(pilots, { when: isDizzy }, (touch, pilot) => {
      this.right(touch, 1.8);
      farewell.active = true;
      pilot.run('driving', bob(3, 10));
      // Skips index 0, the only one ever dizzy. The move is relative because the rows differ in
      // height: -12 becomes 24, and -298 becomes -262.
      for (const other of pilots.slice(1)) other.run('passed', eased(moveBy({ y: 36 }, 0.6), 'out'));
    });
  }
}
