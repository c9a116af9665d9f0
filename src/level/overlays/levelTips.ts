import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { sceneName } from '#engine/loader';
import { log } from '#engine/log';
import { area, label, layer, picture, scene } from '#engine/scene';
import { TextManager } from '#progression/textManager';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import { growth } from '../growthHooks';
import { writeInto } from '../scene/lineBreaks';
import { captionButton, onAudibleClick, sheet, springUp, WaitingDialog } from './dialog';
import { hidesKey, moveByTwoFingers, offerHiddenKey } from './hiddenKeys';
import { openedHints, openOneMore } from './hints';
import { keysInWords } from './tipCards';

/** The room for a hint on its frame. */
const WIDTH = 370;
const HEIGHT = 116;

const tips = scene({
  container: sheet('levelTipsImage.title', 520, {
    /** Where a wife of the grow system may hide, behind the title. */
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
          btn2_video: captionButton('免费获得', { look: 'green', x: -96, y: -7 }),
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

/** The two hints of a level. Making its node active opens the dialog, and with it one more of them. */
export class LevelTips extends WaitingDialog.on(tips) {
  override onLoad(): void {
    const { close, btn2_video: video, useTipsCardButton: use } = this;
    onAudibleClick(close, this.shut);
    onAudibleClick(video, () =>
      AdUtils.instance.showVideoLevelTips(
        this.guard((watched) => (watched ? this.#openNext() : Toast.show('观看完视频才会有奖励哦', 2.3))),
      ),
    );
    onClick(use, () => {
      if (GameConfig.Instance.usePropTipsCard(1)) this.#openNext();
    });
    gameEvents.on('GameConfigEventUpdatePropTipsCard', () => this.refreshTipsNumber(), this);
  }

  override setLevelIndex(level: number): void {
    super.setLevelIndex(level);
    log.info('关卡提示：', level, ...this.#texts);
    this.#hideKey();
    growth.hiding?.LevelTips_MoveTitle?.onMoveTitle?.({ levelTips: this });
  }

  opened(): void {
    springUp(this.container);
    this.refreshTipsNumber();
    const [clue, solution] = this.#texts;
    this.second.active = OnlineConfig.Instance.tipsNumber !== 1;
    writeInto(this.text1, this.second.active ? clue : solution, WIDTH, HEIGHT);
    if (this.second.active) this.#openNext();
  }
  /** The tip-card dialog may have paused the game. */
  override onDisable(): void {
    engine.paused = false;
  }

  /** The second hint, or the ways to it while only the first one is open. */
  showOrHideTheSecondTipsFrameByTipsExistCount(): void {
    const shown = openedHints(this.level) !== 1;
    writeInto(this.text2, shown ? this.#texts[1] : '', WIDTH, HEIGHT);
    this.btNode.active = !shown;
  }
  refreshTipsNumber(): void {
    const count = GameConfig.Instance.getPropTipsCard();
    this.porpTipsCardCount.text = `（当前有${keysInWords(count)}）`;
    this.useTipsCardButton.enabled = count > 0;
  }

  get #texts(): readonly [clue: string, solution: string] {
    return TextManager.instance.tipsText(sceneName());
  }
  #openNext(): void {
    openOneMore(this.level);
    this.showOrHideTheSecondTipsFrameByTipsExistCount();
  }

  /** In some levels a key lies under the button that uses one: two fingers move it away. */
  #hideKey(): void {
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
}
