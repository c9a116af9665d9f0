/** What the wives' hiding places use of the screens that they lie in. */
import type { Component } from '#engine/component';
import type { Node } from '#engine/node';
import type { PageView } from '#engine/scroll';
import type { Garden } from '../garden/garden';
import type { heroManager } from '../hero/heroManager';

/** The start scene. */
export interface StartScreen extends Component {
  /** The start button. */
  readonly bt: Node;
  /** Takes the drags of the start button. */
  readonly easterEggWifeToucher: Node;
  /** The place of a wife behind the start button. */
  readonly button3_easterEggWife: Node;
  /** The buttons of the themed level orders, and the drawer that holds the older ones. */
  readonly style: Component & { readonly moreOldLevelOrderBtns: Node };
  /** The button of a themed level order: `btnLevelOrder2` and so on. */
  readonly [button: `btnLevelOrder${number}`]: Node | undefined;
}

/** The grow system's panel on the start scene. */
export interface GrowPanel extends Component {
  readonly hero: heroManager;
  readonly house: Component;
  readonly garden: Garden;
  /** Holds the hero. */
  readonly roleLayer: Node;
  /** Shows while a new player has yet to free the hero. */
  readonly startAnimation: Node;
}

/** The level picker. */
export interface LevelPicker extends Component {
  readonly rangeSelector: Component & { readonly pageView: PageView };
}
