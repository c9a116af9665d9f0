import { person } from '#draw';
import type { Exhibit } from './exhibit';

/** The cast. */
export const people: readonly Exhibit[] = [
  {
    call: 'person(who, height, options)',
    words:
      '人 人物 男孩 女孩 男人 女人 爷爷 奶奶 老师 医生 工人 小偷 皇帝 皇后 仙女 公主 王子 新娘 新郎 和尚 狗 猫 狼 狐狸 兔子 熊 猴子 猪 羊 person people boy girl man woman baby grandpa grandma teacher doctor worker thief emperor king queen empress wife fairy princess prince bride groom monk archer general soldier dog cat wolf fox rabbit bear monkey pig sheep',
    samples: () => ({ boy: person('boy', 300), girl: person('girl', 300) }),
  },
  {
    call: "person(who, height, { only: 'hair' })",
    words: '头发 假发 头 脸 身体 hair wig head face body',
    samples: () => ({ hair: person('girl', 300, { only: 'hair' }) }),
  },
];
