/*
 * Runs a chain of three drags: scissors to sheep, wool to coat, coat to man. Progress is kept in
 * the scene itself, in the sheep's and coat's current pictures and in whether the wool is active,
 * so there are no separate flags to keep in step. The order holds because the wool is inactive
 * until the sheep is shorn, and the coat fits only once it is padded. Drops in the wrong place are
 * answered with a speech bubble that depends on the same state.
 */
import { bob, EarlySorn17Level, hopTo, levelScene, meet, picture, place, set, wait, wobble } from '#kit';

const scene = levelScene('小伙子快冻僵了，给他一点温暖', {
  snow: picture('snow', { y: -40 }),
  man: picture({ freezing: 'man1', sneezing: 'manSneezing', warm: 'man2' }, { x: -115, y: -10, life: 'shiver' }),
  sheep: picture({ woolly: 'sheep1', smug: 'sheepSmug', shorn: 'sheep2' }, { x: 110, y: -112, life: 'breathe' }),
  says: picture(
    { nothing: null, tooThin: 'tooThin', notAlone: 'notAlone', spareIt: 'spareIt', frozenStiff: 'frozenStiff' },
    { x: -30, y: 235 },
  ),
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

/** "The lad is freezing. Give him some warmth." Shear the sheep, stuff the thin coat with the wool, and dress him. */
export class LevelSorn17_106 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { man, sheep, says, bleats, coat, scissors, wool } = this;
    const complain = (words: 'tooThin' | 'notAlone' | 'spareIt') => {
      this.react(man, 'sneezing');
      man.run(wobble(1, 10));
      this.react(says, words);
    };

    this.decoy(man, (touch) => {
      this.react(man, 'sneezing');
      // A touch that is still over the man gets only the sneeze; the words about his stiff legs
      // are for one that has left him.
      if (!touch.over(man)) this.react(says, 'frozenStiff');
    });
    this.decoy(sheep, (touch) => {
      const shorn = sheep.picture === 'shorn';
      if (!shorn) this.react(sheep, 'smug');
      // Pulled towards the man, it only lends a hint.
      const hint = touch.over(man) ? 'onlyWool' : 'toasty';
      // A shorn sheep talks about its haircut wherever it is pulled, so the hint counts only
      // before the shearing.
      this.react(bleats, shorn ? 'newCut' : hint);
    });
    this.drag(scissors, {
      to: sheep,
      // The scissors go and the wool appears in the same step, so the sheep can be shorn only
      // once.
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
      to: coat,
      hit: () => {
        wool.active = false;
        coat.picture = 'padded';
      },
      missed: () => meet(wool, man) && complain('notAlone'),
    });
    this.drag(coat, {
      to: man,
      // A thin coat dropped on the man does not count as a hit, and the missed handler below
      // explains why.
      fits: () => coat.picture === 'padded',
      hit: () => {
        this.right(man, 2.8);
        // The warm picture of the man already wears the coat, so the loose one must vanish. Hiding
        // the bubble removes a complaint that may still be showing.
        for (const thing of [coat, says]) thing.active = false;
        // Now it is the sheep that freezes.
        sheep.run(wait(1), hopTo({ x: -62, y: -128 }, 0.5, { height: 90 }));
        man.run('warm', set({ life: 'breathe' }), bob(2, 30));
        man.run(wait(1.5), wobble(2, 4));
        // The sheep waits 1 second and hops for 0.5, so at 1.5 it lands, the man wobbles, and its
        // bubble moves along with it.
        bleats.run('inSpring', wait(1.5), place({ x: 66, y: 2 }), 'moveOver');
      },
      // A padded coat that misses gets no reply. A thin one that touches only the sheep makes it
      // bleat; one that touches both, or neither, makes the man complain.
      missed: () => {
        if (coat.picture === 'padded') return;
        if (meet(coat, sheep) && !meet(coat, man)) this.react(bleats, sheep.picture === 'shorn' ? 'newCut' : 'toasty');
        else complain('tooThin');
      },
    });
  }
}
