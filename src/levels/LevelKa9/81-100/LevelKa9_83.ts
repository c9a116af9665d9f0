import { area, bob, hopTo, KaLevel, levelScene, meet, picture, pulse, type Touch } from '#kit';

const scene = levelScene('带丑小鸭去个能火的地方', {
  pond: picture('bg', { y: -40 }),
  tree: picture('tree', { x: 138, y: 160, life: 'sway' }),
  spotlight: picture('spotlight', { x: -125, y: 88, active: false }),
  stage: picture('stage', { x: -125, y: -65 }),
  audience: picture(
    { bored: 'ducksBored', dizzy: 'ducksDizzy', adoring: 'ducksAdoring' },
    { x: 112, y: -72, life: 'float' },
  ),
  flames: picture('flames', { x: 132, y: -280, life: 'flicker' }),
  fire: picture('fire', { x: 132, y: -315 }, { heat: area({ width: 170, height: 200 }) }),
  duckling: picture(
    { ugly: 'duck_1', startled: 'duckStartled', singing: 'duckSinging', famous: 'duck_2' },
    { x: -145, y: -330, life: 'breathe' },
    { feathers: area({ width: 110, height: 130 }) },
  ),
  squawk: picture('squawk', { x: -60, y: -195, active: false }),
  confetti: picture('confetti', { y: 225, active: false, life: 'float' }),
});

/** Where the famous duckling stands behind the microphone. */
const ON_STAGE = { x: -150, y: -25 };

/**
 * "Take the ugly duckling where it will be a hot star." Drag it to the campfire, not to the microphone: in Chinese, to
 * become famous is to "catch fire".
 */
export class LevelKa9_83 extends KaLevel.on(scene) {
  openTouch() {
    const { spotlight, stage, audience, flames, fire, heat, duckling, feathers, squawk, confetti } = this;
    const singOutOfTune = () => {
      this.react(duckling, 'singing', 2);
      this.showBriefly(squawk, 2);
      this.react(audience, 'dizzy', 2);
    };
    const becomeStar = (touch: Touch) => {
      duckling.picture = 'famous';
      flames.run(pulse(1, 1.3));
      duckling.run(hopTo(ON_STAGE, 0.5, { height: 120 }), () => {
        spotlight.active = true;
        confetti.active = true;
        audience.picture = 'adoring';
        audience.run(bob(3));
      });
      this.right(touch, 1.5);
    };

    this.decoy(fire, () => {
      flames.run(pulse(1, 1.3));
      this.react(duckling, 'startled', 0.6);
    });
    this.drag(duckling, {
      moved: (touch) => {
        if (meet(feathers, heat)) becomeStar(touch);
      },
      missed: () => meet(feathers, stage) && singOutOfTune(),
    });
  }
}
