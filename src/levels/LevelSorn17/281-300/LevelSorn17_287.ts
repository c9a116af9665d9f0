import { bob, choices, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('她觉得自己美极了，你怎么看？', {
  bedroom: picture('bedroom', { y: 60 }),
  light: picture('light', { x: 100, y: 40 }),
  firefly: picture({ proud: 'girl', cross: 'girlCross', flattered: 'girlFlattered' }, { x: 65, y: -45, life: 'float' }),
  dark: picture('black', { y: 60, active: false }),
  glow: picture('glow', { x: 65, y: -45, active: false, life: 'float' }),
  friends: picture('friends', { x: -5, y: 60, active: false, life: 'flicker' }),
  bulb: picture({ on: 'bulb1', off: 'bulb2', redundant: 'bulbCrying' }, { x: 100, y: 240 }),
  lamp: picture('lamp', { x: 100, y: 314 }),
  remark: picture(
    {
      asking: 'asking',
      invitation: 'invitation',
      flattery: 'flattery',
      rudeness: 'rudeness',
      evasion: 'evasion',
      politeness: 'politeness',
      tooBright: 'tooBright',
      inTheDark: 'inTheDark',
    },
    { x: -135, y: 175 },
  ),
  laidOff: picture('laidOff', { x: -75, y: 305, active: false }),
  answers: choices('好美', '真丑', '不知道', '端庄'),
});

/** What she makes of each answer, in the order of the buttons. */
const RETORTS = ['flattery', 'rudeness', 'evasion', 'politeness'] as const;

/**
 * "She thinks she is gorgeous. How do you see it?" With the light off: tap the bulb. She is a firefly, and by lamplight
 * nobody sees her shine.
 */
export class LevelSorn17_287 extends SornLevel.on(scene) {
  openTouch() {
    const { firefly, dark, glow, friends, bulb, lamp, remark, laidOff, answers } = this;
    for (const [i, retort] of RETORTS.entries()) {
      this.decoy(answers[i]!, () => {
        this.react(firefly, retort === 'flattery' ? 'flattered' : 'cross');
        // From now on she says what she is proud of.
        remark.picture = 'invitation';
        this.react(remark, retort);
      });
    }
    this.touch(firefly, { silent: true }, () => this.react(firefly, 'flattered'));
    this.touch([bulb, lamp], 'move', () => this.react(remark, 'tooBright'));
    this.touch([bulb, lamp], (touch) => {
      this.right(touch, 2);
      for (const thing of [dark, glow, friends]) thing.active = true;
      glow.run(bob(2, 20));
      remark.picture = 'inTheDark';
      bulb.run('off', wait(0.9), 'redundant', wobble(2, 6));
      laidOff.run(wait(0.9), show());
    });
  }
}
