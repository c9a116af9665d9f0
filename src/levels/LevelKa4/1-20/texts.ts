import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa4_5: [
    '蛋一个没碎，母鸡却要你赔屋顶',
    '箱子太沉，一撒手，鸡蛋变成了蛋饼',
    '这么沉的箱子，一根手指可抬不动',
    '两根手指一起按住箱子，往上抬高再松手',
    '一根手指不够用，你会怎么抬？',
  ],
};
