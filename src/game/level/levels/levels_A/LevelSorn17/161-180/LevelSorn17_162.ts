import { choices, levelScene, type Node, picture, SornLevel } from '#kit';

const scene = levelScene('画里能看到哪些数字？', {
  clinic: picture('clinic', { y: 60 }),
  chart: picture(
    {
      plain: 'icon',
      to1: 'icon1',
      to2: 'icon2',
      to3: 'icon3',
      to4: 'icon4',
      to5: 'icon5',
      to6: 'icon6',
      to7: 'icon7',
      to8: 'icon8',
      to9: 'icon9',
    },
    { x: -75, y: 25, springy: false },
  ),
  doctor: picture(
    { testing: 'doctor', doubting: 'doctorDoubting', shrugging: 'doctorShrugging', amazed: 'doctorAmazed' },
    { x: 165, y: -70, life: 'breathe' },
  ),
  remark: picture({ none: null, glasses: 'glasses', half: 'half', otherHalf: 'otherHalf' }, { x: 130, y: 175 }),
  praise: picture('praise', { x: 150, y: 175, active: false }),
  answers: choices('14689', '469', '13579', '02468'),
});

/** The seconds within which two presses count as one. */
const TOGETHER = 0.06;
/** The seconds that it takes to colour all digits. */
const COLOURING = 6;

/** "Which digits can you see in the picture?" All ten: press "13579" and "02468" at once. */
export class LevelSorn17_162 extends SornLevel.on(scene) {
  openTouch() {
    const { chart, doctor, remark, praise, answers } = this;
    const [some, few, odd, even] = answers;
    const triedAlone = new Set<Node>();
    const comment = (look: typeof doctor.picture, words: typeof remark.picture) => {
      this.react(doctor, look, 2.2);
      this.react(remark, words, 2.2);
    };

    this.decoy([some, few], () => comment('doubting', 'glasses'));
    this.decoy([odd, even], { on: 'lift', silent: true, afterWin: false }, (_touch, half) => {
      triedAlone.add(half);
      comment('shrugging', triedAlone.size === 1 ? 'half' : 'otherHalf');
    });
    this.touchTogether([odd, even], TOGETHER, { on: 'press', silent: true }, (pressed) => {
      if (pressed.length < 2) return;
      this.right(undefined, COLOURING);
      const frames = ['to1', 'to2', 'to3', 'to4', 'to5', 'to6', 'to7', 'to8', 'to9'] as const;
      chart.flip(frames, { fps: frames.length / COLOURING });
      doctor.picture = 'amazed';
      praise.active = true;
    });
  }
}
