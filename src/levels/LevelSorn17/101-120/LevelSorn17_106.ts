import { bob, EarlySorn17Level, hide, hopTo, isTap, levelScene, meet, middleOf, picture, wobble } from '#kit';

const scene = levelScene('小伙子快冻僵了，给他一点温暖', {
  snow: picture('snow', { y: -40 }),
  man: picture(
    { freezing: 'man1', sneezing: 'manSneezing', warm: 'man2', shared: 'manShared' },
    { x: -115, y: -10, life: 'shiver' },
  ),
  sheep: picture({ woolly: 'sheep1', smug: 'sheepSmug', shorn: 'sheep2' }, { x: 110, y: -112, life: 'breathe' }),
  says: picture({ nothing: null, tooThin: 'tooThin', notAlone: 'notAlone', spareIt: 'spareIt' }, { x: -30, y: 235 }),
  bleats: picture(
    {
      nothing: null,
      toasty: 'toasty',
      newCut: 'newCut',
      onlyWool: 'onlyWool',
      inSpring: 'inSpring',
      moveOver: 'moveOver',
    },
    { x: 125, y: 35 },
  ),
  coat: picture({ thin: 'coat1', padded: 'coat2' }, { x: -105, y: -325 }),
  scissors: picture('scissors', { x: 125, y: -325 }),
  wool: picture('wool', { x: 125, y: -315, active: false }),
});

/** Where the wool lies on his chest, from his middle, in units. */
const CHEST = { x: 0, y: -15 };

/**
 * "The lad is freezing. Give him some warmth." Shear the sheep, stuff the thin coat with the wool, and dress him: wool
 * first, then the coat over it, is as warm.
 */
export class LevelSorn17_106 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { man, sheep, says, bleats, coat, scissors, wool } = this;
    const complain = (words: 'tooThin' | 'notAlone' | 'spareIt') => {
      this.react(man, 'sneezing');
      man.run(wobble(1, 10));
      this.react(says, words);
    };

    this.decoy(man, () => this.react(man, 'sneezing'));
    this.decoy(sheep, () => {
      if (sheep.picture === 'shorn') return;
      this.react(sheep, 'smug');
      this.react(bleats, 'toasty');
    });
    // Hugged, the sheep only lends a hint.
    this.touch(sheep, { on: 'lift', silent: true }, ({ event }) => {
      if (isTap(event) || sheep.picture === 'shorn' || !meet(middleOf(sheep, 0.6), man)) return;
      this.react(sheep, 'smug');
      this.react(bleats, 'onlyWool');
      this.react(man, 'sneezing');
    });
    this.drag(scissors, {
      by: () => middleOf(scissors, 0.5),
      to: sheep,
      orBring: sheep,
      hit: () => {
        scissors.active = false;
        sheep.picture = 'shorn';
        this.react(bleats, 'newCut');
        wool.active = true;
        wool.run(bob(1, 60));
      },
      missed: () => {
        if (meet(scissors, coat) || meet(scissors, man)) complain('spareIt');
      },
    });
    this.drag(wool, {
      by: () => middleOf(wool, 0.8, 1),
      to: [coat, man],
      hit: () => {
        if (!meet(middleOf(wool, 0.8, 1), coat)) {
          this.put(wool, { x: man.x + CHEST.x, y: man.y + CHEST.y }, 0.1);
          complain('notAlone');
          return;
        }
        wool.active = false;
        coat.picture = 'padded';
      },
    });
    this.drag(coat, {
      by: () => middleOf(coat, 0.5),
      to: man,
      orBring: man,
      fits: () => coat.picture === 'padded' || (wool.active && meet(wool, man)),
      hit: () => {
        coat.active = false;
        wool.active = false;
        says.active = false;
        man.run(bob(2, 30));
        man.picture = 'warm';
        man.life = 'breathe';
        this.right(man, 2.8);
        bleats.picture = 'inSpring';
        // Now it is the sheep that freezes.
        this.after(1, () => {
          sheep.run(hopTo({ x: man.x, y: man.y - 20 }, 0.5, { height: 90 }), hide(), () => {
            man.picture = 'shared';
            man.run(wobble(2, 4));
            bleats.position = { x: 102, y: 70 };
            bleats.picture = 'moveOver';
          });
        });
      },
      missed: () => {
        if (coat.picture === 'thin') complain(wool.active ? 'notAlone' : 'tooThin');
      },
    });
  }
}
