/** Finds what hangs over the edge of a level's card. Transparent pixels don't count. */
import { engine } from '#engine/engine';
import { around, type Box, meets, type Point } from '#engine/geometry';
import { type Node, worldBox } from '#engine/node';
import { Picture } from '#engine/picture';
import { branch } from './parts';
import { isHiddenAt } from './sight';

/** The pixels of a picture, as a canvas gives them: red, green, blue and opacity, from the upper left corner. */
export interface Pixels {
  readonly width: number;
  readonly height: number;
  readonly data: ArrayLike<number>;
}

/** The least size of a card, in units. */
const CARD = { width: 480, height: 380 };
/** Less than so many units can't be seen. */
const LEAST = 1;
/** So many pixels of a picture are looked at, along its longer side. */
const SAMPLES = 150;
const OPAQUE = 128;

/**
 * Describes each picture of the running level that juts out of the card: `dog 23 over the left edge`. The card is the
 * first large picture that the screen holds. Empty for a level that fills the screen.
 */
export async function overhangs(pixelsOf: (url: string) => Promise<Pixels>): Promise<string[]> {
  // Not the dialogs, nor the background that all levels share.
  const parts =
    engine.root?.children.filter(({ name, components }) => !components.length && name !== 'background') ?? [];
  const pictures = parts.flatMap(branch).filter((node): node is Picture => node instanceof Picture && node.inPlay);
  const card = pictures.find(isCard);
  if (!card) return [];
  const edge = worldBox(card);
  const found: string[] = [];
  for (const picture of pictures) {
    if (!picture.url || isCard(picture)) continue;
    const drawn = opaqueBox(picture, await pixelsOf(picture.url));
    if (!meets(drawn, edge)) continue;
    const beyond = {
      left: edge.x - drawn.x,
      right: drawn.x + drawn.width - edge.x - edge.width,
      lower: edge.y - drawn.y,
      upper: drawn.y + drawn.height - edge.y - edge.height,
    };
    for (const [side, units] of Object.entries(beyond))
      if (units >= LEAST) found.push(`${nameOf(picture)} ${Math.round(units)} over the ${side} edge`);
  }
  return found;
}

function isCard(node: Node): boolean {
  const { width, height } = worldBox(node);
  return width >= CARD.width && height >= CARD.height && width < engine.stage.width && height < engine.stage.height;
}

/** The box, in world space, round all places where a picture covers what lies behind it. */
function opaqueBox(picture: Picture, { width, height, data }: Pixels): Box {
  const box = picture.rectangle;
  const step = Math.ceil(Math.max(width, height) / SAMPLES);
  const points: Point[] = [];
  for (let row = 0; row < height; row += step)
    for (let column = 0; column < width; column += step) {
      if ((data[4 * (row * width + column) + 3] ?? 0) < OPAQUE) continue;
      const [right, up] = [(column + 0.5) / width, 1 - (row + 0.5) / height];
      const point = picture.toWorld({ x: box.x + right * box.width, y: box.y + up * box.height });
      if (!isHiddenAt(picture, point)) points.push(point);
    }
  return around(points);
}

/** The name of a picture, after those of the parts that it lies in. */
function nameOf(node: Node): string {
  const outer = node.parent;
  return outer && outer !== engine.root ? `${nameOf(outer)}.${node.name}` : node.name;
}
