import { area, hopTo, levelScene, picture, set, WriteLevel, wait } from '#kit';

/** The rabbit up to the handle of the pan. */
const RABBIT = [
  [-176, 196],
  [-4, 196],
  [16, 60],
  [16, -110],
  [-10, -196],
  [-176, -196],
] as const;

const scene = levelScene('天不怕地不怕的大狗熊，最怕什么？', {
  village: picture('village', { y: -40 }),
  bear: picture(
    { smug: 'wolf1', laughing: 'bearLaughing', fond: 'bearFond', scared: 'bearScared' },
    { y: 70, life: 'breathe' },
  ),
  rabbit: picture(
    { smiling: 'wolf2', shy: 'rabbitShy', sly: 'rabbitSly' },
    { x: -76, y: -253, life: 'breathe', outline: RABBIT, exact: true },
  ),
  smallGhost: picture(
    { howling: 'sheep2', sulking: 'smallGhostSulking', scared: 'smallGhostScared' },
    { x: 168, y: 0, life: 'float' },
  ),
  ghost: picture(
    { howling: 'sheep1', sulking: 'ghostSulking', scared: 'ghostScared' },
    { x: 150, y: -190, life: 'float' },
  ),
  // With what rises from it.
  greasyPan: area({ x: 32, y: -320, width: 190, height: 170, emptyCorners: { upper: [75, 60] } }),
  bearSays: picture(
    { none: null, cute: 'cute', fond: 'fond', ticklish: 'ticklish', away: 'away', again: 'again' },
    { y: 275 },
  ),
});

/** Where the ghosts hide behind the bear. */
const ON_HIS_LEFT = { x: -108, y: 40 };
const ON_HIS_RIGHT = { x: 112, y: 30 };

/**
 * "What does the bear fear, who fears nothing?" Tap the greasy pan that the rabbit holds out, not the ghosts nor the
 * rabbit: it is his turn to wash it. The ghosts fear that as much, and hide behind him.
 */
export class LevelIP2_4 extends WriteLevel.on(scene) {
  openTouch() {
    const { bear, rabbit, ghost, smallGhost, greasyPan, bearSays } = this;
    for (const one of [ghost, smallGhost])
      this.clickError({
        elementNode: one,
        wrongCallback: () => {
          this.react(one, 'sulking');
          this.react(bear, 'laughing');
          this.react(bearSays, 'cute');
        },
      });
    this.clickError({
      elementNode: rabbit,
      wrongCallback: () => {
        this.react(rabbit, 'shy');
        this.react(bear, 'fond');
        this.react(bearSays, 'fond');
      },
    });
    this.clickError({
      elementNode: bear,
      wrongCallback: () => {
        this.react(bear, 'laughing');
        this.react(bearSays, 'ticklish');
      },
    });
    greasyPan.on('move', () => {
      this.react(bear, 'scared');
      this.react(bearSays, 'away');
    });
    this.clickCallBack({
      elementNode: greasyPan,
      stopPropagation: true,
      endCallback: () => {
        this.play('click'); // The pan clangs.
        this.right(greasyPan, 2.4);
        bear.run('scared', set({ z: 1 }));
        rabbit.run('sly', set({ z: 1 }));
        bearSays.run('again', set({ z: 1 }));
        for (const [one, shelter] of [
          [smallGhost, ON_HIS_LEFT],
          [ghost, ON_HIS_RIGHT],
        ] as const)
          one.run(wait(0.8), 'scared', set({ life: 'shiver' }), hopTo(shelter, 0.6, { height: 50 }));
      },
    });
  }
}
