import { openScene, preloadScene } from '#engine/loader';

/** What a change of scene does beside the change. */
interface SceneOptions {
  /** Loads the scene's code without opening the scene. Default: false. */
  readonly onlyPreload?: boolean;
  /** Called when the code has loaded, or with an error if that failed. */
  readonly onPreloaded?: (error?: Error) => void;
  /** Called when the scene has opened, or with an error if it could not be built. */
  readonly onLaunched?: (error?: Error) => void;
}

/** Opens the scenes outside the levels, first loading their code. Buttons use `goTo`, which tells of failures. */
export const NodeManager = {
  StartSceneName: 'StartScene',
  LevelOrderSelectSceneName: 'LevelSelectSceneV2',
  /** The start scene, like `StartSceneName`. The level picker's name is `LevelOrderSelectSceneName`. */
  LevelSelectSceneName: 'StartScene',
  loadScene_Start: (options?: SceneOptions): void => loadScene(NodeManager.StartSceneName, options),
  loadScene_LevelOrderSelect: (options?: SceneOptions): void =>
    loadScene(NodeManager.LevelOrderSelectSceneName, options),
  loadScene_LevelSelect: (options?: SceneOptions): void => loadScene(NodeManager.LevelSelectSceneName, options),
} as const;

function loadScene(scene: string, { onlyPreload, onPreloaded, onLaunched }: SceneOptions = {}): void {
  const errorUnless = (ok: boolean) => (ok ? undefined : new Error(`The scene "${scene}" did not open`));
  preloadScene(scene, (loaded) => {
    onPreloaded?.(errorUnless(loaded));
    if (loaded && !onlyPreload) openScene(scene, (opened) => onLaunched?.(errorUnless(opened)));
  });
}
