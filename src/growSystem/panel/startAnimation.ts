/** The first minute of a new game: a tap on a stone sets the hero free. */
import { wait } from '#engine/actions';
import type { Node } from '#engine/node';
import { label, layer, picture, scene } from '#engine/scene';
import { AudioManager } from '#shell/audioManager';
import { EagerResRequirer } from '#shell/resRequirer';
import { celebrate, point } from '../celebrate';

const SECONDS_PER_CRACK = 0.12;

const parts = scene({
  light: picture('StartSceneGrowSystem.light', { y: 40, opacity: 190 }),
  stars: layer({
    each: [
      [-150, 150],
      [140, 180],
      [-185, 20],
      [180, 40],
      [-10, 225],
    ].map(([x = 0, y = 0], i) => picture('StartSceneGrowSystem.star', { x, y, scale: 0.7 + 0.2 * (i % 3) })),
  }),
  stone: picture(
    {
      whole: 'StartSceneGrowSystem.stone.0',
      cracked: 'StartSceneGrowSystem.stone.1',
      split: 'StartSceneGrowSystem.stone.2',
      broken: 'StartSceneGrowSystem.stone.3',
      crumbled: 'StartSceneGrowSystem.stone.4',
    },
    { y: 10 },
  ),
  roleLayerTempRepository: layer({}),
  hand: picture('StartSceneGrowSystem.hand', { x: 92, y: -38 }),
  button3OutsideTempRepository: layer({}, { y: 246 }),
  button3Outside: layer(
    {
      banner: picture('StartSceneGrowSystem.banner'),
      message: label('恭喜你， 获得智慧书童一枚！', { y: 3, fontSize: 28 }),
    },
    { active: false },
  ),
});

/** What the animation does to the panel that it lies in. */
interface Freed {
  /** The layer of the hero, which is hidden until he is free. */
  readonly roleLayer: Node;
  /** What shows only after the animation. */
  readonly upgradeInfos: readonly Node[];
  /** Called when the stone has broken, just before the hero is shown. */
  readonly onFreed: () => void;
}

/**
 * The stone that a new player breaks to find the hero. Attach it only for a new game: it loads its pictures at once.
 */
export class StartAnimation extends EagerResRequirer.on(parts) {
  /** Shows the stone, and the hero once it has been touched. */
  play({ roleLayer, upgradeInfos, onFreed }: Freed): void {
    const { light, stars, stone, hand, node } = this;
    for (const one of [roleLayer, ...upgradeInfos]) one.active = false;
    celebrate(light, stars);
    point(hand, 0.5);
    const off = stone.on('start', () => {
      off();
      hand.destroy();
      AudioManager.Instance.playEffectWX('stone');
      const cracks = stone.looks.flatMap((look) => [
        () => {
          stone.picture = look;
        },
        wait(SECONDS_PER_CRACK),
      ]);
      node.run(
        ...cracks,
        () => {
          AudioManager.Instance.playEffectWX('win');
          this.roleLayerTempRepository.add(roleLayer);
          roleLayer.position = { x: 0, y: 0 };
          onFreed();
          for (const one of [roleLayer, ...upgradeInfos]) one.active = true;
          stone.active = false;
        },
        wait(0.24),
        () => {
          this.button3OutsideTempRepository.add(this.button3Outside);
          this.button3Outside.active = true;
        },
      );
    });
  }
}
