import { area, hopTo, isTap, levelScene, meet, picture, stir, WriteLevel, wait } from '#kit';

const scene = levelScene('下雨去不了山里玩，怎么办？', {
  room: picture('bg', { y: -40 }),
  rainySky: picture('rainySky', { x: 50, y: 160 }),
  rain: picture({ rain1: 'rain1', rain2: 'rain2', rain3: 'rain3' }, { x: 50, y: 160 }),
  // A painting that only touches the edge of the panes isn't at the window yet.
  windowFrame: picture('windowSpr', { x: 50, y: 155 }, { panes: area({ y: 5, width: 200, height: 180 }) }),
  plant: picture('plant', { x: -178, y: 75, life: 'sway' }),
  hiker: picture(
    {
      waiting: 'role',
      sighing: 'hikerSighing',
      cheering: 'hikerCheering',
      setOff: 'hikerSettingOff',
      drenched: 'hikerDrenched',
    },
    { x: -150, y: -230, life: 'breathe' },
  ),
  painting: picture('draw', { x: 102, y: -270 }),
  umbrella: picture('umbrella', { x: -208, y: -6 }),
  oldRain: picture('oldRain', { x: 40, y: -45, active: false }),
  tooSmall: picture('tooSmall', { x: -95, y: -30, active: false }),
});

/**
 * "It's raining: no outing to the mountains. What now?" Hang the painting of sunny mountains over the window. It lies
 * behind the window's bars then, and looks like the view. The umbrella is still full of the last rain.
 */
export class LevelSorn5_160 extends WriteLevel.on(scene) {
  openTouch() {
    const { room, rain, windowFrame, panes, hiker, painting, umbrella, oldRain, tooSmall } = this;
    const sigh = () => this.react(hiker, 'sighing');
    rain.flip(['rain1', 'rain2', 'rain3'], { fps: 7, times: Infinity });
    this.clickError({ elementNode: room, wrongCallback: sigh });
    // He would love to climb into the painting.
    stir(hiker);
    this.clickTarget({
      elementNode: hiker,
      limitedRange: 'callback',
      endType: 'error',
      moveCallback: () => this.showBriefly(tooSmall),
      wrongCallback: sigh,
    });
    this.clickTarget({
      elementNode: umbrella,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        this.moveTargetTo(umbrella);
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
      // He packs his rucksack and sets off, as far as the wall.
      hiker.run('cheering', wait(0.8), 'setOff', hopTo({ x: 0, y: -250 }, 1.2, { height: 40, hops: 3 }));
    };
    this.clickTarget({
      elementNode: painting,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(painting, panes),
      endCallback: hang,
      wrongCallback: sigh,
    });
  }
}
