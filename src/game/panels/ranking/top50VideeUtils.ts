import { forever, turnBy } from '#engine/actions';
import { loadPrefab } from '#engine/loader';
import { log } from '#engine/log';
import { findNode } from '#engine/node';
import { picture, scene } from '#engine/scene';
import { EagerResRequirer } from '#shell/resRequirer';

/** The prefab path of the ranking's panel. */
const PANEL = 'common/Top50Video/Top50Video';

const parts = scene({
  ligth: picture('ligth', { y: 12 }),
  cup: picture('cup', { y: 12 }),
});

/** Lays a cup in a turning light over the start scene's button of the video ranking. */
export class Top50VideeUtils extends EagerResRequirer.on(parts) {
  override onStart(): void {
    this.ligth.run(forever(turnBy(360, 2)));
  }

  /** Opens the ranking's panel, in front of the running scene. */
  onClickRank(): void {
    loadPrefab(PANEL, (panel) => {
      if (panel) findNode('Canvas')?.add(panel, { z: 32000 });
      else log.warn('显示Top50Video页面 失败');
    });
  }
}
