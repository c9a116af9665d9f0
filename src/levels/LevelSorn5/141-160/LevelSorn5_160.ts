import {
  area,
  eased,
  hopTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  picture,
  squash,
  stir,
  together,
  turnTo,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('下雨去不了山里玩，怎么办？', {
  room: picture('bg', { y: -40 }),
  rainySky: picture('rainySky', { x: 50, y: 160 }),
  rain: picture({ rain1: 'rain1', rain2: 'rain2', rain3: 'rain3' }, { x: 50, y: 160 }),
  windowFrame: picture('windowSpr', { x: 50, y: 155 }, { panes: area({ y: 5, width: 280, height: 260 }) }),
  plant: picture('plant', { x: -178, y: 75, life: 'sway' }),
  hiker: picture(
    {
      waiting: 'role',
      sighing: 'hikerSighing',
      cheering: 'hikerCheering',
      setOff: 'hikerSettingOff',
      bumped: 'hikerBumped',
      drenched: 'hikerDrenched',
    },
    { x: -150, y: -230, life: 'breathe' },
  ),
  painting: picture('draw', { x: 102, y: -270 }),
  umbrella: picture('umbrella', { x: -208, y: -6 }),
  oldRain: picture('oldRain', { x: 40, y: -45, active: false }),
  tooSmall: picture('tooSmall', { x: -95, y: -30, active: false }),
});

/** How far down the window has to be pulled to come over the painting, in units. */
const PULLED_DOWN = 200;

/**
 * "It's raining: no outing to the mountains. What now?" Hang the painting of sunny mountains over the window, or pull
 * the window down to it. It lies behind the window's bars then, and looks like the view. The umbrella is still full of
 * the last rain.
 */
export class LevelSorn5_160 extends WriteLevel.on(scene) {
  openTouch() {
    const { room, rain, windowFrame, panes, hiker, painting, umbrella, oldRain, tooSmall } = this;
    const sigh = () => this.react(hiker, 'sighing');
    rain.flip(['rain1', 'rain2', 'rain3'], { fps: 7, times: Infinity });
    this.clickTarget({ elementNode: room, endType: 'error', endCallback: sigh });
    // He would love to climb into the painting.
    stir(hiker);
    this.clickTarget({
      elementNode: hiker,
      limitedRange: 'callback',
      endType: 'error',
      moveCallback: () => this.showBriefly(tooSmall),
      endCallback: sigh,
    });
    this.clickTarget({
      elementNode: umbrella,
      limitedRange: 'default',
      wrongCallback: () => {
        this.react(hiker, 'drenched', 2.4);
        this.showBriefly(oldRain, 2.4);
        this.flash(umbrella, { opacity: 0 }, 2.4);
      },
    });
    const hang = () => {
      const view = panes.placeIn(this.node);
      this.right(view, 2.8);
      this.moveTargetTo(painting, view);
      windowFrame.z = 1;
      hiker.picture = 'cheering';
      // He packs his rucksack, sets off for the mountains, and gets as far as the paper.
      hiker.run(
        moveTo({ x: -90 }, 0.3),
        wait(0.4),
        () => {
          hiker.picture = 'setOff';
          hiker.z = 2;
        },
        wait(0.3),
        hopTo({ x: 30, y: 30 }, 0.5, { height: 60 }),
        () => {
          hiker.picture = 'bumped';
          // On one nail, and the rain is still behind it.
          painting.z = 1.5;
          painting.run(together(moveBy({ x: 22, y: -34 }, 0.2), turnTo(17, 0.2)));
        },
        eased(moveTo({ x: 20, y: -245 }, 0.3), 'in'),
        squash(),
      );
    };
    stir(windowFrame);
    this.clickTarget({
      elementNode: windowFrame,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          sigh();
        } else if (event.start.y - event.point.y > PULLED_DOWN) hang();
      },
    });
    this.clickTarget({
      elementNode: painting,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(middleOf(painting, 0.5, 1), panes),
      endCallback: hang,
      crashOtherEndCallback: sigh,
    });
  }
}
