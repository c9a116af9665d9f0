/** The dialog that shows a level's two hints. */
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { sceneName } from '#engine/loader';
import { log } from '#engine/log';
import { Node } from '#engine/node';
import { area, label, layer, picture, scene } from '#engine/scene';
import { TextManager } from '#progression/textManager';
import { AdUtils } from '#services/adUtils';
import { AudioManager } from '#shell/audioManager';
import { hostToast } from '#shell/hostToast';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { hideWives } from '../growthHooks';
import { fitText } from '../scene/lineBreaks';
import { captionButton, onAudibleClick, sheet, springUp, WaitingDialog } from './dialog';
import { hidesKey, moveByTwoFingers, offerHiddenKey } from './hiddenKeys';
import { askForKey, openedHints, openOneMore } from './hints';
import { LevelTipsFoot } from './levelTipsFoot';
import { giveKeys, keysInWords } from './tipCards';

/** The width of the space for a hint's text, in units. */
const WIDTH = 370;
const HEIGHT = 116;
/** The y of the top of the dialog's foot. */
const FOOT_Y = -206;

const tips = scene({
  container: sheet('levelTipsImage.title', 520, {
    /** The hiding place of an easter-egg wife, behind the title. */
    title_easterEggWife: area({ y: 260, width: 150, height: 150, active: false }),
    first: layer(
      {
        frame1: picture('levelTipsImage.frame'),
        title1: label('提示1', { x: -148, y: 62, fontSize: 24 }),
        text1: label('', { y: -16 }),
      },
      { y: 112 },
    ),
    second: layer(
      {
        frame2: picture('levelTipsImage.frame'),
        title2: label('提示2', { x: -148, y: 62, fontSize: 24 }),
        text2: label('', { y: -16 }),
        btNode: layer({
          btn2_video: captionButton('免费获得', { colour: 'green', x: -96, y: -7 }),
          btn1_shareWeXin: captionButton('获取提示', { x: -96, y: -7 }),
          tipsCardsEasterEggBehindUseBtn: picture('key', { x: 96, y: -7 }),
          porpTipsCardNode: layer(
            {
              useTipsCardButton: captionButton('使用', { y: -7 }),
              porpTipsCardCount: label('', { y: -66, fontSize: 22 }),
            },
            { x: 96 },
          ),
        }),
      },
      { y: -110 },
    ),
  }),
});

/** The hints dialog. Each time its node is made active, one more of the level's two hints opens. */
export class LevelTips extends WaitingDialog.on(tips) {
  /** Only where the setting `HideToggleAd` is off. */
  #foot: LevelTipsFoot | undefined;

  /** Connects the buttons that buy the second hint for a video or a key. */
  override onLoad(): void {
    onAudibleClick(this.close, () => this.onClickButtonClose());
    onAudibleClick(this.btn2_video, () => this.onClickButtonFreeKey());
    onAudibleClick(this.btn1_shareWeXin, () => this.onClickButtonShareWeXin());
    onClick(this.useTipsCardButton, () => this.onClickButtonTips());
    this.showOrHideThreeBt();
    gameEvents.on('GameConfigEventUpdatePropTipsCard', () => this.refreshTipsNumber(), this);
  }

  /** Stores the level's number, hides the dialog and sets up its easter eggs. */
  override setLevelIndex(level: number): void {
    super.setLevelIndex(level);
    log.info('关卡提示：', level, ...this.#texts);
    if (!ProductConfig.HideToggleAd) this.#addFoot();
    this.onMoveUseTipsCardBtnToGetTipsCardsAndEasterEgg();
    hideWives('LevelTips', { levelTips: this });
  }

  /** In some levels hides a key under the button that uses one, which two fingers can move away. */
  onMoveUseTipsCardBtnToGetTipsCardsAndEasterEgg(): void {
    const hidden = this.tipsCardsEasterEggBehindUseBtn;
    if (!hidesKey('tipsCardsInTipsUseButton', this.level)) {
      hidden.destroy();
      return;
    }
    moveByTwoFingers(this.porpTipsCardNode);
    hidden.on('end', () => {
      engine.paused = false;
      offerHiddenKey('tipsCardsInTipsUseButton');
      hidden.destroy();
    });
  }

  /** Writes the hints and opens one more. If the online setting `tipsNumber` is 1, shows the solution alone. */
  opened(): void {
    springUp(this.container);
    this.refreshTipsNumber();
    const [clue, solution] = this.#texts;
    this.second.active = OnlineConfig.Instance.tipsNumber !== 1;
    fitText(this.text1, this.second.active ? clue : solution, WIDTH, HEIGHT);
    if (this.second.active) this.#openNext();
    else this.showOrHideTheSecondTipsFrameByTipsExistCount();
  }

  /** Resumes the game, which the tip-card dialog may have paused. */
  override onDisable(): void {
    engine.paused = false;
  }

  /**
   * Shows the second hint, or the buttons that buy it while only the first is open. A level with one hint sells none.
   */
  showOrHideTheSecondTipsFrameByTipsExistCount(): void {
    const shown = !this.second.active || openedHints(this.level) !== 1;
    fitText(this.text2, shown ? this.#texts[1] : '', WIDTH, HEIGHT);
    this.btNode.active = !shown;
    if (this.#foot) this.#foot.wantsVideo = !shown;
  }

  /** Shows how many keys the player has, and disables "使用" if there are none. */
  refreshTipsNumber(): void {
    const count = GameConfig.Instance.getPropTipsCard();
    this.porpTipsCardCount.text = `（当前有${keysInWords(count)}）`;
    this.useTipsCardButton.enabled = count > 0;
  }

  /** Offers the second hint for a video and not for a share. */
  showOrHideThreeBt(): void {
    this.btn2_video.active = true;
    this.btn1_shareWeXin.active = false;
  }

  /** Handles the close button. */
  onClickButtonClose(): void {
    this.shut();
  }
  /** Handles "免费获得": shows a video for the second hint. */
  onClickButtonFreeKey(): void {
    this.#showVideo(() => this.#openNext());
  }
  /** Handles "使用": spends a key on the second hint. */
  onClickButtonTips(): void {
    if (GameConfig.Instance.usePropTipsCard(1)) this.#openNext();
  }
  /**
   * Handles the button of the foot: shows a video for the second hint, or for a key if that is open. Closes the dialog
   * if the player wants no video.
   */
  onClickButtonOK(): void {
    if (!this.#foot?.wantsVideo) {
      this.shut();
      return;
    }
    this.#showVideo(() => {
      if (this.btNode.active) this.#openNext();
      else {
        giveKeys(1, 4, undefined, hostToast);
        this.showOrHideTheSecondTipsFrameByTipsExistCount();
      }
    });
  }

  /** Handles the button "获取提示", which stays hidden: shares the level for the second hint. */
  onClickButtonShareWeXin(): void {
    askForKey(
      'level_tips',
      this.level,
      this.guard(() => this.#openNext()),
    );
  }
  /** Plays the click sound. No button sells three keys. */
  onClickButtonPay3Buy3Key(): void {
    AudioManager.Instance.playEffectWX('click');
    log.info('onClickButtonPay3Buy3Key');
  }
  /** Plays the click sound. No button sells twenty keys. */
  onClickButtonPay10Buy20Key(): void {
    AudioManager.Instance.playEffectWX('click');
    log.info('onClickButtonPay10Buy20Key');
  }

  get #texts(): readonly [clue: string, solution: string] {
    return TextManager.instance.tipsText(sceneName());
  }
  #openNext(): void {
    openOneMore(this.level);
    this.showOrHideTheSecondTipsFrameByTipsExistCount();
  }

  #showVideo(reward: () => void): void {
    AdUtils.instance.showVideoLevelTips(
      this.guard((watched) => (watched ? reward() : hostToast('观看完视频才会有奖励哦', 2.3))),
    );
  }
  /**
   * Replaces the close button by the foot, for which the paper grows. The second hint then costs a video, not a key.
   */
  #addFoot(): void {
    const { container, background, close, btn2_video, porpTipsCardNode, tipsCardsEasterEggBehindUseBtn: hidden } = this;
    const foot = container
      .add(Object.assign(new Node(), { y: FOOT_Y }))
      .attach(LevelTipsFoot, { kind: 'LevelTipsFoot' });
    foot.fitTo(this.level);
    onAudibleClick(foot.okBtn, () => this.onClickButtonOK());
    this.#foot = foot;
    background.height += foot.height;
    background.y -= foot.height / 2;
    container.y += foot.height / 2;
    close.active = porpTipsCardNode.active = hidden.active = false;
    btn2_video.x = 0;
  }
}
