import { levelScene, meet, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('天快黑了，拼出一支火炬', {
  beach: picture('beach', { y: -40 }),
  cactus: picture({ calm: 'cactus', scared: 'cactusScared' }, { x: -175, y: -62, life: 'breathe' }),
  pot: picture('pot', { x: -175, y: -157 }),
  puddle: picture('puddle', { x: 160, y: -310, active: false }),
  bear: picture({ licking: 'bear', cross: 'bearCross', amazed: 'bearAmazed' }, { x: 30, y: -115, life: 'breathe' }),
  iceCream: picture('icecream2', { x: 157, y: -42 }),
  cone: picture('icecream1', { x: 157, y: -152 }),
  wood: picture('wood', { x: -112, y: -375 }),
  fire: picture('fire', { x: -112, y: -295, life: 'flicker' }),
  speech: picture({ none: null, protest: 'protest', outcry: 'outcry' }, { x: 50, y: 135 }),
});

/** Where the flame stands on the cone. */
const ON_CONE = { x: 157, y: -33 };

/** "It is getting dark. Put a torch together." Drag the fire onto the ice-cream cone: it has just the shape. */
export class LevelSorn17_196 extends SornLevel.on(scene) {
  openTouch() {
    const { cactus, pot, puddle, bear, iceCream, cone, wood, fire, speech } = this;
    this.decoy([cone, pot, wood], 'tap');
    this.drag(cactus, {
      missed: () => {
        this.react(cactus, 'scared');
        this.react(bear, 'amazed');
      },
    });
    this.drag(iceCream, {
      missed: () => {
        this.react(bear, 'cross');
        bear.run(wobble(2, 4));
        this.react(speech, 'protest');
      },
    });
    this.drag(fire, {
      to: cone,
      moved: () => {
        cactus.picture = meet(fire, cactus) ? 'scared' : 'calm';
      },
      hit: () => {
        this.right(cone);
        iceCream.active = false;
        puddle.active = true;
        this.put(fire, ON_CONE, 0);
        cone.z = 1;
        bear.picture = 'amazed';
        speech.picture = 'outcry';
      },
      missed: () => {
        this.after(0.8, () => {
          cactus.picture = 'calm';
        });
      },
    });
  }
}
