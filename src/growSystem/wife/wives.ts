/**
 * The wives who can move into the hero's house. The start scene doesn't show their names, so its font lacks the
 * characters of this folder (pictures/fontSlices.ts).
 */
const names = `
  沉鱼 落雁 闭月 羞花 如花 似玉
  西施 昭君 貂蝉 玉环 飞燕 洛神
  花木兰 穆桂英 嫦娥 大姐大 林黛玉 薛宝钗 大乔 小乔 虞姬 红线女 田螺姑娘 东海龙女 红拂女 聂小倩 七仙女
  白雪公主 灰姑娘 睡美人 人鱼公主 长发公主 豌豆公主
  樱子 千代 小百合 雪奈 糖糖 小星星
  织女 牛郎 白素贞 许仙 祝英台 梁山伯 十三妹
  慕容雪 欧阳晴 南宫月 司徒兰 东方霞
  旺财 来福 金凤凰 火凤凰 小青龙`;

/**
 * All wives, with `id` from 1 and the `name` that players see; the other fields are unused. Those up to 12 are
 * recruited, the others are hidden in easter eggs.
 */
export const Wife = names
  .trim()
  .split(/\s+/)
  .map((name, i) => {
    const id = i + 1;
    return { anchorX: 0, anchorY: 1, id, name, type: [1, 2, 3, 4, 9, 10].includes(id) ? 1 : 2, weight: 1 };
  });
