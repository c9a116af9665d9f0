import { bob, hide, hopTo, KaLevel, levelScene, moveTo, picture, scaleTo, together, wait } from '#kit';

const scene = levelScene('疫情来了，谁为国家立了大功？', {
  street: picture('street', { y: -40 }),
  sleeper: picture({ asleep: 'role_2', honoured: 'sleeperHonoured' }, { x: -20, y: 160, life: 'breathe' }),
  snore: picture('snore', { x: -20, y: 280, life: 'float' }),
  pennant: picture('pennant', { x: 135, y: 350, anchorY: 1, active: false, life: 'sway' }),
  crierWindow: picture({ shut: 'windowShut', open: 'crierAtHome' }, { x: -160, y: -20, springy: false }),
  visitorWindow: picture({ shut: 'windowShut', open: 'visitorAtHome' }, { y: -20, springy: false }),
  fanWindow: picture({ shut: 'windowShut', open: 'fanAtHome' }, { x: 160, y: -20, springy: false }),
  crier: picture({ well: 'role_1', sneezing: 'crierSneezing' }, { x: -168, y: -300, life: 'breathe' }),
  visitor: picture({ well: 'role_3', sneezing: 'visitorSneezing' }, { x: -8, y: -300, life: 'breathe' }),
  fan: picture({ well: 'role_4', sneezing: 'fanSneezing' }, { x: 155, y: -300, life: 'breathe' }),
  germ: picture(
    { lurking: 'germ', delighted: 'germDelighted', lonely: 'germLonely' },
    { x: -90, y: -125, life: 'float' },
  ),
  thanks: picture('thanks', { y: -30, active: false }),
  lament: picture('lament', { x: 70, y: -135, active: false }),
});

/**
 * "There is an epidemic. Who serves the country best?" Tap the man who stays in bed: the others mean well, but carry the
 * germ about.
 */
export class LevelKa9_90 extends KaLevel.on(scene) {
  openTouch() {
    const {
      sleeper,
      snore,
      pennant,
      crierWindow,
      visitorWindow,
      fanWindow,
      crier,
      visitor,
      fan,
      germ,
      thanks,
      lament,
    } = this;
    const homes = [
      { helper: crier, home: crierWindow },
      { helper: visitor, home: visitorWindow },
      { helper: fan, home: fanWindow },
    ];
    for (const { helper } of homes)
      this.decoy(helper, () => {
        this.react(helper, 'sneezing');
        this.react(germ, 'delighted');
        thanks.x = helper.x / 2;
        this.showBriefly(thanks);
        const shoulder = { x: helper.x + 12, y: helper.y + 165 };
        germ.runAs('hop', hopTo(shoulder, 0.3, { height: 50 }), wait(0.9), moveTo(germ.startPos, 0.3));
      });
    this.touch(sleeper, (touch) => {
      this.right(touch, 1.5);
      sleeper.picture = 'honoured';
      snore.active = false;
      pennant.active = true;
      for (const { helper, home } of homes)
        helper.run(together(hopTo(home, 0.4, { height: 60 }), scaleTo(0.35, 0.4)), hide(), () => {
          home.picture = 'open';
          home.run(bob(2, 8));
        });
      germ.picture = 'lonely';
      germ.runAs('hop', together(moveTo({ x: 0, y: -300 }, 0.4), scaleTo(1.7, 0.4)), () => {
        lament.active = true;
      });
    });
  }
}
