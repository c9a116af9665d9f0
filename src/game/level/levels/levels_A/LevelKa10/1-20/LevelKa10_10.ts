import { area, KaLevel, levelScene, mask, moveBy, picture, snapshot } from '#kit';

/** How far the pig falls, and the seconds that it takes. */
const FALL = { way: 400, seconds: 2 };
/** The y above which the pig can be caught: here its feet reach the pit. */
const LAST_CATCH_Y = -80;
/** The scale to which a touch shrinks the pit. */
const SHRUNK = 0.8;

const scene = levelScene('开始以后，别让小猪掉进坑里', {
  yard: picture('yard', { y: -40 }),
  rope: picture({ taut: 'line', snapped: 'lineSnapped' }, { y: 62, springy: false }),
  pit: area(
    { y: -205, width: 330, height: 165 },
    {
      pitBack: picture('hold_1'),
      pitFront: picture('hold_2'),
    },
  ),
  hand: picture('hand', { active: false }),
  aboveGround: mask(
    { width: 510, height: 1200, y: 385, anchorY: 0.5 },
    {
      pig: picture(
        { balancing: 'role', falling: 'pigFalling', muddy: 'pigMuddy', saved: 'pigSaved' },
        { y: -215, life: 'sway' },
      ),
    },
  ),
  startButton: picture('button', { y: -375 }),
});

/** "Once it starts, don't let the pig fall into the pit." Catch the pig with your finger as it falls. */
export class LevelKa10_10 extends KaLevel.on(scene) {
  openTouch() {
    const { rope, pit, hand, pig, startButton } = this;
    const climbBack = snapshot(pig, rope);
    const pigPlace = () => pig.placeIn(this.node);
    let falling = false;
    this.touch(pit, () => {
      pit.scale = pit.scaleX === 1 ? SHRUNK : 1;
    });
    this.touch(startButton, { when: () => !falling }, () => {
      falling = true;
      rope.picture = 'snapped';
      pig.picture = 'falling';
      pig.run(moveBy({ y: -FALL.way }, FALL.seconds), () => {
        falling = false;
        climbBack();
        this.wrong(pigPlace());
        this.react(pig, 'muddy');
      });
    });
    this.touch(pig, { when: () => falling && pigPlace().y > LAST_CATCH_Y, afterWin: false }, (touch) => {
      pig.stopRuns();
      this.right(touch, 2);
      pig.picture = 'saved';
      hand.position = { x: -70, y: pigPlace().y - 115 };
      hand.active = true;
    });
  }
}
