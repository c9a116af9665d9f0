import { area, fadeTo, layer, levelScene, meet, picture, WriteLevel } from '#kit';

const scene = levelScene('给女孩换上她喜欢的衣服', {
  world: layer({
    beach: picture('beach', { y: -80 }),
    girl: picture('girl', { y: 100 }),
    coat: picture('clothes1', { y: 100 }),
    dress: picture({ lying: 'clothes2_1', worn: 'clothes2_2' }, { x: -95, y: -345 }),
    stoneGrip: area({ y: -310, width: 300, height: 300 }, { stone: picture('stone') }),
    fire: picture('fire', { y: -150 }),
  }),
});

/** Where the worn dress sits, in units from the middle of the girl. */
const DRESS_OFFSET = { x: -15.97, y: 12.214 };
/** Options for a thing that can be dragged anywhere, without sliding the world along. */
const loose = { stopPropagation: true, limitedRange: 'default' } as const;

/**
 * "Dress the girl in the clothes she likes." Move the stone with two fingers, then drag the dress from under it to her:
 * the stone says that one finger won't move it. The fire, off the screen to the left, only takes her coat off.
 */
export class LevelSorn5_140 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, girl, coat, dress, stoneGrip, fire } = this;
    const takeCoatOff = () => {
      coat.active = false;
      fire.run(fadeTo(0, 0.1));
    };
    const putDressOn = () => {
      coat.active = false;
      dress.picture = 'worn';
      dress.position = { x: girl.x + DRESS_OFFSET.x, y: girl.y + DRESS_OFFSET.y };
      this.right(girl);
    };

    this.add_outside_the_window_left(fire);
    this.clickMainLayer(world);
    this.clickTarget({ elementNode: girl, stopPropagation: true, endType: 'error' });
    this.clickTarget({ elementNode: stoneGrip, ...loose, twoFinger: true, endType: 'error' });
    this.clickTarget({
      elementNode: fire,
      ...loose,
      endType: 'crashCallback',
      crashResultFun: () => meet(coat, fire),
      endCallback: takeCoatOff,
    });
    this.clickTarget({
      elementNode: dress,
      ...loose,
      endType: 'crashCallback',
      crashResultFun: () => meet(dress, girl),
      endCallback: putDressOn,
    });
  }
}
