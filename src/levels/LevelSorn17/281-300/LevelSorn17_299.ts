import { bob, hopTo, levelScene, picture, SornLevel, set, show, wobble } from '#kit';

/** The guru's figure: close beside it shows the champion's elbow. */
const GURU = [
  [-62, 221],
  [-96, 168],
  [-102, 140],
  [-102, 88],
  [-66, 60],
  [-66, 15],
  [-86, -80],
  [-82, -106],
  [-52, -110],
  [-52, -185],
  [-66, -221],
  [101, -221],
  [101, 221],
] as const;

const scene = levelScene('公司要招编程大神，选一位吧', {
  office: picture('office', { y: -40 }),
  hacker: picture({ cool: 'man1', exposed: 'man1Exposed' }, { x: -163, y: -200, life: 'breathe' }),
  champion: picture(
    { smug: 'man2', exposed: 'man2Exposed' },
    { y: -150, life: 'breathe', emptyCorners: { lowerLeft: [50, 150], lowerRight: [50, 150] } },
  ),
  robot: picture('robotSweeping', { x: 92, y: -285, active: false }),
  guru: picture(
    { modest: 'man3', proud: 'man3Proud' },
    { x: 158, y: -200, life: 'breathe', outline: GURU, exact: true },
  ),
  hackerWords: picture({ boast: 'hackerBoast', truth: 'hackerTruth' }, { x: -168, y: 90 }),
  championWords: picture({ boast: 'championBoast', truth: 'championTruth' }, { y: 135 }),
  guruWords: picture({ modest: 'modest', proud: 'proud' }, { x: 168, y: 90 }),
  sparkles: picture('sparkles', { x: 205, y: -150, active: false, life: 'flicker' }),
});

/**
 * "The company needs a coding guru. Pick one." Tap the modest man with the broom: the others only boast. His robot does
 * the sweeping.
 */
export class LevelSorn17_299 extends SornLevel.on(scene) {
  openTouch() {
    const { hacker, champion, guru, robot, hackerWords, championWords, guruWords, sparkles } = this;
    const exposeHacker = () => {
      hacker.picture = 'exposed';
      hackerWords.picture = 'truth';
    };
    const exposeChampion = () => {
      champion.picture = 'exposed';
      championWords.picture = 'truth';
    };

    this.decoy(hacker, exposeHacker);
    this.decoy(champion, exposeChampion);
    // Their words are no choice, but show who speaks.
    const speeches = [
      [hackerWords, hacker],
      [championWords, champion],
      [guruWords, guru],
    ] as const;
    for (const [words, speaker] of speeches) this.touch(words, { silent: true }, () => speaker.runIfIdle(bob()));
    this.touch(guru, (touch) => {
      this.right(touch, 2.2);
      exposeHacker();
      exposeChampion();
      guru.run('proud', bob());
      guruWords.picture = 'proud';
      sparkles.active = true;
      // What hid behind him is his own work, and sweeps for him.
      robot.run(show(), set({ z: 1 }), hopTo({ x: 55, y: -350 }, 0.4, { height: 40 }), wobble(3, 8));
    });
  }
}
