/** The titles of the level orders. */
import { recordIn, storedRecord } from '#shell/saved/stored';

/** The built-in titles that players see, by order number. */
export const levelTitles: Readonly<Record<number, string>> = {
  1: '普通模式',
  2: '神操作',
  3: '老司机',
  4: '战五渣',
  5: '智多星',
  6: '公主病',
  7: '大侦探',
  8: '大灰狼',
  9: '鬼点子',
  10: '小公主',
  11: '转转脑',
  12: '急转弯',
  13: '未命名',
  14: '宫心计',
  15: '冷知识',
  16: '小马驹',
  17: '抓小偷',
  18: '打地鼠',
  19: '度假村',
  20: '戏嫦娥',
  21: '花木兰',
  22: '紫禁城',
  23: '谁是大聪明',
  24: '老王的一天',
  25: '行李装不下',
  26: '欢乐大课堂',
  27: '悬案调查组',
  28: '女主角驾到',
  29: '夏夜萤火虫',
  30: '冠军的烦恼',
  31: '脑洞开大点',
  32: '别按常理来',
  33: '谁动了题目',
  34: '猜对算我输',
  35: '手指忙不停',
  36: '眼见不为实',
  37: '这题有古怪',
  38: '老师没教过',
  39: '动物运动会',
  40: '厨房大冒险',
  41: '半夜别敲门',
  42: '逃出小黑屋',
  43: '超市大采购',
  44: '下雨天快跑',
  45: '外星人来了',
  46: '古人的烦恼',
  47: '电梯停一停',
  48: '全家去旅行',
  49: '森林寻物记',
  50: '今天不上班',
  51: '火车快开了',
  52: '雪人别融化',
  53: '医生救救我',
  54: '海底捞宝藏',
  55: '数字捉迷藏',
  56: '时间倒着走',
  57: '皇上请息怒',
  58: '减肥进行时',
  59: '同桌的秘密',
  60: '魔术师助手',
  61: '邻居真奇怪',
  62: '周末大扫除',
  63: '怀旧老题库',
  64: '真假分不清',
  65: '快递到家了',
  66: '城堡探险记',
  67: '一步都别错',
  68: '停车场谜案',
  69: '颜色会骗人',
  70: '猫狗大联盟',
  71: '宇宙修理工',
  72: '生日藏惊喜',
  73: '镜子里的人',
  74: '考试别慌张',
  75: '游乐园奇遇',
  76: '月亮掉下来',
  77: '声音在哪里',
  78: '最后一块糖',
  79: '毕业大考验',
  100: '单身的你',
  101: '制造机会',
  102: '整蛊情侣',
  103: '情侣趣事',
  104: '整蛊专家',
  135: '未命名',
  163: '未命名',
};

/** The storage key of the titles, a JSON object by order number. */
export const STORED_TITLES = 'StartSceneStyle.LevelOrderTitle';

/** Returns the titles by order number, and stores them. A stored title overrides the built-in one. */
export function titlesInUse(): Readonly<Record<number, string>> {
  const stored = storedRecord(STORED_TITLES, (found) => {
    const titles = recordIn(found);
    return Object.fromEntries(
      Object.entries(levelTitles).map(([order, title]) => {
        const old = titles?.[order];
        return [order, typeof old === 'string' ? old : title];
      }),
    );
  });
  const titles = stored.get();
  stored.set(titles);
  return titles;
}
