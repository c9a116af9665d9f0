import { KaLevel, levelScene, mask, moveBy, picture, shaken, wobble } from '#kit';

const scene = levelScene('娃娃太调皮，怎么抓到它？', {
  arcade: picture('bg', { y: -40 }),
  machine: picture('machine', { y: -45 }),
  monkey: picture(
    { alert: 'animal_1_1', dizzy: 'animal_1_2', laughing: 'monkeyLaughing' },
    { x: -116, y: -150, anchorY: 0, life: 'breathe' },
  ),
  cat: picture(
    { alert: 'animal_3_1', dizzy: 'animal_3_2', squashed: 'catSquashed' },
    { x: 135, y: -150, anchorY: 0, life: 'breathe' },
  ),
  panda: picture(
    { alert: 'animal_2_1', dizzy: 'animal_2_2', teasing: 'pandaTeasing' },
    { y: -155, anchorY: 0, life: 'breathe' },
    { pandaStars: picture('dizzy', { y: 135, active: false, life: 'sway' }) },
  ),
  stars: [-140, 125].map((x) => picture('dizzy', { x, y: -10, active: false, life: 'sway' })),
  window: mask({ width: 396, height: 406, y: 38 }, { claw: picture('tongs', { y: 238 }) }),
  grab: picture('button', { x: 10, y: -275 }),
  taunt: picture('taunt', { x: 115, y: 45, active: false }),
  mumble: picture('mumble', { y: 215, active: false }),
});

/** How far the claw goes down, and the seconds that each way takes. */
const REACH = 150;
const WAY_SECONDS = 1;
/** How far the panda dodges to the right. */
const DODGE = 100;

/** "The dolls are naughty. How do you catch one?" Shake the phone until they are too dizzy to dodge, then press the button. */
export class LevelKa9_82 extends KaLevel.on(scene) {
  openTouch() {
    const { machine, monkey, cat, panda, pandaStars, stars, claw, grab, taunt, mumble } = this;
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
      machine.runIfIdle(wobble(1, 1.5));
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
      for (const doll of dolls) doll.picture = 'dizzy';
      for (const halo of [...stars, pandaStars]) halo.active = true;
    });
  }
}
