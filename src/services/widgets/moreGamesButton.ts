import { forever, inTurn, scaleTo, wait } from '#engine/actions';
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { worldBox } from '#engine/node';
import { picture, scene } from '#engine/scene';
import type { HostButton } from '#hosts/douyin';
import { hosts } from '#hosts/hosts';
import { EagerResRequirer } from '#shell/resRequirer';
import { CoordinateSystem } from './coordinateSystem';

const parts = scene({ face: picture('image') });

/** The seconds between two looks at what lies over the button. */
const LOOK_INTERVAL = 0.1;

/** One bounce of the button, in 0.38 s. */
const bounce = inTurn(
  scaleTo({ x: 0.63, y: 1.3 }, 0.06),
  scaleTo({ x: 1.1, y: 0.7 }, 0.12),
  scaleTo({ x: 0.8, y: 1.1 }, 0.07),
  scaleTo({ x: 1.1, y: 0.95 }, 0.07),
  scaleTo(1, 0.07),
);

/**
 * The button for more games: a bouncing picture with the host's own button exactly over it. The host's button takes the
 * taps, and shows only while its node does and no dialog lies over it. `offerMoreGames` puts it on the screen.
 */
export class MoreGamesButton extends EagerResRequirer.on(parts) {
  /** The host's button; absent until two ticks after the start, and after the end. */
  nativeMoreGamesButton: HostButton | undefined;
  /** The picture of the host's button, a path inside the game's package. Empty for that of the node. */
  image = 'res/tt/MoreGamesButton/image.png';
  #isShown = false;

  override onLoad(): void {
    const { width, height } = this.face;
    Object.assign(this.node, { width, height });
    // Only a node that listens can be found under a finger: see `#isCovered`.
    this.node.on('start', () => {});
  }
  override onStart(): void {
    const { node } = this;
    if (node.parent === engine.root) node.z = Infinity;
    else log.warn('原生按钮总在最上层，也在屏蔽触摸的图层之上');
    // The screen may still be laying out its buttons in this tick.
    this.after(0, () =>
      this.after(0, () => {
        this.createMoreGamesButton();
        this.#keepLooking();
        node.run(forever(inTurn(bounce, wait(0.5), bounce, wait(3))));
      }),
    );
  }
  override onEnable(): void {
    this.#showOrHide();
  }
  override onDisable(): void {
    this.#showOrHide();
  }
  override onDestroy(): void {
    this.nativeMoreGamesButton?.destroy();
    this.nativeMoreGamesButton = undefined;
  }

  /** Creates the host's button over the node, and shows it if the node is shown. */
  createMoreGamesButton(): void {
    const { x: left, y: top, width, height } = CoordinateSystem.rectConvertGLtoUI(worldBox(this.node));
    const image = this.image || this.face.url;
    const button = hosts.douyin?.moreGamesButton?.({
      ...(image ? { type: 'image', image } : { type: 'text' }),
      text: '推荐',
      actionType: 'box',
      appLaunchOptions: [],
      onNavigateToMiniGame: (answer) => log.info('跳转到小游戏', answer),
      style: {
        left,
        top,
        width,
        height,
        lineHeight: 40,
        backgroundColor: '#ff0000',
        textColor: '#ffffff',
        textAlign: 'center',
        fontSize: 16,
        borderRadius: 0,
        borderWidth: 0,
        borderColor: '#ff0000',
      },
    });
    button?.onTap(() => log.info('点击更多游戏'));
    this.nativeMoreGamesButton = button;
    this.#showOrHide();
  }

  /** Shows the host's button if the player could tap its node, and hides it if not. */
  #showOrHide(): void {
    const button = this.nativeMoreGamesButton;
    const shown = this.node.inPlay && !this.#isCovered();
    if (!button || shown === this.#isShown) return;
    this.#isShown = shown;
    if (shown) button.show();
    else button.hide();
  }
  /** Whether something else would take a touch of the button's middle, such as the curtain of a dialog. */
  #isCovered(): boolean {
    const { x, y, width, height } = worldBox(this.node);
    const owner = engine.root && engine.fingers.ownerAt({ x: x + width / 2, y: y + height / 2 }, engine.root);
    return owner !== undefined && owner !== this.node;
  }
  /** Goes on while the game is paused, as some dialogs do. */
  #keepLooking(): void {
    if (!this.node.alive) return;
    this.#showOrHide();
    engine.later(LOOK_INTERVAL, () => this.#keepLooking());
  }
}
