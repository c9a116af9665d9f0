/** The recipes of the hero's figure: for each rank a head without a mouth and a body, and the mouths that all share. */
import { type Art, anchored, equipped, type Face, group, headAndBody, oval, person, wearing } from '#draw';
import { type Costume, costumes } from './costumes';
import { HERO_DETAIL, heroData } from './heroData';

/** The height of the standing hero without his hat, at every rank. */
const HEIGHT = 193 * HERO_DETAIL;

/** The two pictures of one rank, cut to fit the layout of the hero's figure. The mouth is the point that must fit. */
function figure(rank: number, { head: onHead, body: onBody, ...options }: Costume) {
  const [headName, bodyName] = heroData.HeroFrameArr[rank - 1]!;
  const [anchor, joint, centre, mouth] = heroData.HeroPosArr[rank - 1]!;
  const { head, body } = headAndBody('man', HEIGHT, {
    clothes: 'robe',
    hair: 'topknot',
    ...options,
    without: ['mouth'],
  });
  const placed = head.pin('mouth', [mouth.x * HERO_DETAIL, mouth.y * HERO_DETAIL]);
  const [neckX, neckY] = placed.spot('neck');
  const neck = [neckX + (joint.x - centre.x) * HERO_DETAIL, neckY + (joint.y - centre.y) * HERO_DETAIL] as const;
  return {
    [headName]: anchored(wearing(...onHead)(placed), anchor),
    [bodyName]: anchored(equipped(...onBody)(body.pin('neck', neck)), { x: 0.5, y: 0.5 }),
  };
}

/** The size of the room for a mouth, and of every mouth: so the game, which fits one into the other, scales none. */
const MOUTH = { left: -18, right: 18, bottom: -16, top: 16 };

/** An expression, as a mouth alone, `size` times as large as on other figures. */
const mouth = (face: Face, size = 1.15) =>
  person('man', HEIGHT, { only: 'mouth', face }).pin('mouth').scale(size).at(0, -2).boxed(MOUTH);

/** The room for a mouth. It shows nothing. */
const mouthBox = oval(1, 1, 'skin').plain().fade(0).boxed(MOUTH);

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
    expression_4: mouth('cry', 0.9),
  },
};
