import { levelScene, picture, SornLevel, stir } from '#kit';

const scene = levelScene('小花想晒太阳，帮帮它', {
  room: picture('room', { y: -40 }),
  windowSpr: picture('windowSpr', { x: 0, y: 170 }),
  curtain: picture({ shut: 'curtain1', open: 'curtain2' }, { y: 160 }),
  light: picture('light', { y: -90, active: false, life: 'flicker' }),
  flower: picture(
    { wilting: 'flower', hoping: 'flowerHoping', basking: 'flowerBasking' },
    { y: -425, anchorY: 0, life: 'sway' },
  ),
  lamp: picture({ off: 'lamp', on: 'lampOn' }, { x: -168, y: -215 }),
  drawing: picture('drawing', { x: 170, y: -335, rotation: 8, life: 'breathe' }),
  gloom: picture('gloom', { y: -40 }),
  remark: picture({ none: null, lamp: 'notLamp', drawing: 'notDrawing', rooted: 'rooted' }, { y: -50 }),
  knock: picture('knock', { y: 190, active: false }),
});

/** The units that a finger must travel, in any direction, to draw the curtain. */
const SWIPE = 90;

/** "The flower wants some sun. Help it." Swipe the curtain open: neither a lamp nor a painted sun will do. */
export class LevelSorn17_166 extends SornLevel.on(scene) {
  openTouch() {
    const { curtain, light, flower, lamp, drawing, gloom, remark, knock } = this;
    const say = (words: typeof remark.picture) => this.react(remark, words);
    /** For a moment the flower takes it for the sun. */
    const fool = (words: typeof remark.picture) => {
      this.react(flower, 'hoping', 0.9);
      this.after(0.9, () => say(words));
    };

    this.touch(lamp, { on: 'lift', silent: true }, () => {
      this.react(lamp, 'on', 2);
      fool('lamp');
    });
    this.touch(flower, { on: 'lift', silent: true }, () => say('rooted'));
    this.drag(drawing, { tap: () => fool('drawing'), miss: 'home', missed: () => fool('drawing') });

    stir(curtain, 24);
    this.decoy(curtain, 'tap', () => this.showBriefly(knock));
    this.swipe(curtain, 'any', SWIPE, () => {
      curtain.picture = 'open';
      flower.picture = 'basking';
      light.active = true;
      gloom.active = false;
      this.right(light);
    });
  }
}
