import { bigFace, bubble, bust, button, placeCard } from '#draw';

export const pictures = {
  office: placeCard('office'),
  /** Doesn't smile yet: the smile comes when the gloom is gone. */
  role: bust('dad', 210, { face: 'calm' }),
  /** Lies over the blank face, and wears off. */
  expression_1: bigFace('dad', 210, { face: 'worry' }),
  expression_2: bigFace('dad', 210, { face: 'happy' }),
  button: button(226, 90, 'amber'),
  idolDoubt: bubble('可我忘带签名笔…'),
  mansionDoubt: bubble('扫地要扫三天…'),
  carDoubt: bubble('还不是一样堵车…'),
  holidayDoubt: bubble('那就没工资了…'),
};
