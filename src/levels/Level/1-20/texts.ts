import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  Level_13: [
    '五位贵客都住下了，奶奶忙着添筷子',
    '福在窗外吹风，奶奶等得脖子都长了',
    '过年时大家贴的福字，常常是什么样子',
    '把手机倒过来拿，让福字头朝下',
    '@所有人 福到你家了吗？',
  ],
  Level_19: [
    '老鼠：不是月食，是夜宵',
    '这块圆滚滚的，再挑挑看',
    '月牙月牙，月亮上得有牙印',
    '点左下角缺了一大口的那一块',
    '@所有人 月牙是怎么来的？',
  ],
};
