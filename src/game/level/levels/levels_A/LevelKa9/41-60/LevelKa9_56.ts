import { area, KaLevel, label, levelScene, picture } from '#kit';

/** A button with the name of a pest on it. */
const pest = (name: string, x: number, y: number) =>
  picture('button', { x, y }, { caption: label(name, { y: 4, fontSize: 54 }) });

const scene = levelScene('什么比乌鸦更招人烦？', {
  sky: picture('sky', { y: 65 }),
  crow: picture(
    { cawing: 'bird', silenced: 'crowSilenced' },
    { x: -60, y: 10 },
    { beak: area({ y: -8, width: 140, height: 140 }) },
  ),
  speech: picture({ taunting: 'speechTaunting', muffled: 'speechMuffled' }, { x: 104, y: 270 }),
  plaster: picture('circle', { x: -60, y: 18, active: false }),
  // Mosquito, rat, fly and cockroach.
  pests: [pest('蚊子', -128, -300), pest('老鼠', 128, -300), pest('苍蝇', -128, -405), pest('小强', 128, -405)],
});

/**
 * "What is more annoying than a crow?" Tap its beak, not one of the four answers: in Chinese a "crow's beak" is
 * somebody who always foretells the worst, as this crow does.
 */
export class LevelKa9_56 extends KaLevel.on(scene) {
  openTouch() {
    const { crow, beak, speech, plaster, pests } = this;
    this.decoy(pests);
    this.touch(beak, (touch) => {
      plaster.active = true;
      crow.picture = 'silenced';
      speech.picture = 'muffled';
      this.right(touch, 1.5);
    });
  }
}
