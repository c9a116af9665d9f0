import { area, KaLevel, lengthOf, levelScene, picture, turnTo, wobble } from '#kit';

const scene = levelScene('一头大一头小，怎样让木筏平衡？', {
  sea: picture('bg', { y: -40 }),
  raft: picture(
    'boat',
    { y: -205, rotation: -12 },
    {
      bigPig: picture(
        { scared: 'pig_1', wailing: 'pigWailing', inLove: 'pigInLove' },
        { x: -122, y: 10, anchorY: 0, life: 'shiver' },
      ),
      toyPig: picture({ limp: 'pig_2', full: 'toyPigFull' }, { x: 120, y: 10, anchorY: 0, life: 'breathe' }),
    },
  ),
  waves: picture('waves', { y: -295, life: 'float' }),
  remark: picture({ none: null, refusal: 'refusal', praise: 'praise' }, { x: -70, y: 115 }),
  fingerRoom: area({ y: -80, width: 510, height: 620 }),
});

/** The scale at which the toy pig balances the raft. */
const FULL_SCALE = 1.5;
/** A finger that lifts less than this many units from where it came down has tapped. */
const TAP_WAY = 1;

/** "One large, one small: how does the raft come level?" Spread the blow-up pig with two fingers to the real one's size. */
export class LevelKa8_150 extends KaLevel.on(scene) {
  openTouch() {
    const { sea, raft, bigPig, toyPig, remark, fingerRoom } = this;
    const rock = () => {
      this.react(bigPig, 'wailing');
      this.react(remark, 'refusal');
      raft.runIfIdle(wobble(2, 3));
    };
    this.decoy(sea, rock);
    this.pinch(toyPig, {
      where: fingerRoom,
      min: 1,
      max: FULL_SCALE,
      when: (touch) => touch.spread >= 1,
      scaled: (scale) => {
        if (scale === FULL_SCALE) toyPig.picture = 'full';
      },
    });
    this.touch(fingerRoom, 'lift', (touch) => {
      if (lengthOf(touch.way) < TAP_WAY) {
        this.wrong(touch);
        rock();
      }
      if (toyPig.scale < FULL_SCALE) {
        toyPig.runIfIdle(wobble(1, 5));
        return;
      }
      this.right(touch, 2);
      raft.stopRuns();
      raft.run(turnTo(0, 0.5));
      bigPig.picture = 'inLove';
      bigPig.life = 'breathe';
      remark.picture = 'praise';
    });
  }
}
