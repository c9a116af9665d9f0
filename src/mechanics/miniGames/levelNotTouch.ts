/** The dialogs of the don't-touch games: a video leads to the best level so far, at the start or after a loss. */
import type { Node } from '#engine/node';
import { button, curtain, label, layer, picture, scene } from '#engine/scene';
import { captionButton, Dialog, onAudibleClick, paper } from '#level/overlays/dialog';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { goTo } from '#shell/goTo';

/** What the dialog offers: a jump to the best level at the start of a level, or another try after a loss. */
export type LayerType = 'MAX_LEVEL' | 'REVIVE';

/** The data that a don't-touch game gives its dialog. */
export interface NotTouchOffer {
  /** What the dialog offers. Default: `'MAX_LEVEL'`. */
  readonly layerType?: LayerType;
  /** The number of the level that the video leads to, at most the last of the level order. Default: 1. */
  readonly maxLevel?: number;
}

/** The base of the four dialogs: what their two buttons do. */
export abstract class NotTouchDialog extends Dialog {
  static override readonly hooks = [...Dialog.hooks, 'showLayer'];

  /** What the dialog offers. */
  layerType: LayerType = 'MAX_LEVEL';
  /** The number of the level that the video leads to. */
  maxLevel = 1;

  /** Shows the texts or pictures of `layerType`. */
  abstract showLayer(): void;

  /** Sets what the dialog offers. Called once the dialog has been added to its level. */
  initData({ layerType, maxLevel }: NotTouchOffer = {}): void {
    this.layerType = layerType || 'MAX_LEVEL';
    this.maxLevel = Math.min(maxLevel || 1, LevelOrderManager.getCurrentGameLevelCount());
    this.showLayer();
  }

  /** Refuses the video: the level goes on, or after a loss the whole level order begins anew. */
  onClickClose(): void {
    if (this.layerType === 'REVIVE') jumpTo(1);
    else this.node.active = false;
  }

  /** Shows a video, which leads to the level `maxLevel` if it is watched. */
  onClickOK(): void {
    AdUtils.instance.showVideoLevelTips(this.guard((watched) => watched && jumpTo(this.maxLevel)));
  }
}

/** Opens a level of the level order being played, and makes it the highest that is unlocked. */
function jumpTo(level: number): void {
  goTo(LevelOrderManager.getCurrentLevelOrder().getLevelClassFileByLevel(level) ?? '');
  LevelOrderManager.setCurrentGameLastLevelForce(level);
}

const VIDEO = '看视频';
const refusals = { MAX_LEVEL: '不用了', REVIVE: '回第一关' } as const;

const written = scene({
  container: layer({
    touchEventPropagationStopper: curtain(),
    background: paper(340),
    tipsLabel: label('', { y: 62, fontSize: 34, lineHeight: 50 }),
    btNO: captionButton(refusals.MAX_LEVEL, { colour: 'white', x: -104, y: -74 }),
    btOK: captionButton(VIDEO, { colour: 'green', x: 104, y: -74 }),
  }),
});

/** The dialog of `WriteLevel_NotTouch`. */
export class LevelNotTouch extends NotTouchDialog.on(written) {
  override onLoad(): void {
    listen(this);
  }
  override showLayer(): void {
    const { layerType, tipsLabel, btNO } = this;
    tipsLabel.text = layerType === 'REVIVE' ? '狗带了，\n观看视频复活？' : '观看视频后，\n从最高关卡开始游戏？';
    btNO.text = refusals[layerType];
  }
}

/** The dialog of `WriteLevel_NotTouch_2`. */
export class LevelNotTouch_2 extends LevelNotTouch {}

const borders = { left: 45, right: 45, top: 45, bottom: 45 };
const caption = (text: string) => label(text, { y: 3, fontSize: 27 });

const pictured = scene({
  container: layer({
    touchEventPropagationStopper: curtain(),
    frame: picture(
      { frame_2: 'commentImage.smallbg', frame_1: 'levelTipsImage.frame' },
      { width: 470, height: 340, slices: borders },
    ),
    message: label('', { y: 62, fontSize: 34, lineHeight: 50 }),
    btNO: button(
      { btNO_2: 'levelScene.white', btNO_1: 'levelScene.amber' },
      { x: -104, y: -74, scale: 1.2 },
      { refusal: caption(refusals.MAX_LEVEL) },
    ),
    btOK: button(
      { btOK_2: 'levelScene.amber', btOK_1: 'levelScene.green' },
      { x: 104, y: -74, scale: 1.2 },
      { consent: caption(VIDEO) },
    ),
  }),
});

/** The dialog of `WriteLevel_NotTouch_3`. Its paper and its buttons change with `layerType`. */
export class LevelNotTouch_3 extends NotTouchDialog.on(pictured) {
  override onLoad(): void {
    listen(this);
  }
  override showLayer(): void {
    const { frame, message, btNO, refusal, btOK, layerType } = this;
    const look = layerType === 'REVIVE' ? 1 : 2;
    frame.picture = `frame_${look}`;
    btNO.picture = `btNO_${look}`;
    btOK.picture = `btOK_${look}`;
    message.text = layerType === 'REVIVE' ? '哎呀，手痒了！\n看个视频接着玩？' : '看个视频，\n从最高的一关接着玩？';
    refusal.text = refusals[layerType];
  }
}

/** The dialog of `WriteLevel_NotTouch_4`. */
export class LevelNotTouch_4 extends LevelNotTouch_3 {}

function listen(dialog: NotTouchDialog & { readonly btNO: Node; readonly btOK: Node }): void {
  onAudibleClick(dialog.btNO, () => dialog.onClickClose());
  onAudibleClick(dialog.btOK, () => dialog.onClickOK());
  dialog.showLayer();
}
