import { area, hopTo, levelScene, meet, picture, SornLevel, wobble } from '#kit';

/** Where the firebird sits in the cone. */
const IN_CONE = { x: 157, y: 5 };

/** Where the ice cream lands: on the head of the cactus. */
const ON_CACTUS = { x: -175, y: 48 };

const scene = levelScene('天快黑了，拼出一支火炬', {
  beach: picture('beach', { y: -40 }),
  cactus: picture(
    { calm: 'cactus', scared: 'cactusScared', proud: 'cactusProud' },
    { x: -175, y: -62, life: 'breathe' },
  ),
  pot: picture('pot', { x: -175, y: -157 }),
  glow: picture('glow', { x: 123, y: 5, active: false, life: 'breathe' }),
  bear: picture({ licking: 'bear', cross: 'bearCross', amazed: 'bearAmazed' }, { x: 30, y: -115, life: 'breathe' }),
  iceCream: picture('icecream2', { x: 157, y: -42 }),
  cone: picture('icecream1', { x: 157, y: -152 }),
  firebird: picture({ roosting: 'fire', fed: 'fireFed' }, { x: -120, y: -262, life: 'breathe' }),
  nest: picture('wood', { x: -120, y: -355 }),
  // Beside the flames, in the empty corner of the firebird's box.
  bearsArm: area({ x: -52, y: -193, width: 44, height: 70 }),
  speech: picture({ none: null, protest: 'protest', favour: 'favour' }, { x: 50, y: 135 }),
});

/**
 * "It is getting dark. Put a torch together." Set the glowing firebird on the ice-cream cone: they have just the shape.
 */
export class LevelSorn17_196 extends SornLevel.on(scene) {
  openTouch() {
    const { cactus, pot, glow, bear, bearsArm, iceCream, cone, nest, firebird, speech } = this;
    this.decoy([cone, pot, nest], 'tap');
    this.touch([bear, bearsArm], { silent: true }, () => this.react(bear, 'cross', 0.8));
    this.drag(cactus, {
      missed: () => {
        this.react(cactus, 'scared');
        this.react(bear, 'amazed');
      },
    });
    const light = () => {
      this.right(cone, 2);
      iceCream.z = 1;
      iceCream.run(hopTo(ON_CACTUS, 0.7, { height: 150 }), () => {
        cactus.picture = 'proud';
      });
      firebird.picture = 'fed';
      glow.active = true;
      this.put(firebird, IN_CONE, 0);
      cone.z = 1;
      bear.picture = 'amazed';
      speech.picture = 'favour';
    };
    this.drag(iceCream, {
      missed: () => {
        this.react(bear, 'cross');
        bear.run(wobble(2, 4));
        this.react(speech, 'protest');
      },
    });
    this.drag(firebird, {
      to: cone,
      moved: () => {
        cactus.picture = meet(firebird, cactus) ? 'scared' : 'calm';
      },
      hit: light,
      missed: () => {
        this.after(0.8, () => {
          cactus.picture = 'calm';
        });
      },
    });
  }
}
