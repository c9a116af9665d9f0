/** The small pictures in the lists of ranks and houses. */
import type { Size } from '#engine/geometry';
import { sizeOfPicture } from '#engine/loader';
import { Picture } from '#engine/picture';
import { growPicture } from '../growPictures';
import { HERO_DETAIL, heroData } from '../hero/heroData';

const ROLE = 'common/GrowSystem/role';
/** The space for a small picture, in units. */
const SPACE: Size = { width: 122, height: 92 };

/** A picture of the grow system, by its path. */
function shown(path: string): Picture {
  const picture = new Picture();
  picture.show(growPicture(path));
  return picture;
}

/** The scale at which a thing just fits into `space`. */
const scaleInto = ({ width, height }: Size, space: Size): number =>
  Math.min(space.width / width, space.height / height);

/** The hero's head at a rank, smiling. Its mouth is its child. */
export function headIcon(rank: number): Picture {
  const [name, , box] = heroData.HeroFrameArr[rank - 1]!;
  const [anchor, , , mouthBox] = heroData.HeroPosArr[rank - 1]!;
  const head = shown(`${ROLE}/${name}`);
  const scale = scaleInto(head, SPACE);
  const { width, height } = head;
  Object.assign(head, { anchorX: anchor.x, anchorY: anchor.y, scale });
  head.position = { x: (anchor.x - 0.5) * width * scale, y: (anchor.y - 0.5) * height * scale };
  const mouth = head.add(shown(`${ROLE}/unchangeable/expression_1`));
  mouth.scale = scaleInto(mouth, sizeOfPicture(growPicture(`${ROLE}/${box}`) ?? '') ?? mouth);
  mouth.position = { x: mouthBox.x * HERO_DETAIL, y: mouthBox.y * HERO_DETAIL };
  return head;
}

/** A house. */
export function houseIcon(id: number): Picture {
  const house = shown(`common/GrowSystem/house/house_${id}`);
  house.scale = scaleInto(house, SPACE);
  return house;
}
