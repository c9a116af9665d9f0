import { area, fadeTo, isTap, levelScene, meetAlone, offer, picture, WriteLevel } from '#kit';

const PAPER = { y: 125 } as const;
/** Where the sword starts. A strip of the other portrait shows on its left, so that it seems to uncover something. */
const SWORD_X = -152;

const scene = levelScene('怎样让木兰一半戎装，一半红妆？', {
  market: picture('market', { y: -40 }),
  girl: picture(
    { calm: 'girl', happy: 'girlHappy' },
    { ...PAPER, springy: false },
    // Narrower than the picture, which leaves room for the sword.
    { paper: area({ width: 408, height: 474 }), dress: area({ y: -125, width: 130, height: 180 }) },
  ),
  girlCloth: picture('girlCloth', { ...PAPER, springy: false }),
  soldier: picture(
    { calm: 'man', happy: 'manHappy' },
    { ...PAPER, springy: false, fill: 'right', share: (SWORD_X + 255) / 510 },
  ),
  saddle: picture('saddle', { x: -170, y: -210 }),
  whip: picture('whip', { x: -165, y: -365 }),
  cloth: picture('cloth', { x: -20, y: -300 }),
  comrade: picture({ curious: 'comrade', laughing: 'comradeLaughing' }, { x: 165, y: -305, life: 'breathe' }),
  remark: picture(
    { none: null, moreArmour: 'moreArmour', lessArmour: 'lessArmour', noArmour: 'noArmour', forHorses: 'forHorses' },
    { x: 100, y: -140 },
  ),
  sword: picture('sword', { x: SWORD_X, y: 125 }),
});

/**
 * "How does Mulan wear half her armour, half her red dress?" Slide the sword over her portrait: left of the blade she
 * is in armour. Let go of it in the middle.
 */
export class LevelSorn7_5 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, paper, soldier, saddle, whip, comrade, remark, sword } = this;
    const say = (look: 'moreArmour' | 'lessArmour' | 'noArmour' | 'forHorses') => {
      this.react(remark, look);
      this.react(comrade, 'laughing');
    };
    this.clickError({ elementNode: paper, wrongCallback: () => this.react(comrade, 'laughing') });
    for (const thing of [saddle, whip])
      this.clickTarget({ elementNode: thing, limitedRange: 'default', wrongCallback: () => say('forHorses') });
    this.clickCloth(() => say('noArmour'));
    comrade.on('start', () => this.react(comrade, 'laughing'));

    const leftEdge = soldier.x - soldier.width / 2;
    this.clickTarget({
      elementNode: sword,
      limitedRange: 'visible',
      moveY: false,
      endType: 'userCallback',
      moveCallback: () => {
        soldier.share = (sword.x - leftEdge) / soldier.width;
      },
      endCallback: (event) => {
        if (soldier.share < 0.47 || soldier.share > 0.53) {
          this.wrong(event);
          if (isTap(event)) return offer(sword);
          say(soldier.share < 0.5 ? 'moreArmour' : 'lessArmour');
          return;
        }
        this.right(soldier);
        sword.x = soldier.x;
        soldier.share = 0.5;
        sword.isNotMove = true;
        sword.run(fadeTo(0, 0.3));
        // Her red half goes to the wedding feast.
        this.girlCloth.active = false;
        for (const half of [girl, soldier]) half.picture = 'happy';
        comrade.picture = 'laughing';
      },
    });
  }

  /** The green coat can take the place of her red one. It wins nothing: a coat is no armour. */
  clickCloth(noArmour: () => void) {
    const { cloth, girlCloth, dress } = this;
    this.clickTarget({
      elementNode: cloth,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(cloth, dress),
      endCallback: () => {
        cloth.active = false;
        girlCloth.active = false;
        noArmour();
      },
    });
  }
}
