import type { LevelTexts } from '#progression/textManager';

export const texts: LevelTexts = {
  LevelKa9_61: [
    '扑通扑通！在他的左边，不在你的左边',
    '安安静静的，心跳声不是从这儿来的',
    '衣服上的心是印的。他面对着你，左右刚好相反',
    '点一点他左边的胸口，也就是画面的右边',
  ],
  LevelKa9_73: [
    '离了水就蔫，果然是真花！快插回去吧',
    '这朵塑料花，拔出来也笑眯眯的',
    '真花要喝水，看看哪只花瓶里有水',
    '把第二朵花从花瓶里拔出来',
  ],
};
