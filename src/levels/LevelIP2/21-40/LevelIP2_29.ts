import { bob, hide, hopTo, levelScene, moveTo, picture, set, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('皇冠和权杖都冻在冰里了，怎么取出来？', {
  cave: picture('bg', { y: -40 }),
  friend: picture(
    { freezing: 'beier', startled: 'friendStartled', glad: 'friendGlad', dining: 'friendDining' },
    { x: 165, y: -150, life: 'shiver' },
  ),
  princess: picture({ sad: 'role', crowned: 'roleCrowned' }, { x: -100, y: -130, life: 'breathe' }),
  sceptre: picture(
    { frozen: 'mace1', tickled: 'maceTickled', free: 'mace2' },
    { x: 45, y: 250 },
    { sceptreCracks: picture('cracks', { active: false }) },
  ),
  crown: picture(
    { frozen: 'crown1', tickled: 'crownTickled', free: 'crown2' },
    { x: 25, y: -362 },
    { crownCracks: picture('cracks', { active: false }) },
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

/** Where the crown hits the other block of ice, and where it comes to rest. */
const CROWN_FLIES = [90, -345] as const;
/** The same for the sceptre, which stays on the crown's block. */
const SCEPTRE_FLIES = [-165, -165] as const;

/**
 * "The crown and the sceptre are frozen in. How do you get them out?" Tap each block of ice five times quickly. What
 * was in the first one bounces off the other. The friend finds a use for the ice, and for her own crown.
 */
export class LevelIP2_29 extends WriteLevel.on(scene) {
  openTouch() {
    const { friend, princess, sceptre, sceptreCracks, crown, crownCracks, thanks, friendSays } = this;
    const adorn = () => {
      this.right(princess, 3);
      for (const treasure of [crown, sceptre]) treasure.active = false;
      princess.run('crowned', bob(3));
      thanks.run(show(), wait(1.5), hide());
      // So much ice needs a large bowl.
      friend.run('glad', set({ life: 'breathe' }), wait(1.5), 'dining');
      friendSays.run('waste', wait(1.5), 'bowl');
    };

    this.clickError({ elementNode: princess, wrongCallback: () => this.react(friendSays, 'solid') });
    // Her hairpin looks like an ice pick.
    this.clickError({
      elementNode: friend,
      wrongCallback: () => {
        this.react(friend, 'startled');
        this.react(friendSays, 'hairpin');
      },
    });
    for (const [treasure, cracks, other, [hits, rests]] of [
      [crown, crownCracks, sceptre, CROWN_FLIES],
      [sceptre, sceptreCracks, crown, SCEPTRE_FLIES],
    ] as const) {
      // Rubbed or pulled at, the ice is ticklish, and laughs.
      treasure.on('move', () => !treasure.tapIsWin && this.react(treasure, 'tickled'));
      this.tapMoreTarget({
        elementNode: treasure,
        progressCallback: (share) => {
          cracks.active = share > 0 && share < 1;
        },
        errorCallback: () => !treasure.tapIsWin && this.react(friendSays, 'refrozen'),
        endCallback: () => {
          treasure.picture = 'free';
          if (other.tapIsWin) return adorn();
          treasure.run(
            moveTo({ x: 45, y: hits }, 0.3),
            () => {
              other.runIfIdle(wobble());
              this.react(friend, 'startled');
              this.react(friendSays, 'oneMore');
            },
            hopTo({ x: 45, y: rests }, 0.35, { height: 25 }),
          );
        },
      });
    }
  }
}
