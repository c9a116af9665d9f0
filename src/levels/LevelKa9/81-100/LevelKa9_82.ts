import { KaLevel, levelScene, mask, moveBy, picture, shaken, wobble } from '#kit';

const scene = levelScene('雪花球里的娃娃太调皮，怎么抓住？', {
  room: picture('bg', { y: -40 }),
  snowGlobe: picture('snowGlobe', { y: -45 }),
  monkey: picture(
    { alert: 'animal_1_1', dizzy: 'animal_1_2', laughing: 'monkeyLaughing' },
    { x: -106, y: -128, anchorY: 0, life: 'breathe' },
  ),
  cat: picture(
    { alert: 'animal_3_1', dizzy: 'animal_3_2', squashed: 'catSquashed' },
    { x: 106, y: -128, anchorY: 0, life: 'breathe' },
  ),
  panda: picture(
    { alert: 'animal_2_1', dizzy: 'animal_2_2', teasing: 'pandaTeasing' },
    { y: -140, anchorY: 0, life: 'breathe' },
    { pandaStars: picture('dizzy', { y: 135, active: false, life: 'sway' }) },
  ),
  stars: [-110, 106].map((x) => picture('dizzy', { x, y: 14, active: false, life: 'sway' })),
  window: mask({ width: 300, height: 420, y: 68 }, { claw: picture('tongs', { y: 228 }) }),
  snow: picture('snow', { y: 60, active: false, life: 'float' }),
  grab: picture('button', { y: -305 }),
  taunt: picture('taunt', { x: 95, y: 75, active: false }),
  mumble: picture('mumble', { y: 235, active: false }),
});

/** How far the claw goes down, and the seconds that each way takes. */
const REACH = 150;
const WAY_SECONDS = 1;
/** How far the panda dodges to the right. */
const DODGE = 100;

/**
 * "The dolls in the snow globe are naughty. How do you catch one?" Shake the phone, as one shakes a snow globe, until they
 * are too dizzy to dodge. Then press the button.
 */
export class LevelKa9_82 extends KaLevel.on(scene) {
  openTouch() {
    const { snowGlobe, snow, monkey, cat, panda, pandaStars, stars, claw, grab, taunt, mumble } = this;
    const dolls = [monkey, panda, cat];
    let dizzy = false;
    const dodge = () => {
      this.wrong(panda);
      panda.run(moveBy({ x: DODGE }, 0.5), moveBy({ x: -DODGE }, 0.5));
      this.react(panda, 'teasing');
      this.react(monkey, 'laughing');
      this.react(cat, 'squashed');
      this.showBriefly(taunt);
    };
    const rattle = () => {
      snowGlobe.runIfIdle(wobble(1, 1.5));
      for (const doll of dolls) doll.runIfIdle(wobble(1, 14));
    };

    this.touch(grab, { when: () => !claw.busy }, () =>
      claw.run(
        moveBy({ y: -REACH }, WAY_SECONDS),
        () => (dizzy ? panda.run(moveBy({ y: REACH }, WAY_SECONDS)) : dodge()),
        moveBy({ y: REACH }, WAY_SECONDS),
        () => {
          if (!dizzy) return;
          this.right(panda, 1.5);
          mumble.active = true;
        },
      ),
    );
    this.tilt(shaken({ progress: rattle }), { when: () => !claw.busy }, () => {
      dizzy = true;
      snow.active = true;
      for (const doll of dolls) doll.picture = 'dizzy';
      for (const halo of [...stars, pandaStars]) halo.active = true;
    });
  }
}
