import {
  bob,
  hopTo,
  isTap,
  levelScene,
  meetAlone,
  moveTo,
  offer,
  picture,
  type ScenePicture,
  scaleTo,
  squash,
  together,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('她要吃最大串的糖葫芦，怎么办？', {
  market: picture('market', { y: -40 }),
  friend: picture(
    { smiling: 'girl_2', snowy: 'girl_1', amazed: 'girl_3', nibbling: 'friendNibbling', hooked: 'friendHooked' },
    { x: -160, y: -60, life: 'breathe' },
  ),
  gourmet: picture(
    { waiting: 'girl_4', startled: 'gourmetStartled', happy: 'gourmetHappy' },
    { x: 126, y: -60, life: 'breathe' },
  ),
  giant: picture({ whole: 'giant', burst: 'giantBurst' }, { x: -28, y: -140, life: 'sway', anchorY: 0 }),
  snowball: picture({ small: 'shit', huge: 'hugeSnowball' }, { x: -190, y: -350 }),
  shortSticks: [
    picture('sweets_1', { x: -70, y: -340 }),
    picture('sweets_2', { x: 50, y: -340 }),
    picture('sweets_3', { x: 170, y: -340 }),
  ],
  longerStick: picture('sweets_4', { x: 50, y: -310, active: false }),
  longestStick: picture('sweets_5', { x: 50, y: -260, active: false }),
  wish: picture(
    {
      none: null,
      tooSmall: 'tooSmall',
      longer: 'longer',
      thatOne: 'thatOne',
      halfWay: 'halfWay',
      rubber: 'rubber',
      caught: 'caught',
    },
    { x: 90, y: 160 },
  ),
});

/** Where the snowball lies in the end, three times as large, and where her friend stands on it. */
const STEP_UP = { ball: { x: -122, y: -72 }, friend: { x: -137, y: 196 } };

const ROLLED_AWAY = { x: -60, y: -350 };

/**
 * "She wants the largest stick of candied haws. What now?" Put the three short sticks together, and give her the long
 * one. The giant stick is a balloon, and bursts at the first bite. Her friend climbs onto the snowball for the topmost
 * haw. She says whether a drop brought her nearer to her wish.
 */
export class LevelKa12_96 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, gourmet, giant, snowball, shortSticks, longerStick, longestStick, wish } = this;
    const join = (one: ScenePicture, other: ScenePicture, both: ScenePicture) => {
      if (one === other || !one.active || !other.active || !meetAlone(one, other)) return false;
      one.active = false;
      other.active = false;
      both.active = true;
      both.run(squash());
      gourmet.run(bob());
      return true;
    };
    const ask = () => {
      if (longestStick.active) this.react(wish, 'thatOne');
      else this.react(wish, longerStick.active ? 'longer' : 'tooSmall');
    };

    this.clickTarget({
      elementNode: giant,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (giant.picture === 'burst') return;
        if (isTap(event)) {
          this.wrong(event, 'click');
          return offer(giant);
        }
        if (!meetAlone(giant, gourmet)) {
          this.moveTargetTo(giant);
          return;
        }
        giant.isNotMove = true;
        giant.picture = 'burst';
        this.wrong(event, 'click');
        this.react(gourmet, 'startled', 2.4);
        this.react(friend, 'amazed', 2.4);
        this.react(wish, 'rubber', 2.4);
        this.after(1, () => {
          giant.active = false;
        });
      },
    });
    for (const stick of shortSticks)
      this.clickTarget({
        elementNode: stick,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        wrongCallback: ask,
        crashResultFun: () =>
          shortSticks.some((other) => join(stick, other, longerStick)) || join(stick, longerStick, longestStick),
        endCallback: ask,
      });
    this.clickTarget({
      elementNode: longerStick,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      wrongCallback: ask,
      crashResultFun: () =>
        shortSticks.some((stick) => join(longerStick, stick, longestStick)) || meetAlone(longerStick, gourmet),
      endCallback: () => {
        if (!longerStick.active) return ask();
        this.moveTargetTo(longerStick);
        this.react(wish, 'halfWay');
        gourmet.runIfIdle(bob());
      },
    });
    this.clickTarget({
      elementNode: longestStick,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(longestStick, gourmet),
      wrongCallback: ask,
      endCallback: () => {
        this.right(gourmet, 3);
        giant.active = false;
        longestStick.active = false;
        friend.picture = 'amazed';
        gourmet.picture = 'happy';
        snowball.active = true;
        snowball.picture = 'huge';
        snowball.scale = 1 / 3;
        friend.z = 1;
        gourmet.z = 2;
        snowball.run(wait(0.4), together(moveTo(STEP_UP.ball, 0.5), scaleTo(1, 0.5)));
        friend.run(wait(0.4), hopTo(STEP_UP.friend, 0.6, { height: 120 }), () => {
          friend.picture = 'nibbling';
        });
        // The ball rolls away, and he hangs on her rod.
        this.after(1.7, () => {
          snowball.run(together(moveTo(ROLLED_AWAY, 0.4), scaleTo(0.5, 0.4)));
          friend.picture = 'hooked';
          friend.life = 'sway';
          wish.position = { x: 128, y: 150 };
          wish.picture = 'caught';
        });
      },
    });
    this.clickTarget({
      elementNode: snowball,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(snowball, friend),
      endCallback: () => {
        snowball.active = false;
        friend.picture = 'snowy';
      },
    });
  }
}
