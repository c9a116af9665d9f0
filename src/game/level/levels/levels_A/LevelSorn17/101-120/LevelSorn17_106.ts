import { EarlySorn17Level, levelScene, meet, picture } from '#kit';

const scene = levelScene('小伙子快冻僵了，给他一点温暖', {
  snow: picture('snow', { y: -40 }),
  man: picture({ freezing: 'man1', sneezing: 'manSneezing', warm: 'man2' }, { x: -135, y: 20, life: 'shiver' }),
  sheep: picture({ woolly: 'sheep1', smug: 'sheepSmug', shorn: 'sheep2' }, { x: 135, y: -25, life: 'breathe' }),
  says: picture({ nothing: null, tooThin: 'tooThin', notAlone: 'notAlone', spareIt: 'spareIt' }, { x: -40, y: 235 }),
  bleats: picture({ nothing: null, toasty: 'toasty', newCut: 'newCut' }, { x: 125, y: 125 }),
  coat: picture({ thin: 'coat1', padded: 'coat2' }, { x: -125, y: -335 }),
  scissors: picture('scissors', { x: 165, y: -365 }),
  wool: picture('wool', { x: 140, y: -205, active: false }),
});

/** "The lad is freezing. Give him some warmth." Shear the sheep, stuff the thin coat with the wool, and dress him. */
export class LevelSorn17_106 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { man, sheep, says, bleats, coat, scissors, wool } = this;
    const complain = (words: 'tooThin' | 'notAlone' | 'spareIt') => {
      this.flash(man, { picture: 'sneezing' }, 1.8, { restart: true });
      this.flash(says, { picture: words }, 1.8, { restart: true });
    };

    this.decoy(man, () => this.flash(man, { picture: 'sneezing' }, 0.8));
    this.decoy(sheep, () => {
      if (sheep.picture === 'shorn') return;
      this.flash(sheep, { picture: 'smug' }, 1.5);
      this.flash(bleats, { picture: 'toasty' }, 1.5);
    });
    this.drag(scissors, {
      to: sheep,
      hit: () => {
        scissors.active = false;
        sheep.picture = 'shorn';
        bleats.picture = 'newCut';
        wool.active = true;
      },
      miss: () => {
        if (meet(scissors, coat) || meet(scissors, man)) complain('spareIt');
        this.sendHome(scissors);
      },
    });
    this.drag(wool, {
      to: coat,
      hit: () => {
        wool.active = false;
        coat.picture = 'padded';
      },
      miss: () => {
        if (meet(wool, man)) complain('notAlone');
        this.sendHome(wool);
      },
    });
    this.drag(coat, {
      to: man,
      fits: () => coat.picture === 'padded',
      hit: () => {
        coat.active = false;
        says.active = false;
        man.picture = 'warm';
        man.life = 'breathe';
        this.right(man);
      },
      miss: () => {
        if (coat.picture === 'thin') complain(wool.active ? 'notAlone' : 'tooThin');
        this.sendHome(coat);
      },
    });
  }
}
