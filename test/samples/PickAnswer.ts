/*
 * Builds a level in which an answer of two characters is picked from six keys. The labels in the
 * scene start out empty; the characters stand in fields of the class, and `Tavrimo_ready` is
 * called before `Tavrimo_clickInputBox` lets the keys be used. A win changes the picture of the
 * boy.
 */
import { button, label, layer, levelScene, picture } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

/**
 * The keys stand in two rows of three: for i = 4, x is 130 * (1 - 1) = 0 and y is -320.
 */
const scene = levelScene('小明家有三兄弟：大毛、二毛，还有谁？', {
  boy: picture({ asking: 'boy', happy: 'boyHappy' }, { y: 185, life: 'breathe' }),
  answerLayer: layer(
    { answerArr: [-60, 60].map((x) => picture('place', { x }, { Label: label('', { fontSize: 64 }) })) },
    { y: -75 },
  ),
  inputBoxArr: [0, 1, 2, 3, 4, 5].map((i) =>
    picture('key', { x: 130 * ((i % 3) - 1), y: i < 3 ? -200 : -320 }, { Label: label('', { fontSize: 56 }) }),
  ),
  clearBt: button('删除', { y: -430 }),
});

/** "Xiao Ming's family has three brothers: Da Mao, Er Mao, and who?" Himself: `Tavrimo_clickInputBox`. */
export class PickAnswer extends WriteLevel_1.on(scene) {
  /**
   * One character for each of the six keys, and those of `rightText` have to be among them.
   */
  btText = ['三', '小', '毛', '明', '大', '二'];
  rightText = ['小', '明'];

  openTouch() {
    this.Tavrimo_ready();
    this.Tavrimo_clickInputBox();
  }
  override onWin() {
    this.boy.picture = 'happy';
  }
}

export const plays: Plays = {
  'type inputBoxArr 小明, see boy happy': 'click click tick won 1.8',
  'type inputBoxArr 小毛, tap clearBt, see answerArr.1 毛, wait 1.2, type inputBoxArr 小明':
    'click click cross lost click click tick won 1.8',
  'type inputBoxArr 大, tap clearBt, type inputBoxArr 小明': 'click click click tick won 1.8',
};
