import {
  AdUtils,
  EarlySorn17Level,
  hopTo,
  levelScene,
  moveTo,
  picture,
  ShareUtil,
  scaleTo,
  show,
  squash,
  type Touch,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('点击下面的按钮，直接过关', {
  shop: picture('shop', { y: -40 }),
  fox: picture(
    { selling: 'foxSelling', gloating: 'foxGloating', nervous: 'foxNervous', caught: 'foxCaught' },
    { x: -92, y: 95, life: 'breathe' },
  ),
  stall: picture('stall', { y: -235 }),
  says: picture(
    {
      welcome: 'welcome',
      shareMore: 'shareMore',
      watchMore: 'watchMore',
      handsOff: 'handsOff',
      ruined: 'ruined',
      lastOne: 'lastOne',
    },
    { x: 135, y: 215, life: 'float' },
  ),
  share: picture('share', { y: -150, life: 'breathe' }),
  next: picture('next', { y: -320 }),
  video: picture('video', { y: -320 }),
  lastAdvert: picture('lastAdvert', { x: -20, y: 0, scale: 0.3, active: false }),
});

/** Half the height of the video button, and how much it falls for each unit to the right, since it hangs askew. */
const VIDEO = { half: 56, slope: 0.123 };

/**
 * "Tap the button below to pass at once." Drag the video button aside: it is only taped over the real one, whose
 * corners can be tapped too.
 */
export class LevelSorn17_101 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { fox, says, share, next, video, lastAdvert } = this;
    const fobOff = (excuse: 'shareMore' | 'watchMore') => {
      this.react(fox, 'gloating', 2.5);
      this.react(says, excuse, 2.5);
    };

    says.z = 1;
    const pass = (touch: Touch) => {
      this.right(touch, 2.8);
      fox.picture = 'caught';
      says.picture = 'ruined';
      video.run(together(moveTo({ x: 0, y: -150 }, 0.3), turnTo(-5, 0.3)));
      next.run(scaleTo(1.2, 0.3));
      // He has surrendered, but for one very last advert.
      lastAdvert.run(
        wait(1.2),
        show(),
        together(hopTo({ x: 95, y: -358 }, 0.4, { height: 60 }), scaleTo(1, 0.4), turnTo(-9, 0.4)),
        squash(),
        () => {
          says.picture = 'lastOne';
        },
      );
    };
    this.drag(video, {
      within: 'middle',
      miss: 'stay',
      moved: () => {
        fox.picture = 'nervous';
        says.picture = 'handsOff';
      },
      tap: (touch) => {
        const beside = Math.abs(touch.y - video.y + VIDEO.slope * (touch.x - video.x)) > VIDEO.half;
        if (beside && touch.over(next)) return pass(touch);
        AdUtils.instance.showVideoLevelTips(() => {});
        fobOff('watchMore');
      },
    });
    this.touch(share, { silent: true }, () => {
      ShareUtil.share('default', this.levelIndex);
      fobOff('shareMore');
    });
    this.touch(next, pass);
  }
}
