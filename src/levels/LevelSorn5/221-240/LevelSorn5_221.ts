import {
  customNames,
  fadeTo,
  layer,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  nameTag,
  picture,
  squash,
  stir,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('他饿着肚子看人秀恩爱，帮他反击吧', {
  street: layer({
    backdrop: picture('street', { y: -40 }),
    stall: picture('stall', { y: -190 }, { steam: picture('steam', { x: 60, y: 275, life: 'sway' }) }),
    potatoes: [-108, -190, -272].map((y, i) => picture(`potato${i + 1}`, { y })),
    couple: picture(
      { flirting: 'couple1', cuddling: 'couple2', fleeing: 'couple3' },
      { x: 105, y: -170, life: 'breathe' },
      { hisName: nameTag('阿强', { x: -58, y: 236 }), herName: nameTag('小美', { x: 58, y: 206 }) },
    ),
    man: picture(
      { hungry: 'man1', jealous: 'man2', full: 'man3' },
      { x: -130, y: -195, life: 'breathe' },
      { loner: nameTag('老王', { y: 178 }) },
    ),
    rumble: picture('rumble', { x: -120, y: 65, life: 'shiver' }),
    clouds: [
      picture('fart1', { x: -45, y: -335, opacity: 0, life: 'float' }),
      picture('fart2', { x: -22, y: -272, opacity: 0, life: 'float' }),
      picture('fart3', { x: -14, y: -190, opacity: 0, life: 'float' }),
    ],
    whiff: picture('whiff', { x: -45, y: 130, active: false }),
  }),
  names: customNames(3, { premise: '情侣坐在单身朋友旁边，\n甜得他一口饭也没吃上' }),
});

/** How much of the stall shows at the left edge at first, in units. */
const STALL_SHOWS = 80;

/**
 * "He has to watch lovebirds on an empty stomach. Help him strike back." Pan to the stall on the left and feed him all
 * three sweet potatoes: they take effect.
 */
export class LevelSorn5_221 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName, this.loner];
  }

  openTouch() {
    const { street, stall, potatoes, couple, hisName, herName, man, rumble, clouds, whiff } = this;
    this.add_outside_the_window_left(stall, -STALL_SHOWS);
    for (const potato of potatoes) this.add_outside_the_window_left(potato);
    this.clickMainLayer(street);

    // They notice a cloud that is pushed towards them, but it takes all three to drive them off.
    const rise = (cloud: Node) => {
      cloud.run(fadeTo(255, 0.2));
      stir(cloud, 60);
      this.clickTarget({
        elementNode: cloud,
        stopPropagation: true,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => this.showBriefly(whiff),
      });
    };
    let eaten = 0;
    const eat = () => {
      const cloud = clouds[eaten];
      if (cloud) rise(cloud);
      eaten += 1;
      rumble.active = false;
      man.picture = 'full';
      man.run(squash());
      if (eaten < potatoes.length) {
        couple.picture = 'flirting';
        return;
      }
      this.right();
      street.run(moveTo({ x: 0 }, 0.3));
      couple.picture = 'fleeing';
      hisName.x = -85;
      herName.x = 85;
    };
    for (const potato of potatoes)
      this.clickTarget({
        elementNode: potato,
        stopPropagation: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(middleOf(potato, 0.7), man),
        endCallback: () => {
          potato.active = false;
          eat();
        },
      });

    // They won't be parted: it only makes them cuddle, and him sulk.
    for (const one of [couple, man])
      this.clickTarget({
        elementNode: one,
        stopPropagation: true,
        endType: 'userCallback',
        endCallback: (event) => {
          if (this.gameOver) return;
          couple.picture = 'cuddling';
          man.picture = 'jealous';
          one.runIfIdle(wobble(1, 3));
          this.wrong(event);
        },
      });
  }
}
