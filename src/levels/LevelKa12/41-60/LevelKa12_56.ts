import { hopTo, levelScene, moveTo, picture, set, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('他的硬币滚到哪儿去了？', {
  street: picture('street', { y: -40 }),
  neighbour: picture(
    { still: 'people_1', sneezing: 'statueSneezing', giggling: 'statueGiggling' },
    { x: 166, y: -130 },
  ),
  money: picture('money', { x: 25, y: -350, active: false, life: 'breathe' }),
  statue: picture({ still: 'people_2', winking: 'statueWinking', caught: 'statueCaught' }, { x: 25, y: -140 }),
  confession: picture('kaca', { x: -45, y: 180, active: false }),
  boy: picture({ searching: 'boy', happy: 'boyHappy' }, { x: -165, y: -195, life: 'breathe' }),
  drain: picture({ shut: 'drain', open: 'drainOpen' }, { x: -150, y: -402 }),
  onlyMe: picture('onlyMe', { x: -125, y: -250, active: false }),
  photo: picture('picture', { x: -165, y: 75, active: false }),
});

/** How far the left statue must be pushed to the left, in units. */
const ASIDE = 10;

/**
 * "Where has his coin rolled?" Push the left one of the two living statues aside: he stands on it. The coin rolled past
 * the drain, in which lives a mouse. Whoever turns the boy's pockets out with quick taps only finds a photograph.
 */
export class LevelKa12_56 extends WriteLevel.on(scene) {
  openTouch() {
    const { money, neighbour, statue, confession, boy, drain, onlyMe, photo } = this;
    this.tapMoreTarget({
      elementNode: boy,
      progressCallback: () => boy.runIfIdle(wobble(1, 3)),
      endCallback: () => {
        photo.active = true;
      },
    });
    drain.on('start', () => {
      this.react(drain, 'open', 2.2);
      this.showBriefly(onlyMe, 2.2);
    });
    const sneeze = () => this.react(neighbour, 'sneezing');
    this.clickError({ elementNode: neighbour, wrongCallback: sneeze });
    this.clickTarget({
      elementNode: statue,
      singlePoint: true,
      moveY: false,
      limitedRange: 'custom',
      limitedCustomArr: { xMax: statue.x },
      endType: 'crashCallback',
      wrongCallback: () => this.react(statue, 'winking'),
      blockedCallback: sneeze,
      moveCallback: (event) => {
        if (statue.x >= statue.startPos.x - ASIDE) return;
        this.right(event, 2);
        statue.run('caught', moveTo({ x: statue.startPos.x - 55 }, 0.5));
        confession.active = true;
        money.run(show(), wait(0.3), set({ z: 1 }), hopTo({ x: 68 }, 0.5, { height: 40 }));
        neighbour.picture = 'giggling';
        boy.picture = 'happy';
        photo.active = false;
      },
    });
  }
}
