import { area, bob, hide, hopBy, levelScene, moveTo, picture, set, show, stir, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('怎样让他俩马上抱在一起？', {
  restaurant: picture('restaurant', { y: -40 }),
  poster: picture('poster', { x: -155, y: 235, springy: false }),
  heartBalloon: picture('kiss', { x: 165, y: 210, life: 'float' }),
  woman: picture({ shy: 'girl', blushing: 'womanBlushing' }, { x: -160, y: -110, life: 'breathe' }),
  man: picture({ shy: 'man', blushing: 'manBlushing', hugging: 'people' }, { x: 160, y: -110, life: 'breathe' }),
  excuse: picture('excuse', { x: 0, y: 120, active: false }),
  feelers: picture('feelers', { y: -198, life: 'sway', anchorY: 0 }),
  cockroach: picture('cockroach', { y: -138, active: false, life: 'sway' }),
  chair: picture('chair', { y: -285 }, { seat: area({ y: 10, width: 170, height: 270 }) }),
  hugger: picture('hugger', { x: 135, y: -175, active: false, life: 'sway' }),
  request: picture('request', { y: -30, active: false }),
  greeting: picture({ hello: 'greeting', meToo: 'meToo' }, { x: 162, y: 10, active: false }),
});

/** How far the feelers and the head below them rise above the chair before their owner appears, in units. */
const FEELERS_RISE = 55;

/**
 * "How do you make these two hug at once?" Knock on the chair five times, quickly: whoever owns the two feelers behind
 * it comes out, and nobody is shy any more. It would like a hug too.
 */
export class LevelSorn5_251 extends WriteLevel.on(scene) {
  openTouch() {
    const { poster, heartBalloon, woman, man, excuse, feelers, chair, seat, request, hugger, cockroach, greeting } =
      this;
    const blush = () => {
      for (const person of [woman, man]) this.react(person, 'blushing');
      this.showBriefly(excuse);
    };

    for (const person of [woman, man]) {
      stir(person);
      this.clickTarget({ elementNode: person, endType: 'none', startCallback: blush });
    }
    this.clickError({ elementNode: chair });
    this.clickError({ elementNode: heartBalloon, wrongCallback: blush });
    this.clickTarget({
      elementNode: poster,
      limitedRange: 'default',
      twoFinger: true,
      endType: 'error',
      startCallback: () => poster.runIfIdle(wobble(1, 4)),
    });
    const comeOut = () => {
      this.right(seat, 2.6);
      feelers.active = woman.active = false;
      for (const thing of [chair, cockroach]) thing.run(moveTo({ x: 135 }, 0.3));
      cockroach.run(show(), bob(1, 40), wait(0.8), hide());
      man.run('hugging', set({ x: -95, life: 'shiver' }));
      hugger.run(wait(1.1), show(), hopBy({}, 0.4, { height: 60 }));
      greeting.run(show(), wait(1.1), 'meToo');
    };
    const lure = (share: number) => {
      feelers.y = feelers.startPos.y + share * FEELERS_RISE;
      if (share > 0) chair.runIfIdle(wobble(1, 5));
    };
    this.tapMoreTarget({
      elementNode: seat,
      stopPropagation: true,
      progressCallback: lure,
      errorCallback: () => this.showBriefly(request),
      endCallback: comeOut,
    });
    // Tickling the feelers lures their owner too.
    this.tapMoreTarget({ elementNode: feelers, showLose: false, progressCallback: lure, endCallback: comeOut });
  }
}
