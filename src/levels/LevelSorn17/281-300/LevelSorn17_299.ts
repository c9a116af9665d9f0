import { area, bob, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('公司要招编程大神，选一位吧', {
  office: picture('office', { y: -40 }),
  hacker: picture({ cool: 'man1', exposed: 'man1Exposed' }, { x: -163, y: -200, life: 'breathe' }),
  champion: picture({ smug: 'man2', exposed: 'man2Exposed' }, { y: -150, life: 'breathe' }),
  guru: picture({ modest: 'man3', proud: 'man3Proud' }, { x: 158, y: -200, life: 'breathe' }),
  guruFigure: area({ x: 165, y: -205, width: 160, height: 390 }),
  hackerWords: picture({ boast: 'hackerBoast', truth: 'hackerTruth' }, { x: -168, y: 90 }),
  championWords: picture({ boast: 'championBoast', truth: 'championTruth' }, { y: 135 }),
  guruWords: picture({ modest: 'modest', proud: 'proud' }, { x: 168, y: 90 }),
  sparkles: picture('sparkles', { x: 218, y: -150, active: false, life: 'flicker' }),
});

/** "The company needs a coding guru. Pick one." Tap the modest man with the broom: the others only boast. */
export class LevelSorn17_299 extends SornLevel.on(scene) {
  openTouch() {
    const { hacker, champion, guru, guruFigure, hackerWords, championWords, guruWords, sparkles } = this;
    const exposeHacker = () => {
      hacker.picture = 'exposed';
      hackerWords.picture = 'truth';
    };
    const exposeChampion = () => {
      champion.picture = 'exposed';
      championWords.picture = 'truth';
    };

    this.decoy([hacker, hackerWords], exposeHacker);
    this.decoy([champion, championWords], exposeChampion);
    this.touch([guruFigure, guruWords], (touch) => {
      this.right(touch);
      exposeHacker();
      exposeChampion();
      guru.picture = 'proud';
      guru.run(bob());
      guruWords.picture = 'proud';
      sparkles.active = true;
    });
  }
}
