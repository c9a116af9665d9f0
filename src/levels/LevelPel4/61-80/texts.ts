import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelPel4_68: [
    '荣华富贵没看见，牙印倒是看见了',
    '大师一睁眼，满屋子金光闪闪',
    '富贵搬不走，那就让大师看不见',
    '用大金币把大师的两只眼睛一起挡住',
    '满屋金光闪闪，谁来帮大师静一静？',
  ],
};
