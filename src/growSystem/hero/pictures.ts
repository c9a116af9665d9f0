/** The recipes of the hero's figure: for each rank a head without a mouth and a body, and the mouths that all share. */
import { type Art, anchored, type Face, group, headAndBody, oval, type PersonOptions, person } from '#draw';
import { HERO_DETAIL, heroData } from './heroData';

/** What the hero wears at a rank. */
export interface Costume extends PersonOptions {
  /** Adds to the drawn head. It has the spots of a figure, such as `top` and `eyes`, to place things by. */
  readonly onHead?: (head: Art) => Art;
  /** Adds to the drawn body. It has the spots of a figure, such as `neck`, `chest` and `leftHand`. */
  readonly onBody?: (body: Art) => Art;
}

/** The height of the standing hero without his hat, at every rank. */
const HEIGHT = 193 * HERO_DETAIL;

/** The costumes by rank, from the first. */
const costumes: readonly Costume[] = Array.from({ length: 24 }, () => ({ clothes: 'robe' }));

/** The two pictures of one rank, cut to fit the layout of the hero's figure. The mouth is the point that must fit. */
function figure(rank: number, { onHead = (head) => head, onBody = (body) => body, ...options }: Costume) {
  const [headName, bodyName] = heroData.HeroFrameArr[rank - 1]!;
  const [anchor, joint, centre, mouth] = heroData.HeroPosArr[rank - 1]!;
  const { head, body } = headAndBody('man', HEIGHT, { ...options, without: ['mouth'] });
  const placed = head.pin('mouth', [mouth.x * HERO_DETAIL, mouth.y * HERO_DETAIL]);
  const [neckX, neckY] = placed.spot('neck');
  const neck = [neckX + (joint.x - centre.x) * HERO_DETAIL, neckY + (joint.y - centre.y) * HERO_DETAIL] as const;
  return {
    [headName]: anchored(onHead(placed), anchor),
    [bodyName]: anchored(onBody(body.pin('neck', neck)), { x: 0.5, y: 0.5 }),
  };
}

/** An expression, as a mouth alone. */
const mouth = (face: Face) => person('man', HEIGHT, { only: 'mouth', face }).centre();

/** The room for a mouth. It shows nothing: the mouth is fitted into it. */
const mouthBox = oval(30, 20, 'skin').plain().fade(0);

/** The hero as the game puts him together at a rank, for `npm run gallery -- ranks`. */
export function wholeHero(rank: number): Art {
  const [headName, bodyName] = heroData.HeroFrameArr[rank - 1]!;
  const [, joint, centre, mouthBox] = heroData.HeroPosArr[rank - 1]!;
  const { [headName]: head, [bodyName]: body } = pictures['common/GrowSystem/role']!;
  const at = (art: Art, x: number, y: number) => art.at(x * HERO_DETAIL, y * HERO_DETAIL);
  return group(
    at(body!, centre.x, centre.y),
    at(head!, joint.x, joint.y),
    at(mouth('smile'), joint.x + mouthBox.x, joint.y + mouthBox.y),
  );
}

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  'common/GrowSystem/role': {
    ...Object.assign({}, ...costumes.map((costume, i) => figure(i + 1, costume))),
    ...Object.fromEntries(heroData.HeroFrameArr.map(([, , box]) => [box, mouthBox])),
  },
  'common/GrowSystem/role/unchangeable': {
    expression_1: mouth('smile'),
    expression_2: mouth('shy'),
    expression_3: mouth('happy'),
    expression_4: mouth('cry'),
  },
};
