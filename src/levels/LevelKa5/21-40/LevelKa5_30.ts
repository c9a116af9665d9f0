import {
  area,
  bob,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  type Node,
  offer,
  on,
  picture,
  type Touch,
  together,
  wobble,
} from '#kit';

const scene = levelScene('飞碟来接隐身的外星人，他在哪儿？', {
  moon: picture('moon', { y: -40 }),
  planet: picture('planet', { x: 20, y: 95, life: 'float' }),
  sun: picture({ happy: 'sun', smug: 'sunSmug' }, { x: 165, y: 235, life: 'breathe' }),
  footprints: area({ x: -60, y: -300, width: 320, height: 76 }),
  // All that shows of it are its feelers.
  snail: picture({ hidden: 'feelers', out: 'snail' }, { x: -172, y: -146 }),
  stones: [
    picture('stone', { x: -175, y: -215 }),
    picture('stone', { x: 190, y: -385 }),
    picture('stone', { x: -40, y: -385 }),
  ],
  light: picture('light', { active: false, anchorY: 1, springy: false }),
  alien: picture('man', { x: 140, y: -190, fill: 'up', share: 0, springy: false }),
  ufo: picture('ufo', { x: -140, y: 225, life: 'float' }),
  greeting: picture('greeting', { x: -10, y: -95, active: false, life: 'float' }),
  passingBy: picture('passingBy', { x: -110, y: -50, active: false }),
  taunt: picture('taunt', { x: -10, y: -95, active: false }),
});

/** How high above the alien's middle the saucer stays in the end. */
const ABOVE = 262;

/**
 * "The saucer has come for the invisible alien. Where is he?" Where the footprints end: only the saucer's light makes him
 * visible. The feelers behind the first stone belong to a snail. Bring it there, or tap the place, and it comes by itself.
 */
export class LevelKa5_30 extends KaLevel.on(scene) {
  openTouch() {
    const { planet, sun, snail, passingBy, stones, footprints, light, alien, ufo, greeting, taunt } = this;
    const tap = (touch: Touch, thing: Node) => {
      if (thing === ufo) return offer(ufo);
      this.wrong(touch, 'click');
      thing.runIfIdle(wobble());
      if (thing === sun) this.react(sun, 'smug');
      if (thing === stones[0]) peep();
    };
    const peep = () => {
      this.react(snail, 'out');
      this.showBriefly(passingBy);
    };
    this.decoy(snail, peep);
    const find = () => {
      this.right(alien, 2);
      const place = { x: alien.x, y: alien.y + ABOVE };
      light.active = true;
      light.position = ufo.position;
      alien.share = 1;
      greeting.active = true;
      ufo.run(together(moveTo(place, 0.3), on(light, moveTo(place, 0.3))), on(alien, bob(2)));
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
    this.touch(footprints, () => {
      this.showBriefly(taunt);
      this.flash(alien, { share: 0.16 }, 0.35);
    });
    this.touch(alien, find);
    // There is nothing behind them, and the sun knows it.
    this.drag(stones, {
      tap,
      miss: 'home',
      missed: (_touch, stone) => (stone === stones[0] ? peep() : this.react(sun, 'smug')),
    });
  }
}
