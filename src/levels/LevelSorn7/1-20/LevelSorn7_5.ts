import { fadeTo, levelScene, meetAlone, picture, WriteLevel, wobble, wobbleAtTouch } from '#kit';

const PAPER = { y: 125 } as const;

const scene = levelScene('怎样让木兰一半是男，一半是女？', {
  market: picture('market', { y: -40 }),
  girl: picture({ calm: 'girl', happy: 'girlHappy' }, { ...PAPER, springy: false }),
  girlCloth: picture('girlCloth', { ...PAPER, springy: false }),
  man: picture({ calm: 'man', happy: 'manHappy' }, { ...PAPER, springy: false, fill: 'right', share: 0 }),
  saddle: picture('saddle', { x: -170, y: -210 }),
  whip: picture('whip', { x: -165, y: -365 }),
  cloth: picture('cloth', { x: -20, y: -300 }),
  comrade: picture({ curious: 'comrade', laughing: 'comradeLaughing' }, { x: 165, y: -305, life: 'breathe' }),
  remark: picture(
    { none: null, moreMan: 'moreMan', lessMan: 'lessMan', stillGirl: 'stillGirl', forHorses: 'forHorses' },
    { x: 100, y: -140 },
  ),
  sword: picture('sword', { x: -211, y: 125 }),
});

/**
 * "How does Mulan become half man, half woman?" Slide the sword over her paper figure: left of the blade she is a
 * soldier. Let go of it in the middle.
 */
export class LevelSorn7_5 extends WriteLevel.on(scene) {
  openTouch() {
    const { girl, man, saddle, whip, comrade, remark, sword } = this;
    const say = (look: 'moreMan' | 'lessMan' | 'stillGirl' | 'forHorses') => {
      this.react(remark, look);
      this.react(comrade, 'laughing');
    };
    this.clickError({ elementNode: girl, wrongCallback: () => comrade.runIfIdle(wobble()) });
    for (const thing of [saddle, whip])
      this.clickTarget({ elementNode: thing, limitedRange: 'default', wrongCallback: () => say('forHorses') });
    this.clickCloth(() => say('stillGirl'));
    wobbleAtTouch(comrade);

    const manStartX = man.x - man.width / 2;
    this.clickTarget({
      elementNode: sword,
      limitedRange: 'visible',
      moveY: false,
      endType: 'userCallback',
      moveCallback: () => {
        man.share = (sword.x - manStartX) / man.width;
      },
      endCallback: (event) => {
        if (this.gameOver) return;
        if (man.share < 0.47 || man.share > 0.53) {
          this.wrong(event);
          say(man.share < 0.5 ? 'moreMan' : 'lessMan');
          return;
        }
        this.right(man);
        sword.x = man.x;
        man.share = 0.5;
        sword.isNotMove = true;
        sword.run(fadeTo(0, 0.3));
        for (const half of [girl, man]) half.picture = 'happy';
        comrade.picture = 'laughing';
      },
    });
  }

  /** The soldier's coat can take the place of her red one. It wins nothing, and she is still a woman. */
  clickCloth(stillGirl: () => void) {
    const { cloth, girlCloth } = this;
    this.clickTarget({
      elementNode: cloth,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(cloth, girlCloth),
      endCallback: () => {
        cloth.active = false;
        girlCloth.active = false;
        stillGirl();
      },
    });
  }
}
