import { Component } from '#engine/component';
import { gameEvents } from '#engine/events';
import { openScene } from '#engine/loader';
import { SubPackageManager } from '#shell/subPackageManager';

/** Seconds after which the scene is chosen even if nobody has asked for one. */
const DECIDE_AFTER = 6;
/** Seconds until a bundle that failed to load is asked for again. */
const RETRY_SECONDS = 3;

/** Which of two scenes `FeignedGameControlScene` opens. */
const LoadGameSceneType = { NotDetermined: 0, FeignedGameScene: 1, UnfeignedGameScene: 2 } as const;
type SceneType = (typeof LoadGameSceneType)[keyof typeof LoadGameSceneType];

/** Opens one of two scenes once the levels' bundles are loaded. No scene has this component. */
export class FeignedGameControlScene extends Component {
  static readonly LoadGameSceneType = LoadGameSceneType;
  /** The choice. While it is `NotDetermined`, the component waits 6 s for `EventLoadGameScene`. */
  static shouldLoadGameSceneType: SceneType = LoadGameSceneType.NotDetermined;
  /** The event on `gameEvents` that ends the wait. */
  static readonly EventLoadGameScene = 'EventLoadGameScene';

  /** The scene that opens if the choice is `FeignedGameScene`. */
  feignedGameScene = '';
  /** The scene that opens otherwise. */
  unfeignedGameScene = '';
  #decided = false;

  override start(): void {
    const decide = () => {
      if (this.#decided) return;
      this.#decided = true;
      this.#openWhenLoaded();
    };
    if (FeignedGameControlScene.shouldLoadGameSceneType !== LoadGameSceneType.NotDetermined) {
      decide();
      return;
    }
    gameEvents.on(FeignedGameControlScene.EventLoadGameScene, decide, this);
    this.after(DECIDE_AFTER, decide);
  }

  /** Opens the scene once the bundles are loaded. If nobody has asked for them yet, it does. */
  #openWhenLoaded(): void {
    const open = this.guard(() => {
      const isFeigned = FeignedGameControlScene.shouldLoadGameSceneType === LoadGameSceneType.FeignedGameScene;
      openScene(isFeigned ? this.feignedGameScene : this.unfeignedGameScene);
    });
    if (SubPackageManager.isLoadSubPackOK) {
      open();
      return;
    }
    SubPackageManager.onLoadSubPackOK = open;
    if (SubPackageManager.isSupportSubPack) return;
    const { instance } = SubPackageManager;
    const retry = (bundle: string) => void this.after(RETRY_SECONDS, () => instance.loadSubpackage(bundle, retry));
    instance.init_subPackage(retry);
  }
}
