import { deviceEvents, gameEvents, type Unsubscribe } from '#engine/events';
import type { Point } from '#engine/geometry';
import { beforeNextScene, loadPrefab } from '#engine/loader';
import { log } from '#engine/log';
import { type Motion, vibrate } from '#engine/motion';
import type { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { Analytics, AnalyticsLevel } from '#services/analytics';
import { VideoRecorderManager } from '#services/videoRecorderManager';
import { AccelerometerUtil } from '#shell/accelerometerUtil';
import { AudioManager, type AudioName } from '#shell/audioManager';
import { OnlineConfig } from '#shell/onlineConfig';
import { ProductConfig } from '#shell/productConfig';
import { ResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { offerHelp } from './overlays/helpAfterLoss';
import {
  helpNodeLocalZOrder,
  loadOverlay,
  loadOverlays,
  resultIconSpriteLocalZOrder,
  topBarOf,
} from './overlays/loadOverlays';
import type { Mark } from './overlays/marks';
import { followWin, openResult, preloadResults, stopRecording } from './result/openResult';
import type { LevelPlayedResultType, RunningLevel } from './runningLevel';

export type Sound = Exclude<keyof typeof AudioName, 'bg'>;

const OVERLAYS_AFTER = 0.8;
const RESULT_AFTER = 1.15;

/** What every level has: its place in the order, its marks and its result. */
export abstract class Level extends ResRequirer implements RunningLevel {
  static readonly EventPlayGame = 'Level.EventPlayGame';
  static readonly EventOverGame = 'Level.EventOverGame';
  static override readonly hooks = [...ResRequirer.hooks, 'openTouch'];

  /** The ground that its scene lies on. */
  declare readonly background: Picture;
  /** Its number in the level order in play; -1 where that doesn't hold it. There from `start` on. */
  levelIndex = 0;
  playedResultType: LevelPlayedResultType = 'Playing';
  /** Silences the things of a level while its result is on the way. A level may set it too. */
  gameOver = false;
  /** While this holds a loss costs nothing; otherwise the first one ends the level. */
  hasMoreOpportunitiesPlay = true;
  loseTime = 0;
  winTime = 0;
  /** Someone else calls `startRecord`: levels that ask for names first. */
  shouldDelayAutoStartRecord = false;

  #stopListening: Unsubscribe = () => {};

  /** Wires the level; called once, when all its pictures are shown. */
  abstract openTouch(): void;

  override onReady(): void {
    this.openTouch();
  }

  override start(): void {
    this.levelIndex = LevelOrderManager.getCurrentLevelOrder().getLevelByLevelClassFile(this.kind);
    log.info(`开始关卡: ${this.levelIndex}`);
    LevelOrderManager.setCurrentGameCurrentLevel(this.levelIndex);
    GameConfig.Instance.setInLevel(true);
    gameEvents.send(Level.EventPlayGame, this.levelIndex);
    beforeNextScene(() => this.#leave());
    this.after(OVERLAYS_AFTER, () => loadOverlays(this));
    if (!this.shouldDelayAutoStartRecord) this.startRecord();
    AudioManager.Instance.playMusicWX(AudioManager.AudioName.bg);
    AdUtils.instance.showBanner();
    this.#report(Analytics.levelStart);
    preloadResults();
    super.start();
  }

  override onDestroy(): void {
    this.setAccelerometerEnabled(false);
  }

  /** Records the screen, as soon as the pictures and the top bar are there. */
  startRecord(): void {
    const stop = this.every(0.1, () => {
      if (!this.isAllUsefulResHasData() || !topBarOf(this)) return;
      stop();
      VideoRecorderManager.instance.start();
    });
  }

  /** Offers help for a virtual key, or through friends. */
  addLevelHelp(): void {
    loadOverlay(this, 'levels/LevelHelp', helpNodeLocalZOrder);
  }

  // --- what levels answer with

  play(sound: Sound): void {
    AudioManager.Instance.playEffectWX(sound);
  }
  /** One long vibration, where the device has any. */
  vibrate(): void {
    vibrate();
  }

  /** The tick of a right act. */
  showRightSprite(at: Point, scale = 0.5, parent: Node = this.node): void {
    note('tick');
    this.#mark('levels/rightSprite', at, scale, parent);
  }
  /** The cross of a wrong act, with its sound; `done` comes as it goes. */
  showErrorSprite(at: Point, scale = 0.5, parent: Node = this.node, seconds?: number, done?: () => void): void {
    this.play('lose');
    note('cross');
    this.#mark('levels/errorSprite', at, scale, parent, { ...(seconds && { seconds }), ...(done && { done }) });
  }

  /** The level is solved. The result dialog comes after `delay` seconds, so that an end can be seen. */
  win(delay = 0): void {
    if (OnlineConfig.Instance.noPass && this.levelIndex >= ProductConfig.LevelNoPassForReviewer) {
      this.lose(delay);
      return;
    }
    if (this.playedResultType !== 'Playing') return;
    this.play('win');
    note(delay && delay !== RESULT_AFTER ? `won ${delay}` : 'won');
    this.playedResultType = 'Win';
    this.gameOver = true;
    this.winTime += 1;
    if (this.levelIndex >= 1) LevelOrderManager.setCurrentGameLastLevel(this.levelIndex + 1);
    this.#report(Analytics.levelSuccess);
    followWin(this, delay || RESULT_AFTER);
  }

  /** Something was wrong. Mostly play goes on and the help on offer grows. */
  lose(delay = 0): void {
    if (this.playedResultType !== 'Playing') return;
    note('lost');
    this.loseTime += 1;
    this.gameOver = !this.hasMoreOpportunitiesPlay;
    if (this.hasMoreOpportunitiesPlay) {
      offerHelp(this);
      return;
    }
    this.playedResultType = 'Lose';
    this.#report(Analytics.levelFail);
    stopRecording(this, delay || RESULT_AFTER);
    openResult(this, delay || RESULT_AFTER);
  }

  /** Does this once, unless the level is over; from then on it is. */
  callResult(act: () => void): void {
    if (this.gameOver) return;
    this.gameOver = true;
    act();
  }

  // --- the device's motion

  setAccelerometerEnabled(on: boolean): void {
    this.#stopListening();
    this.#stopListening = () => {};
    if (on) {
      const listener = (reading: Motion) => this.onAccelerometerChange(reading);
      this.#stopListening = deviceEvents.on(AccelerometerUtil.EventUpdate, listener, this);
      AccelerometerUtil.enabled();
    } else AccelerometerUtil.disabled();
  }
  /** A reading of the sensor, while it is enabled. */
  onAccelerometerChange(_reading: Motion): void {}

  #mark(path: string, at: Point, scale: number, parent: Node, options: Partial<Mark> = {}): void {
    loadPrefab(
      path,
      this.guard((root) => {
        if (!root) return;
        Object.assign(root.components[0] as Mark, options);
        Object.assign(root, { position: at, scale: scale || 0.5 });
        parent.add(root, { z: resultIconSpriteLocalZOrder });
      }),
    );
  }

  #report(tell: (level: number, losses: { readonly failFrequency: number }) => void): void {
    const level = AnalyticsLevel.get(this.levelIndex);
    if (level > 0) tell(level, { failFrequency: this.loseTime });
  }

  #leave(): void {
    GameConfig.Instance.setInLevel(false);
    const { levelIndex, loseTime, winTime } = this;
    gameEvents.send(Level.EventOverGame, {
      levelIndex,
      ...(loseTime > 0 && { loseTime }),
      ...(winTime > 0 && { winTime }),
    });
  }
}

/** For whoever watches the game being played: the tests, and the tools that look at levels. */
function note(what: string): void {
  gameEvents.send('note', what);
}
