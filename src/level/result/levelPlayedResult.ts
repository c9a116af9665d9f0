/** The result dialog, which follows a win or a final loss. */
import { fadeTo, forever, inTurn, moveBy, scaleTo, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import { row } from '#engine/layout';
import { sceneName } from '#engine/loader';
import { button, curtain, label, layer, picture, plate, scene } from '#engine/scene';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { TextManager } from '#progression/textManager';
import { AdUtils } from '#services/adUtils';
import { ShareUtil } from '#services/shareUtil';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { GROW_PANEL, growth } from '../growthHooks';
import { nextLevel } from '../nextLevel';
import { Dialog, onAudibleClick } from '../overlays/dialog';
import { BaseGift } from '../overlays/gifts';
import { openHints, payHint } from '../overlays/hints';
import { isOffered } from '../overlays/loadOverlays';
import type { LevelPlayedResultType } from '../runningLevel';
import { fitText } from '../scene/lineBreaks';
import { playEntrance } from './entrance';
import { nativeAd, showNativeAd } from './nativeAd';
import { autoShareVideo, ShareVideo } from './shareVideo';
import { VideoNext } from './videoNext';

/** The greatest width of the row of small buttons, in units. */
const ROW = 400;
/** The units between two small buttons. */
const GAP = 10;

const result = scene({
  container: layer(
    {
      touchEventPropagationStopper: curtain({ opacity: 150 }),
      rays: picture('rays', { y: 318, scale: 2.4 }),
      sparks: Array.from({ length: 10 }, () => picture('spark', { y: 318, opacity: 0 })),
      card: layer({
        figure: picture(['winner', 'loser'], { y: 318 }),
        background: picture('commentImage.smallbg', { y: -72 }),
        title: picture(['levelWinImage.title', 'levelLoseImage.title'], { y: 208 }),
        text: label('', { y: 92 }),
        progress: plate({ width: 0, height: 46, cornerRadius: 23, y: -4, tint: 0xffe7a8 }),
        tipsLabel: label('', { y: -4, fontSize: 27 }),
        traitFunction: button(
          'go',
          { y: -108 },
          {
            traitFunctionV2Replay: picture('replay', { y: 4 }),
            traitFunctionV2Next: picture('next', { y: 4 }),
            countdown: label('', { y: 4, fontSize: 42, tint: 0xffffff, active: false }),
          },
        ),
        adVideo: button('hint', { y: -250 }),
        selectLevel: button('levels', { y: -250 }),
        startSceneBtn: button('home', { y: -250 }),
        goStartSceneUpgrade: button('grow', { y: -250 }, { start_hand: picture('hand', { x: 46, y: -76 }) }),
        shareArticle: button('invite', { y: -250 }),
        shareVideo: button('publish', { y: -250, active: false }, { key: picture('reward', { y: 66 }) }),
        remindUseForTop50Video: label('温馨提示:恶作剧视频 可分享给好友', {
          y: -440,
          fontSize: 28,
          tint: 0xffffff,
          scale: 0,
        }),
        gift: picture('gift', { x: -210, y: -354 }),
      }),
      shower: nativeAd,
    },
    { active: false },
  ),
});

/** The result dialog. Its large button leads to the next level after a win, and replays the level after a loss. */
export class LevelPlayedResult extends Dialog.on(result) {
  /** The result that the dialog shows; `'Playing'` until `setLevelResult`. */
  resultType: LevelPlayedResultType = 'Playing';
  /** The number of the dialog's level. */
  levelIndex = 0;
  readonly #videoNext = new VideoNext(this);
  #recording: ShareVideo | undefined;

  /** Connects the buttons. */
  override onLoad(): void {
    onAudibleClick(this.traitFunction, () => this.#goOn());
    onAudibleClick(this.adVideo, () => this.#buyHint());
    onAudibleClick(this.selectLevel, () => goTo('LevelSelectSceneV2'));
    onAudibleClick(this.startSceneBtn, () => goTo('StartScene'));
    onAudibleClick(this.goStartSceneUpgrade, () => goTo('StartScene'));
    onAudibleClick(this.shareArticle, () => ShareUtil.share('default', this.levelIndex));
    this.gift.attach(BaseGift, { kind: 'BaseGift' });
    this.#recording = this.shareVideo.attach(ShareVideo, {
      kind: 'ShareVideo',
      key: this.key,
      changed: () => this.#arrange(),
    });
  }

  /** Plans at which level the next button offers a video again. */
  override onDestroy(): void {
    this.#videoNext.planNext();
  }

  /** Fills the dialog for this result of level number `level`. Called once, before `showDelay`. */
  setLevelResult(type: LevelPlayedResultType, level: number): void {
    const won = type === 'Win';
    const texts = TextManager.instance;
    this.resultType = type;
    this.levelIndex = level;
    this.figure.picture = won ? 'winner' : 'loser';
    this.title.picture = won ? 'levelWinImage.title' : 'levelLoseImage.title';
    this.traitFunctionV2Next.active = won;
    this.traitFunctionV2Replay.active = !won;
    fitText(this.text, won ? texts.winText(sceneName()) : texts.overText(sceneName()), 400, 128, 36);
    this.#showProgress();
    this.#showSmallButtons(won);
    if (!won) return;
    growth.easterEggs?.LevelPlayedResult_ClickTitleContinuously?.onClick?.({
      title: this.title,
      levelPlayedResult: this,
    });
    this.#delayNextButton();
    this.#videoNext.begin();
  }

  /** Shows the dialog after `seconds`. */
  showDelay(seconds: number): void {
    this.after(seconds, () => {
      this.container.active = true;
      playEntrance(this, this.resultType === 'Win');
      this.#recording?.offer();
      this.#askForRecording();
      this.#showAdOrShare();
    });
  }

  /** Shows how many levels remain until the next upgrade, in the main order only. */
  #showProgress(): void {
    const isMainOrder = LevelOrderManager.getCurrentStartType() === 1;
    const text = (isMainOrder && growth.judgeUpgrade?.getTipsLabel().tipsString) || '';
    this.tipsLabel.text = text;
    this.progress.width = this.tipsLabel.width + 48;
    this.progress.active = text !== '';
  }
  #showSmallButtons(won: boolean): void {
    // The upgrade button leads to the start scene, so it shows only if the grow panel exists there.
    const canGrow = isOffered(GROW_PANEL) && (growth.judgeUpgrade?.canUpGradeAnyOne() ?? false);
    this.adVideo.active = !won;
    this.startSceneBtn.active = !won && !canGrow;
    this.goStartSceneUpgrade.active = canGrow;
    // A friend can only be asked where there is a chat.
    this.shareArticle.active = hosts.weChat?.share !== undefined;
    this.#arrange();
    const points = inTurn(moveBy({ x: -10, y: 10 }, 1), moveBy({ x: 10, y: -10 }, 1));
    if (canGrow) this.start_hand.run(forever(points));
  }
  #arrange(): void {
    const { adVideo, selectLevel, startSceneBtn, goStartSceneUpgrade, shareArticle, shareVideo } = this;
    const buttons = [adVideo, selectLevel, startSceneBtn, goStartSceneUpgrade, shareArticle, shareVideo];
    const shown = buttons.filter(({ active }) => active);
    for (const one of shown) one.scale = Math.min(1, ((ROW + GAP) / shown.length - GAP) / one.width);
    row(shown, GAP);
    this.remindUseForTop50Video.active = shareVideo.active;
  }

  /**
   * In the level orders of the video ranking, asks a winner to share the recording and hides the next button for 3 s.
   */
  #askForRecording(): void {
    const isRanked = ProductConfig.LevelOrderTypeForVideoTop50.includes(LevelOrderManager.getCurrentStartType());
    if (!isRanked || this.resultType !== 'Win') return;
    this.remindUseForTop50Video.run(scaleTo(1, 0.8));
    this.traitFunction.opacity = 0;
    this.traitFunction.run(wait(3), fadeTo(255, 0.25));
  }

  #goOn(): void {
    if (this.resultType !== 'Win') goTo(sceneName());
    else if (!this.#videoNext.takesPress()) goTo(nextLevel(this.levelIndex) ?? 'LevelSelectSceneV2');
  }

  /** Opens the hints for a key, or for a video if the player has none. */
  #buyHint(): void {
    if ((ProductConfig.HasVirtualCoinkey && GameConfig.Instance.useVirtualCoinkey(1)) || payHint(this.levelIndex)) {
      openHints();
      return;
    }
    AdUtils.instance.showVideoLevelPlayedResultLoseTip(
      this.guard((watched) => (watched ? openHints() : Toast.show('观看完视频才会有奖励哦', 2.3))),
    );
  }

  #delayNextButton(): void {
    const { levelWinNextButton, status } = OnlineConfig.Instance;
    if (!levelWinNextButton.show) return;
    AdUtils.instance.hideBanner();
    if (status !== OnlineConfig.Status.OnMarket) {
      showNativeAd(this, false);
      return;
    }
    this.traitFunction.active = false;
    this.after(levelWinNextButton.showDelayed, () => {
      this.traitFunction.active = true;
      this.after(0.5, () => showNativeAd(this, true));
    });
  }
  #showAdOrShare(): void {
    const { status, autoShareVideoLevels } = OnlineConfig.Instance;
    if (status === OnlineConfig.Status.OnMarket && autoShareVideoLevels.includes(this.levelIndex)) {
      this.after(0.5, autoShareVideo);
      return;
    }
    const { levelStartDelayShow, frequency } = OnlineConfig.Instance.levelPlayedResultWinInterstitialAD;
    if (this.resultType !== 'Win') return;
    this.after(levelStartDelayShow <= this.levelIndex ? 0.8 : 0, () => {
      if (engine.random() < frequency) AdUtils.instance.showInterstitialLevelPlayedResultWin();
    });
  }
}
