/** The result dialog, which follows a win or a final loss. */
import { fadeTo, forever, inTurn, moveBy, scaleTo, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import { sceneName } from '#engine/loader';
import { log } from '#engine/log';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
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
import { BaseGift } from '../gifts/giftButtons';
import { GROW_PANEL, growth, hideWives } from '../growthHooks';
import { nextLevel } from '../nextLevel';
import { Dialog, ignoreDoubleTap, onAudibleClick } from '../overlays/dialog';
import { openHints, payHint } from '../overlays/hints';
import { isOffered } from '../overlays/loadOverlays';
import { NewLevelLocker } from '../overlays/newLevelLocker';
import type { LevelPlayedResultType } from '../runningLevel';
import { answerTaps, enliven, rise, throwConfetti } from './entrance';
import { KeyOffer } from './keyOffer';
import { showNativeAd } from './nativeAd';
import { glideFrom, inTurnAt, Photo, TOP } from './photo';
import { arrange, losers, resultScene, winners, writeSentence } from './resultScene';
import { autoShareVideo, ShareVideo } from './shareVideo';
import { VideoNext } from './videoNext';

export { Photo } from './photo';

/** The seconds for which the buttons ignore touches after a prompt, which had a button in the same place. */
const HABIT = 0.8;
/** The least distance from the sheet's top edge to the middle of a toast, in units. */
const TOAST_ABOVE = 120;

/**
 * The result dialog: a photo of the level above a sheet with its sentence. The large button leads to the next level
 * after a win, and replays the level after a loss.
 */
export class LevelPlayedResult extends Dialog.on(resultScene) {
  /** The result that the dialog shows; `'Playing'` until `setLevelResult`. */
  resultType: LevelPlayedResultType = 'Playing';
  /** The number of the dialog's level. */
  levelIndex = 0;
  readonly #videoNext = new VideoNext(this);
  #recording: ShareVideo | undefined;
  #photo: Photo | undefined;
  #keyOffer: KeyOffer | undefined;

  /** Connects the buttons. */
  override onLoad(): void {
    onAudibleClick(this.traitFunction, () => this.onClickButtonTraitFunction());
    onAudibleClick(this.adVideo, () => this.onClickButtonAdVideo());
    onAudibleClick(this.selectLevel, () => this.onClickButtonSelectLevel());
    for (const button of [this.startSceneBtn, this.goStartSceneUpgrade])
      onAudibleClick(button, () => this.onClickButtonStartScene());
    onAudibleClick(this.shareArticle, () => this.onClickButtonShareArticle());
    this.gift.attach(BaseGift, { kind: 'BaseGift' });
    this.#recording = this.shareVideo.attach(ShareVideo, {
      kind: 'ShareVideo',
      key: this.key,
      changed: () => this.#onRecordingOffered(),
    });
  }

  /** Plans at which level the next button offers a video again. */
  override onDestroy(): void {
    this.#videoNext.planNext();
  }

  /** Fills the dialog for this result of level number `level`. Called once, before `showDelay`. */
  setLevelResult(type: LevelPlayedResultType, level: number): void {
    const won = type === 'Win';
    this.setLevelType(type);
    this.setLevelIndex(level);
    this.changeTipsLabel();
    this.#showSmallButtons(won);
    // After a loss only one hiding place is open.
    const hidingPlaces = won ? 'LevelPlayedResult' : 'LevelPlayedResult_FrictionTitle';
    hideWives(hidingPlaces, { title: this.title, levelPlayedResult: this });
    if (!won) return;
    if (KeyOffer.isDue(level)) this.#keyOffer = this.upper.add(new Node()).attach(KeyOffer, { kind: 'KeyOffer' });
    this.#delayNextButton();
    this.makeMisleadClickAd2AccordingToOnlineConfigOnWin();
  }

  /** Shows the title and the large button's sign of a result; neither for `'Playing'`. */
  setLevelType(type: LevelPlayedResultType): void {
    this.resultType = type;
    this.title.active = type !== 'Playing';
    this.title.picture = type === 'Win' ? 'levelWinImage.title' : 'levelLoseImage.title';
    this.traitFunctionV2Next.active = type === 'Win';
    this.traitFunctionV2Replay.active = type === 'Lose';
  }
  /**
   * Shows what level number `level` says to the result that `setLevelType` has set, and the figure whose turn it is.
   */
  setLevelIndex(level: number): void {
    const won = this.resultType === 'Win';
    const texts = TextManager.instance;
    const key = level < 1 ? sceneName() : level;
    this.levelIndex = level;
    this.figure.picture = won ? inTurnAt(level, winners) : inTurnAt(level, losers);
    writeSentence(this.text, won ? texts.winText(key) : texts.overText(key));
  }
  /** Lets the next button offer a video for a key at first, where the online settings want that. */
  makeMisleadClickAd2AccordingToOnlineConfigOnWin(): void {
    this.#videoNext.begin();
  }
  /** Shows how many levels remain until the next upgrade, in the main order only. */
  changeTipsLabel(): void {
    const isMainOrder = LevelOrderManager.getCurrentStartType() === 1;
    const text = (isMainOrder && growth.judgeUpgrade?.getTipsLabel().tipsString) || '';
    this.tipsLabel.text = text;
    this.progress.width = this.tipsLabel.width + 36;
    this.progress.active = text !== '';
  }
  /** Opens the hints dialog of the level, and with it one more hint. */
  activeLevelTipsNode(): void {
    openHints();
  }

  /**
   * Shows the dialog after `seconds`, below the photo of the level that it lies in. After a prompt that photo is there
   * already, and its paper too.
   */
  showDelay(seconds: number): void {
    const photo = Photo.of(this.node.parent as Node);
    this.#photo = photo;
    this.after(seconds, () => {
      this.container.active = true;
      const won = this.resultType === 'Win';
      if (photo.taken) {
        this.upper.y = TOP;
        ignoreDoubleTap(this, this.card, HABIT);
        enliven(this, won, 0);
      } else {
        photo.take(this.levelIndex, won);
        rise(this.card);
        enliven(this, won);
      }
      answerTaps(this.figure, won, () => throwConfetti(photo.confetti));
      this.arrange();
      this.#keepToastsAboveSheet();
      this.#recording?.offer();
      this.#showAdOrShare();
    });
  }

  /** Handles the large button: leads on after a win, and replays the level after a loss. */
  onClickButtonTraitFunction(): void {
    if (this.resultType === 'Win') this.onClickButtonTraitFunctionV2Next();
    else this.onClickButtonTraitFunctionV2Replay();
  }
  /** Starts the level anew. */
  onClickButtonTraitFunctionV2Replay(): void {
    goTo(sceneName());
  }
  /** Leads to the next level, after the video for a key if the player wants that. */
  onClickButtonTraitFunctionV2Next(): void {
    if (this.#videoNext.takesPress()) return;
    if (this.#keyOffer) this.#keyOffer.settle(() => this.#openNext());
    else this.#openNext();
  }
  /** Handles "免费提示": opens the hints for a key, or for a video if the player has none. */
  onClickButtonAdVideo(): void {
    if ((ProductConfig.HasVirtualCoinkey && GameConfig.Instance.useVirtualCoinkey(1)) || payHint(this.levelIndex)) {
      this.activeLevelTipsNode();
      return;
    }
    AdUtils.instance.showVideoLevelPlayedResultLoseTip(
      this.guard((watched) => (watched ? this.activeLevelTipsNode() : Toast.show('观看完视频才会有奖励哦', 2.3))),
    );
  }
  /** Handles "邀请好友答题": shares the level. */
  onClickButtonShareArticle(): void {
    ShareUtil.share('default', this.levelIndex);
  }
  /** Handles "选关". */
  onClickButtonSelectLevel(): void {
    goTo('LevelSelectSceneV2');
  }
  /** Handles "首页" and "去升级": the hero lives on the start scene. */
  onClickButtonStartScene(): void {
    goTo('StartScene');
  }

  /** Hides the badge of a hidden key, as level order 2 does. No result shows it. */
  setEasterEggWithTipsCardInit(): void {
    this.easterEggWithTipsCard.active = false;
  }
  /** Shows the picture at this address on `target`, in the picture's own size. */
  setLocalTexture2D(path: string, target?: Node): void {
    if (target instanceof Picture) this.setNetWorkTexture2D(path, target);
    else log.error(`${this.kind} has nothing to show ${path} on`);
  }

  #showSmallButtons(won: boolean): void {
    // The upgrade button leads to the start scene, so it shows only if the grow panel exists there.
    const canGrow = isOffered(GROW_PANEL) && (growth.judgeUpgrade?.canUpGradeAnyOne() ?? false);
    this.adVideo.active = !won;
    this.startSceneBtn.active = !won && !canGrow;
    this.goStartSceneUpgrade.active = canGrow;
    // A friend can only be asked where there is a chat.
    this.shareArticle.active = hosts.weChat?.share !== undefined;
    const { levelWinShowMoreGame } = OnlineConfig.Instance;
    const hasMoreGames = hosts.douyin?.moreGamesButton !== undefined;
    this.moreGameNode.active = hasMoreGames && won && this.levelIndex >= levelWinShowMoreGame;
    this.arrange();
    const points = inTurn(moveBy({ x: -10, y: 10 }, 1), moveBy({ x: 10, y: -10 }, 1));
    if (canGrow) this.start_hand.run(forever(points));
  }
  /** Lays out the buttons that are shown, and fits the photo into the room above them. */
  arrange(): void {
    const { upper } = this;
    const { y } = upper;
    arrange(this, this.#keyOffer?.node);
    if (!this.#photo?.taken) return;
    this.#photo.glideAbove(upper.y);
    glideFrom(upper, y, upper.y);
  }

  /** A toast appears in the middle of the screen, which a high sheet reaches. */
  #keepToastsAboveSheet(): void {
    const lift = (node: Node) => {
      if (node.get(Toast)) node.y = Math.max(node.y, this.upper.y + TOAST_ABOVE);
    };
    this.node.parent?.on<Node>('childAdded', ({ data }) => lift(data), { owner: this });
  }

  /**
   * Called when the button that shares the recording has come or gone. In the level orders of the video ranking the
   * player is also asked to use it, and after a win the next button waits for 3 s.
   */
  #onRecordingOffered(): void {
    const { remindUseForTop50Video: reminder, traitFunction } = this;
    const order = LevelOrderManager.getCurrentStartType();
    reminder.active = this.shareVideo.active && ProductConfig.LevelOrderTypeForVideoTop50.includes(order);
    this.arrange();
    if (!reminder.active || this.resultType !== 'Win') return;
    reminder.scale = 0;
    reminder.run(scaleTo(1, 0.8));
    Object.assign(traitFunction, { opacity: 0, ignoresTouches: true });
    traitFunction.run(wait(3), fadeTo(255, 0.25), () => {
      traitFunction.ignoresTouches = false;
    });
  }

  /** Opens the next level, or the dialog that unlocks it if it costs a video first. */
  #openNext(): void {
    const next = nextLevel(this.levelIndex);
    const lock = { lockType: LevelOrderManager.getCurrentStartType(), lockIndex: this.levelIndex + 1 };
    if (next && NewLevelLocker.isNeedUnlockAgain(lock)) NewLevelLocker.loadPrefab(lock);
    else goTo(next ?? 'LevelSelectSceneV2');
  }

  #delayNextButton(): void {
    const { levelWinNextButton } = OnlineConfig.Instance;
    if (!levelWinNextButton.show) return;
    AdUtils.instance.hideBanner();
    if (!OnlineConfig.isOnMarket) {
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
    const { autoShareVideoLevels } = OnlineConfig.Instance;
    if (OnlineConfig.isOnMarket && autoShareVideoLevels.includes(this.levelIndex)) {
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
