/** The paged grid of buttons that the pickers are made of. */
import { onClick } from '#engine/button';
import { Label } from '#engine/label';
import { grid } from '#engine/layout';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { button, INK, label, layer, type Part, type Place, pageView, picture, scene } from '#engine/scene';
import { pulse } from '#engine/smallMotions';
import { EagerResRequirer } from '#shell/resRequirer';

/** `now` is the highest open level, `done` lies before it, and `open` lies after it but can be played all the same. */
export type LevelStatus = 'done' | 'now' | 'open' | 'locked';

/** What one button of a `Selector` shows. */
export interface ButtonLook {
  /** The button's picture. `more` stands for levels that are still to come. */
  readonly look: LevelStatus | 'more';
  /** The button's main text, such as a level's number. Without its spaces it is also the node's name. */
  readonly describe: string;
  /** A heading above the main text. Default: none. */
  readonly title?: string;
}

/** One button of a `Selector`. */
export interface Choice extends ButtonLook {
  /** Called when the button is clicked, unless it is locked. */
  readonly onChoose?: () => void;
}

interface Grid {
  /** The kind of button: a wide one for a range of levels, or a small one for a single level. */
  readonly face: 'range' | 'level';
  readonly columns: number;
  readonly rows: number;
  /** The distance between the centres of two columns, in design units. */
  readonly stepX: number;
  /** The distance between the centres of two rows, in design units. */
  readonly stepY: number;
}

/** The opacity, out of 255, of a locked button's text and of an arrow with no page to turn to. */
const DISABLED_OPACITY = 150;
/** How far the pages move up when the pager shows, in design units. */
const ABOVE_PAGER = 46;

const parts = scene({
  paper: picture('paper'),
  pageView: pageView({ width: 500, height: 660 }),
  pager: layer(
    {
      backward: button('arrow', { x: -150, scaleX: -1 }),
      page: label('', { fontSize: 40 }),
      forward: button('arrow', { x: 150 }),
    },
    { y: -336 },
  ),
});

/** A grid of buttons on pages, which are turned by a swipe or with the arrows. */
export class Selector extends EagerResRequirer.on(parts) {
  declare readonly grid: Grid;

  override onLoad(): void {
    const { pageView, backward, forward } = this;
    onClick(backward, () => pageView.turnTo(pageView.page - 1, 0.25));
    onClick(forward, () => pageView.turnTo(pageView.page + 1, 0.25));
    pageView.node.on('scrollEnded', () => this.#updatePager());
  }

  /**
   * Replaces all buttons and turns to the page of the choice at `index`. Default: the last that the player has reached.
   */
  show(choices: readonly Choice[], index = currentIndexIn(choices)): void {
    const { pageView } = this;
    const perPage = this.grid.columns * this.grid.rows;
    pageView.removePages();
    for (let first = 0; first < choices.length; first += perPage) {
      const page = new Node();
      pageView.addPage(page);
      const nodes = choices.slice(first, first + perPage).map((choice) => page.add(this.#make(choice)));
      grid(nodes, this.grid);
    }
    pageView.turnTo(Math.floor(index / perPage));
    this.#updatePager();
  }

  #make({ look, describe, title, onChoose }: Choice): Node {
    const { face } = this.grid;
    const node = Object.assign(new Picture(), { name: describe.replaceAll(' ', '') });
    node.show(this.addressOf(`${face}_${look}`));
    const write = (text: string, fontSize: number, y: number) =>
      node.add(
        Object.assign(new Label(text, fontSize), { tint: INK, y, opacity: look === 'locked' ? DISABLED_OPACITY : 255 }),
      );
    if (title) {
      const long = describe.includes('\n');
      write(title, 36, long ? 46 : 34);
      write(describe, long ? 23 : 56, long ? -16 : -24);
    } else write(describe, 50, 6);
    if (onChoose && look !== 'locked') onClick(node, onChoose);
    if (look === 'now') node.run(pulse(Infinity, 0.96, 2));
    return node;
  }

  #updatePager(): void {
    const { pages, page } = this.pageView;
    this.pager.active = pages.length > 1;
    this.pageView.node.y = this.pager.active ? ABOVE_PAGER : 0;
    this.page.text = `${page + 1} / ${pages.length}`;
    this.backward.opacity = page > 0 ? 255 : DISABLED_OPACITY;
    this.forward.opacity = page < pages.length - 1 ? 255 : DISABLED_OPACITY;
  }
}

const currentIndexIn = (choices: readonly Choice[]): number =>
  choices.map(({ look }) => look === 'now' || look === 'done').lastIndexOf(true);

/** A scene part that makes a `Selector` with this grid. */
export const selector = (grid: Grid, place: Place = {}): Part<Selector> => ({
  make: () => new Node().attach(Selector, { kind: 'Selector', grid }),
  place,
});
