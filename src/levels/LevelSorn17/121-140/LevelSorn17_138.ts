import { EarlySorn17Level, inTurn, levelScene, moveTo, type Node, picture, times, wobble } from '#kit';

const scene = levelScene('唱得真好！让台下响起掌声吧', {
  stage: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
  singer: picture({ waiting: 'singer', hurt: 'singerHurt', moved: 'singerMoved' }, { y: 60, life: 'breathe' }),
  clap: picture('clap', { y: -130, active: false, life: 'flicker' }),
  leftPalm: picture('hand', { x: -135, y: -305, life: 'sway' }),
  rightPalm: picture('hand', { x: 135, y: -305, scaleX: -1, life: 'sway' }),
  silence: picture('silence', { x: 130, y: 230, active: false }),
});

/** The seconds within which the second palm must follow the first. */
const TOGETHER = 0.06;

/** "Well sung! Let there be applause." Press both palms at the same time: one palm alone cannot clap. */
export class LevelSorn17_138 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { singer, confetti, clap, leftPalm, rightPalm, silence } = this;
    const palms = [leftPalm, rightPalm];
    const swing = (palm: Node, x: number) => inTurn(moveTo({ x }, 0.12), moveTo({ x: palm.x }, 0.12));

    this.touchTogether(palms, TOGETHER, { on: 'press', silent: true }, (pressed) => {
      if (pressed.length < palms.length) return;
      this.right();
      for (const palm of palms) {
        const middle = Math.sign(palm.x) * 35;
        palm.run(times(3, swing(palm, middle)), moveTo({ x: middle }, 0.12));
      }
      singer.picture = 'moved';
      confetti.active = true;
      clap.active = true;
    });
    this.decoy(palms, { on: 'lift', silent: true }, (_touch, palm) => {
      palm.runIfIdle(wobble(2, 14));
      this.react(singer, 'hurt');
      this.showBriefly(silence);
    });
  }
}
