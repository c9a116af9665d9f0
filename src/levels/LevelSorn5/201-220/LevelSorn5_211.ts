import { levelScene, meet, middleOf, moveTo, picture, scaleTo, stir, together, WriteLevel, wobble } from '#kit';

const scene = levelScene('谁忙得脚不沾地？', {
  farm: picture('farm', { y: -40 }),
  stillCloud: picture('cloud2', { x: -150, y: 125, life: 'float' }),
  plane: picture(
    { flying: 'aircraft', greeting: 'aircraftGreeting' },
    { x: 75, y: 250, life: 'float' },
    {
      legs: picture('legs', { x: -5, y: -92, active: false, life: 'shiver' }),
    },
  ),
  // The pilot's cap peeps out above its left end.
  cloud: picture('cloud1', { x: 95, y: 275, emptyCorners: { upperLeft: [95, 62] } }),
  farmer: picture(
    { busy: 'girl1', gazing: 'farmerGazing', annoyed: 'farmerAnnoyed', fallen: 'girl3' },
    { x: -115, y: -190, life: 'breathe' },
  ),
  jogger: picture({ busy: 'girl2', gazing: 'joggerGazing', landed: 'joggerLanded' }, { x: 135, y: -184, life: 'hop' }),
});

/**
 * "Who is too busy to touch the ground?" The pilot, hidden by a cloud: the farmer stands on it with both feet, and the
 * jogger, who leaps, comes down at the first touch. Two fingers can carry her to the farmer, and then both sit.
 */
export class LevelSorn5_211 extends WriteLevel.on(scene) {
  openTouch() {
    const { stillCloud, plane, legs, cloud, farmer, jogger } = this;
    this.clickError({ elementNode: stillCloud, wrongCallback: () => stillCloud.runIfIdle(wobble()) });
    this.clickError({
      elementNode: farmer,
      wrongCallback: () => {
        if (jogger.active) this.react(farmer, 'annoyed');
      },
    });
    stir(farmer);
    this.clickTarget({
      elementNode: farmer,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.react(farmer, 'annoyed'),
    });
    this.clickCallBack({
      elementNode: plane,
      endCallback: (event) => {
        this.right(event, 2);
        plane.picture = 'greeting';
        // It has no engine.
        legs.active = true;
        plane.run(together(moveTo({ x: 40, y: 215 }, 0.6), scaleTo(1.25, 0.6)));
        cloud.stopRuns();
        cloud.run(together(moveTo({ x: -160, y: 290 }, 0.5), scaleTo(0.8, 0.5)));
        jogger.picture = 'gazing';
        if (farmer.picture !== 'fallen') farmer.picture = 'gazing';
      },
    });
    this.clickTarget({
      elementNode: cloud,
      limitedRange: 'visible',
      moveY: false,
      endType: 'error',
      wrongCallback: () => cloud.runIfIdle(wobble()),
    });
    this.clickTarget({
      elementNode: jogger,
      limitedRange: 'visible',
      twoFinger: true,
      endType: 'userCallback',
      endCallback: (event) => {
        // The second of two fingers lifts from a jogger who has gone.
        if (!jogger.active) return;
        // Her arms all but touch the farmer from the start.
        if (meet(middleOf(jogger, 0.8, 1), farmer)) {
          jogger.active = false;
          farmer.picture = 'fallen';
        }
        this.wrong(event, 'click');
        this.react(jogger, 'landed');
        jogger.runIfIdle(wobble(2));
      },
    });
  }
}
