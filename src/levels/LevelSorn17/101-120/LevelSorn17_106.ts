import { bob, EarlySorn17Level, levelScene, meet, middleOf, picture, wobble } from '#kit';

const scene = levelScene('小伙子快冻僵了，给他一点温暖', {
  snow: picture('snow', { y: -40 }),
  man: picture({ freezing: 'man1', sneezing: 'manSneezing', warm: 'man2' }, { x: -115, y: -10, life: 'shiver' }),
  sheep: picture({ woolly: 'sheep1', smug: 'sheepSmug', shorn: 'sheep2' }, { x: 110, y: -112, life: 'breathe' }),
  says: picture({ nothing: null, tooThin: 'tooThin', notAlone: 'notAlone', spareIt: 'spareIt' }, { x: -30, y: 235 }),
  bleats: picture({ nothing: null, toasty: 'toasty', newCut: 'newCut' }, { x: 125, y: 35 }),
  coat: picture({ thin: 'coat1', padded: 'coat2' }, { x: -105, y: -325 }),
  scissors: picture('scissors', { x: 125, y: -325 }),
  wool: picture('wool', { x: 125, y: -315, active: false }),
});

/** "The lad is freezing. Give him some warmth." Shear the sheep, stuff the thin coat with the wool, and dress him. */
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
    this.drag(scissors, {
      by: () => middleOf(scissors, 0.5),
      to: sheep,
      orBring: sheep,
      hit: () => {
        scissors.active = false;
        sheep.picture = 'shorn';
        bleats.picture = 'newCut';
        wool.active = true;
        wool.run(bob(1, 60));
      },
      missed: () => {
        if (meet(scissors, coat) || meet(scissors, man)) complain('spareIt');
      },
    });
    this.drag(wool, {
      by: () => middleOf(wool, 0.8, 1),
      to: coat,
      hit: () => {
        wool.active = false;
        coat.picture = 'padded';
      },
      missed: () => meet(wool, man) && complain('notAlone'),
    });
    this.drag(coat, {
      by: () => middleOf(coat, 0.5),
      to: man,
      orBring: man,
      fits: () => coat.picture === 'padded',
      hit: () => {
        coat.active = false;
        says.active = false;
        man.run(bob(2, 30));
        man.picture = 'warm';
        man.life = 'breathe';
        this.right(man);
      },
      missed: () => {
        if (coat.picture === 'thin') complain(wool.active ? 'notAlone' : 'tooThin');
      },
    });
  }
}
