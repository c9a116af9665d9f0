import { bob, eased, KaLevel, levelScene, moveTo, type Node, picture, scaleTo } from '#kit';

const scene = levelScene('怎样一下弄破所有的气球？', {
  room: picture('bg', { y: -40 }),
  balloons: [
    picture({ whole: 'balloonBlue', torn: 'tornBlue' }, { x: -85, y: 110, life: 'float' }),
    picture({ whole: 'balloon', torn: 'torn' }, { x: 85, y: 110, life: 'float' }),
    picture({ whole: 'balloon', torn: 'torn' }, { x: -170, y: 235, life: 'float' }),
    picture({ whole: 'balloonYellow', torn: 'tornYellow' }, { y: 250, life: 'float' }),
    picture({ whole: 'balloonBlue', torn: 'tornBlue' }, { x: 170, y: 235, life: 'float' }),
  ],
  dog: picture(
    { braced: 'dog', startled: 'dogStartled', cheering: 'dogCheering' },
    { x: 152, y: -270, life: 'breathe' },
  ),
  bomb: picture('bomb', { x: -90, y: -368 }),
  table: picture('table', { x: -85, y: -315 }),
  candle: picture('candle', { x: -190, y: -145 }),
  feather: picture('feather', { x: -100, y: -135 }),
  banknote: picture('money', { x: 5, y: -186 }),
  pop: picture('blow', { active: false }),
  confettiRain: picture('confettiRain', { y: 130, active: false, life: 'breathe' }),
});

/** Where the rags of the balloons land: on the floor, and on the dog's head. */
const RAGS = [
  { x: -75, y: -412 },
  { x: 22, y: -404 },
  { x: -172, y: -404 },
  { x: 170, y: -415 },
  { x: 152, y: -160 },
];
/** The seconds after which a single burst balloon is whole again. */
const REFILL_SECONDS = 1;

/** "How do you burst all the balloons at once?" Drag the confetti bomb from under the table onto them. */
export class LevelKa9_89 extends KaLevel.on(scene) {
  openTouch() {
    const { balloons, dog, bomb, candle, feather, banknote, pop, confettiRain } = this;
    const burstAll = () => {
      bomb.active = false;
      balloons.forEach((balloon, i) => {
        balloon.picture = 'torn';
        balloon.life = undefined;
        balloon.z = 2;
        balloon.run(moveTo(RAGS[i]!, 0.9));
      });
      confettiRain.active = true;
      confettiRain.scale = 0.3;
      confettiRain.run(eased(scaleTo(1, 0.4), 'out'));
      dog.picture = 'cheering';
      dog.run(bob(3));
    };
    const burstOne = (balloon: Node, tool: Node) => {
      this.put(pop, balloon);
      pop.active = true;
      balloon.active = false;
      this.react(dog, 'startled', REFILL_SECONDS);
      this.after(REFILL_SECONDS, () => {
        pop.active = false;
        balloon.active = true;
        this.sendHome(tool);
      });
    };

    this.drag([candle, banknote, feather, bomb], {
      when: () => !pop.active,
      picked: (_touch, tool) => {
        if (tool === bomb) bomb.z = 1;
      },
      to: balloons,
      missed: () => {
        bomb.z = 0;
      },
      hit: (touch, tool, balloon) => {
        if (tool === bomb) {
          this.right(touch, 1.5);
          burstAll();
        } else {
          this.wrong(touch);
          burstOne(balloon, tool);
        }
      },
    });
  }
}
