/** Web pages inside the game. */
import { Component, type Part } from './component';
import { engine } from './engine';
import { Node, worldBox } from './node';
import type { WebPage } from './platform';
import type { Area } from './scene';

/**
 * Shows a web page over its node's rectangle while the node is in play. The page can be read and scrolled, but runs no
 * scripts. Where the platform shows no pages, the node stays empty.
 */
export class WebPanel extends Component {
  /** The page's address. It is read each time the node comes into play, which loads the page anew. */
  url = '';
  #page: WebPage | undefined;

  override onEnable(): void {
    this.#page = engine.platform.openWebPage?.(this.url);
    this.update();
  }
  override update(): void {
    this.#page?.place(worldBox(this.node));
  }
  override onDisable(): void {
    this.#page?.close();
    this.#page = undefined;
  }
}

/** A scene part: a rectangle that shows a web page. The property is the `WebPanel` component. */
export const webPanel = ({ url, ...place }: Area & { readonly url: string }): Part<WebPanel> => ({
  make: () => Object.assign(new Node(), place).attach(WebPanel, { url }),
});
