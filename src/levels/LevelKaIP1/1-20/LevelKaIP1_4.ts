import { twoHoles } from './twoHoles';

/** "How do you catch the rascal in the burrow?" Block the free hole with the box, then tap him. */
export class LevelKaIP1_4 extends twoHoles('怎样抓住钻地洞的捣蛋鬼？', { cheeky: 'man', caught: 'manCaught' }) {}
