import { distance, hopTo, levelScene, moveTo, picture, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('他的硬币滚到哪儿去了？', {
  street: picture('street', { y: -40 }),
  neighbour: picture(
    { still: 'people_1', sneezing: 'statueSneezing', giggling: 'statueGiggling' },
    { x: 166, y: -130 },
  ),
  money: picture('money', { x: 25, y: -350, active: false, life: 'breathe' }),
  statue: picture({ still: 'people_2', winking: 'statueWinking', caught: 'statueCaught' }, { x: 25, y: -140 }),
  confession: picture('kaca', { x: -45, y: 180, active: false }),
  boy: picture({ searching: 'boy', happy: 'boyHappy', robbed: 'boyRobbed' }, { x: -165, y: -195, life: 'breathe' }),
  drain: picture({ shut: 'drain', open: 'drainOpen' }, { x: -150, y: -402 }),
  onlyMe: picture('onlyMe', { x: -125, y: -250, active: false }),
  photo: picture('picture', { x: -165, y: 75, active: false }),
});

/** How far either statue must be pushed, in units. */
const ASIDE = 10;
/** Where the living statue holds the coin, once he has snatched it back. */
const IN_FIST = { x: 25, y: -60 };
/** The height above which a tap is for the statue and not for the pedestal that hides the coin. */
const PEDESTAL_TOP = -270;

/**
 * "Where has his coin rolled?" Push the living statues apart, either of them in any direction: the left one stands on
 * it. A tap on its pedestal does it too, and so does a second tap on the man, who only winks at the first. The coin
 * rolled past the drain, in which lives a mouse. Whoever turns the man's pockets out with quick taps only finds a
 * photograph.
 */
export class LevelKa12_56 extends WriteLevel.on(scene) {
  openTouch() {
    const { money, neighbour, statue, confession, boy, drain, onlyMe, photo } = this;
    this.tapMoreTarget({
      elementNode: boy,
      progressCallback: () => boy.runIfIdle(wobble(1, 3)),
      endCallback: () => {
        photo.active = true;
      },
    });
    this.clickTarget({
      elementNode: drain,
      singlePoint: true,
      wrongCallback: () => {
        this.react(drain, 'open', 2.2);
        this.showBriefly(onlyMe, 2.2);
      },
    });
    let winked = false;
    const stepAside = () => {
      statue.picture = 'caught';
      neighbour.picture = 'giggling';
      statue.run(moveTo({ x: statue.startPos.x - 75, y: statue.startPos.y }, 0.6));
      neighbour.run(moveTo(neighbour.startPos, 0.2));
      // The boy has it, almost.
      money.run(wait(0.3), hopTo({ x: 84 }, 0.5, { height: 40 }), wait(0.3), () => {
        money.z = 1;
        money.run(hopTo(IN_FIST, 0.5, { height: 120 }), () => {
          statue.picture = 'winking';
          boy.picture = 'robbed';
        });
      });
      boy.picture = 'happy';
      photo.active = false;
      for (const one of [money, confession]) one.active = true;
    };
    for (const one of [neighbour, statue])
      this.clickTarget({
        elementNode: one,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        moveCallback: (event) => {
          if (distance(one.position, one.startPos) <= ASIDE) return;
          this.right(event, 2.6);
          stepAside();
        },
        endCallback: (event) => {
          const onPedestal = this.node.fromWorld(event.point).y < PEDESTAL_TOP;
          if (one === statue && (onPedestal || winked)) {
            this.right(event, 2.6);
            stepAside();
            return;
          }
          this.moveTargetTo(one);
          if (one === statue) {
            // He is alive, and a second poke is too much for him.
            winked = true;
            this.play('click');
            this.react(statue, 'winking');
            statue.runIfIdle(wobble(1, 3));
            return;
          }
          this.wrong(event, 'click');
          this.react(neighbour, 'sneezing');
        },
      });
  }
}
