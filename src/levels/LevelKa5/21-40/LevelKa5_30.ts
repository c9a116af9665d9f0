import { KaLevel, levelScene, meet, moveTo, type Node, on, picture, type Touch, together, wobble } from '#kit';

const scene = levelScene('飞碟来接隐身的外星人，他在哪儿？', {
  moon: picture('moon', { y: -40 }),
  planet: picture('planet', { x: 20, y: 95, life: 'float' }),
  sun: picture({ happy: 'sun', smug: 'sunSmug' }, { x: 165, y: 235, life: 'breathe' }),
  stones: [
    picture('stone', { x: -175, y: -215 }),
    picture('stone', { x: 190, y: -385 }),
    picture('stone', { x: -40, y: -385 }),
  ],
  light: picture('light', { active: false, anchorY: 1, springy: false }),
  alien: picture('man', { x: 140, y: -190, fill: 'up', share: 0, springy: false }),
  ufo: picture('ufo', { x: -140, y: 225, life: 'float' }),
  greeting: picture('greeting', { x: -10, y: -95, active: false, life: 'float' }),
  taunt: picture('taunt', { x: -10, y: -95, active: false }),
});

/** How high above the alien's middle the saucer stays in the end. */
const ABOVE = 215;

/** "The saucer has come for the invisible alien. Where is he?" Bring the saucer over the last footprints: only its light makes him visible. */
export class LevelKa5_30 extends KaLevel.on(scene) {
  openTouch() {
    const { planet, sun, stones, light, alien, ufo, greeting, taunt } = this;
    const tap = (touch: Touch, thing: Node) => {
      this.wrong(touch, 'click');
      thing.runIfIdle(wobble());
      if (thing === sun) this.react(sun, 'smug');
    };
    this.drag([sun, ufo, planet], {
      within: 'middle',
      miss: 'stay',
      tap,
      moved: (_touch, thing) => {
        if (thing !== ufo || ufo.y < alien.y || !meet(ufo, alien)) return;
        this.right(alien);
        const place = { x: alien.x, y: alien.y + ABOVE };
        light.active = true;
        light.position = ufo.position;
        alien.share = 1;
        greeting.active = true;
        ufo.run(together(moveTo(place, 0.3), on(light, moveTo(place, 0.3))));
      },
    });
    this.touch(alien, () => this.showBriefly(taunt));
    // There is nothing behind them, and the sun knows it.
    this.drag(stones, { tap, miss: 'home', missed: () => this.react(sun, 'smug') });
  }
}
