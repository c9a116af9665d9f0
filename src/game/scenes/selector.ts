import { onClick } from '#engine/button';
import { Label } from '#engine/label';
import { grid } from '#engine/layout';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { button, INK, label, layer, type Part, type Place, pageView, picture, scene } from '#engine/scene';
import { EagerResRequirer } from '#shell/resRequirer';
import { pulse } from './pulse';

/** `now` is the player's place; `open` can be played though the player has not come so far. */
export type Standing = 'done' | 'now' | 'open' | 'locked';

export interface Choice {
  readonly look: Standing | 'more';
  readonly describe: string;
  readonly title?: string;
  readonly act?: () => void;
}

interface Grid {
  /** The size of the choices: whole ranges or single levels. */
  readonly face: 'range' | 'level';
  readonly columns: number;
  readonly rows: number;
  /** From one middle to the next. */
  readonly stepX: number;
  readonly stepY: number;
}

/** What leads nowhere. */
const PALE = 150;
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

/** Choices on pages, which are turned with a finger or the arrows. It opens at the player's place. */
export class Selector extends EagerResRequirer.on(parts) {
  declare readonly grid: Grid;

  override onLoad(): void {
    const { pageView, backward, forward } = this;
    onClick(backward, () => pageView.turnTo(pageView.page - 1, 0.25));
    onClick(forward, () => pageView.turnTo(pageView.page + 1, 0.25));
    pageView.node.on('scrollEnded', () => this.#numberPage());
  }

  show(choices: readonly Choice[], place = placeIn(choices)): void {
    const { pageView } = this;
    const room = this.grid.columns * this.grid.rows;
    pageView.removePages();
    for (let first = 0; first < choices.length; first += room) {
      const page = new Node();
      pageView.addPage(page);
      const nodes = choices.slice(first, first + room).map((choice) => page.add(this.#make(choice)));
      grid(nodes, this.grid);
    }
    pageView.turnTo(Math.floor(place / room));
    this.#numberPage();
  }

  #make({ look, describe, title, act }: Choice): Node {
    const { face } = this.grid;
    const node = Object.assign(new Picture(), { name: describe.replaceAll(' ', '') });
    node.show(this.addressOf(`${face}_${look}`));
    const write = (text: string, fontSize: number, y: number) =>
      node.add(Object.assign(new Label(text, fontSize), { tint: INK, y, opacity: look === 'locked' ? PALE : 255 }));
    if (title) {
      const long = describe.includes('\n');
      write(title, 36, long ? 46 : 34);
      write(describe, long ? 23 : 56, long ? -16 : -24);
    } else write(describe, 50, 6);
    if (act && look !== 'locked') onClick(node, act);
    if (look === 'now') pulse(node);
    return node;
  }

  #numberPage(): void {
    const { pages, page } = this.pageView;
    this.pager.active = pages.length > 1;
    this.pageView.node.y = this.pager.active ? ABOVE_PAGER : 0;
    this.page.text = `${page + 1} / ${pages.length}`;
    this.backward.opacity = page > 0 ? 255 : PALE;
    this.forward.opacity = page < pages.length - 1 ? 255 : PALE;
  }
}

const placeIn = (choices: readonly Choice[]): number =>
  choices.findLastIndex(({ look }) => look === 'now' || look === 'done');

export const selector = (grid: Grid, place: Place = {}): Part<Selector> => ({
  make: () => new Node().attach(Selector, { kind: 'Selector', grid }),
  place,
});
