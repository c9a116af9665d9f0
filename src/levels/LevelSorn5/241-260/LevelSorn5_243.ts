import { area, bob, layer, levelScene, meet, moveBy, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('新家太小了，大熊怎么进去？', {
  woods: layer({
    forest: picture('forest', { y: -40 }),
    butterfly: picture('butterfly', { x: 120, y: 200, life: 'float' }),
    farPlot: area(
      { y: -150, width: 440, height: 430 },
      {
        farHouse: picture(
          'doorBG1',
          { y: -205, anchorY: 0, scale: 0.5, springy: false },
          {
            farDoor: picture({ shut: 'door1', open: 'door2' }, { y: 118 }),
            farHeart: picture('heart', { y: 300, active: false, life: 'breathe' }),
            farOwner: picture('owner', { y: 60, active: false }),
          },
        ),
      },
    ),
    nearPlot: area(
      { x: 45, y: -150, width: 430, height: 430 },
      {
        nearHouse: picture(
          'doorBG2',
          { y: -205, anchorY: 0, scale: 0.5, springy: false },
          {
            nearDoor: picture({ shut: 'door1', open: 'door2' }, { y: 118 }),
            nearHeart: picture('heart', { y: 300, active: false, life: 'breathe' }),
            nearOwner: picture('owner', { y: 60, active: false }),
          },
        ),
      },
    ),
    bear: picture(
      { hopeful: 'man', sighing: 'bearSighing' },
      { x: -172, y: -270, life: 'breathe' },
      // Without his arms, or he would be in at the first step: the large house stands close to him.
      { bearBody: area({ width: 150, height: 329 }) },
    ),
    tooSmall: picture('tooSmall', { x: -115, y: -70, active: false }),
  }),
});

/**
 * "His new home is too small. How does the big bear get in?" Spread two fingers on the house until it is large. Then
 * tap the door open, and drag him in. Another house like it stands one screen further to the left. Small houses belong
 * to mice.
 */
export class LevelSorn5_243 extends WriteLevel.on(scene) {
  openTouch() {
    const { woods, farPlot, nearPlot, bear, bearBody, tooSmall } = this;
    const homes = [
      { plot: farPlot, house: this.farHouse, door: this.farDoor, heart: this.farHeart, owner: this.farOwner },
      { plot: nearPlot, house: this.nearHouse, door: this.nearDoor, heart: this.nearHeart, owner: this.nearOwner },
    ];
    type Home = (typeof homes)[number];
    const large = new Set<Home>();
    const complain = () => {
      this.react(bear, 'sighing');
      if (large.size === 0) this.showBriefly(tooSmall);
    };
    const moveIn = ({ door, heart, owner }: Home) => {
      const place = door.placeIn(this.node);
      this.right(place, 2.8);
      bear.active = false;
      woods.run(moveBy({ x: -place.x }, 0.4));
      // There was a reason for such a small house.
      door.run('shut', wait(1.2), 'open');
      heart.active = true;
      owner.run(wait(1.2), show(), bob(2));
    };

    this.add_outside_the_window_left(farPlot, (this.node.width - farPlot.width) / 2);
    this.clickMainLayer(woods);
    for (const home of homes) {
      const { plot, house, door } = home;
      plot.on('start', () => house.runIfIdle(wobble(1, 3)));
      this.scaleTarget({
        elementNode: house,
        eventNode: plot,
        stopPropagation: true,
        scaleCallback: () => {
          large.add(home);
          house.scale = 1;
        },
      });
      this.clickCallBack({
        elementNode: door,
        endCallback: (event) => {
          if (large.has(home) && door.picture === 'shut') door.picture = 'open';
          else {
            this.wrong(event);
            complain();
          }
        },
      });
    }
    this.clickTarget<Home>({
      elementNode: bear,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashFunReturnArr: () => {
        const home = homes.find(({ door }) => door.picture === 'open' && meet(bearBody, door));
        return [home !== undefined, home];
      },
      endCallback: (_event, home) => home && moveIn(home),
      crashOtherEndCallback: () => {
        complain();
        for (const { door } of homes) if (door.picture === 'shut') door.runIfIdle(wobble(2, 3));
      },
    });
  }
}
