import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa12_154: [
    '长颈鹿低头说：我还没踮脚呢',
    '再比一比，可别被她们的小花招骗了',
    '有人戴着高帽子，有人脚底下垫了东西',
    '左边的连“中间”，中间的连“最高”，右边的连“最矮”',
  ],
  LevelKa12_156: [
    '浴缸和狗都洗了，妈妈也洗了',
    '爪印赖在浴缸上，一步也不肯挪',
    '瓶瓶罐罐只会冒泡，得有人下力气',
    '拖着刷子在浴缸的脏地方来回刷',
  ],
};
