import { choices, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('她觉得自己美极了，你怎么看？', {
  bedroom: picture('bedroom', { y: 60 }),
  light: picture('light', { x: 100, y: 40 }),
  lady: picture({ smug: 'girl', cross: 'girlCross' }, { x: 60, y: -249, anchorY: 0, life: 'breathe' }),
  dark: picture('black', { y: 60, active: false }, { eyes: picture('eyes', { x: 60, y: -92, life: 'breathe' }) }),
  bulb: picture({ on: 'bulb1', off: 'bulb2' }, { x: 100, y: 240 }),
  lamp: picture('lamp', { x: 100, y: 314 }),
  remark: picture(
    {
      invitation: 'invitation',
      flattery: 'flattery',
      insult: 'insult',
      evasion: 'evasion',
      politeness: 'politeness',
      inTheDark: 'inTheDark',
    },
    { x: -135, y: 175 },
  ),
  answers: choices('好美', '真丑', '不知道', '端庄'),
});

/** What she makes of each answer, in the order of the buttons. */
const RETORTS = ['flattery', 'insult', 'evasion', 'politeness'] as const;

/** "She thinks she is gorgeous. How do you see it?" Tap the bulb: no answer pleases her, so see it with the light off. */
export class LevelSorn17_287 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, dark, bulb, remark, answers } = this;
    for (const [i, retort] of RETORTS.entries()) {
      this.decoy(answers[i]!, () => {
        this.react(lady, 'cross');
        this.react(remark, retort);
      });
    }
    this.touch(bulb, (touch) => {
      this.right(touch);
      dark.active = true;
      bulb.picture = 'off';
      remark.picture = 'inTheDark';
    });
  }
}
