import { bob, KaLevel, levelScene, moveTo, picture } from '#kit';

const scene = levelScene(
  { you: '你', rest: '在看动物赛跑，谁跑得最快？' },
  {
    stadium: picture('stadium', { y: -40 }),
    boy: picture(
      { watching: 'role', waving: 'boyWaving', running: 'boyRunning', winning: 'boyWinning' },
      { x: -150, y: 158, life: 'breathe' },
    ),
    reply: picture('reply', { x: 105, y: 240, active: false }),
    ant: picture(
      { step: 'ant', stride: 'antStriding', stopped: 'antTripped', beaten: 'antAmazed' },
      { x: 5, y: -30, springy: false },
    ),
    frog: picture(
      { step: 'frog', stride: 'frogLeaping', stopped: 'frogSnacking', beaten: 'frogAmazed' },
      { x: 85, y: -150, springy: false },
    ),
    tortoise: picture(
      { step: 'tortoise', stride: 'tortoiseStriding', stopped: 'tortoiseHiding', beaten: 'tortoiseAmazed' },
      { x: -70, y: -272, springy: false },
    ),
    snail: picture(
      { step: 'snail', stride: 'snailStriding', stopped: 'snailNapping', beaten: 'snailTyingShoe' },
      { x: -165, y: -388, springy: false },
    ),
  },
);

/** The time for one step of the runners, who get nowhere, in seconds. */
const STEP_SECONDS = 0.25;

/**
 * "You are watching the animals race. Who runs fastest?" Tap the boy beside the track: he is the "you" of the question,
 * and outruns them all.
 */
export class LevelKa8_140 extends KaLevel.on(scene) {
  openTouch() {
    const { you, boy, reply, ant, frog, tortoise, snail } = this;
    const runners = [ant, frog, tortoise, snail];
    const stopRace = this.every(STEP_SECONDS, () => {
      for (const runner of runners) {
        if (runner.picture !== 'stopped') runner.picture = runner.picture === 'step' ? 'stride' : 'step';
      }
    });

    // Whoever is picked forgets the race for a moment.
    this.decoy(runners, (_touch, runner) => this.react(runner, 'stopped', 1.2));

    // A player who touches the word "you" has the idea, so the boy shows who is meant.
    this.touch(you, () => {
      this.react(boy, 'waving');
      this.showBriefly(reply);
    });

    const overtake = () => {
      stopRace();
      boy.picture = 'running';
      boy.run(
        moveTo({ x: 130 }, 0.4),
        () => {
          boy.picture = 'winning';
          for (const runner of runners) runner.picture = 'beaten';
        },
        bob(),
      );
    };
    this.touch(boy, (touch) => {
      overtake();
      this.right(touch, 1.5);
    });
  }
}
