import { EarlySorn17Level, levelScene, moveBy, picture, stir, wait, wobble } from '#kit';

const scene = levelScene('老鹰守在水面，兔子快憋不住气了', {
  shore: picture('shore', { y: -40 }),
  reeds: picture('leaves', { x: -205, y: -10, anchorY: 0, life: 'sway' }),
  rabbit: picture({ breathless: 'boy1', sinking: 'boy2', breathing: 'boy3' }, { x: -80, y: -180, life: 'float' }),
  breath: picture('breath', { x: -180, y: -110, life: 'float' }),
  river: picture('river', { y: -190 }),
  eagle: picture({ watching: 'eagle', keen: 'eagleKeen', asleep: 'eagleAsleep' }, { x: -80, y: 225, life: 'float' }),
  leaf: picture('leaf', { x: 145, y: -8 }),
  frog: picture({ sipping: 'frog', robbed: 'frogRobbed' }, { x: 105, y: 42, life: 'breathe' }),
  straw: picture('straw', { x: 198, y: 108 }),
  juice: picture('juice', { x: 195, y: 38 }),
  careful: picture('careful', { x: 20, y: 135, active: false }),
  patience: picture('patience', { x: 90, y: 230, active: false }),
  myStraw: picture('myStraw', { x: 110, y: 140, active: false }),
});

/** Where the straw sits on the rabbit, from the rabbit's middle. */
const IN_MOUTH = { x: 30, y: 99 };

/** "The eagle guards the surface, and the rabbit is running out of breath." Give it the frog's straw as a snorkel. */
export class LevelSorn17_143 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { reeds, rabbit, breath, eagle, leaf, frog, straw, careful, patience, myStraw } = this;
    const hideout = rabbit.position;
    let sinking = false;
    const afloat = () => !sinking;

    this.touch([reeds, leaf, frog], { on: 'press', silent: true }, (_touch, thing) => {
      thing.runIfIdle(wobble(2, 4));
      if (thing !== reeds) this.showBriefly(careful);
    });
    stir(eagle);
    this.decoy(eagle, () => {
      this.react(eagle, 'keen');
      this.showBriefly(patience);
    });
    this.touch(rabbit, { when: afloat }, () => {
      sinking = true;
      rabbit.picture = 'sinking';
      rabbit.run(
        moveBy({ y: -100 }, 0.5),
        () => this.wrong(rabbit),
        wait(0.1),
        () => {
          rabbit.picture = 'breathless';
          rabbit.position = hideout;
          sinking = false;
          this.sendHome(straw);
        },
      );
    });
    this.drag(straw, {
      to: rabbit,
      when: afloat,
      miss: 'lose',
      hit: () => {
        rabbit.picture = 'breathing';
        rabbit.add(straw);
        straw.position = IN_MOUTH;
        eagle.picture = 'asleep';
        frog.picture = 'robbed';
        myStraw.active = true;
        breath.active = false;
        this.right(rabbit);
      },
    });
  }
}
