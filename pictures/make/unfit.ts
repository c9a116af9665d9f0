/** The drawings of both sets that don't suit a game for all ages, and so are left out of the kit. */

/** Words that rule a drawing out wherever they stand in its name. */
const words = `
  backstab bikini bleeding bloody briefs carrion cigar cigarette coffin corpse crucifix decapitation
  executioner fetus fleshy gibbet guillotine hanged headshot murder overdose overkill severed skull skulls
  slavery slipknot stabbed suicide underwear wound zombie`;

const names = `
  biting-lip blood breast-feeding dead-eye dead-head drop-of-blood face-with-symbols-on-mouth funeral-urn half-dead
  internal-organ love-hotel love-injection man-with-bunny-ears middle-finger person-with-bunny-ears pierced-body
  schrodingers-cat-dead sharp-lips smoking-pipe woman-with-bunny-ears`;

const setOf = (list: string) => new Set(list.trim().split(/\s+/));
const [unfitWords, unfitNames] = [setOf(words), setOf(names)];

/** The sign on a bottle of poison or a pirates' flag. */
const POISON = 'skull-and-crossbones';

/** Whether the drawing of this name is left out. */
export const isUnfit = (name: string): boolean =>
  name !== POISON && (unfitNames.has(name) || name.split('-').some((word) => unfitWords.has(word)));
