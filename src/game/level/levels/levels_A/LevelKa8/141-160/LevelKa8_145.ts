import { area, KaLevel, layer, levelScene, picture } from '#kit';

/** The place of a beam in its torch: it starts at the lamp. */
const AT_LAMP = { x: 62, anchorX: 0 };

const scene = levelScene('哪支手电筒的电最足？', {
  storeRoom: picture('storeRoom', { y: -20 }),
  things: layer(
    {
      boxes: [205, 440].map((x) => picture('box', { x, y: 226 })),
      vase: picture('vase', { x: 400, y: 46 }),
      weakTorches: [
        picture(
          'torch_1',
          { x: -170, y: 210 },
          { shortBeam: picture('shortBeam', AT_LAMP), ball: picture('ball', { x: 215 }) },
        ),
        picture(
          'torch_2',
          { x: -170, y: 30 },
          { mediumBeam: picture('mediumBeam', AT_LAMP), teddy: picture('teddy', { x: 265 }) },
        ),
      ],
      strongTorch: picture(
        'torch_3',
        { y: -180 },
        {
          longBeam: picture('longBeam', AT_LAMP),
          thief: picture({ sneaking: 'thiefSneaking', caught: 'thiefCaught' }, { x: 215, y: 50 }),
          beamEnd: area({ x: 300, width: 10, height: 10 }),
        },
      ),
    },
    { y: -20, width: 1200, height: 690 },
  ),
});

/** How far inside the right edge of the screen the strong torch starts, in units. */
const EDGE_GAP = 110;

/**
 * "Which torch has the fullest battery?" Slide everything to the left, then tap the red torch: its beam is the longest,
 * but counts only once its end is on the screen.
 */
export class LevelKa8_145 extends KaLevel.on(scene) {
  openTouch() {
    const { things, weakTorches, strongTorch, beamEnd, thief } = this;
    const rightEdge = this.node.width / 2;
    const beamEndInView = () => things.x + strongTorch.x + beamEnd.x < rightEdge;
    strongTorch.x = rightEdge - EDGE_GAP;

    // The torches pass their touches on, so a slide may start on one of them.
    this.decoy(weakTorches, { pass: true });
    this.touch(strongTorch, { pass: true }, (touch) => {
      if (!beamEndInView()) return this.wrong(touch);
      thief.picture = 'caught';
      this.right(touch, 1.55);
    });
    this.drag(things, { axis: 'x', within: ({ x }) => Math.abs(x) <= rightEdge, miss: 'stay', afterWin: true });
  }
}
