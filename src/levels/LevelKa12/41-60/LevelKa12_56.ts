import { levelScene, moveBy, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('他的硬币滚到哪儿去了？', {
  street: picture('street', { y: -40 }),
  money: picture('money', { x: 62, y: -390, active: false, life: 'breathe' }),
  neighbour: picture({ still: 'people_1', sneezing: 'statueSneezing' }, { x: 166, y: -130 }),
  statue: picture({ still: 'people_2', winking: 'statueWinking', caught: 'statueCaught' }, { x: 25, y: -140 }),
  crack: picture('kaca', { x: 30, y: 190, active: false }),
  boy: picture({ searching: 'boy', happy: 'boyHappy' }, { x: -170, y: -250, life: 'breathe' }),
  photo: picture('picture', { x: -165, y: 45, active: false }),
});

/** How far the statue must be pushed to the left, in units. */
const ASIDE = 10;

/**
 * "Where has his coin rolled?" Push the left one of the living statues aside: it stands on it. Whoever turns the boy's
 * pockets out with quick taps only finds a photograph.
 */
export class LevelKa12_56 extends WriteLevel.on(scene) {
  openTouch() {
    const { money, neighbour, statue, crack, boy, photo } = this;
    this.tapMoreTarget({
      elementNode: boy,
      progressCallback: () => boy.runIfIdle(wobble(1, 3)),
      endCallback: () => {
        photo.active = true;
      },
    });
    this.clickError({ elementNode: neighbour, wrongCallback: () => this.react(neighbour, 'sneezing') });
    this.clickTarget({
      elementNode: statue,
      singlePoint: true,
      moveY: false,
      limitedRange: 'custom',
      limitedCustomArr: { xMax: statue.x },
      endType: 'crashCallback',
      wrongCallback: () => this.react(statue, 'winking'),
      blockedCallback: () => neighbour.runIfIdle(wobble(1, 3)),
      moveCallback: (event) => {
        if (statue.x >= statue.startPos.x - ASIDE) return;
        this.right(event, 1.5);
        statue.picture = 'caught';
        statue.run(moveBy({ x: -40 }, 0.2));
        boy.picture = 'happy';
        photo.active = false;
        money.active = true;
        crack.active = true;
      },
    });
  }
}
