import { distance, hopTo, KaLevel, levelScene, meet, moveBy, moveTo, picture, together, turnTo, wait } from '#kit';

const scene = levelScene('好热，能给我一个冰淇淋吗？', {
  savannah: picture('savannah', { y: -40 }),
  girl: picture({ hot: 'girl', sulking: 'girlSulking', glad: 'girlGlad' }, { x: 140, y: -110, life: 'breathe' }),
  unicorn: picture(
    {
      grazing: 'animal',
      carried: 'unicornCarried',
      shorn: 'unicornShorn',
      licking: 'unicornLicking',
      proud: 'unicornProud',
    },
    { x: -95, y: 0 },
  ),
  money: picture('money', { x: -170, y: -342 }),
  water: picture('water', { x: -60, y: -308 }),
  rubbish: picture('rubbish', { x: 185, y: -362 }),
  notCold: picture('notCold', { x: 100, y: 75, active: false }),
  newHorn: picture('newHorn', { x: -95, y: 262, active: false }),
  ice: picture({ plain: 'ice', served: 'iceCream' }, { x: 50, y: -325 }),
  horn: picture('horn', { x: -29, y: 140 }),
});

/** Where the girl holds what she is given first. */
const IN_HAND = { x: 56, y: -95 };

/**
 * "It's so hot. Can I have an ice cream?" Join the unicorn's horn and the ball of ice: upside down, it is a cone. The
 * bottle of water makes a new horn.
 */
export class LevelKa9_36 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, unicorn, horn, money, water, rubbish, notCold, newHorn, ice } = this;
    /** Whether the horn still sits on the unicorn's head. */
    const isGrown = () => distance(horn, horn.startPos) < 1;
    this.drag([unicorn, horn, money, water, ice, rubbish], {
      moved: (_touch, thing) => {
        // The horn itself stays behind, unseen: a carried unicorn has one in its picture.
        if (thing === unicorn && isGrown()) {
          horn.opacity = 0;
          unicorn.picture = 'carried';
        }
        if (thing === horn) unicorn.picture = 'shorn';
      },
      fits: () => meet(horn, ice) || (meet(horn, girl) && meet(ice, girl)),
      hit: () => {
        this.right(ice, 2.8);
        unicorn.picture = 'shorn';
        ice.add(horn);
        horn.opacity = 255;
        horn.position = { x: 0, y: 0 };
        // Its horn has become a cone, but there is still a bottle.
        this.after(1.7, () => {
          water.z = 1;
          water.run(together(hopTo({ x: -8, y: 142 }, 0.4, { height: 60 }), turnTo(20, 0.4)), () => {
            unicorn.picture = 'proud';
            newHorn.active = true;
          });
        });
        horn.run(together(moveTo({ x: 0, y: -60 }, 0.5), turnTo(160, 0.5)));
        ice.run(wait(0.5), hopTo({ x: 32, y: -74 }, 0.5, { height: 80 }), () => {
          ice.picture = 'served';
          girl.picture = 'glad';
          unicorn.picture = 'licking';
          unicorn.run(moveBy({ x: 16, y: -16 }, 0.2));
        });
      },
      miss: 'stay',
      missed: (touch, thing) => {
        horn.opacity = 255;
        // With one half of it in her hand, she waits for the other.
        if ((thing === horn || thing === ice) && meet(thing, girl)) {
          this.put(thing, IN_HAND, 0.15);
          this.react(girl, 'glad', 1);
          return;
        }
        this.reject(touch, thing);
        unicorn.picture = isGrown() || thing === horn ? 'grazing' : 'shorn';
        this.react(girl, 'sulking');
        if (thing === money || thing === rubbish) this.showBriefly(notCold);
      },
    });
    this.touch([unicorn, horn], 'taken', () => {
      unicorn.picture = isGrown() ? 'grazing' : 'shorn';
      horn.opacity = 255;
    });
  }
}
