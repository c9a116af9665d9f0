import { bob, KaLevel, leaning, levelScene, type Motion, picture, turnBy, wobble } from '#kit';

const scene = levelScene('不碰试卷，怎样把0分变成满分？', {
  classroom: picture('classroom', { y: -40 }),
  dad: picture({ frowning: 'dad', furious: 'dadFurious', amazed: 'dadAmazed' }, { x: 140, y: -240, life: 'breathe' }),
  boy: picture({ nervous: 'boy', caught: 'boyCaught', glad: 'boyGlad' }, { x: -135, y: -285, life: 'shiver' }),
  paper: picture('mark_paper', { y: 135 }),
  zeros: picture('mark_2', { x: 95, y: 165 }),
  dash: picture('mark_1', { x: -48, y: 165, life: 'sway' }),
});

const wrongWay = leaning('left');

/**
 * "Without touching the paper, turn 0 into full marks." Turn the phone clockwise: the dash before the two zeros stands
 * up as a 1.
 */
export class LevelKa9_77 extends KaLevel.on(scene) {
  openTouch() {
    const { dad, boy, paper, dash } = this;
    let turning = false;

    this.decoy(paper, { when: () => !turning }, () => {
      this.react(dad, 'furious');
      this.react(boy, 'caught');
      dad.runIfIdle(bob());
    });
    this.tilt(leaning('right'), () => {
      turning = true;
      dash.life = undefined;
      dash.run(turnBy(90, 0.5), () => {
        this.right(dash, 2);
        dad.picture = 'amazed';
        boy.picture = 'glad';
        boy.life = 'breathe';
        boy.run(bob(5));
      });
    });
  }

  override onAccelerometerChange(reading: Motion) {
    if (wrongWay(reading)) this.dash.runIfIdle(wobble(1, 14));
    super.onAccelerometerChange(reading);
  }
}
