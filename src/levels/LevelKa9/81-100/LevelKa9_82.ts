import { bob, hide, KaLevel, levelScene, mask, moveBy, picture, shaken, show, wait, wobble } from '#kit';

const scene = levelScene('雪花球里的娃娃太调皮，怎么抓住？', {
  room: picture('bg', { y: -40 }),
  snowGlobe: picture('snowGlobe', { y: -45 }),
  monkey: picture(
    { alert: 'animal_1_1', snowedIn: 'animal_1_2', laughing: 'monkeyLaughing', keen: 'monkeyKeen' },
    { x: -106, y: -128, anchorY: 0, life: 'breathe' },
  ),
  cat: picture(
    { alert: 'animal_3_1', snowedIn: 'animal_3_2', teasing: 'catTeasing', keen: 'catKeen' },
    { x: 106, y: -128, anchorY: 0, life: 'breathe' },
  ),
  bear: picture(
    { alert: 'animal_2_1', snowedIn: 'animal_2_2', teasing: 'bearTeasing', flying: 'bearFlying' },
    { y: -140, anchorY: 0, life: 'breathe' },
  ),
  window: mask({ width: 300, height: 400, y: 58 }, { claw: picture('tongs', { y: 228 }) }),
  snow: picture('dizzy', { y: 60, active: false, life: 'float' }),
  grab: picture('button', { y: -305 }),
  taunt: picture('taunt', { x: 95, y: 75, active: false }),
  meNext: picture('meNext', { x: -15, y: -158, active: false }),
  mumble: picture('mumble', { y: 235, active: false }),
});

/** How far the claw goes down, and the seconds that each way takes. */
const REACH = 150;
const WAY_SECONDS = 1;
/** The strokes to and fro that shake the globe as hard as the phone does. */
const STROKES = 4;
/** How far the bear dodges to the right. */
const DODGE = 100;

/**
 * "The dolls in the snow globe are naughty. How do you catch one?" Shake the phone or the globe, as one shakes a snow
 * globe, until the snow lies on their eyes and they can't dodge. Then press the button, or tap the globe.
 */
export class LevelKa9_82 extends KaLevel.on(scene) {
  openTouch() {
    const { snowGlobe, snow, monkey, cat, bear, claw, grab, taunt, mumble, meNext } = this;
    const dolls = [monkey, bear, cat];
    let blinded = false;
    const tease = () => {
      bear.runIfIdle(moveBy({ x: DODGE }, 0.5), moveBy({ x: -DODGE }, 0.5));
      this.react(bear, 'teasing');
      this.react(monkey, 'laughing');
      this.react(cat, 'teasing');
      this.showBriefly(taunt);
    };
    const rattle = () => {
      snowGlobe.runIfIdle(wobble(1, 1.5));
      for (const doll of dolls) doll.runIfIdle(wobble(1, 14));
    };

    const reachDown = () =>
      claw.run(
        moveBy({ y: -REACH }, WAY_SECONDS),
        () => {
          if (blinded) return bear.run(moveBy({ y: REACH }, WAY_SECONDS));
          this.wrong(bear);
          tease();
        },
        moveBy({ y: REACH }, WAY_SECONDS),
        () => {
          if (!blinded) return;
          this.right(bear, 2.8);
          mumble.run(show(), wait(1.3), hide());
          // The snow slides off their eyes: what a ride!
          bear.run(wait(1.3), 'flying');
          for (const doll of [monkey, cat]) doll.run(wait(1.3), 'keen', bob(3, 24));
          meNext.run(wait(1.3), show());
        },
      );
    this.touch(grab, { when: () => !claw.busy }, reachDown);
    // They dodge a finger as they dodge the claw, until they can't see it.
    this.touch(snowGlobe, { on: 'tap', when: () => !claw.busy }, () => (blinded ? reachDown() : tease()));
    const snowIn = () => {
      blinded = true;
      snow.active = true;
      for (const doll of dolls) doll.picture = 'snowedIn';
    };
    this.tilt(shaken({ progress: rattle }), { when: () => !claw.busy }, snowIn);
    const jolt = (share: number) => share > 0 && rattle();
    this.rub(snowGlobe, STROKES, { when: () => !claw.busy, progress: jolt }, snowIn);
  }
}
