import {
  bob,
  EarlySorn17Level,
  eased,
  hopTo,
  INK,
  levelScene,
  markFound,
  moveTo,
  picture,
  scaleTo,
  show,
  wait,
} from '#kit';

const scene = levelScene('', {
  beach: picture('beach', { y: -40 }),
  posts: picture('posts', { y: 40 }),
  map: picture('map', { y: 130 }),
  hole: picture('hole', { x: 115, y: -370 }),
  fox: picture({ thinking: 'fox', dizzy: 'foxDizzy', rich: 'foxRich' }, { x: -115, y: -262, life: 'breathe' }),
  boot: picture('boot', { x: 115, y: -360, active: false }),
  mole: picture('mole', { x: 115, y: -420, scaleY: 0, anchorY: 0, active: false, life: 'breathe' }),
  jewels: ['crown', 'gem', 'ring', 'purse'].map((key) => picture(key, { y: 400, active: false })),
  moleSays: picture('threeYears', { x: 95, y: -118, active: false }),
  question: picture('text1', { y: 430 }),
  treasure: picture('text2', { y: 430 }),
});

const FOX_HEAD = { x: -115, y: -112 };
/** Where the jewels fall, in their order. */
const LANDINGS = [FOX_HEAD, { x: 78, y: -400 }, { x: 205, y: -395 }, { x: -5, y: -375 }];

/**
 * "Point out the middle of the treasure map." Tap "宝", the treasure in the middle of the word "藏宝图". The mole has dug
 * for it for three years.
 */
export class LevelSorn17_99 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { map, hole, fox, boot, jewels, mole, moleSays, treasure } = this;
    treasure.tint = INK;

    const throwBoot = () => {
      boot.position = hole.position;
      this.showBriefly(boot);
      boot.runAs('throw', hopTo(FOX_HEAD, 0.35, { height: 140 }), () => this.react(fox, 'dizzy', 1));
    };
    this.decoy(map, throwBoot);
    this.touch([hole, fox], { silent: true }, throwBoot);
    this.touch(treasure, () => {
      this.right(treasure, 2.6);
      markFound(treasure);
      fox.run('rich', bob());
      for (const [i, jewel] of jewels.entries()) {
        jewel.run(wait(0.1 * i), show(), eased(moveTo(LANDINGS[i]!, 0.6), 'in'));
      }
      mole.run(wait(1.1), show(), eased(scaleTo({ x: 1, y: 1 }, 0.3), 'out'));
      moleSays.run(wait(1.4), show());
    });
  }
}
