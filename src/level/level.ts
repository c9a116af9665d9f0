/** `Level`, the base of all levels: how one starts, is won or lost, shows its marks, and hears the motion sensor. */
import type { Step } from '#engine/actions';
import { engine } from '#engine/engine';
import { deviceEvents, gameEvents, type Unsubscribe } from '#engine/events';
import type { Point } from '#engine/geometry';
import type { Label } from '#engine/label';
import { beforeNextScene, library, loadPrefab, type PrefabNode } from '#engine/loader';
import { log } from '#engine/log';
import type { Motion } from '#engine/motion';
import type { Node } from '#engine/node';
import type { Picture } from '#engine/picture';
import { hosts } from '#hosts/hosts';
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
import { startGift3ShowedLevels } from './gifts/dueGifts';
import { helpWhenReady } from './helpWhenReady';
import { offerHelp } from './overlays/helpAfterLoss';
import {
  helpNodeLocalZOrder,
  loadOverlay,
  loadOverlays,
  resultIconSpriteLocalZOrder,
  topBarOf,
} from './overlays/loadOverlays';
import type { Mark } from './overlays/marks';
import { openResult, openWinResult, preloadMarks, preloadResults, stopRecording } from './result/openResult';
import type { LevelPlayedResultType, RunningLevel } from './runningLevel';
import { AnswerInput } from './scene/answerInputs';

/** The name of a sound effect that a level can play. */
export type Sound = Exclude<keyof typeof AudioName, 'bg'>;

/** Seconds from the start of a level until its top bar and dialogs are loaded. */
const OVERLAYS_AFTER = 0.8;
/** The default seconds from a win or a final loss to the result dialog. */
const RESULT_AFTER = 1.15;

/**
 * The base of all levels: the place in the level order, winning and losing, marks, sounds and the motion sensor. A
 * level does not extend it directly, but the class of its series or `WriteLevel`, from `#kit`.
 */
export abstract class Level extends ResRequirer implements RunningLevel {
  /** Sent on `gameEvents` when a level starts, with its `levelIndex`. */
  static readonly EventPlayGame = 'Level.EventPlayGame';
  /** Sent on `gameEvents` when a level is left, with its `levelIndex` and, unless 0, `loseTime` and `winTime`. */
  static readonly EventOverGame = 'Level.EventOverGame';
  /** Whether a level is on the screen: true from its `start` until the next scene begins to load. */
  static InPlaying = false;
  /** The number of losses since the last win, or since the running level began. */
  static continuousLoseTimes = 0;
  /** The numbers of the levels that have offered `StartGift3` in this run. Each offers it once. */
  static readonly startGift3ShowedLevels = startGift3ShowedLevels;
  /** The hooks whose names no part may take: those of the base classes, and `openTouch`. */
  static override readonly hooks = [...ResRequirer.hooks, 'openTouch'];

  /** The picture behind all parts of the scene. `levelScene` adds it. */
  declare readonly background: Picture;
  /** The labels of the question: a single one, or one for each of its named pieces. `levelScene` adds them. */
  declare readonly questionLabels: readonly Label[];
  /** The level's number in the current level order, from 1; -1 if it is not in that order, and 0 before `start`. */
  levelIndex = 0;
  /** `'Playing'` until the level is won, or lost for good. */
  playedResultType: LevelPlayedResultType = 'Playing';
  /**
   * True from a win or a final loss on, when hardly anything answers a touch. A level may set it as a pause, but each
   * `lose` that lets play go on clears it; `playOut` is the pause that outlasts a loss.
   */
  gameOver = false;
  /** Whether play goes on after a loss. If false, the next loss ends the level. Default: true. */
  hasMoreOpportunitiesPlay = true;
  /** The number of losses so far (a count, not a time). */
  loseTime = 0;
  /** The number of wins so far: 0 or 1. */
  winTime = 0;
  /** Set before `start` to keep it from calling `startRecord`, as levels with `customNames` do. Default: false. */
  shouldDelayAutoStartRecord = false;

  #stopListening: Unsubscribe = () => {};

  /** The level's rule: says what can be touched and what happens then. Called once, when all pictures are shown. */
  abstract openTouch(): void;

  /** Calls `openTouch` once all pictures are shown. An override must call `super.onReady()`. */
  override onReady(): void {
    this.openTouch();
  }

  /** Shows the host's banner, so that the level is built for the room above it. */
  static override beforeBuild(): void {
    AdUtils.instance.showBanner(true);
  }

  /**
   * Enters the level: finds its number, saves it as the current one, and starts the music, the overlays and the wait
   * for its pictures. An override must call `super.start()`.
   */
  override start(): void {
    this.levelIndex = LevelOrderManager.getCurrentLevelOrder().getLevelByLevelClassFile(this.kind);
    log.info(`开始关卡: ${this.levelIndex}`);
    LevelOrderManager.setCurrentGameCurrentLevel(this.levelIndex);
    GameConfig.Instance.setInLevel(true);
    Level.InPlaying = true;
    Level.continuousLoseTimes = 0;
    gameEvents.send(Level.EventPlayGame, this.levelIndex);
    beforeNextScene(() => this.#leave());
    this.after(OVERLAYS_AFTER, () => {
      engine.line.ahead('overlays', () => loadOverlays(this));
      preloadResults();
      helpWhenReady(this, Level.continuousLoseTimes);
    });
    if (!this.shouldDelayAutoStartRecord) this.startRecord();
    AudioManager.Instance.playMusicWX(AudioManager.AudioName.bg);
    this.#report(Analytics.levelStart);
    preloadMarks();
    super.start();
  }

  /** Switches the motion sensor off. An override must call `super.onDestroy()`. */
  override onDestroy(): void {
    this.setAccelerometerEnabled(false);
  }

  /** Starts the screen recording, on hosts that have one, as soon as the pictures and the top bar are there. */
  startRecord(): void {
    const stop = this.every(0.1, () => {
      if (!this.isAllUsefulResHasData() || !topBarOf(this)) return;
      stop();
      VideoRecorderManager.instance.start();
    });
  }

  /** Opens the dialog `LevelHelp`, which offers a hint for a virtual key or for a share. */
  addLevelHelp(): void {
    loadOverlay(this, 'levels/LevelHelp', helpNodeLocalZOrder);
  }

  /** Plays a sound effect once. */
  play(sound: Sound): void {
    AudioManager.Instance.playEffectWX(sound);
  }

  /** Vibrates once, for a long pulse, on hosts that can. */
  vibrate(): void {
    hosts.weChat?.vibrateLong?.();
  }

  /**
   * Shows the tick for about half a second, without a sound and without winning. `right` does all three.
   * @param at The position in the space of `parent`.
   * @param scale The size of the mark. Default, and for 0: 0.5.
   * @param parent The node in which the mark appears. Default: the level's own node.
   */
  showRightSprite(at: Point, scale = 0.5, parent: Node = this.node): void {
    note('tick');
    this.#showMark('levels/rightSprite', at, scale, parent);
  }

  /**
   * Shows the cross and plays its sound, without counting a loss. `wrong` counts one too.
   * @param at The position in the space of `parent`.
   * @param scale The size of the mark. Default, and for 0: 0.5.
   * @param parent The node in which the mark appears. Default: the level's own node.
   * @param seconds How long the cross stands before it fades. Default, and for 0: 0.08.
   * @param done Called when the cross begins to fade.
   */
  showErrorSprite(at: Point, scale = 0.5, parent: Node = this.node, seconds?: number, done?: () => void): void {
    this.play('lose');
    note('cross');
    this.#showMark('levels/errorSprite', at, scale, parent, { ...(seconds && { seconds }), ...(done && { done }) });
  }

  /** Frees the tick's code. A later tick appears once that is loaded again. */
  removeRightSprite(): void {
    library.release('levels/rightSprite');
  }
  /** Frees the cross's code. A later cross appears once that is loaded again. */
  removeErrorSprite(): void {
    library.release('levels/errorSprite');
  }

  /**
   * Wins the level, without a tick: plays the sound, unlocks the next level and opens the result dialog. Does nothing
   * once the level has been won or lost for good. Under the online setting `noPass`, a level from
   * `LevelNoPassForReviewer` on is lost instead.
   * @param delay Seconds until the result dialog, so that an ending can be watched. Default, and for 0: 1.15.
   */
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
    Level.continuousLoseTimes = 0;
    if (this.levelIndex >= 1) LevelOrderManager.setCurrentGameLastLevel(this.levelIndex + 1);
    this.#report(Analytics.levelSuccess);
    openWinResult(this, delay || RESULT_AFTER);
    this.#endInput(delay || RESULT_AFTER);
    this.onWin();
  }

  /**
   * Counts a loss, without a cross. Play goes on and more help is offered, unless `hasMoreOpportunitiesPlay` is false:
   * then the level ends with the result dialog. Does nothing once the level has been won or lost for good.
   * @param delay Seconds until the result dialog of a final loss. Default, and for 0: 1.15.
   * @param hasMoreOpportunitiesPlay Outdated: replaces the property of this name, and logs warnings.
   */
  lose(delay = 0, hasMoreOpportunitiesPlay?: boolean): void {
    if (this.playedResultType !== 'Playing') return;
    if (hasMoreOpportunitiesPlay !== undefined) {
      for (const warning of OUTDATED_FLAG) log.warn(warning);
      this.hasMoreOpportunitiesPlay = hasMoreOpportunitiesPlay;
    }
    note('lost');
    this.loseTime += 1;
    Level.continuousLoseTimes += 1;
    this.gameOver = !this.hasMoreOpportunitiesPlay;
    if (this.hasMoreOpportunitiesPlay) offerHelp(this);
    else {
      this.playedResultType = 'Lose';
      this.#report(Analytics.levelFail);
      stopRecording(this, delay || RESULT_AFTER);
      openResult(this, delay || RESULT_AFTER);
      this.#endInput(delay || RESULT_AFTER);
    }
    this.onLose();
  }

  /** Fills a result dialog, which lies in the level already, and shows it after `delay` seconds. */
  setResultNode(node: PrefabNode<'levels/LevelPlayedResult'>, type: LevelPlayedResultType, delay: number): void {
    const [dialog] = node.components;
    dialog.setLevelResult(type, this.levelIndex);
    dialog.showDelay(delay);
  }

  /** Called at the end of each `win` that counts. Override it to add to a win. */
  onWin(): void {}
  /** Called at the end of each `lose` that counts. Override it to add to a loss. */
  onLose(): void {}

  /**
   * Makes the last step of a motion, which wins the level.
   * @param delay As that of `win`.
   * @example boat.run(moveBy({ x: 300 }, 1), this.winCallFunc());
   */
  winCallFunc(delay?: number): Step {
    return () => this.win(delay);
  }
  /**
   * Makes the last step of a motion, which counts a loss.
   * @param delay As that of `lose`.
   */
  loseCallFunc(delay?: number): Step {
    return () => this.lose(delay);
  }

  /** Sets `gameOver` and runs `callback`, unless `gameOver` is set already. Keeps an ending from starting twice. */
  callResult(callback: () => void): void {
    if (this.gameOver) return;
    this.gameOver = true;
    callback();
  }

  /** Switches the motion sensor on or off. While it is on, `onAccelerometerChange` receives its readings. */
  setAccelerometerEnabled(on: boolean): void {
    this.#stopListening();
    this.#stopListening = () => {};
    if (on) {
      const listener = (reading: Motion) => this.onAccelerometerChange(reading);
      this.#stopListening = deviceEvents.on(AccelerometerUtil.EventUpdate, listener, this);
      AccelerometerUtil.enabled();
    } else AccelerometerUtil.disabled();
  }

  /**
   * Called with each reading of the motion sensor, in g, while it is switched on. Override it to use them; until then
   * they are logged, and with them -1 or 1 for each axis that is pulled clearly to one side.
   */
  onAccelerometerChange({ x, y, z }: Motion): void {
    log.info(this.kind, x, y, z);
    log.info(this.kind, ...[x, y, z].map((pull) => (Math.abs(pull) > 0.5 ? Math.sign(pull) : 0)));
  }

  /**
   * Ends the typing at once, and switches the motion sensor off with the level's ending: the text field and the buttons
   * for a missing sensor would cover the result.
   */
  #endInput(delay: number): void {
    for (const part of Object.values(this)) if (part instanceof AnswerInput) part.disableKeyboard();
    this.after(delay, () => this.setAccelerometerEnabled(false));
  }

  #showMark(
    path: 'levels/rightSprite' | 'levels/errorSprite',
    at: Point,
    scale: number,
    parent: Node,
    options: Partial<Mark> = {},
  ): void {
    loadPrefab(
      path,
      this.guard((root) => {
        if (!root) return;
        Object.assign(root.components[0], options);
        Object.assign(root, { position: at, scale: scale || 0.5 });
        parent.add(root, { z: resultIconSpriteLocalZOrder });
      }),
    );
  }

  #report(send: (level: number, losses: { readonly failFrequency: number }) => void): void {
    const level = AnalyticsLevel.get(this.levelIndex);
    if (level > 0) send(level, { failFrequency: this.loseTime });
  }

  #leave(): void {
    GameConfig.Instance.setInLevel(false);
    Level.InPlaying = false;
    const { levelIndex, loseTime, winTime } = this;
    gameEvents.send(Level.EventOverGame, {
      levelIndex,
      ...(loseTime > 0 && { loseTime }),
      ...(winTime > 0 && { winTime }),
    });
  }
}

/** What a level is told that passes `hasMoreOpportunitiesPlay` to `lose`. */
const OUTDATED_FLAG = [
  'lose不得传入hasMoreOpportunitiesPlay参数',
  'lose不得传入第2个参数',
  '如需修改hasMoreOpportunitiesPlay，请在onLoad或start里设置',
];

/** Announces a mark or a result on `gameEvents`. Plays and the `look` tool listen to these notes. */
function note(what: string): void {
  gameEvents.send('note', what);
}
