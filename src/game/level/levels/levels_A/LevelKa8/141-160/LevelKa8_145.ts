import { area, KaLevel, layer, levelScene, picture } from '#kit';

/** Where the light leaves a torch. */
const LAMP = { x: 62, anchorX: 0 };

const scene = levelScene('哪支手电筒的电最足？', {
  night: picture('night', { y: -20 }),
  torchs: layer(
    {
      boxes: [205, 440].map((x) => picture('box', { x, y: 226 })),
      vase: picture('vase', { x: 400, y: 46 }),
      weaker: [
        picture('torch_1', { x: -170, y: 210 }, { beam_1: picture('beam_1', LAMP), ball: picture('ball', { x: 215 }) }),
        picture('torch_2', { x: -170, y: 30 }, { beam_2: picture('beam_2', LAMP), bear: picture('bear', { x: 265 }) }),
      ],
      torch_3: picture(
        'torch_3',
        { y: -180 },
        {
          beam_3: picture('beam_3', LAMP),
          thief: picture(['thief', 'thief_2'], { x: 215, y: 50 }),
          collider: area({ x: 300, width: 10, height: 10 }),
        },
      ),
    },
    { y: -20, width: 1200, height: 690 },
  ),
});

/** How far the third one shines can't be seen before the row is slid to the left. */
export class LevelKa8_145 extends KaLevel.on(scene) {
  openTouch() {
    const { torchs, weaker, torch_3, collider, thief } = this;
    const edge = this.node.width / 2;
    torch_3.x = edge - 110;
    this.decoy(weaker, { pass: true });
    this.touch(torch_3, { pass: true }, (touch) => {
      if (torchs.x + torch_3.x + collider.x >= edge) return this.wrong(touch);
      thief.picture = 'thief_2';
      this.right(touch, 1.55);
    });
    this.drag(torchs, { axis: 'x', within: ({ x }) => Math.abs(x) <= edge, miss: 'stay', afterWin: true });
  }
}
