import { bob, levelScene, meet, picture, Sorn13Level, stir, wait, widenGrip, wobble } from '#kit';

const scene = levelScene(
  { words: '老王想吃烧烤，可是没东西点', fire: '火' },
  {
    beach: picture('beach', { y: -40 }),
    dog: picture({ waiting: 'dog', glad: 'dogHappy', feasting: 'dogFeasting' }, { x: 170, y: -75, life: 'breathe' }),
    laoWang: picture(
      { stumped: 'uncle', grumpy: 'uncleGrumpy', sooty: 'uncleSooty', glad: 'uncleCheers' },
      { x: -118, y: 0, life: 'breathe' },
    ),
    grill: picture('grill', { x: -65, y: -335 }),
    smoke: picture('smoke', { x: 42, y: -115, scale: 0, life: 'float' }),
    flame: picture('fire', { x: 52, y: -212, active: false, life: 'flicker' }),
    coal: picture(
      { cold: 'coal', sneezing: 'coalSneezing', warm: 'coalWarm', hot: 'coalHot', glowing: 'coalHappy' },
      { x: -65, y: -245, life: 'shiver', emptyCorners: { upperLeft: [55, 60], upperRight: [55, 60] } },
    ),
    pot: picture('pot', { x: 180, y: -284, life: 'breathe' }),
    firewood: picture('firewood', { x: 178, y: -402 }),
    complaint: picture('complaint', { x: 60, y: 215, active: false }),
    murmur: picture(
      { none: null, achoo: 'achoo', chilly: 'chilly', lukewarm: 'lukewarm', woodToo: 'woodToo', onPaper: 'onPaper' },
      { x: 0, y: -140 },
    ),
  },
);

const STROKES = 13;

/**
 * "Lao Wang wants a barbecue, but has nothing to light it with." Rub the shivering charcoal until it is hot. The dog,
 * who has waited for a skewer all along, gets one.
 */
export class LevelSorn13_62 extends Sorn13Level.on(scene) {
  openTouch() {
    const { dog, laoWang, smoke, fire, flame, coal, firewood, pot, complaint, murmur } = this;
    const heat = (share: number, wearsOff = false) => {
      if (wearsOff && murmur.picture === 'none') this.react(murmur, coal.picture === 'cold' ? 'chilly' : 'lukewarm');
      coal.picture = share > 0.66 ? 'hot' : share > 0.25 ? 'warm' : 'cold';
      smoke.scale = share;
    };
    stir(coal);
    stir(pot);
    this.decoy(pot, () => {
      this.react(laoWang, 'grumpy');
      this.showBriefly(complaint);
    });
    this.touch(dog, { silent: true }, () => this.react(dog, 'glad', 1));
    this.touch(laoWang, { silent: true }, () => this.react(laoWang, 'grumpy'));
    // The word is cold as well.
    fire.z = 1;
    widenGrip(fire);
    this.drag(fire, {
      tap: 'nothing',
      miss: 'home',
      missed: () => {
        if (!meet(fire, coal)) return;
        this.react(coal, 'sneezing');
        this.react(murmur, 'onPaper');
      },
    });
    const refuse = () => {
      this.react(murmur, 'woodToo');
      this.react(laoWang, 'grumpy');
      coal.runIfIdle(wobble(2));
    };
    this.drag(firewood, { miss: 'home', tap: refuse, missed: refuse });
    this.decoy(coal, () => {
      // It has caught a cold, and its soot flies into his face.
      this.react(coal, 'sneezing', 1);
      this.react(murmur, 'achoo');
      this.react(laoWang, 'sooty');
    });
    const ignite = () => {
      this.right(coal, 2.4);
      coal.picture = 'glowing';
      smoke.active = false;
      firewood.active = false;
      flame.active = true;
      laoWang.run('glad', bob());
      dog.run('glad', wait(0.9), 'feasting', bob(2, 24));
    };
    this.rub(coal, STROKES, { axis: 'x', progress: heat }, ignite);
  }
}
