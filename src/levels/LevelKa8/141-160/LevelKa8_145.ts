import { area, bob, hopTo, inOutline, KaLevel, layer, levelScene, picture, set, type Touch, wait } from '#kit';

/**
 * A beam in its torch: it starts at the lamp, `x` units from the torch's middle. Its light counts from where the torch
 * itself no longer takes the touch to its end; for both, how far along the beam, and how far to each side of it.
 */
const fromLamp = (x: number, [start, startSide]: [number, number], [end, endSide]: [number, number]) => {
  const outline = [
    [start, startSide],
    [end, endSide],
    [end, -endSide],
    [start, -startSide],
  ] as const;
  return { x, anchorX: 0, life: 'flicker', outline } as const;
};

const scene = levelScene('在地窖里到处看看，哪支手电筒的电最足？', {
  things: layer(
    {
      cellar: picture('cellar'),
      mouse: picture(
        { asleep: 'mouse', woken: 'mouseYawning', inLove: 'mouseInLove' },
        { x: 45, y: 252, life: 'breathe' },
      ),
      cat: picture({ asleep: 'cat', woken: 'catUnimpressed' }, { x: 185, y: 60, life: 'breathe' }),
      smallTorch: picture(
        'torch_1',
        { x: -160, y: 250 },
        { shortBeam: picture('shortBeam', fromLamp(55, [40, 40], [60, 60])) },
      ),
      bigTorch: picture(
        'torch_2',
        { x: -145, y: 46 },
        { mediumBeam: picture('mediumBeam', fromLamp(66, [48, 35], [150, 85])) },
      ),
      strongTorch: picture(
        'torch_3',
        { y: -225 },
        {
          crate: picture('crate', { x: -10, y: -72 }),
          longBeam: picture('longBeam', fromLamp(52, [36, 40], [290, 125])),
          thief: picture({ sneaking: 'thiefSneaking', caught: 'thiefCaught' }, { x: 262, y: 5, life: 'breathe' }),
          sightMark: area({ x: 205, width: 10, height: 10 }),
        },
      ),
    },
    { y: -40, width: 1704, height: 820 },
  ),
  whisper: picture({ unseen: 'whisper', dazzled: 'newBattery' }, { y: -150, anchorX: 1, active: false }),
});

/** How far inside the right edge of the screen the strong torch starts, in units: its light falls beyond the edge. */
const EDGE_GAP = 55;
/** The `x` of the cellar at which the whole beam and the thief are on the screen. */
const THIEF_IN_VIEW = -300;

/**
 * "Look round the cellar: which torch has the fullest battery?" Slide the cellar to the left, then tap the red torch:
 * its beam is the longest, but counts only once enough of it is on the screen to tell. The mouse takes what the thief
 * drops.
 */
export class LevelKa8_145 extends KaLevel.on(scene) {
  openTouch() {
    const { things, mouse, cat, smallTorch, bigTorch, strongTorch, sightMark, thief, whisper } = this;
    const { shortBeam, mediumBeam, longBeam } = this;
    const rightEdge = this.node.width / 2;
    const beamInView = () => things.x + strongTorch.x + sightMark.x < rightEdge;
    strongTorch.x = rightEdge - EDGE_GAP;
    whisper.x = rightEdge - 4;

    // The torches pass their touches on, so a slide may start on one of them.
    const weakTorches = [
      { torch: smallTorch, beam: shortBeam, sleeper: mouse },
      { torch: bigTorch, beam: mediumBeam, sleeper: cat },
    ];
    for (const { torch, sleeper } of weakTorches)
      this.decoy(torch, { pass: true }, () => this.react(sleeper, 'woken', 1));
    const choose = (touch: Touch) => {
      if (!beamInView()) {
        this.showBriefly(whisper);
        return this.wrong(touch);
      }
      this.right(touch, 2.6);
      this.put(things, { x: THIEF_IN_VIEW }, 0.3);
      thief.run('caught', set({ life: 'shiver' }));
      whisper.run(wait(0.9), 'dazzled', set({ y: -40, active: true }));
      mouse.run(wait(0.9), hopTo({ x: strongTorch.x + 112, y: -338 }, 0.6, { height: 40 }), 'inLove');
    };
    this.touch(strongTorch, { pass: true }, choose);
    this.drag(things, {
      axis: 'x',
      within: ({ x }) => Math.abs(x) <= rightEdge,
      miss: 'stay',
      tap: (touch) => {
        const sleeper = [mouse, cat].find((one) => touch.over(one));
        const weak = weakTorches.find(({ beam }) => inOutline(beam, touch));
        if (sleeper) {
          this.react(sleeper, 'woken', 1);
          sleeper.runIfIdle(bob(1, 30));
        } else if (touch.over(thief)) this.react(thief, 'caught', 1);
        else if (inOutline(longBeam, touch)) choose(touch);
        else if (weak) {
          this.wrong(touch);
          this.react(weak.sleeper, 'woken', 1);
        }
      },
    });
  }
}
