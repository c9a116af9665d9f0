import { bob, hide, hopTo, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('玩具枪朝冰墙打了三枪，哪个洞最早？', {
  snow: picture('snow', { y: -40 }),
  wall: picture(
    'icon',
    { y: 55 },
    {
      firstCracks: picture('firstCracks', { active: false }),
      bt1: picture('bt1', { x: -10, y: 120 }),
      bt2: picture('bt2', { x: 125, y: -70 }),
      bt3: picture('bt3', { x: -130, y: -115 }),
      circles: [
        picture('circle', { x: 143, y: 105, scale: 0.5, active: false }),
        picture('circle', { x: 36, y: -175, scale: 0.5, active: false }),
      ],
    },
  ),
  corkGun: picture('corkGun', { x: -128, y: -385 }),
  penguin: picture(
    {
      thinking: 'penguinThinking',
      doubting: 'penguinDoubting',
      cheering: 'penguinCheering',
      paid: 'penguinPaid',
    },
    { x: 112, y: -312, life: 'breathe' },
  ),
  fish: picture('fish', { active: false }),
  remark: picture({ none: null, doubt: 'doubt', fee: 'fee' }, { x: -38, y: -223 }),
});

/** "A toy gun shot at the ice wall three times. Which hole came first?" Tap 2: the others' cracks stop at its own. */
export class LevelSorn17_236 extends SornLevel.on(scene) {
  openTouch() {
    const { wall, corkGun, fish, firstCracks, bt1, bt2, bt3, circles, penguin, remark } = this;
    this.decoy([bt1, bt3], () => {
      this.react(penguin, 'doubting');
      this.react(remark, 'doubt');
      penguin.run(wobble());
    });
    // The detective looks at everything that a finger points at.
    this.touch([wall, corkGun, penguin], { on: 'press', silent: true }, (_touch, clue) => {
      this.react(penguin, 'doubting', 1);
      (clue === corkGun ? corkGun : penguin).runIfIdle(wobble(2, 8));
    });
    this.touch(bt2, (touch) => {
      this.right(touch, 2.4);
      for (const clue of [firstCracks, ...circles]) clue.active = true;
      penguin.run('cheering', bob(), wait(0.3), 'paid', bob());
      // The oldest hole is the deepest: a fish that was frozen in comes out, and is the detective's fee.
      fish.position = { x: bt2.x, y: wall.y + bt2.y };
      fish.run(wait(0.4), show(), hopTo({ x: 85, y: -290 }, 0.5, { height: 70 }), hide());
      remark.run(wait(0.9), 'fee');
    });
  }
}
