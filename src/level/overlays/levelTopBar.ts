/** The bar of buttons above every level. */
import { type Action, eased, forever, hide, inTurn, scaleTo, show, times, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { fitAround, row } from '#engine/layout';
import { sceneName } from '#engine/loader';
import { findFirst, type Node } from '#engine/node';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { TextManager } from '#progression/textManager';
import { AdUtils } from '#services/adUtils';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { goTo } from '#shell/goTo';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { FlyGift } from '../gifts/giftButtons';
import { runningLevel } from '../runningLevel';
import { fitText } from '../scene/lineBreaks';
import { CustomTextManager } from './customTextManager';
import { onAudibleClick, openDialog } from './dialog';
import { openHints } from './hints';
import { LevelTopBarStyle } from './levelTopBarStyle';
import { rewardsShares } from './rewardedShare';
import { initEncourageShareButtonOnMarket } from './shareForHelp';
import { TopBarExtras } from './topBarExtras';

/** Half the width of the narrowest screen, in units. */
const SIDE = 262;
/** The width that the four buttons beside the title take, in units. */
const SIDE_BUTTONS = 300;
/** The width of a host's own menu, in the upper right corner. */
const MENU = 134;
/** The units between the bubble's edge and its text. */
const MARGIN = 8;
/** The seconds in which the bubble pops up. */
const POP = 0.2;
/** The y below which the question ends. */
const BELOW_QUESTION = 378;

/** The controls of a level (back, replay, keys, skip, hints), and the bubble that points to its help. */
export class LevelTopBar extends TopBarExtras {
  /** The number of the bar's level. */
  levelIndexNumber = 0;
  /** The button that the bubble points to. */
  #pointedAt: Node | undefined;
  #shareButtonBubbleText = '';

  /** Connects the buttons and lays the bar out for this screen. */
  override onLoad(): void {
    super.onLoad();
    const { preferredUseTipsCardTipsButton: bulb, bubble } = this;
    onAudibleClick(this.back, () => this.onClickLevelSelect());
    onClick(this.replay, () => this.onClickReplay());
    onClick(this.skip, () => this.onClickSkipFromVideo());
    onAudibleClick(this.showButton, () => this.onClickShowButton());
    onClick(bulb, () => this.onClickTipsPreferredUseTipsCard());
    onClick(bubble, () =>
      this.#pointedAt === bulb ? this.onClickTipsPreferredUseTipsCard() : this.onClickSharcForResult(),
    );

    this.replayForRename.active = findFirst(CustomTextManager) !== undefined;
    this.#countKeys(GameConfig.Instance.getPropTipsCard());
    gameEvents.on<number>('GameConfigEventUpdatePropTipsCard', (count) => this.#countKeys(count), this);
    bulb.run(forever(inTurn(wait(4), times(2, inTurn(scaleTo(0.88, 0.25), scaleTo(1, 0.25))))));
    bubble.slices = { left: 18, right: 18, top: 18, bottom: 18 };
    this.flyGift.attach(FlyGift, { kind: 'FlyGift' });
    this.#layOut();
    // The host draws its button over everything, so it must go before the first dialog that follows the level.
    const removeMoreGames = () => {
      if (runningLevel()?.playedResultType !== 'Playing') this.moreGameButton.destroy();
    };
    this.node.parent?.on('childAdded', removeMoreGames, { owner: this });
  }

  /** Handles "返回": leads to the level picker. */
  onClickLevelSelect(): void {
    AdUtils.instance.showBanner();
    AdUtils.instance.setAutoRefreshBanner(true);
    leaveTo('LevelSelectSceneV2');
  }
  /** Handles "重玩": starts the level anew. */
  onClickReplay(): void {
    leaveTo(sceneName());
  }
  /** Handles "跳过": wins the level for a video. */
  onClickSkipFromVideo(): void {
    AdUtils.instance.showVideoLevelTopbarSkip(
      this.guard((watched) => {
        if (watched) runningLevel()?.win(0.01);
        else Toast.show('未观看完视频\n不能跳过');
      }),
    );
  }
  /** Handles the button with the keys: opens their dialog. */
  onClickShowButton(): void {
    openDialog('LevelTipsCards');
  }
  /** Handles the light bulb: opens the hints, free of charge. */
  onClickTipsPreferredUseTipsCard(): void {
    openHints();
  }

  /** Shows the level's number and the name of its order. Called once, right after the bar is added. */
  setLevelIndex(level: number): void {
    this.levelIndexNumber = level;
    const { levelOrderTitle, levelIndexRichText } = this;
    const name = LevelOrderManager.getCurrentLevelOrderTitle() ?? '';
    fitText(levelOrderTitle, name, 120, 50, 24);
    fitText(
      levelIndexRichText,
      level < 1 ? '' : LevelTopBarStyle.getLevelIndexRichText(level),
      150,
      52,
      name ? 30 : 36,
    );
    const gap = name ? 8 : 0;
    const room = this.right.x - this.left.x - SIDE_BUTTONS;
    levelOrderTitle.scale = levelIndexRichText.scale = Math.min(
      1,
      room / (levelOrderTitle.width + gap + levelIndexRichText.width),
    );
    row([levelOrderTitle, levelIndexRichText], gap);
    this.offerExtras(level);
  }

  #countKeys(count: number): void {
    fitText(this.showPorpTipsCardCount, String(count), 34, 32, 26);
    LevelTopBarStyle.handelPreferredUseTipsCardTipsButtonByTipsCardCount(this.preferredUseTipsCardTipsButton, count);
  }

  /** Shows "看提示" in the bubble at the hints button for 2 s. */
  showTipsButtonBubble(): void {
    this.#showBubble('看提示', this.preferredUseTipsCardTipsButton, wait(2 - POP));
  }

  /** Shows both of the level's hints in the bubble for 3 s, free of charge. */
  showTipsButtonBubbleGuideUserUesing(): void {
    const hints = TextManager.instance
      .tipsText(sceneName())
      .join('，')
      .replace(/([。？！…])，/, '$1');
    this.#showBubble(hints, this.preferredUseTipsCardTipsButton, wait(3 - POP));
  }

  /** Explains the share button in the bubble for 4 s, if it is there and the online settings encourage shares. */
  showShareButtonBubbleTellUserFunction(): void {
    if (!this.shareButton.active || !OnlineConfig.Instance.encourageShare) return;
    this.updateShareButtonBubbleLabelString();
    const pulses = times(2, inTurn(scaleTo(0.88, 1), scaleTo(1, 1)));
    this.#showBubble(this.#shareButtonBubbleText, this.shareButton, pulses);
  }
  /** Chooses what the bubble says at the share button: what a share earns, if it earns anything. */
  updateShareButtonBubbleLabelString(): void {
    const { bubble_text } = initEncourageShareButtonOnMarket();
    this.#shareButtonBubbleText = rewardsShares() ? bubble_text : '分享到群求助于好友';
  }

  /** Lets a button pulse for 6 s. */
  drawUserAttention(button: Node): void {
    button.scale = 1;
    button.runAs('attention', times(6, inTurn(scaleTo(1.2, 0.5), scaleTo(1, 0.5))));
  }

  /** The buttons that open the hints. */
  get tipsButtons(): readonly Node[] {
    return [this.preferredUseTipsCardTipsButton, this.tipsButton];
  }
  /** Lets the buttons that open the hints pulse for 6 s. */
  drawUserAttentionWithTipsButtons(): void {
    for (const button of this.tipsButtons) this.drawUserAttention(button);
  }
  /** Stops the motion of the buttons that open the hints, and hides the bubble. */
  resetAllButtonsAction(): void {
    for (const button of this.tipsButtons) {
      button.stopRuns();
      button.scale = 1;
    }
    this.bubble.stopRuns();
    this.bubble.active = false;
  }

  /**
   * Shows the bubble on the side of `button` that faces the scene, until `standing` has run. A bubble no wider than its
   * button lies on the button's edge; a wider one lies beyond it, clear of the neighbouring buttons. Either way the
   * question can be read.
   */
  #showBubble(text: string, button: Node, standing: Action): void {
    const { bubble, tail, words, node } = this;
    const { x, y } = button.placeIn(node);
    this.#pointedAt = button;
    fitText(words, text, 460, 60, text.length > 3 ? 24 : 20);
    fitAround(bubble, words, MARGIN);
    const up = Math.sign(y);
    const wide = bubble.width > button.width;
    const beside = y - up * (wide ? (button.height + bubble.height) / 2 : button.height / 2 - 12);
    bubble.position = {
      x: Math.min(x, this.right.x - (wide ? MARGIN : 0) - bubble.width / 2),
      y: wide && up > 0 ? BELOW_QUESTION - bubble.height / 2 : beside,
    };
    Object.assign(tail, { x: x - bubble.x, y: (up * bubble.height) / 2, scaleY: up });
    bubble.scale = 0.6;
    bubble.runAs('bubble', show(), eased(scaleTo(1, POP), 'backOut'), standing, hide());
  }

  /** Makes the bar as wide as the narrowest screen; further left or narrower where a host has its menu. */
  #layOut(): void {
    const half = engine.stage.width / 2;
    const right = Math.min(SIDE, hosts.weChat || hosts.kuaishou ? half - MENU : half);
    const left = Math.max(-half, right - 2 * SIDE);
    this.left.x = left;
    this.middle.x = (left + right) / 2;
    this.right.x = right;
  }
}

/** Opens another scene. Who leaves early need not read that the recording was too short. */
function leaveTo(scene: string): void {
  VideoRecorderManager.instance.toastCanNotShareRecord = false;
  goTo(scene);
}
