import { area, fadeTo, hide, levelScene, meetAlone, moveTo, offerLevelWife, picture, stir, WriteLevel } from '#kit';

const scene = levelScene('她说自己是仙女，怎么证明？', {
  hills: picture('hills', { y: -40 }),
  fairy: picture(
    { dressedUp: 'girl1', puzzled: 'fairyShrugging', smiling: 'girl2', cheering: 'girl3' },
    { y: -200 },
    {
      waist: area({ y: -20, width: 130, height: 220 }),
      head: area({ y: 75, width: 150, height: 130 }),
      feet: area({ y: -165, width: 110, height: 50 }),
    },
  ),
  coat: picture('clothes', { y: -232, springy: false }),
  clouds: [picture('cloud1', { x: -100, y: 52, life: 'float' }), picture('cloud2', { x: 100, y: 52, life: 'float' })],
  onTheClouds: area({ y: 170, width: 360, height: 230 }),
  wands: [picture('stick1', { x: -175, y: -340 }), picture('stick2', { x: 175, y: -340 })],
  rabbit: picture('rabbit', { x: 165, y: -170, active: false }),
  heavy: picture('heavy', { x: 150, y: -65, active: false }),
  conjuring: picture('conjuring', { x: 150, y: -65, active: false }),
});

/**
 * "She says that she is a fairy: how can she prove it?" Take her coat off, and her ribbon unfolds. Then lift her onto the
 * clouds. The wands only conjure up a rabbit.
 */
export class LevelSorn5_139 extends WriteLevel.on(scene) {
  openTouch() {
    const { fairy, waist, head, feet, coat, clouds, onTheClouds, wands, rabbit, heavy, conjuring } = this;
    let unfolded = false;
    for (const cloud of clouds) {
      this.clickError({ elementNode: cloud });
      stir(cloud);
    }
    for (const wand of wands) {
      this.clickTarget({
        elementNode: wand,
        limitedRange: 'default',
        wrongCallback: () => {
          for (const part of [rabbit, conjuring]) this.showBriefly(part);
          if (!unfolded) this.react(fairy, 'puzzled');
        },
      });
    }
    this.clickTarget({
      elementNode: fairy,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.showBriefly(heavy),
    });
    this.pressAtTheSameTime({
      elementArr: [head, feet],
      winCallback: () => offerLevelWife(this, 'LevelCase6_ClickHeadAndFeetOfBeauty'),
    });
    const letFly = () => {
      this.offTouchEvent({ elementNode: fairy });
      this.clickTarget({
        elementNode: fairy,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meetAlone(onTheClouds, waist),
        endCallback: () => {
          this.right(fairy);
          fairy.picture = 'cheering';
          fairy.run(moveTo(onTheClouds, 0.2));
          rabbit.active = true;
        },
      });
    };
    this.clickTarget({
      elementNode: coat,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(coat, waist),
      endCallback: () => {
        unfolded = true;
        coat.run(fadeTo(0, 0.1), hide());
        fairy.picture = 'smiling';
        fairy.flip(['smiling', 'cheering', 'smiling'], { seconds: 1 });
        letFly();
      },
    });
  }
}
