import { area, fadeTo, layer, levelScene, meet, picture, WriteLevel } from '#kit';

const scene = levelScene('给女孩换上她喜欢的衣服', {
  mainLayer: layer({
    beach: picture('beach', { y: -80 }),
    girl: picture('girl', { y: 100 }),
    clothes1: picture('clothes1', { y: 100 }),
    clothes2: picture(['clothes2_1', 'clothes2_2'], { x: -95, y: -345 }),
    stoneCheckNode: area({ y: -310, width: 300, height: 300 }, { stone: picture('stone') }),
    fire: picture('fire', { y: -150 }),
  }),
});

/** It lies under a stone that takes two fingers. The fire off the screen only makes her take her coat off. */
export class LevelSorn5_140 extends WriteLevel.on(scene) {
  openTouch() {
    const { mainLayer, clothes1, girl, stoneCheckNode, clothes2, fire } = this;
    const stopPropagation = true;
    const limitedRange = 'default';
    this.add_outside_the_window_left(fire);
    this.clickMainLayer(mainLayer);
    this.clickTarget({ elementNode: girl, stopPropagation, endType: 'error' });
    this.clickTarget({
      elementNode: stoneCheckNode,
      stopPropagation,
      limitedRange,
      twoFinger: true,
      endType: 'error',
    });
    this.clickTarget({
      elementNode: fire,
      stopPropagation,
      limitedRange,
      endType: 'crashCallback',
      crashResultFun: () => meet(clothes1, fire),
      endCallback: () => {
        clothes1.active = false;
        fire.run(fadeTo(0, 0.1));
      },
    });
    this.clickTarget({
      elementNode: clothes2,
      stopPropagation,
      limitedRange,
      endType: 'crashCallback',
      crashResultFun: () => meet(clothes2, girl),
      endCallback: () => {
        clothes1.active = false;
        clothes2.picture = 'clothes2_2';
        clothes2.position = { x: girl.x - 15.97, y: girl.y + 12.214 };
        this.right(girl);
      },
    });
  }
}
