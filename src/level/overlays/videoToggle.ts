/** The toggle with which a player accepts or declines the video that a dialog offers. */
import { Toggle } from '#engine/button';
import type { Component } from '#engine/component';
import type { Node, NodeEvent } from '#engine/node';
import { area, label, type Place, picture } from '#engine/scene';
import { ProductConfig } from '#shell/productConfig';

/**
 * A scene part: the toggle "观看广告，领取奖励。", ticked at first. The product setting `HideToggleAd` hides it. Each change is
 * told to its node as `'toggle'`; `wantsVideo` reads it.
 */
export function videoToggle(place: Place = {}) {
  const part = area(
    { width: 400, height: 68, ...place },
    {
      box: picture('dialog.box', { x: -146 }, { tick: picture('dialog.tick', { x: 4, y: 4 }) }),
      choice: label('观看广告，领取奖励。', { x: 30, fontSize: 28 }),
    },
  );
  const make = (dialog: Component): Node => {
    const node = part.make(dialog);
    node.attach(Toggle).checked = true;
    node.active = !ProductConfig.HideToggleAd;
    node.on('toggle', ({ data }: NodeEvent<boolean>) => {
      const tick = node.child('box/tick');
      if (tick) tick.active = data;
    });
    return node;
  };
  return { ...part, make };
}

/** Whether a `videoToggle` is ticked. A hidden one counts as ticked. */
export const wantsVideo = (toggle: Node): boolean => toggle.get(Toggle)?.checked === true;
