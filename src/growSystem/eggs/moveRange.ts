/** Wives who stand behind the ranges of the level picker. */
import type { Finger } from '#engine/fingers';
import { hiddenFigure, isFound, levelIn, offerWife, useEasterEgg } from './hiding';
import type { LevelPicker } from './screens';
import { wiveByEasterEggPrefab } from './wiveByEasterEggPrefab';

interface Hiding {
  readonly id: number;
  /** The position of her range on the first page, from 0. */
  readonly index: number;
  /** How far the finger moves up or down before she shows, in design units. */
  readonly travel: number;
  readonly allowed: () => boolean;
}

/** Hides a wife behind a range. A finger that first moves up or down takes the range with it, and uncovers her. */
const behindRange =
  ({ id, index, travel, allowed }: Hiding) =>
  ({ levelSelectSceneV2: picker }: { levelSelectSceneV2: LevelPicker }): void => {
    const { node, pageView } = picker.rangeSelector;
    const range = pageView.pages[0]?.children[index];
    if (!range || isFound(id) || !allowed()) return;
    const home = range.position;
    const figure = hiddenFigure();
    figure.node.position = { x: home.x, y: home.y - 40 };
    range.parent?.add(figure.node);
    const hide = () => {
      figure.node.active = false;
    };
    let finger: Finger | undefined;
    let dragging = false;
    const capture = { capture: true, owner: picker };
    node.on(
      'start',
      (event) => {
        if (finger?.down || isFound(id) || !range.covers(event.point)) return;
        finger = event.finger;
        dragging = false;
      },
      capture,
    );
    node.on(
      'move',
      (event) => {
        const { start, previous, point, step } = event;
        if (event.finger !== finger) return;
        const first = previous.x === start.x && previous.y === start.y;
        dragging ||= first && Math.abs(step.x) <= Math.abs(step.y);
        if (!dragging) {
          // The finger turns the page.
          finger = undefined;
          return;
        }
        range.y += step.y;
        event.stop();
        if (figure.node.active || Math.abs(point.y - start.y) < travel) return;
        figure.node.active = true;
        figure.init(id);
      },
      capture,
    );
    node.on(
      ['end', 'cancel'],
      (event) => {
        if (event.finger !== finger) return;
        range.position = home;
        if (!figure.node.active) return;
        event.stop();
        if (event.taken) hide();
        else offerWife(id, { onReceived: hide, onClose: hide });
      },
      capture,
    );
  };

/** Hides wife 14 behind the third range, usually the levels 41 to 60. */
export const behindThirdRange = behindRange({ id: 14, index: 2, travel: 10, allowed: () => levelIn(3) > 0 });

/** Hides wife 16 behind the first range. */
export const behindFirstRange = behindRange({
  id: wiveByEasterEggPrefab.WifeID.LevelSelectSceneMoveRangItem,
  index: 0,
  travel: 60,
  allowed: () => useEasterEgg() && levelIn(2) > 0,
});
