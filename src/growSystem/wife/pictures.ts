/** The recipes of the wives' figures: a head that can sway, and a body with everything that hangs behind it. */
import { type Art, anchored, group, headAndBody, type PersonOptions, person, type Who } from '#draw';
import { detailOf, Wife, wifeData } from './wifeData';

/** A wife with a head: a member of the cast, how she differs, and what is laid over her head or body. */
export interface Costume extends PersonOptions {
  readonly who: Who;
  /** Adds to the drawn head. It has the spots of a figure, such as `top` and `eyes`, to place things by. */
  readonly onHead?: (head: Art) => Art;
  /** Adds to the drawn body. It has the spots of a figure, such as `neck`, `chest` and `leftHand`. */
  readonly onBody?: (body: Art) => Art;
}

/** The space for the outline below the soles. */
const FLOOR = 3.5;

/** The two pictures of a wife, cut to fit the layout of her figure. */
function figure(id: number, { who, onHead = (head) => head, onBody = (body) => body, ...options }: Costume) {
  const [anchor, joint] = wifeData.WifeDataArr[id - 1] ?? [];
  if (!anchor || !joint) throw new Error(`The layout of wife ${id} has no head`);
  const x = joint.x * detailOf(id);
  const neck = joint.y * detailOf(id) - FLOOR;
  const neckShare = headAndBody(who, 1000, options).body.spot('neck')[1] / 1000 + 0.5;
  const height = neck / neckShare;
  const { head, body } = headAndBody(who, height, options);
  return {
    [`wife_${id}_1`]: anchored(onHead(head).pin('neck'), anchor),
    [`wife_${id}_2`]: anchored(onBody(body).at(x, height / 2 + FLOOR), { x: 0.5, y: 0 }),
  };
}

const costumes: Readonly<Record<number, Costume>> = {
  1: { who: 'auntie', colour: 'cyan' },
};

/** A figure in its everyday dress, for each wife without a costume of her own. */
const plain = (id: number): Costume => ({ who: id % 2 ? 'woman' : 'lady' });

export const pictures = {
  'common/GrowSystem/wife': Object.assign(
    {},
    ...Wife.filter(({ id }) => id <= 51).map(({ id }) => figure(id, costumes[id] ?? plain(id))),
    ...Wife.filter(({ id }) => id > 51).map(({ id }) => ({ [`wife_${id}_2`]: person('dog', 200) })),
  ) as Record<string, Art>,
};

/** Wife `id` as the game puts her together, for `npm run gallery -- wives`. */
export function wholeWife(id: number): Art {
  const { [`wife_${id}_1`]: head, [`wife_${id}_2`]: body } = pictures['common/GrowSystem/wife'];
  const joint = wifeData.WifeDataArr[id - 1]?.[1];
  if (!body) throw new Error(`Wife ${id} has no body`);
  return head && joint ? group(body, head.at(joint.x * detailOf(id), joint.y * detailOf(id))) : body;
}
