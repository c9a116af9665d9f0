/*
 * Puts a hidden figure into the hero's layer and lets a drag of the hero bring her out. A far
 * enough move shows her, and the drop then either offers her or hides her. Both ways out of the
 * offer hide her again.
 */
import type { Node } from '#engine/node';
import { carry } from './carry';
import { hiddenFigure, isFound, levelIn, offerWife, useEasterEgg } from './hiding';
import type { GrowPanel } from './screens';
import { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab';

const ID = wiveByEasterEggPrefab.WifeID.StartSceneGrowSystemMoveHero;
/** How far from where he was taken the hero has to be let go, in design units. */
const AWAY = 30;

/** Hides a wife behind the hero. */
export function behindHero({ startSceneGrowSystem: panel }: { startSceneGrowSystem: GrowPanel }): void {
  const { hero, roleLayer, startAnimation } = panel;
  const figure = hiddenFigure();
  roleLayer.add<Node>(figure.node, { index: 0 }).y = -75;
  const hide = () => {
    figure.node.active = false;
  };
  carry(panel, {
    touched: hero.node,
    carried: hero.node,
    rest: 0,
    allowed: () => useEasterEgg() && levelIn(2) > 0 && !startAnimation.active && !isFound(ID),
    onMove(far) {
      if (!far || figure.node.active) return;
      figure.node.active = true;
      figure.init(ID);
    },
    onDrop(far, { start, point }) {
      // The finger itself must also end more than 30 units from its start: an offset of (18, 24)
      // measures exactly 30 and hides her, while (24, 32) measures 40 and offers her.
      if (far && Math.hypot(point.x - start.x, point.y - start.y) > AWAY)
        offerWife(ID, { onReceived: hide, onClose: hide });
      else hide();
    },
  });
}
