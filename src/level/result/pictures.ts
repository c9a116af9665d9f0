/** The recipes of the result dialog's pictures. */
import { type Art, button, type Colour, draw, group, icon, person, poly, rect, ribbon, row, word } from '#draw';

/** A small button of the sheet: an icon with its caption below. */
const tile = (sign: Art, caption: string): Art =>
  group(button(96, 100, 'white'), sign.ink().centre().at(0, 18), word(caption, 21).at(0, -24));

const caption = (text: string, sign: Art): Art =>
  row([word(text, 46, { colour: 'white', weight: 0.3 }), sign.plain()], 14).plain();

/** Light that turns behind the photo of a win. */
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
).fade(0.3);

const FIGURE = 180;
const title = (text: string, colour: Colour): Art => ribbon(text, colour).fit({ width: 284 });

/** The recipes, by table and key. */
export const pictures: Record<string, Record<string, Art>> = {
  levelWinImage: { title: title('闯关成功', 'orange') },
  levelLoseImage: { title: title('再想一想', 'purple') },
  LevelPlayedResult: {
    fox: person('fox', FIGURE, { pose: 'jump', face: 'happy' }),
    cat: person('cat', FIGURE, { pose: 'cheer', face: 'wink' }),
    grandma: person('grandma', FIGURE, { pose: 'jump', face: 'happy' }),
    monkey: person('monkey', FIGURE, { pose: 'cheer', face: 'happy' }),
    fairy: person('fairy', FIGURE, { pose: 'wave', face: 'wink' }),
    bear: person('bear', FIGURE, { pose: 'hips', face: 'happy' }),
    emperor: person('emperor', FIGURE - 15, { pose: 'cheer', face: 'happy' }),
    rabbit: person('rabbit', FIGURE - 20, { pose: 'jump', face: 'love' }),
    dog: person('dog', FIGURE, { pose: 'wave', face: 'happy' }),
    puzzledSheep: person('sheep', FIGURE, { pose: 'shrug', face: 'worry' }),
    puzzledPig: person('pig', FIGURE, { pose: 'hips', face: 'worry' }),
    puzzledGrandpa: person('grandpa', FIGURE, { pose: 'shrug', face: 'shock' }),
    go: button(254, 100, 'green'),
    next: caption('下一关', icon('next', 34)),
    replay: caption('重玩', icon('replay', 40)),
    hint: tile(draw('💡', 44), '免费提示'),
    levels: tile(draw('🗺️', 46), '选关'),
    home: tile(draw('🏠', 44), '首页'),
    grow: tile(draw('👑', 46), '去升级'),
    invite: group(
      button(96, 100, 'white'),
      draw('💬', 30).ink().centre().at(0, 28),
      word('邀请好友', 20).at(0, -3),
      word('答题', 20).at(0, -26),
    ),
    publish: tile(draw('🎬', 44), '分享录屏'),
    reward: group(
      rect(116, 30, 'lemon', 15).ink('ink', 3),
      word('即可获得', 19).at(-13, 0),
      icon('key', 20).ink().centre().at(40, 0),
    ),
    install: button(116, 80, 'green', '看看'),
    hand: draw('👆', 44),
    gift: draw('🎁', 84),
  },
  Photo: {
    rays,
    // Confetti is white: the game tints it.
    spark: draw('⭐', 30).shape('white').plain(),
    strip: rect(22, 11, 'white', 3).plain(),
    tape: rect(150, 34, 'rose', 4).plain().fade(0.75).turn(-2),
  },
};
