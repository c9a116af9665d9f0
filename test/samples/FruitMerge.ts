import { layer, levelScene, picture, WriteLevel } from '#kit';
import { WriteLevel_XiGua_Game } from '#mechanics/miniGames/fruitMerge';
import type { Plays } from '../table';

const numbered = (name: string, count: number) => Array.from({ length: count }, (_, i) => `${name}${i + 1}`);

const scene = levelScene('合成一个大西瓜', {
  garden: picture('garden', { y: -40 }),
  line: picture('line', { y: -40 }),
  fruitLayer: layer({ fruit: picture(numbered('fruit', 11), { active: false }) }),
  juice: picture(numbered('juice', 10), { active: false }),
});

/** "Make a big watermelon." Bring two coconuts together, and don't pile up the fruits beyond the line. */
export class FruitMerge extends WriteLevel.on(scene) {
  override onLoad() {
    // The walls stand at the edges of the card, on wide screens too.
    this.node.width = this.garden.width - 10;
  }
  openTouch() {
    const { line, fruitLayer, fruit, juice } = this;
    const game = new WriteLevel_XiGua_Game(this, {
      ...{ line, fruitLayer, fruitPrefab: fruit, juicePrefab: juice },
      levelName_res: 'FruitMerge',
      startGame2: () => {
        game.isStart = true;
      },
    });
    game.initLoad();
    game.isNeedCustomID = true;
    game.fruitIDArr = [1, 9, 7, 9, 7, 9, 7, 9, 7, 9, 7, 9, 7];
    game.init();
    this.every(0, () => game.updateGame());
  }
}

/**
 * Lets the first fruits fall, and then drops one at each of these distances from the middle. With this seed, a drop
 * that comes a little earlier or falls a little beside ends the same.
 */
const drop = (...places: readonly number[]) =>
  `seed 8, wait 5, ${places.map((x) => `tap ${x}/300, wait 1.2`).join(', ')}`;

export const plays: Plays = {
  [drop(-200, 200, -200, 200)]: 'tick won 2',
  [drop(-200, -200, -200, -200, -200)]: 'cross lost',
};

/** Each merge clicks. */
export const unheard = 'click';
