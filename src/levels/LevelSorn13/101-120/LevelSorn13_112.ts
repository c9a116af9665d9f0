import { bob, levelScene, meet, moveBy, picture, place, Sorn13Level, wobble } from '#kit';

const scene = levelScene('老王饿坏了，帮他找点吃的', {
  farm: picture('farm', { y: -40 }),
  rain: picture('rain', { x: -90, y: 10, active: false }),
  boy: picture({ hungry: 'boy', grumpy: 'boyGrumpy', eating: 'boyEating' }, { x: 155, y: -70, life: 'breathe' }),
  sweetPotatoes: picture({ buried: 'sweetpotatoes', eager: 'sweetPotatoesEager' }, { x: -30, y: -272, active: false }),
  land: picture('land', { y: -442, anchorY: 0, springy: false }),
  cloud2: picture({ asleep: 'cloud2', awake: 'cloud2Awake' }, { x: -130, y: 215, life: 'breathe' }),
  cloud1: picture({ awake: 'cloud1', glad: 'cloud1Happy' }, { x: 150, y: 235, life: 'float' }),
  mumble: picture({ none: null, asleep: 'asleep', lonely: 'lonely', alone: 'alone' }, { x: 10, y: 120 }),
  complaint: picture({ none: null, dry: 'dry', hair: 'hair', home: 'home', meNext: 'meNext' }, { x: -30, y: -135 }),
});

/** The units from the middle of one cloud to that of the other while it rains. */
const SIDE_BY_SIDE = 165;
/** By how much each press flattens the wet soil, as a share of its height, and the presses that lay the food bare. */
const FLATTER = 0.15;
const PRESSES = 2;

/**
 * "Find Lao Wang something to eat." Push the right cloud onto the left one for rain, then press the wet soil down. The
 * others want to be next.
 */
export class LevelSorn13_112 extends Sorn13Level.on(scene) {
  openTouch() {
    const { rain, boy, sweetPotatoes, land, cloud1, cloud2, complaint, mumble } = this;
    let presses = 0;
    const grumble = () => this.react(boy, 'grumpy');
    this.decoy([cloud2, rain, boy], grumble);
    this.touch([cloud1, cloud2], { on: 'tap', silent: true, when: () => !rain.active }, (_touch, cloud) =>
      this.react(mumble, cloud === cloud1 ? 'alone' : 'lonely'),
    );
    this.drag(cloud1, {
      axis: 'x',
      within: 'middle',
      drop: () => {
        rain.active = meet(cloud1, cloud2);
        cloud1.picture = rain.active ? 'glad' : 'awake';
        cloud2.picture = rain.active ? 'awake' : 'asleep';
        if (!rain.active) return;
        // Side by side, so that both faces are seen.
        this.put(cloud1, { x: cloud2.x + SIDE_BY_SIDE });
        sweetPotatoes.active = true;
      },
    });
    this.touch(cloud2, { on: 'move', when: () => !rain.active }, () => this.react(mumble, 'asleep'));
    this.touch([land, sweetPotatoes], { on: 'lift', silent: true }, (touch, thing) => {
      // Whoever pulls at the leaves gets nothing out. In dry soil, a tap on them does nothing either.
      if (!touch.over(land) && !(rain.active && touch.over(thing))) {
        this.react(complaint, !rain.active ? 'dry' : thing === land ? 'home' : 'hair');
        return;
      }
      this.play('click');
      if (!rain.active) {
        this.wrong(touch);
        this.react(complaint, 'dry');
        grumble();
        boy.runIfIdle(wobble(1));
        return;
      }
      presses += 1;
      land.scaleY = 1 - FLATTER * presses;
      if (presses < PRESSES) return;
      this.right(sweetPotatoes, 2);
      boy.picture = 'eating';
      sweetPotatoes.run('eager', moveBy({ y: 27 }, 0.1), bob(3, 16));
      complaint.run(place({ x: -105, y: -95 }), 'meNext');
    });
  }
}
