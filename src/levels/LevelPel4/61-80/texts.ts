import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelPel4_68: [
    '荣华富贵没看见，牙印倒是看见了',
    '大师一睁眼，满屋子还是金光闪闪',
    '富贵搬不走，那就让大师看不见',
    '用大金币把大师的两只眼睛一起挡住',
    '一枚金币，能挡住多少荣华富贵？',
  ],
};
