import { bob, eased, levelScene, moveBy, picture, SornLevel, shaken, wobble } from '#kit';

const candidate = (x: number, y: number) =>
  picture(
    { fit: 'pilot1', offended: 'pilotOffended', passed: 'pilotPassed', dizzy: 'pilot2', driving: 'pilotDriving' },
    { x, y, life: 'sway' },
  );

const scene = levelScene('飞行员考试四选三，该淘汰谁？', {
  gym: picture('gym', { y: -40 }),
  subject: picture('subject', { y: 308 }),
  // The first has a weak stomach.
  pilots: [candidate(122, -12), candidate(-122, -12), candidate(-122, -298), candidate(122, -298)],
  protest: picture('steady', { active: false }),
  farewell: picture('bus', { y: 218, active: false }),
});

/** The strokes to and fro that shake a pilot as hard as the phone does. */
const STROKES = 4;

/** "Three of four pilots pass the test. Who is out?" Shake the phone, or each pilot, and tap the one who gets dizzy. */
export class LevelSorn17_256 extends SornLevel.on(scene) {
  openTouch() {
    const { pilots, protest, farewell } = this;
    const jolt = () => {
      for (const pilot of pilots) pilot.run(wobble(1, 6));
    };

    this.tilt(shaken({ progress: jolt }), () => {
      pilots[0]!.picture = 'dizzy';
    });
    const complain = (pilot: (typeof pilots)[number]) => {
      this.react(pilot, 'offended');
      protest.position = { x: pilot.x * 0.75, y: pilot.y + 152 };
      this.showBriefly(protest);
      pilot.run(wobble(3, 6));
    };
    // Whoever rocks a pilot on his spring tests him, and hasn't chosen him.
    let rocking = false;
    this.touch(pilots, { on: 'press', silent: true }, () => {
      rocking = false;
    });
    for (const pilot of pilots) {
      const rock = (share: number) => {
        if (share * STROKES < 2) return;
        rocking = true;
        pilot.runIfIdle(wobble(1, 8));
      };
      this.rub(pilot, STROKES, { axis: 'both', silent: true, progress: rock }, () => {
        if (pilot === pilots[0]) pilot.picture = 'dizzy';
        else complain(pilot);
      });
    }
    this.touch(pilots, { when: () => !rocking }, (touch, pilot) => {
      if (pilot.picture !== 'dizzy') {
        this.wrong(touch);
        complain(pilot);
        return;
      }
      this.right(touch);
      farewell.active = true;
      pilot.picture = 'driving';
      pilot.run(bob(3, 10));
      for (const other of pilots.slice(1)) {
        other.picture = 'passed';
        other.run(eased(moveBy({ y: 36 }, 0.6), 'out'));
      }
    });
  }
}
