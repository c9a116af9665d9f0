import { bob, KaLevel, levelScene, meet, picture, type Touch, wobble } from '#kit';

const scene = levelScene('怎样分冰淇淋才公平？', {
  park: picture('park', { y: -40 }),
  seller: picture('role_2', { y: 245, life: 'breathe' }),
  freezer: picture('ice_box', { y: 105 }),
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

/** "How are the ice creams shared fairly?" Take nothing from the lucky one: top up both small cones at the freezer. */
export class LevelKa9_19 extends KaLevel.on(scene) {
  openTouch() {
    const { seller, freezer, girl, boy, luckyKid, kidsCone, girlsCone, boysCone } = this;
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
    const offer = (cone: typeof girlsCone, child: typeof girl) =>
      this.drag(cone, {
        moved: () => {
          if (cone.picture === 'big' || !meet(cone, freezer)) return;
          cone.picture = 'big';
          child.picture = 'glad';
          seller.runIfIdle(bob(1));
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
  }
}
