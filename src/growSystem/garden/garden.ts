/** The second area for wives, behind a lock that a video opens. No player can enter it: its button stays hidden. */
import { ResUtils } from '#catalogue/resUtils';
import { onClick } from '#engine/button';
import { engine, HEIGHT, WIDEST } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { shield } from '#engine/fingers';
import { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import { area, button, label, layer, type Part, scene } from '#engine/scene';
import { read, write } from '#engine/storage';
import { captionButton, Dialog, paper } from '#level/overlays/dialog';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { sprite } from '../growPictures';
import { StartSceneGrowSystemStyle } from '../panel/startSceneGrowSystemStyle';
import { wifeFigure } from '../wife/wifeManager';
import { StartSceneChildZIndex_BackToFore } from './startSceneChildZIndex';

const { WifeLayerOtherName } = StartSceneGrowSystemStyle;
/** The storage key that says that the garden has been unlocked. */
const UNLOCKED = 'WifeLayerOtherCanShow';
/** The size of the garden's button, in design units. */
const BUTTON = { width: 130, height: 120 };

const parts = scene({
  easterEggWife: wifeFigure({ x: 10, y: -45, active: false }),
  wifeLayerOtherBtnNode: {
    ...sprite(),
    inside: {
      easterEggWifeToucher: area(BUTTON),
      /** Rubbed away by those who look for level order 28. */
      easterEggLevelOrder28ActiveToucher: area(BUTTON),
    },
  },
  content: layer(
    {
      scenery: sprite(),
      wifeOtherLayer: area({ width: WIDEST, height: HEIGHT }),
      back: sprite({ x: -206, y: 512 }),
    },
    { width: WIDEST, height: HEIGHT },
  ),
  locker: layer({
    background: paper(330),
    question: label(`看一段视频，\n就能打开${WifeLayerOtherName}`, { y: 62, fontSize: 34 }),
    ok: captionButton('确定', { colour: 'green', y: -74 }),
    close: button('dialog.close', { x: 212, y: 152 }),
  }),
});

/** The garden: its button, its lock, and the area in which its wives walk. */
export class Garden extends Dialog.on(parts) {
  override onLoad(): void {
    const { wifeLayerOtherBtnNode, content, locker, wifeOtherLayer } = this;
    this.#showWhenSeen(wifeLayerOtherBtnNode, 'showBtn');
    this.#showWhenSeen(this.scenery, 'background');
    this.#showWhenSeen(this.back, 'hideBtn');
    for (const part of [content, locker]) {
      // The whole screen, wherever the button stands.
      part.position = { x: -this.node.x, y: -this.node.y };
      part.active = false;
      shield(part);
      // While it shows, the start scene's buttons lie behind the whole panel.
      part.attach(StartSceneChildZIndex_BackToFore, { target: this.node.parent! });
    }
    wifeOtherLayer.width = engine.stage.width;
    onClick(wifeLayerOtherBtnNode, () => this.onClickShowWifeLayerOther());
    onClick(this.back, () => this.onClickHideWifeLayerOther());
    onClick(this.close, () => this.onClickHideWifeOtherLayerLocker());
    onClick(this.ok, () => this.onClickWifeOtherLayerLockerUnlockBtn());
    const hideButton = () => {
      wifeLayerOtherBtnNode.active = false;
    };
    hideButton();
    gameEvents.on(OnlineConfig.Event.Update, hideButton, this);
  }

  /** Gives a part the size of its picture, which is loaded only when the part is first seen. */
  #showWhenSeen(part: Picture, key: 'showBtn' | 'hideBtn' | 'background'): void {
    const url = ResUtils.startSceneGrowSystem.wifeLayerOther[key];
    part.fitTo(url);
    part.on<boolean>('inPlay', ({ data: seen }) => {
      if (seen && !part.url) this.setNetWorkTexture2D(url, part);
    });
  }

  /** Shows the garden, or its lock if it has not been unlocked. */
  onClickShowWifeLayerOther(): void {
    (read(UNLOCKED) === '' ? this.locker : this.content).active = true;
  }
  /** Leaves the garden. */
  onClickHideWifeLayerOther(): void {
    this.content.active = false;
  }
  /** Closes the lock. */
  onClickHideWifeOtherLayerLocker(): void {
    this.locker.active = false;
  }
  /** Unlocks the garden for good in return for a video. */
  onClickWifeOtherLayerLockerUnlockBtn(): void {
    AdUtils.instance.showVideoWivePrefab(
      this.guard((watched) => {
        if (!watched) {
          Toast.show(`中途退出视频\n无法查看${WifeLayerOtherName}`, 2.3);
          return;
        }
        write(UNLOCKED, '1');
        this.locker.active = false;
        this.content.active = true;
      }),
    );
  }
}

/** A scene part: the `Garden`, on the place of its button. */
export const garden = (place: { readonly x: number; readonly y: number }): Part<Garden> => ({
  make: () => new Node().attach(Garden, { kind: 'Garden' }),
  place,
});
