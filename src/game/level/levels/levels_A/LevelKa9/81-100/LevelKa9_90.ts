import { hopTo, KaLevel, levelScene, moveTo, picture, wait } from '#kit';

const scene = levelScene('疫情来了，怎样为国家做贡献？', {
  crier: picture({ well: 'role_1', sneezing: 'crierSneezing' }, { x: -129, y: 175 }),
  sleeper: picture({ asleep: 'role_2', honoured: 'sleeperHonoured' }, { x: 129, y: 175 }),
  visitor: picture({ well: 'role_3', sneezing: 'visitorSneezing' }, { x: -129, y: -255 }),
  fans: picture({ well: 'role_4', sneezing: 'fansSneezing' }, { x: 129, y: -255 }),
  germ: picture({ lurking: 'germ', delighted: 'germDelighted', bored: 'germBored' }, { y: -45, life: 'float' }),
  lament: picture('lament', { x: 55, y: -42, active: false }),
});

/**
 * "There is an epidemic. How do you serve your country?" Tap the man who stays in bed: the others mean well, but carry the
 * germ about.
 */
export class LevelKa9_90 extends KaLevel.on(scene) {
  openTouch() {
    const { crier, sleeper, visitor, fans, germ, lament } = this;
    for (const helper of [crier, visitor, fans])
      this.decoy(helper, () => {
        this.react(helper, 'sneezing');
        this.react(germ, 'delighted');
        const shoulder = { x: helper.x + 70, y: helper.y + 10 };
        germ.runAs('hop', hopTo(shoulder, 0.3, { height: 50 }), wait(0.9), moveTo(germ.startPos, 0.3));
      });
    this.touch(sleeper, { afterWin: false }, (touch) => {
      this.right(touch, 1.5);
      sleeper.picture = 'honoured';
      germ.picture = 'bored';
      germ.runAs('hop', moveTo({ x: -190, y: germ.startPos.y }, 0.3));
      lament.active = true;
    });
  }
}
