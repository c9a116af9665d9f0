/** The recipes of the result dialog's pictures. */
import { type Art, button, draw, group, icon, person, poly, rect, ribbon, row, word } from '#draw';

/** A small button of the bottom row: an icon with its caption below. */
const tile = (sign: Art, caption: string): Art =>
  group(button(108, 116, 'white'), sign.ink().centre().at(0, 20), word(caption, 23).at(0, -30));

const caption = (text: string, sign: Art): Art =>
  row([word(text, 50, { colour: 'white', weight: 0.3 }), sign.plain()], 14).plain();

/** Light that turns behind a winner. */
const rays = group(
  ...Array.from({ length: 12 }, (_, i) =>
    poly(
      [
        [0, 0],
        [-48, 400],
        [48, 400],
      ],
      'white',
    )
      .plain()
      .turn(30 * i),
  ),
).fade(0.16);

/** The recipes, by table and key. */
export const pictures: Record<string, Record<string, Art>> = {
  levelWinImage: { title: ribbon('闯关成功', 'orange') },
  levelLoseImage: { title: ribbon('再想一想', 'purple') },
  LevelPlayedResult: {
    rays,
    spark: draw('⭐', 44),
    winner: person('boy', 400, { pose: 'cheer', face: 'happy' }),
    loser: person('boy', 400, { pose: 'shrug', face: 'worry' }),
    go: button(330, 112, 'green'),
    next: caption('下一关', icon('next', 40)),
    replay: caption('重玩', icon('replay', 44)),
    hint: tile(draw('💡', 52), '免费提示'),
    levels: tile(draw('🗺️', 54), '选关'),
    home: tile(draw('🏠', 52), '首页'),
    grow: tile(draw('👑', 54), '去升级'),
    invite: group(
      button(108, 116, 'white'),
      draw('💬', 36).ink().centre().at(0, 32),
      word('邀请好友', 22).at(0, -7),
      word('答题', 22).at(0, -32),
    ),
    publish: tile(draw('🎬', 52), '分享录屏'),
    reward: group(
      rect(116, 30, 'lemon', 15).ink('ink', 3),
      word('即可获得', 19).at(-13, 0),
      icon('key', 20).ink().centre().at(40, 0),
    ),
    install: button(116, 80, 'green', '看看'),
    hand: draw('👆', 56),
    gift: draw('🎁', 100),
  },
};
