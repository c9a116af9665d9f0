import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelSorn17_244: [
    '小鸡：谢谢！我在里面敲了半天门',
    '鸡蛋哼了一声：就这？',
    '鸡蛋往砖上撞，可没什么用',
    '拿起砖头，去敲鸡蛋',
  ],
  LevelSorn17_257: [
    '什么都没看见～陛下的新装真好看！',
    '小男孩的嗓门更大了',
    '小孩子爱说实话，那就别让人看见他',
    '把路人往左拖，挡住小男孩',
  ],
};
