import { counter, levelScene, picture, SornLevel } from '#kit';

/** Where the five eyelashes are, from the middle of the lower photo. */
const LASHES = [
  { x: -209, y: 9 },
  { x: -111, y: 9 },
  { x: 49, y: 9 },
  { x: 111, y: -1 },
  { x: 209, y: -1 },
];

const scene = levelScene('两张照片有几处不同？', {
  upper: picture('photo', { y: 255 }),
  lower: picture(
    { plain: 'icon', curled: 'iconCurled' },
    { y: 0 },
    { rings: LASHES.map((lash) => picture('circle', { ...lash, scale: 0.28, active: false })) },
  ),
  owl: picture({ searching: 'owl', dizzy: 'owlDizzy', happy: 'owlHappy' }, { x: 150, y: -200, life: 'breathe' }),
  remark: picture(
    { same: 'same', dizzy: 'dizzy', mine: 'mine', lashes: 'lashes' },
    { x: -100, y: -185, life: 'float' },
  ),
  differences: counter(),
});

/** "How many differences are there between the photos?" Answer 5: five of the six eyes below have grown an eyelash. */
export class LevelSorn17_295 extends SornLevel.on(scene) {
  openTouch() {
    const { lower, rings, owl, remark, differences } = this;
    this.touch(owl, { silent: true }, () => this.react(remark, 'mine'));
    this.answer(differences, LASHES.length, {
      solved: () => {
        for (const ring of rings) ring.active = true;
        lower.picture = 'curled';
        owl.picture = 'happy';
        remark.picture = 'lashes';
      },
      missed: () => {
        this.react(owl, 'dizzy');
        this.react(remark, 'dizzy');
      },
    });
  }
}
