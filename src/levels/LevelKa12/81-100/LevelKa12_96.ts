/*
 * Runs a drag puzzle in which sticks are merged pairwise until one is long enough to hand over.
 * The scene holds each stick from the start, and progress lives solely in their active flags: join
 * switches two off and one on, and ask reads the flags to choose the girl's reply. The drop tests
 * call join themselves, so testing a drop also performs the merge. Handing over the longest stick
 * wins and starts the closing scene, while the balloon and the snowball are side jokes.
 */
import {
  bob,
  hide,
  levelScene,
  meetAlone,
  moveTo,
  picture,
  type ScenePicture,
  scaleTo,
  set,
  squash,
  together,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('她要吃最大的那串糖葫芦，怎么办？', {
  market: picture('market', { y: -40 }),
  friend: picture({ smiling: 'girl_2', snowy: 'girl_1', amazed: 'girl_3' }, { x: -160, y: -60, life: 'breathe' }),
  gourmet: picture(
    { waiting: 'girl_4', startled: 'gourmetStartled', happy: 'gourmetHappy' },
    { x: 126, y: -60, life: 'breathe' },
  ),
  giant: picture({ whole: 'giant', burst: 'giantBurst' }, { x: -28, y: -140, life: 'sway', anchorY: 0 }),
  snowball: picture({ ball: 'shit', snowman: 'snowman', melted: 'snowmanMelted' }, { x: 175, y: -350 }),
  shortSticks: [
    picture('sweets_1', { x: -170, y: -340 }),
    picture('sweets_2', { x: -65, y: -340 }),
    picture('sweets_3', { x: 40, y: -340 }),
  ],
  longerStick: picture('sweets_4', { x: -65, y: -310, active: false }),
  longestStick: picture('sweets_5', { x: -65, y: -260, active: false }),
  wish: picture(
    {
      none: null,
      tooSmall: 'tooSmall',
      longer: 'longer',
      thatOne: 'thatOne',
      halfWay: 'halfWay',
      rubber: 'rubber',
    },
    { x: 90, y: 160 },
  ),
});

/** Where the snowball stops rolling. */
const ROLLED = { x: -50, y: -305 };

/**
 * "She wants the largest stick of candied haws. What now?" Put the three short sticks together, and give her the long
 * one. She says whether a drop brought her nearer to her wish. The giant stick is a balloon, and bursts at the first
 * bite. In the end even the snowball wants one, and melts with longing.
 */
export class LevelKa12_96 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, gourmet, giant, snowball, shortSticks, longerStick, longestStick, wish } = this;
    // Returns false without changing anything if the two are the same stick, if either is already
    // used up, or if they don't touch. Callers can therefore try it on every candidate.
    const join = (one: ScenePicture, other: ScenePicture, both: ScenePicture) => {
      if (one === other || !one.active || !other.active || !meetAlone(one, other)) return false;
      one.active = false;
      other.active = false;
      both.active = true;
      // Only x is taken over. Two short sticks joined at x 40 give the longer one at x 40, still
      // at its scene height of -310.
      both.x = other.x;
      // The longest glides to its own place, clear of the girl.
      if (both === longerStick) both.startPos = both.position;
      both.run(moveTo(both.startPos, 0.25), squash());
      gourmet.run(bob());
      return true;
    };
    const ask = () => {
      if (longestStick.active) this.react(wish, 'thatOne');
      else this.react(wish, longerStick.active ? 'longer' : 'tooSmall');
    };

    this.clickCallBack({ elementNode: gourmet, endCallback: ask });
    this.clickCallBack({ elementNode: friend, endCallback: () => this.react(friend, 'amazed', 1) });
    this.clickTarget({
      elementNode: giant,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      // This callback tests the drop itself, since a miss has to be handled here too.
      endCallback: () => {
        if (!meetAlone(giant, gourmet)) return this.moveTargetTo(giant);
        // The burst picture stays for a second before it hides, and must not be dragged meanwhile.
        giant.ignoresTouches = true;
        giant.run('burst', wait(1), hide());
        this.react(gourmet, 'startled', 2.4);
        this.react(friend, 'amazed', 2.4);
        this.react(wish, 'rubber', 2.4);
      },
    });
    for (const stick of shortSticks)
      this.clickTarget({
        elementNode: stick,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        wrongCallback: ask,
        // The first successful join ends the search. With 2 haws each, short on short makes 4, and
        // the last short one on that makes 6.
        crashResultFun: () =>
          shortSticks.some((other) => join(stick, other, longerStick)) || join(stick, longerStick, longestStick),
        endCallback: ask,
      });
    this.clickTarget({
      elementNode: longerStick,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      // The same last merge, with the longer stick as the one being dragged.
      crashResultFun: () => shortSticks.some((stick) => join(longerStick, stick, longestStick)),
      wrongCallback: () => (meetAlone(longerStick, gourmet) ? this.react(wish, 'halfWay') : ask()),
      endCallback: ask,
    });
    this.clickTarget({
      elementNode: longestStick,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(longestStick, gourmet),
      wrongCallback: ask,
      endCallback: () => {
        this.right(gourmet, 2.6);
        // The tip of the long stick pricks the balloon.
        giant.run('burst', wait(0.5), hide());
        // Her happy picture already holds a stick of six, so this one has to go.
        longestStick.active = false;
        gourmet.run('happy');
        friend.run('amazed');
        // It may have been switched off by hitting the friend earlier.
        snowball.active = true;
        // The ball grows to 1.8 as it rolls, and the scale goes back to 1 before the snowman
        // picture, which is drawn at its full size.
        snowball.run(wait(0.4), together(moveTo(ROLLED, 0.6), scaleTo(1.8, 0.6)), set({ scale: 1 }), 'snowman', bob());
        snowball.run(wait(1.9), 'melted');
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
