import { bob, KaLevel, levelScene, meet, type Node, picture, type Touch, wobble } from '#kit';

const scene = levelScene('怎样分冰淇淋才公平？', {
  park: picture('park', { y: -40 }),
  seller: picture('role_2', { y: 245, life: 'breathe' }),
  freezer: picture('ice_box', { y: 105 }),
  scoops: (['pinkScoop', 'whiteScoop', 'limeScoop'] as const).map((key, i) =>
    picture(key, { x: 95 * (i - 1), y: 155, z: 1, opacity: 0 }),
  ),
  girl: picture({ envious: 'role_2_1', glad: 'role_2_2' }, { x: -145, y: -175, life: 'breathe' }),
  boy: picture({ envious: 'role_3_1', glad: 'role_3_2' }, { x: 168, y: -175, life: 'breathe' }),
  luckyKid: picture(
    { licking: 'role_1', guarding: 'kidGuarding', sharing: 'kidSharing' },
    { x: 22, y: -175, life: 'breathe' },
  ),
  table: picture('table', { y: -40 }),
  kidsCone: picture({ big: 'ice_cream_1' }, { x: 22, y: -335 }),
  girlsCone: picture({ small: 'ice_cream_2', big: 'ice_cream_1' }, { x: -145, y: -335 }),
  boysCone: picture({ small: 'ice_cream_3', big: 'ice_cream_1' }, { x: 168, y: -335 }),
});

/** "How are the ice creams shared fairly?" Take nothing from the lucky one: top up both small cones, at the freezer or from it. */
export class LevelKa9_19 extends KaLevel.on(scene) {
  openTouch() {
    const { seller, freezer, scoops, girl, boy, luckyKid, kidsCone, girlsCone, boysCone } = this;
    const winIfFair = (touch: Touch) => {
      if (girlsCone.picture === 'small' || boysCone.picture === 'small') return;
      this.right(touch, 1.55);
      luckyKid.picture = 'sharing';
      for (const eater of [girl, luckyKid, boy]) eater.run(bob());
    };
    this.drag(kidsCone, {
      picked: () => this.react(luckyKid, 'guarding'),
      drop: (touch) => {
        this.sendHome(kidsCone);
        luckyKid.runIfIdle(wobble());
        winIfFair(touch);
      },
    });
    const topUp = (cone: Node) => {
      const [smallCone, child] = cone === girlsCone ? [girlsCone, girl] : [boysCone, boy];
      if (smallCone.picture === 'big') return;
      smallCone.picture = 'big';
      child.picture = 'glad';
      seller.runIfIdle(bob(1));
    };
    const offer = (cone: typeof girlsCone, child: typeof girl) =>
      this.drag(cone, {
        moved: () => {
          if (meet(cone, freezer)) topUp(cone);
        },
        fits: () => cone.picture === 'big',
        missed: () => child.runIfIdle(wobble()),
        hit: (touch) => {
          this.sendHome(cone);
          winIfFair(touch);
        },
      });
    offer(girlsCone, girl);
    offer(boysCone, boy);
    // A ball shows only while it is carried: the freezer stays full.
    this.drag(scoops, {
      to: [girlsCone, boysCone],
      tap: 'nothing',
      miss: 'home',
      moved: (_touch, scoop) => {
        scoop.opacity = 255;
      },
      hit: (touch, scoop, cone) => {
        scoop.opacity = 0;
        this.sendHome(scoop);
        topUp(cone);
        winIfFair(touch);
      },
      missed: (_touch, scoop) => {
        scoop.opacity = 0;
      },
    });
  }
}
