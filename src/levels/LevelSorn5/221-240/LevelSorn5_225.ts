import {
  area,
  customNames,
  isTap,
  levelScene,
  meet,
  moveTo,
  nameTag,
  offer,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The column of water alone: its splashes reach over whoever stands beside it. */
const WATER_COLUMN = [
  [-40, -135],
  [-40, 135],
  [40, 135],
  [40, -135],
] as const;

const scene = levelScene('她雨衣都穿好了，就是等不来一场雨', {
  village: picture('square', { y: -40 }),
  sun: picture({ beaming: 'sun', amazed: 'sunAmazed' }, { x: -130, y: 230, life: 'float' }),
  cloud: picture(
    { dry: 'cloud', straining: 'cloudStraining', crying: 'cloudCrying' },
    { x: 172, y: 285, life: 'float' },
  ),
  boy: picture(
    { dry: 'boy1', wet: 'boy2' },
    { x: -41, y: -255, life: 'breathe' },
    {
      hisName: nameTag('阿强', { y: -168 }),
      besideFountain: area({ x: 48, width: 149, height: 300 }),
    },
  ),
  girl: picture(
    { waiting: 'girl1', happy: 'girl2' },
    { x: -168, y: -255, life: 'breathe' },
    { herName: nameTag('小美', { y: -168 }) },
  ),
  rain: picture('rain', { x: -168, y: -85, active: false }),
  managed: picture('managed', { x: -65, y: 205, active: false }),
  notADrop: picture('notADrop', { active: false }),
  staying: picture('staying', { x: -60, y: -20, active: false }),
  jet: picture({ low: 'water1', high: 'water2' }, { x: 150, y: -165, outline: WATER_COLUMN, exact: true }),
  yourTurn: picture('yourTurn', { x: -41, y: -35, active: false }),
  fountain: picture('fountain', { x: 150, y: -275 }),
  names: customNames(2, { premise: '天气预报说有雨，\n结果晴了一整天' }),
});

/** The two places to stand. Whoever is at the right one gets wet when the fountain is high. */
const STAND = { left: -168, right: -41 };
/** The lowest place of the cloud while it tries to rain. */
const OVER_HEADS = -30;
/** Where the sun and the cloud end up. */
const OUT_OF_THE_WAY = { x: 160, y: 260 };
const OVER_HIM = { x: -168, y: 95 };
/** The heights of the jet, and that from which it reaches the neighbour. */
const JET = { lowest: -165, highest: -46, splashes: -86 };

/**
 * "She has put on her raincoat, but there is no rain." Pull the fountain's jet up, and let her change places with him:
 * it rains only next to the fountain.
 */
export class LevelSorn5_225 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName];
  }

  openTouch() {
    const { sun, cloud, notADrop, managed, rain, boy, hisName, besideFountain, girl, staying, yourTurn, jet } = this;
    let swapped = false;
    const check = () => {
      const high = jet.picture === 'high';
      boy.picture = high && !swapped ? 'wet' : 'dry';
      yourTurn.active = boy.picture === 'wet';
      if (!high || !swapped) return;
      this.right(undefined, 3);
      girl.picture = 'happy';
      sun.run('amazed', wait(0.8), moveTo(OUT_OF_THE_WAY, 0.5));
      // The cloud can't bear that a fountain does its work.
      cloud.stopRuns();
      cloud.run('crying', wait(0.8), moveTo(OVER_HIM, 0.7));
      rain.run(wait(1.5), show());
      managed.run(wait(1.5), show());
      boy.run(wait(1.5), 'wet');
    };
    const swap = () => {
      swapped = !swapped;
      boy.scaleX = hisName.scaleX = swapped ? -1 : 1;
      boy.run(moveTo({ x: swapped ? STAND.left : STAND.right }, 0.1));
      girl.x = swapped ? STAND.right : STAND.left;
      check();
    };

    this.clickTarget({ elementNode: sun, endType: 'none', startCallback: () => this.react(sun, 'amazed') });
    this.clickTarget({
      elementNode: cloud,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        this.react(cloud, 'straining', 1.4); // but not a drop comes out
        const overHeads = { x: cloud.x, y: Math.max(cloud.y, OVER_HEADS) };
        notADrop.position = { x: Math.max(-150, Math.min(150, cloud.x)), y: Math.min(300, overHeads.y + 85) };
        this.showBriefly(notADrop, 1.4);
        cloud.runUntouched(moveTo(overHeads, 0.1), wobble(3, 8), wait(0.4), moveTo(cloud.startPos, 0.3));
      },
    });
    // Either may be brought to the other.
    for (const one of [boy, girl]) {
      const stay = () => {
        if (one === boy && !yourTurn.active) this.showBriefly(staying);
      };
      this.clickTarget({
        elementNode: one,
        limitedRange: 'default',
        singlePoint: true,
        moveY: false,
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) {
            this.wrong(event, 'click');
            offer(one);
            return stay();
          }
          if (meet(girl, besideFountain)) return swap();
          this.moveTargetTo(one, { x: (one === girl) === swapped ? STAND.right : STAND.left, y: one.y });
          stay();
        },
      });
    }
    this.clickTarget({
      elementNode: jet,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: JET.lowest, yMax: JET.highest },
      singlePoint: true,
      moveX: false,
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          return offer(jet);
        }
        jet.picture = jet.y >= JET.splashes ? 'high' : 'low';
        check();
      },
    });
  }
}
