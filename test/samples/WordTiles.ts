import { area, button, layer, levelScene, picture } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

// The marks of the two tiles meet where the halves of the character do.
const halves = [
  { half: 'sun', mark: 52 },
  { half: 'moon', mark: -52 },
] as const;

const scene = levelScene('太阳和月亮手拉手，是什么字？', {
  friends: picture('friends', { y: 312, life: 'breathe' }),
  boxLayer: layer({
    boxes: halves.map(({ half, mark }, i) =>
      picture(
        'box',
        { x: i === 0 ? 110 : -110, y: -245 },
        {
          tile: picture(half, {}, { node: area({ x: mark, width: 1, height: 1 }) }),
        },
      ),
    ),
  }),
  // In front of the boxes, since a tile that is dragged lies in the frame.
  frame: picture('paper', { y: 55 }),
  bt: button('拼好了', { y: -400 }),
});

/** "Sun and moon hand in hand: which character is that?" `makeUpTextEvent`. */
export class WordTiles extends WriteLevel_1.on(scene) {
  maxDis = 45;
  maxFrameWidth = 400;

  openTouch() {
    this.makeUpText_initData();
    this.makeUpText_ChangeSize([0.6, 0.6]);
    this.makeUpTextEvent();
  }
}

export const plays: Plays = {
  'drag boxes.0.tile to -52/55, drag boxes.1.tile to 52/55, tap bt': 'click click click tick won 2',
  'drag boxes.0.tile to 52/55, drag boxes.1.tile to -52/55, tap bt': 'click click click cross lost',
  'drag boxes.0.tile to 190/55, see boxes.0.tile at boxes.0': 'click',
};
