/*
 * Builds a level that is won by leaving the screen alone while a dog walks to its food. The start
 * button leads to `clickStart`, which sets off both the walk and a series of mosquitoes that
 * invite a tap. The end of the walk is the win, so `right` is called from there; a touch of the
 * screen ends the series through `clickScreen`.
 */
import { onClick } from '#engine/button';
import { curtain } from '#engine/scene';
import { button, layer, levelScene, moveBy, moveTo, picture, WriteLevel } from '#kit';
import { LevelNotTouch } from '#mechanics/miniGames/levelNotTouch';
import { WriteLevel_NotTouch } from '#mechanics/miniGames/notTouch';
import type { Plays } from '../table';

const scene = levelScene('别碰屏幕，让小狗安心去吃饭', {
  garden: picture('garden', { y: -40 }),
  dog: picture(['dog1', 'dog2', 'dogBack1', 'dogBack2', 'dogDie'], { x: -70, y: -270 }),
  food: picture('food', { x: 160, y: 0 }),
  mosquito: picture('mosquito', { active: false }),
  gunBG: layer({ gunFire: picture('drop'), gun: picture('gun') }, { x: -190, y: -330 }),
  bush: picture('bush', { x: -190, y: -400 }),
  startLayer: layer({ shade: curtain(), startBT: button('开始') }),
});

/** "Don't touch the screen, and let the dog eat in peace." Wait ten seconds, whatever buzzes past. */
export class NotTouch extends WriteLevel.on(scene) {
  openTouch() {
    const { garden, food, dog, mosquito, gunBG, gun, gunFire, startBT, startLayer } = this;
    const game = new WriteLevel_NotTouch(this, {
      ...{ bg: garden, dog, food, gunBG, gun, gunFire, startBT, startLayer },
      levelNotTouchPrefab: LevelNotTouch,
      clickStart: () => {
        game.runDogUp();
        // The dog halts 90 to the left of the food, at x = 160 - 90 = 70. Its steps are animated
        // apart from this movement and have to be stopped when it ends.
        dog.run(moveTo({ x: food.x - 90, y: game.dogEndY + 20 }, game.walkDt), () => {
          game.stopDogUp();
          game.winCallFun();
          this.right(dog);
        });
        this.every(1.7, tempt, { first: 1, times: 5 });
      },
      // `every` and `cancel` are given the same function, so `tempt` has to stay one shared
      // constant.
      clickScreen: () => this.cancel(tempt),
    });
    // The callbacks above name this constant before it is declared. That works as long as none of
    // them runs before this line; reading it earlier would throw.
    const tempt = () => {
      const fly = this.node.add(game.getPoolNode_1(mosquito));
      Object.assign(fly, { active: true, x: 330, y: 60 });
      // The flight goes from x = 330 to 330 - 660 = -330, and then the mosquito returns to the
      // pool it was taken from.
      fly.run(moveBy({ x: -660, y: -200 }, 3), () => game.putPoolNode_1(fly));
    };
    // The button is wired last, so that no click on it can start the game before these three calls
    // are done.
    game.initLoad();
    game.initData('NotTouch');
    game.initAnimDogUp();
    onClick(startBT, () => game.onClickStart());
  }
}

export const plays: Plays = {
  'tap startBT, wait 10': 'tick won',
  'tap startBT, wait 2, tap mosquito': 'click cross lost',
  'tap startBT, wait 2, tap 0/200, wait 1, tap 0/200': 'click cross lost',
};
