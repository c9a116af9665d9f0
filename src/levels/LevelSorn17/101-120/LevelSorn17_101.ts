import {
  AdUtils,
  distance,
  EarlySorn17Level,
  hopTo,
  inOutline,
  levelScene,
  moveTo,
  picture,
  ShareUtil,
  scaleTo,
  show,
  squash,
  together,
  turnTo,
  wait,
} from '#kit';

/** The video button, which hangs askew. */
const VIDEO = [
  [-166, 80],
  [181, 37],
  [166, -80],
  [-181, -37],
] as const;

/** From so many units aside, the video button no longer covers what shows of the real one. */
const ASIDE = 30;

const scene = levelScene('点击下面的按钮，直接过关', {
  shop: picture('shop', { y: -40 }),
  fox: picture(
    { selling: 'foxSelling', gloating: 'foxGloating', nervous: 'foxNervous', caught: 'foxCaught' },
    { x: -92, y: 95, life: 'breathe' },
  ),
  stall: picture('stall', { y: -235 }),
  share: picture('share', { y: -150, life: 'breathe' }),
  next: picture('next', { y: -320 }),
  video: picture('video', { y: -320, outline: VIDEO }),
  says: picture(
    {
      welcome: 'welcome',
      shareMore: 'shareMore',
      watchMore: 'watchMore',
      shadow: 'shadow',
      handsOff: 'handsOff',
      ruined: 'ruined',
      lastOne: 'lastOne',
    },
    { x: 135, y: 215, life: 'float' },
  ),
  lastAdvert: picture('lastAdvert', { x: -20, y: 0, scale: 0.3, active: false }),
});

/** "Tap the button below to pass at once." Drag the video button aside: it is only taped over the real one. */
export class LevelSorn17_101 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { fox, says, share, next, video, lastAdvert } = this;
    const fobOff = (excuse: 'shareMore' | 'watchMore') => {
      this.react(fox, 'gloating', 2.5);
      this.react(says, excuse, 2.5);
    };

    this.touch(fox, { silent: true }, () => this.react(fox, 'gloating', 1));
    this.drag(video, {
      within: 'middle',
      miss: 'stay',
      moved: () => {
        video.exact = distance(video, video.startPos) >= ASIDE;
        fox.picture = 'nervous';
        says.picture = 'handsOff';
      },
      tap: (touch) => {
        // The green corners behind it are nobody's business.
        if (!inOutline(video, touch)) {
          this.react(fox, 'nervous');
          this.react(says, 'shadow');
          return;
        }
        AdUtils.instance.showVideoLevelTips(() => {});
        fobOff('watchMore');
      },
    });
    this.touch(share, { silent: true }, () => {
      ShareUtil.share('default', this.levelIndex);
      fobOff('shareMore');
    });
    this.touch(next, (touch) => {
      this.right(touch, 2.8);
      fox.picture = 'caught';
      video.run(together(moveTo({ x: 0, y: -150 }, 0.3), turnTo(-5, 0.3)));
      next.run(moveTo({ x: 0, y: -340 }, 0.3));
      // He has surrendered, but for one very last advert.
      says.run('ruined', wait(1.7), 'lastOne');
      lastAdvert.run(
        wait(1.2),
        show(),
        together(hopTo({ x: 125, y: -230 }, 0.4, { height: 60 }), scaleTo(1, 0.4), turnTo(-9, 0.4)),
        squash(),
      );
    });
  }
}
