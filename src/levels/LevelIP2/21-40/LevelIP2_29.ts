import { bob, hopTo, levelScene, moveTo, type Node, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('皇冠和权杖都冻在冰里了，怎么取出来？', {
  cave: picture('bg', { y: -40 }),
  friend: picture(
    { freezing: 'beier', startled: 'friendStartled', glad: 'friendGlad', dining: 'friendDining' },
    { x: 165, y: -150, life: 'shiver' },
  ),
  princess: picture({ sad: 'role', crowned: 'roleCrowned' }, { x: -100, y: -130, life: 'breathe' }),
  sceptre: picture(
    { frozen: 'mace1', cracked: 'maceCracked', tickled: 'maceTickled', free: 'mace2' },
    { x: 45, y: 250 },
  ),
  crown: picture(
    { frozen: 'crown1', cracked: 'crownCracked', tickled: 'crownTickled', free: 'crown2' },
    { x: 25, y: -362 },
  ),
  thanks: picture('bubble', { x: -80, y: 175, active: false }),
  friendSays: picture(
    {
      none: null,
      refrozen: 'refrozen',
      hairpin: 'hairpin',
      solid: 'solid',
      oneMore: 'oneMore',
      waste: 'waste',
      bowl: 'niceBowl',
    },
    { x: 130, y: 70 },
  ),
});

/** How long a freed treasure flies against the other block of ice, in seconds. */
const FLIGHT = 0.3;
/** The taps that free a treasure. */
const TAPS = 5;
/** The share of a rub from which the ice is tickled. */
const RUBBED = 0.3;

/**
 * "The crown and the sceptre are frozen in. How do you get them out?" Tap each block of ice five times quickly. What
 * was in the first one bounces off the other. The friend finds a use for the ice, and for her own crown.
 */
export class LevelIP2_29 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, princess, sceptre, crown, thanks, friendSays } = this;
    const adorn = () => {
      for (const treasure of [crown, sceptre]) treasure.active = false;
      thanks.active = true;
      princess.picture = 'crowned';
      friend.picture = 'glad';
      friend.life = 'breathe';
      friendSays.picture = 'waste';
      for (const one of [princess, friend]) one.run(bob(3));
      // So much ice needs a large bowl.
      this.after(1.2, () => {
        thanks.active = false;
        friend.picture = 'dining';
        friendSays.picture = 'bowl';
      });
    };
    const checkResult = () => {
      if (!crown.tapIsWin || !sceptre.tapIsWin) return;
      this.right(princess, 3);
      this.after(0.3, adorn);
    };
    const flyAgainst = (other: Node, treasure: Node) => {
      const rises = treasure === crown;
      treasure.run(
        moveTo({ x: 45, y: rises ? 90 : -165 }, FLIGHT),
        () => {
          other.runIfIdle(wobble());
          this.react(friend, 'startled', 1.5);
          this.react(friendSays, 'oneMore');
        },
        // The crown falls to the ground, and the sceptre stays on the crown's block.
        hopTo({ x: 45, y: rises ? -345 : -165 }, 0.35, { height: 25 }),
      );
    };

    for (const one of [friend, princess, thanks]) this.clickError({ elementNode: one });
    // Her hairpin looks like an ice pick.
    stir(friend);
    friend.on('move', () => this.react(friendSays, 'hairpin'));
    for (const treasure of [crown, sceptre]) {
      stir(treasure);
      treasure.on('move', () => this.react(friendSays, treasure.tapIsWin ? 'oneMore' : 'solid'));
      this.rubTarget({
        elementNode: treasure,
        axis: 'any',
        progressCallback: (share, wearsOff) => {
          if (wearsOff || share < RUBBED || treasure.tapIsWin) return;
          // The ice is ticklish, and laughs.
          if (treasure.picture !== 'tickled') {
            treasure.picture = 'frozen';
            this.react(treasure, 'tickled', 1.2);
          }
          treasure.runIfIdle(wobble(3, 5));
        },
      });
      this.tapMoreTarget({
        elementNode: treasure,
        winCount: TAPS,
        progressCallback: (share) => {
          // The end of a rub counts as a tap, but doesn't end the laugh.
          if (treasure.picture === 'tickled' && share <= 1 / TAPS) return;
          treasure.picture = share > 0 ? 'cracked' : 'frozen';
        },
        errorCallback: () => {
          if (!treasure.tapIsWin && friendSays.picture === 'none') this.react(friendSays, 'refrozen');
        },
        endCallback: () => {
          treasure.picture = 'free';
          const other = treasure === crown ? sceptre : crown;
          if (!other.tapIsWin) flyAgainst(other, treasure);
          checkResult();
        },
      });
    }
  }
}
