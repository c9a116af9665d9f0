import {
  area,
  customNames,
  hide,
  hopBy,
  levelScene,
  meet,
  moveBy,
  nameTag,
  picture,
  place,
  scaleTo,
  show,
  squash,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她正在气头上，怎样让她消消火？', {
  park: picture('park', { y: -40 }),
  girl: picture(
    { fuming: 'girl', calm: 'girl_expression', treated: 'girlTreated', eating: 'girlEating' },
    { x: -120, y: -220, life: 'breathe' },
    { herName: nameTag('小美', { y: -200 }) },
  ),
  rage: picture('fire', { x: -120, y: 15, life: 'flicker' }),
  flames: area({ x: -120, y: 50, width: 230, height: 170 }),
  boy: picture(
    { sorry: 'boy_stand', puffing: 'boyPuffing', blowing: 'boy_blow', forgiven: 'boyForgiven', late: 'boyLate' },
    { x: 140, y: -220, life: 'breathe' },
    {
      breath: area({ y: 45, width: 110, height: 230 }),
      tea: picture('tea', { x: -74, y: 2 }),
      hisName: nameTag('阿强', { y: -200 }),
    },
  ),
  steam: picture('steam', { x: -120, y: 35, active: false, life: 'float' }),
  egg: picture({ fried: 'egg', eaten: 'panEmpty' }, { x: -100, y: -22, active: false }),
  tooLate: picture('tooLate', { x: -95, y: 85, active: false }),
  remark: picture({ none: null, boiling: 'boiling' }, { x: 122, y: 0 }),
  names: customNames(2, { premise: '说好五点见面，他七点才到，\n她的火气越等越旺' }),
});

/** Where the boy stands to blow. */
const BESIDE_HER = { x: 60, y: -220 };

/**
 * "She is fuming. How do you cool her down?" Bring the boy to the flames on her head: he blows them out, and gives her
 * his tea. 消火, to calm down, also means to put out a fire.
 */
export class LevelKa12_43 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.herName, this.hisName];
  }

  openTouch() {
    const { girl, rage, flames, boy, breath, tea, steam, egg, remark, tooLate } = this;
    const flareUp = () => {
      this.flash(rage, { scale: 1.25 }, 0.5);
      rage.runIfIdle(wobble());
    };
    // Whoever wipes over the flames fans them.
    flames.on(['start', 'move'], flareUp);
    this.clickTarget({
      elementNode: girl,
      singlePoint: true,
      wrongCallback: () => {
        flareUp();
        girl.runIfIdle(wobble());
      },
    });
    const smile = () => {
      this.right(girl, 2.4);
      egg.run(show(), hopBy({}, 0.5, { height: 60 }), squash());
      remark.run('boiling', wait(1.2), 'none');
      // He is late for the egg as well.
      boy.run('forgiven', wait(1.2), 'late');
      girl.run('treated', wait(1.2), 'eating', wobble(2, 4));
      egg.run(wait(1.2), 'eaten');
      steam.run(wait(1.2), hide());
      tooLate.run(wait(1.2), show());
    };
    this.clickTarget({
      elementNode: boy,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(breath, rage),
      wrongCallback: flareUp,
      endCallback: () => {
        tea.active = false;
        this.playOut(boy, place(BESIDE_HER), 'puffing', wait(0.5), 'blowing', wait(1), smile);
        rage.run(wait(0.5), together(scaleTo(0.2, 0.6), moveBy({ x: -60, y: -30 }, 0.6)), hide());
        girl.run(wait(1.1), 'calm');
        steam.run(wait(1.1), show());
      },
    });
  }
}
