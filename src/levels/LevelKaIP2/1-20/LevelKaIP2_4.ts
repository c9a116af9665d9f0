import { twoHoles } from '../../LevelKaIP1/1-20/twoHoles';

/** "How do you catch the rascal in the snow hole?" The twin of `LevelKaIP1_4`. */
export class LevelKaIP2_4 extends twoHoles('怎样抓住钻雪洞的捣蛋鬼？', { cheeky: 'man_1', caught: 'man_2' }) {}
