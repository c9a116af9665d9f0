import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa4_5: [
    '蛋一个没碎，母鸡却要你赔屋顶',
    '咚！箱子一落地，底下咔嚓一声',
    '这么沉的箱子，一根手指可抬不动',
    '两根手指一起按住箱子，往上抬高再松手',
    '箱子底下好像有动静，谁来看看？',
  ],
};
