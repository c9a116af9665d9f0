import {
  area,
  bob,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  type Node,
  offer,
  picture,
  scaleTo,
  set,
  show,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('飞碟来接隐身的外星人，他在哪儿？', {
  moon: picture('moon', { y: -40 }),
  footprints: area({ x: -60, y: -300, width: 320, height: 76 }),
  // All that shows of it are its feelers.
  snail: picture({ hidden: 'feelers', out: 'snail' }, { x: -172, y: -146 }),
  light: picture('light', { active: false, anchorY: 1, springy: false }),
  alien: picture('man', { x: 140, y: -190, fill: 'up', share: 0, springy: false }),
  // In front of what only hides here: wherever they are left, they can be touched again.
  planet: picture('planet', { x: 20, y: 95, life: 'float' }),
  sun: picture({ happy: 'sun', smug: 'sunSmug' }, { x: 45, y: 290, life: 'breathe' }),
  stones: [
    picture('stone', { x: -175, y: -215 }),
    picture('stone', { x: 190, y: -385 }),
    picture('stone', { x: -40, y: -385 }),
  ],
  ufo: picture({ empty: 'ufo', level: 'ufoLevel', manned: 'ufoManned' }, { x: -140, y: 225, life: 'float' }),
  greeting: picture('greeting', { x: -10, y: -95, active: false, life: 'float' }),
  passingBy: picture('passingBy', { x: -110, y: -50, active: false }),
  taunt: picture('taunt', { x: -10, y: -95, active: false }),
  liftToo: picture('liftToo', { x: 5, y: -130, active: false }),
});

/** Where the snail waits in the beam. */
const IN_THE_BEAM = { x: 135, y: -265 };
/** How high above the alien's middle the saucer stays in the end. */
const ABOVE = 230;

/**
 * "The saucer has come for the invisible alien. Where is he?" Where the footprints end: only the saucer's light makes
 * him visible. The feelers behind the first stone belong to a snail, which would like a lift too.
 */
export class LevelKa5_30 extends KaLevel.on(scene) {
  openTouch() {
    const { planet, sun, snail, passingBy, stones, footprints, light, alien, ufo, greeting, taunt, liftToo } = this;
    const tap = (touch: Touch, thing: Node) => {
      this.wrong(touch, 'click');
      if (thing === ufo) return offer(ufo);
      thing.runIfIdle(wobble());
      if (thing === sun) this.react(sun, 'smug');
      if (thing === stones[0]) peep();
    };
    const peep = () => {
      this.react(snail, 'out');
      this.showBriefly(passingBy);
    };
    this.touch(snail, peep);
    const find = () => {
      this.right(alien, 3);
      for (const thing of [sun, planet]) this.sendHome(thing, 0.3); // out of his light
      const place = { x: alien.x, y: alien.y + ABOVE };
      light.position = ufo.position;
      light.run(show(), moveTo(place, 0.3));
      alien.share = 1;
      alien.run(bob(2), wait(0.6), together(moveTo(place, 0.4), scaleTo(0.3, 0.4)), hide());
      // Level, so that its light falls straight down.
      ufo.run('level', moveTo(place, 0.3), wait(1.2), 'manned');
      greeting.run(show(), wait(1), hide());
      // Somebody else would like to come too.
      snail.run(wait(1), 'out', set({ scaleX: -1 }), hopTo(IN_THE_BEAM, 0.6, { height: 50, hops: 3 }));
      liftToo.run(wait(1.7), show());
    };
    this.drag([sun, ufo, planet], {
      within: 'middle',
      miss: 'stay',
      tap,
      moved: (_touch, thing) => {
        if (thing !== ufo || ufo.y < alien.y || !meet(ufo, alien)) return;
        find();
      },
    });
    // He giggles at whoever is on his track, and shows the tips of his boots.
    this.touch([footprints, alien], () => {
      this.showBriefly(taunt);
      this.flash(alien, { share: 0.16 }, 0.35);
    });
    // There is nothing behind them, and the sun knows it.
    this.touch(stones, 'tap', tap);
    this.touch(stones, 'move', (_touch, stone) => (stone === stones[0] ? peep() : this.react(sun, 'smug')));
  }
}
