import { area, bob, label, levelScene, picture, SornLevel, wobble } from '#kit';

const answer = (caption: string, x: number, y: number) =>
  picture('button', { x, y }, { caption: label(caption, { y: 3, fontSize: 36 }) });

const scene = levelScene('正愁交不起房租，泡澡时身后多出一只“手”，怎么办？', {
  bathroom: picture('bathroom', { y: 60 }),
  glove: picture('hand', { x: 160, y: -228, anchorY: 0, life: 'breathe' }),
  bather: picture(
    { worried: 'girl', shocked: 'batherShocked', sad: 'batherSad', glad: 'batherGlad' },
    { x: -125, y: 50, life: 'breathe' },
  ),
  tub: picture('tub', { x: -70, y: -102 }),
  duck: picture('duck', { x: 30, y: -25, life: 'float' }),
  bubbles: picture('bubbles', { x: 15, y: 190, life: 'float' }),
  reach: area({ x: -125, y: 40, width: 190, height: 260 }),
  ring: picture({ worn: 'ring1', held: 'ring2' }, { x: 186, y: 190 }),
  ringFound: picture('ringFound', { x: 30, y: 50, active: false, life: 'float' }),
  rent: picture('rent', { x: -70, y: 235, active: false }),
  found: picture('found', { x: -80, y: 290, active: false }),
  answers: [
    answer('A 大喊救命', -126, -325),
    answer('B 拔腿就跑', 126, -325),
    answer('C 请它搓背', -126, -430),
    answer('D 躺下装睡', 126, -430),
  ],
});

/**
 * "You can't pay the rent, and in the bath there is one hand too many behind you. What do you do?" Drag its ring to the
 * bather. The hand is her rubber glove on a mop, and the ring pays the rent.
 */
export class LevelSorn17_219 extends SornLevel.on(scene) {
  openTouch() {
    const { glove, bather, duck, reach, ring, ringFound, rent, found, answers } = this;
    this.decoy(answers, () => {
      this.react(bather, 'sad');
      this.showBriefly(rent);
      duck.run(bob(2, 60));
    });
    this.touch(glove, { silent: true }, () => {
      glove.run(wobble(2, 6));
      this.react(bather, 'shocked');
    });
    this.drag(ring, {
      to: reach,
      tap: 'drop',
      oneFinger: true,
      picked: () => {
        this.play('click');
        ring.picture = 'held';
      },
      miss: 'home',
      missed: () => {
        ring.picture = 'worn';
      },
      hit: () => {
        this.right();
        ring.active = false;
        glove.run(wobble(3, 5));
        bather.picture = 'glad';
        ringFound.active = true;
        found.active = true;
      },
    });
    this.touch(ring, 'taken', () => {
      ring.picture = 'worn';
    });
  }
}
