import { held, hopTo, KaLevel, levelScene, moveBy, moveTo, near, picture, show, together, turnTo, wait } from '#kit';

/** The place of the horn, from the unicorn's middle. */
const ON_HEAD = { x: 93, y: 140 };

const scene = levelScene('好热，能给我一个冰淇淋吗？', {
  savannah: picture('savannah', { y: -40 }),
  girl: picture({ hot: 'girl', sulking: 'girlSulking', glad: 'girlGlad' }, { x: 140, y: -110, life: 'breathe' }),
  unicorn: picture(
    {
      grazing: 'animal',
      shorn: 'unicornShorn',
      licking: 'unicornLicking',
      proud: 'unicornProud',
    },
    { x: -122, y: 0 },
  ),
  money: picture('money', { x: -170, y: -342 }),
  water: picture('water', { x: -72, y: -308 }),
  rubbish: picture('rubbish', { x: 185, y: -362 }),
  complaint: picture({ none: null, warm: 'notCold', freezing: 'tooCold' }, { x: 135, y: 75 }),
  newHorn: picture('newHorn', { x: -95, y: 262, active: false }),
  ice: picture({ plain: 'ice', served: 'iceCream' }, { x: 68, y: -325 }),
  horn: picture('horn', { x: -122 + ON_HEAD.x, y: ON_HEAD.y }),
});

/**
 * "It's so hot. Can I have an ice cream?" Join the unicorn's horn and the ball of ice: upside down, it is a cone. The
 * bottle of water makes a new horn.
 */
export class LevelKa9_36 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, unicorn, horn, money, water, rubbish, complaint, newHorn, ice } = this;
    this.touch(girl, () => this.react(girl, 'sulking'));
    this.drag([unicorn, horn, money, water, ice, rubbish], {
      moved: (_touch, thing) => {
        if (thing === horn) this.react(unicorn, 'shorn', 0.5);
        // The horn comes along with the unicorn, unless another finger has it.
        if (thing === unicorn && !held(horn)) horn.position = { x: unicorn.x + ON_HEAD.x, y: unicorn.y + ON_HEAD.y };
      },
      fits: () => near(horn, ice, 120),
      hit: () => {
        this.right(ice, 2.8);
        this.sendHome(unicorn);
        ice.add(horn);
        horn.position = { x: 0, y: 0 };
        horn.run(together(moveTo({ x: 0, y: -60 }, 0.5), turnTo(160, 0.5)));
        ice.run(wait(0.5), hopTo({ x: 32, y: -74 }, 0.5, { height: 80 }), 'served');
        girl.run(wait(1), 'glad');
        unicorn.run('shorn', wait(1), 'licking', moveBy({ x: 16, y: -16 }, 0.2), wait(0.9), 'proud');
        // Its horn has become a cone, but there is still a bottle.
        water.run(wait(1.7), together(hopTo({ x: -8, y: 142 }, 0.4, { height: 60 }), turnTo(20, 0.4)));
        newHorn.run(wait(2.1), show());
      },
      missed: (_touch, thing) => {
        if (!held(horn)) this.sendHome(horn);
        this.react(girl, 'sulking');
        this.react(complaint, thing === ice ? 'freezing' : 'warm');
      },
    });
  }
}
