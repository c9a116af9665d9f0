import {
  area,
  bob,
  fadeTo,
  hide,
  levelScene,
  meet,
  moveBy,
  type Node,
  picture,
  scaleTo,
  together,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('雪人的纽扣掉了，帮它们扣好', {
  snow: picture('snow', { y: -40 }),
  puddle: picture('puddle', { y: -165, scale: 0 }),
  boy: picture(
    { sad: 'boy', showingOff: 'boyShowingOff', glad: 'boyGlad', hot: 'boyHot' },
    { x: -125, y: 40 },
    {
      muscles: picture('Abdominal_muscles', { y: -78, active: false }),
      roundHole: area({ y: -162, width: 84, height: 84 }),
    },
  ),
  girl: picture(
    { sad: 'girl', tickled: 'girlTickled', glad: 'girlGlad', hot: 'girlHot' },
    { x: 125, y: 40 },
    {
      star: picture('chest_1', { y: -25, active: false }),
      heart: picture('chest_2', { y: -129, active: false }),
    },
  ),
  roundButton: picture('stone_1', { y: -345 }),
  mouse: picture(
    { asleep: 'mouse', freezing: 'mouseFreezing', tuckedIn: 'mouseTuckedIn' },
    { x: 142, y: -366, life: 'breathe' },
  ),
  starButton: picture('stone_2', { x: 178, y: -330 }),
  heap: picture('heap', { x: 158, y: -366 }),
  heartButton: picture('stone_3', { x: -155, y: -345 }),
  melting: picture('melting', { y: 205, active: false }),
});

/**
 * "The snowmen have lost their buttons: put them on." Each button fits the dent of its own shape. On the boy's bare
 * belly, the star and the heart only make him show off his muscles. The star lies under a heap of snow, where a mouse
 * uses it as a blanket: in the end the snowman gives it his hat to sleep in.
 */
export class LevelKa12_67 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      boy,
      muscles,
      roundHole,
      girl,
      star,
      heart,
      roundButton,
      mouse,
      starButton,
      heap,
      heartButton,
      puddle,
      melting,
    } = this;
    const missing = new Set<Node>([roundHole, star, heart]);
    /** Lets `button` be put on at `place`, where `fasten` shows it. */
    const fits = (button: Node, place: Node, fasten: () => void) => {
      let shownOff = false;
      this.clickTarget({
        elementNode: button,
        stopPropagation: true,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        crashResultFun: () => {
          shownOff = button !== roundButton && !meet(button, place) && meet(button, muscles);
          return shownOff || meet(button, place);
        },
        endCallback: (event) => {
          if (shownOff) {
            muscles.active = true;
            this.react(boy, 'showingOff');
            this.moveTargetTo(button);
            return;
          }
          fasten();
          missing.delete(place);
          if (missing.size > 0) return;
          this.right(event, 2.9);
          for (const snowman of [boy, girl]) {
            snowman.picture = 'glad';
            snowman.run(bob(3));
          }
          // Buttoned up like this, they are too warm.
          this.after(1.2, () => {
            boy.picture = 'hot';
            girl.picture = 'hot';
            for (const snowman of [boy, girl])
              snowman.run(together(moveBy({ y: -55 }, 0.5), scaleTo({ x: 1.08, y: 0.72 }, 0.5)));
            puddle.run(scaleTo(1, 0.5));
            melting.active = true;
          });
          mouse.picture = 'tuckedIn';
          mouse.life = 'breathe';
          mouse.run(bob(3));
          if (roundButton.isNotMove) roundButton.run(bob(3));
        },
        wrongCallback: () => button.runIfIdle(wobble()),
      });
    };
    const pin = (button: Node, shown: Node) => () => {
      button.active = false;
      shown.active = true;
    };

    this.clickTarget({
      elementNode: heap,
      endType: 'none',
      startCallback: () => {
        this.offTouchEvent({ elementNode: heap });
        heap.run(together(scaleTo(1.3, 0.25), fadeTo(0, 0.25)), hide());
        mouse.runIfIdle(wobble(2));
      },
    });
    fits(roundButton, roundHole, () => {
      roundButton.isNotMove = true;
      this.moveTargetTo(roundButton, roundHole.placeIn(this.node));
    });
    fits(starButton, star, () => {
      pin(starButton, star)();
      mouse.picture = 'freezing';
      mouse.life = 'shiver';
      mouse.run(bob());
    });
    fits(heartButton, heart, pin(heartButton, heart));
    this.clickError({ elementNode: boy, wrongCallback: () => boy.runIfIdle(wobble(2)) });
    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'tickled') });
  }
}
