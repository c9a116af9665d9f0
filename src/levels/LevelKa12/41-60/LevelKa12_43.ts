import {
  area,
  customNames,
  hopBy,
  levelScene,
  meet,
  meetAlone,
  nameTag,
  picture,
  place,
  squash,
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
    { sorry: 'boy_stand', blowing: 'boy_blow', forgiven: 'boyForgiven', late: 'boyLate' },
    { x: 140, y: -220, life: 'breathe' },
    {
      breath: area({ y: 60, width: 110, height: 260 }),
      tea: picture('tea', { x: -30, y: -24 }),
      hisName: nameTag('阿强', { y: -200 }),
    },
  ),
  steam: picture('steam', { x: -120, y: 35, active: false, life: 'float' }),
  egg: picture({ fried: 'egg', eaten: 'panEmpty' }, { x: -100, y: -22, active: false }),
  tooLate: picture('tooLate', { x: -95, y: 85, active: false }),
  boiling: picture('boiling', { x: 115, y: 0, active: false }),
  names: customNames(2, { premise: '说好五点见面，他七点才到，\n她的火气越等越旺' }),
});

/** Where the boy stands to blow. */
const BESIDE_HER = { x: 60, y: -220 };

/**
 * "She is fuming. How do you cool her down?" Bring the boy to the flames on her head: he blows them out, and gives her
 * his tea. Or hand her the tea alone. 消火, to calm down, also means to put out a fire.
 */
export class LevelKa12_43 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.herName, this.hisName];
  }

  openTouch() {
    const { girl, rage, flames, boy, breath, tea, steam, egg, boiling, tooLate } = this;
    const flareUp = () => this.flash(rage, { scale: 1.25 }, 0.5);
    flames.on('start', flareUp);
    // Whoever wipes over the flames fans them.
    flames.on('move', () => {
      flareUp();
      rage.runIfIdle(wobble());
    });
    this.clickTarget({
      elementNode: girl,
      singlePoint: true,
      wrongCallback: () => {
        flareUp();
        girl.runIfIdle(wobble());
      },
    });
    const coolDown = () => {
      tea.active = false;
      rage.active = false;
      steam.active = true;
    };
    const smile = () => {
      boy.picture = 'forgiven';
      girl.picture = 'treated';
      egg.active = true;
      egg.run(hopBy({}, 0.5, { height: 60 }), squash());
      boiling.active = true;
      this.right(girl, 2.8);
      // He is late for the egg as well.
      this.after(1.2, () => {
        egg.picture = 'eaten';
        girl.picture = 'eating';
        girl.run(wobble(2, 4));
        steam.active = false;
        boiling.active = false;
        boy.picture = 'late';
        tooLate.active = true;
      });
    };
    this.clickTarget({
      elementNode: tea,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => meet(tea, girl) || meetAlone(tea, flames),
      crashOtherEndCallback: flareUp,
      endCallback: () => {
        coolDown();
        smile();
      },
    });
    this.clickTarget({
      elementNode: boy,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(breath, rage),
      wrongCallback: flareUp,
      endCallback: () => {
        const blow = () => {
          boy.picture = 'blowing';
          girl.picture = 'calm';
          coolDown();
        };
        this.playOut(boy, place(BESIDE_HER), wait(0.3), blow, wait(0.9), smile);
      },
    });
  }
}
