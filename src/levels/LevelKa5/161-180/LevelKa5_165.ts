import { bob, hopTo, KaLevel, levelScene, type Node, picture, set, wait } from '#kit';

const scene = levelScene(
  { who: '谁', deed: '是救出公主的', title: '王子，', name: '请点出他的名字' },
  {
    palace: picture('palace', { y: -40 }),
    princess: picture({ waiting: 'princess', grateful: 'princessGrateful' }, { x: 130, y: 5, life: 'breathe' }),
    horse: picture({ calm: 'horse', shy: 'horseShy' }, { x: -108, y: 10, life: 'breathe' }),
    boy: picture({ proud: 'boy', shy: 'boyShy' }, { x: -110, y: -270, life: 'breathe' }),
    frog: picture({ calm: 'frog', shy: 'frogShy' }, { x: 125, y: -310, life: 'breathe' }),
    remark: picture(
      {
        none: null,
        boy: 'boyRemark',
        frog: 'frogRemark',
        horse: 'horseRemark',
        princess: 'princessRemark',
        title: 'titleRemark',
        thanks: 'thanks',
      },
      { y: 200 },
    ),
    princeWho: picture('princeWho', { x: 14, y: -125, scale: 0.9, active: false }),
    circle: picture('circle', { opacity: 0 }),
  },
);

/**
 * "Who is the prince that saved the princess? Point out his name." Touch the word "who": read as a statement, the
 * question tells that the prince is called Who. He jumps down and takes a bow.
 */
export class LevelKa5_165 extends KaLevel.on(scene) {
  openTouch() {
    const { who, deed, title, name, princess, horse, boy, frog, remark, princeWho, circle } = this;
    const say = (look: 'boy' | 'frog' | 'horse' | 'princess' | 'title', { startPos }: Node, height: number) => {
      remark.position = { x: startPos.x, y: startPos.y + height };
      this.react(remark, look, 2);
    };
    this.drag(boy, { missed: () => say('boy', boy, 185) });
    this.drag(frog, { missed: () => say('frog', frog, 135) });
    this.drag(horse, { missed: () => say('horse', horse, 175) });
    this.drag(princess, { missed: () => say('princess', princess, 185) });
    this.touch([deed, title, name], () => say('title', princess, 185));
    this.put(circle, who);
    this.touch(circle, (touch) => {
      circle.opacity = 255;
      this.right(touch, 2.4);
      princeWho.run(
        wait(0.9),
        set({ ...circle.position, active: true }),
        hopTo(princeWho.startPos, 0.6, { height: 40 }),
        bob(2, 24),
      );
      for (const word of [circle, who]) word.run(wait(0.9), set({ opacity: 0 }));
      princess.picture = 'grateful';
      for (const other of [horse, boy, frog]) other.picture = 'shy';
      remark.position = { x: princess.x - 20, y: princess.y + 185 };
      remark.picture = 'thanks';
    });
  }
}
