import { bob, hopTo, KaLevel, levelScene, moveTo, picture, show, wait } from '#kit';

const scene = levelScene(
  { you: '你', rest: '在看动物赛跑，谁跑得最快？' },
  {
    stadium: picture('stadium', { y: -40 }),
    boy: picture(
      { watching: 'role', waving: 'boyWaving', running: 'boyRunning', winning: 'boyWinning' },
      { x: -150, y: 158, life: 'breathe' },
    ),
    popcorn: Array.from({ length: 9 }, () => picture('popcorn', { x: -120, y: 160, active: false })),
    dinner: picture('dinner', { x: -95, y: 60, active: false }),
    reply: picture('reply', { x: 105, y: 240, active: false }),
    ant: picture(
      { step: 'ant', stride: 'antStriding', stopped: 'antTripped', beaten: 'antAmazed', feasting: 'antFeasting' },
      { x: 5, y: -30, springy: false },
    ),
    frog: picture(
      { step: 'frog', stride: 'frogLeaping', stopped: 'frogSnacking', beaten: 'frogAmazed', feasting: 'frogFeasting' },
      { x: 85, y: -150, springy: false },
    ),
    tortoise: picture(
      {
        step: 'tortoise',
        stride: 'tortoiseStriding',
        stopped: 'tortoiseHiding',
        beaten: 'tortoiseAmazed',
        feasting: 'tortoiseFeasting',
      },
      { x: -70, y: -272, springy: false },
    ),
    snail: picture(
      { step: 'snail', stride: 'snailStriding', stopped: 'snailNapping', beaten: 'snailTyingShoe' },
      { x: -165, y: -388, springy: false },
    ),
    excuses: [
      picture('antSays', { x: 103, y: 44, active: false }),
      picture('frogSays', { x: -80, y: -136, active: false }),
      picture('tortoiseSays', { x: 95, y: -258, active: false }),
      picture('snailSays', { x: 30, y: -374, active: false }),
    ],
  },
);

/** Where the popcorn lands, before the noses of the ant, the frog and the tortoise. */
const LANDED = [
  { x: 75, y: -58 },
  { x: 108, y: -66 },
  { x: 92, y: -36 },
  { x: 160, y: -190 },
  { x: 190, y: -178 },
  { x: 172, y: -160 },
  { x: 12, y: -308 },
  { x: 44, y: -300 },
  { x: 28, y: -280 },
];

/** The time for one step of the runners, who get nowhere, in seconds. */
const STEP_SECONDS = 0.25;

/**
 * "You are watching the animals race. Who runs fastest?" Tap the boy beside the track: he is the "you" of the question,
 * and outruns them all. His popcorn ends the race.
 */
export class LevelKa8_140 extends KaLevel.on(scene) {
  openTouch() {
    const { you, boy, popcorn, dinner, reply, ant, frog, tortoise, snail, excuses } = this;
    const runners = [ant, frog, tortoise, snail];
    const stopRace = this.every(STEP_SECONDS, () => {
      for (const runner of runners) {
        if (runner.picture !== 'stopped') runner.picture = runner.picture === 'step' ? 'stride' : 'step';
      }
    });

    // Whoever is picked forgets the race for a moment.
    for (const [i, runner] of runners.entries())
      this.decoy(runner, () => {
        this.react(runner, 'stopped');
        this.showBriefly(excuses[i]!);
      });

    // A player who touches the word "you" has the idea, so the boy shows who is meant.
    this.touch(you, () => {
      this.react(boy, 'waving');
      this.showBriefly(reply);
    });
    this.touch(boy, (touch) => {
      this.right(touch, 2.6);
      stopRace();
      boy.run('running', moveTo({ x: 130 }, 0.4), 'winning', bob());
      snail.run(wait(0.4), 'beaten');
      // The boy's popcorn stays behind in the air, and comes down on the track.
      for (const eater of [ant, frog, tortoise]) eater.run(wait(0.4), 'beaten', wait(1.1), 'feasting', bob(2, 14));
      for (const [i, place] of LANDED.entries())
        popcorn[i]!.run(show(), wait(0.05 * i), hopTo(place, 0.8, { height: 120 }));
      dinner.run(wait(1.5), show());
    });
  }
}
