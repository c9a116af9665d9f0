import {
  curveBy,
  hide,
  hopTo,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  squash,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('偷馅饼的狐狸赖着不走，怎么办？', {
  house: picture('house', { y: -40 }),
  window: picture('window', { y: 135 }),
  glass: picture({ whole: 'glass1', cracked: 'glass2' }, { x: -84, y: 140 }),
  fox: picture(
    { hanging: 'man1', clinging: 'manClinging', giggling: 'manGiggling', fallen: 'man2', fleeing: 'manFleeing' },
    { x: 75, y: -178, life: 'breathe' },
  ),
  pie: picture({ warm: 'pie', laughing: 'pieLaughing' }, { x: 92, y: 48, life: 'breathe' }),
  feather: picture('feather', { x: -190, y: -275, life: 'sway' }),
  tickled: picture('tickled', { x: -85, y: -20, active: false }),
  bush: picture('bush', { y: -375, life: 'sway' }),
});

/** Where the pie lands. */
const ON_THE_BUSH = { x: 40, y: -290 };

/**
 * "A fox is after the pie and won't go away. What now?" Tickle it until it lets go and runs: with five quick taps, or
 * by rubbing it. The feather only makes it giggle, and whoever pulls at the pie makes it cling. In the end the pie has
 * laughed itself off the sill.
 */
export class LevelSorn5_236 extends WriteLevel.on(scene) {
  openTouch() {
    const { window, glass, pie, fox, feather, tickled } = this;
    const giggle = (share: number) => {
      fox.picture = share > 0 ? 'giggling' : 'hanging';
      if (share > 0) fox.run(wobble(1, 3 + 6 * share));
    };
    const letGo = () => {
      this.right(fox, 2.8);
      fox.stopRuns();
      fox.rotation = 0;
      const fall = curveBy({ x: -30, y: 60 }, { x: -50, y: -60 }, { x: -55, y: -95 }, 0.5);
      fox.run('fallen', fall, wait(0.3), 'fleeing', moveTo({ x: -this.node.width }, 0.9), hide());
      // The pie can't help laughing either, and falls off the sill.
      const drop = together(hopTo(ON_THE_BUSH, 0.6, { height: 70 }), scaleTo(1.5, 0.6));
      pie.run(wait(0.6), 'laughing', wobble(3, 14), drop, squash());
    };
    this.clickError({ elementNode: window });
    this.tapMoreTarget({
      elementNode: fox,
      progressCallback: giggle,
      errorCallback: () => {
        this.react(fox, 'giggling');
        this.showBriefly(tickled);
      },
      endCallback: letGo,
    });
    this.rubTarget({ elementNode: fox, axis: 'any', progressCallback: giggle, rubCallback: letGo });
    this.clickTarget({
      elementNode: feather,
      limitedRange: 'default',
      moveCallback: () => {
        if (meet(feather, fox)) this.react(fox, 'giggling');
      },
      endType: 'userCallback',
      endCallback: () => {
        if (meet(feather, fox)) this.showBriefly(tickled);
        this.moveTargetTo(feather);
      },
    });
    this.clickError({
      elementNode: pie,
      wrongCallback: () => {
        this.react(fox, 'clinging');
        pie.runIfIdle(wobble());
      },
    });
    this.tapMoreTarget({
      elementNode: glass,
      progressCallback: () => glass.runIfIdle(wobble(1, 2)),
      endCallback: () => {
        glass.picture = 'cracked';
      },
    });
  }
}
