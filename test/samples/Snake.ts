/** How a level uses the snake game. */
import { layer, levelScene, picture, WriteLevel, wobble } from '#kit';
import { WriteLevel_Snake } from '#mechanics/miniGames/snake';
import type { Plays } from '../table';

const lineData = {
  rowCount: 4,
  columnCount: 4,
  data: [
    [1, 1, 1, 1],
    [1, 0, 1, 1],
    [1, 1, 1, 0],
    [1, 1, 1, 1],
  ].flat(),
};
/** The cell at the top right: row 0, column 3. */
const headStartVec2 = { x: 0, y: 3 };

const scene = levelScene('让小蛇爬满每一块沙地', {
  desert: picture('desert', { y: -40 }),
  // The game copies these.
  templates: layer(
    { frameBG: picture('sand'), body: picture('body'), longBody: picture('longBody') },
    { active: false },
  ),
  boardNode: picture(
    'board',
    { y: -60, springy: false },
    {
      bgLayer: layer({}),
      cacti: [picture('cactus', { x: -53, y: 53 }), picture('cactus', { x: 159, y: -53 })],
      bodyLayer: layer({ tail: picture('tail'), head: picture({ awake: 'head', happy: 'headHappy' }, { z: 1 }) }),
    },
  ),
});

/** "Let the little snake crawl over all of the sand": in one stroke, round the cacti. */
export class Snake extends WriteLevel.on(scene) {
  openTouch() {
    const { frameBG, body, longBody, boardNode, bgLayer, cacti, bodyLayer, tail, head } = this;
    const parts = { frameBG, body, longBody, boardNode, bgLayer, bodyLayer, tail, head };
    const snake = new WriteLevel_Snake(this, { lineData, headStartVec2, ...parts });
    snake.initData();
    snake.initUI();
    boardNode.on(['start', 'move'], (event) => {
      if (!this.gameOver) snake.checkState(event);
    });
    for (const cactus of cacti)
      this.clickError({ elementNode: cactus, wrongCallback: () => cactus.runIfIdle(wobble()) });
  }

  override onWin() {
    this.head.picture = 'happy';
  }
}

const START = 'drag 159/99 via 159/-7 53/-7 53/99 -159/99';
export const plays: Plays = {
  [`${START} -159/-219 -53/-219 -53/-113 53/-113 53/-219 159/-219`]: 'tick won',
  // The snake goes back by itself, to where the finger meets it.
  [`${START} -159/-7 53/-7, drag 53/99 via -159/99 -159/-219 -53/-219 -53/-113 53/-113 53/-219 159/-219`]: 'tick won',
  [`${START} -159/-113 53/-113 53/-219 -159/-219`]: '',
  'tap cacti.0': 'click cross lost',
};
