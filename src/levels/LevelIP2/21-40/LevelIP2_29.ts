import { bob, levelScene, moveBy, picture, stir, WriteLevel } from '#kit';

const scene = levelScene('皇冠和权杖都冻在冰里了，怎么取出来？', {
  cave: picture('bg', { y: -40 }),
  friend: picture({ freezing: 'beier', glad: 'friendGlad' }, { x: 165, y: -150, life: 'shiver' }),
  princess: picture({ sad: 'role', crowned: 'roleCrowned' }, { x: -100, y: -130, life: 'breathe' }),
  sceptre: picture({ frozen: 'mace1', cracked: 'maceCracked', free: 'mace2' }, { x: 45, y: 250 }),
  crown: picture({ frozen: 'crown1', cracked: 'crownCracked', free: 'crown2' }, { x: 25, y: -362 }),
  thanks: picture('bubble', { x: -80, y: 175, active: false }),
  friendSays: picture({ none: null, refrozen: 'refrozen', hairpin: 'hairpin', rubbed: 'rubbed' }, { x: 130, y: 70 }),
});

/** How long the sceptre falls, in seconds. */
const FALL = 0.3;
/** The share of a rub from which the friend sees what the player is trying. */
const RUBBED = 0.3;

/** "The crown and the sceptre are frozen in. How do you get them out?" Tap each block of ice five times quickly. */
export class LevelIP2_29 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, princess, sceptre, crown, thanks, friendSays } = this;
    const adorn = () => {
      for (const treasure of [crown, sceptre]) treasure.active = false;
      thanks.active = true;
      princess.picture = 'crowned';
      friend.picture = 'glad';
      friend.life = 'breathe';
      for (const one of [princess, friend]) one.run(bob(3));
    };
    const checkResult = () => {
      if (!crown.tapIsWin || !sceptre.tapIsWin) return;
      this.right(princess, 1.8);
      this.after(FALL, adorn);
    };

    for (const one of [friend, princess, thanks]) this.clickError({ elementNode: one });
    // Her hairpin looks like an ice pick.
    stir(friend);
    friend.on('move', () => this.react(friendSays, 'hairpin'));
    for (const treasure of [crown, sceptre]) {
      stir(treasure);
      this.rubTarget({
        elementNode: treasure,
        axis: 'any',
        progressCallback: (share, wearsOff) => {
          if (!wearsOff && share >= RUBBED) this.react(friendSays, 'rubbed');
        },
      });
      this.tapMoreTarget({
        elementNode: treasure,
        progressCallback: (share) => {
          treasure.picture = share > 0 ? 'cracked' : 'frozen';
        },
        errorCallback: () => {
          if (!treasure.tapIsWin && friendSays.picture === 'none') this.react(friendSays, 'refrozen');
        },
        endCallback: () => {
          treasure.picture = 'free';
          if (treasure === sceptre) sceptre.run(moveBy({ y: -190 }, FALL));
          checkResult();
        },
      });
    }
  }
}
