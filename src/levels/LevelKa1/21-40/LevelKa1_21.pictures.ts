import { type Art, animal, bubble, card, column, draw, type Face, group, panel, place, row, states, word } from '#draw';

const boot = draw('👢', 50).ink();
/** 8, so that a single boot is 4. */
const pair = row([boot, boot], -14);
const cat = animal('cat', 68, { pose: 'sit' }).ink();
/** A cat with a boot for a hat: 3 + 4. */
const bootedCat = group(cat, draw('👢', 46).ink().at(-12, 46));
const sum = (...terms: (Art | string)[]) =>
  row(
    terms.map((term) => (typeof term === 'string' ? word(term, 46).plain() : term)),
    10,
  );

const owl = (face: Face, pose: 'stand' | 'fly' = 'stand') => animal('owl', 150, { face, pose });

export const pictures = {
  classroom: card(place('classroom', 510, 590, 0.3)),
  pic: group(
    panel(494, 350),
    column(
      [
        sum(pair, '+', pair, '+', pair, '=24'),
        sum(pair, '+', cat, '+', cat, '=14'),
        sum(bootedCat, '+', cat, '×', cat, '=？'),
      ],
      40,
    ).centre(),
  ).fit({ width: 476 }),
  ...states({
    owl: owl('smug'),
    owlHooting: owl('puzzled'),
    owlAmazed: group(owl('happy', 'fly').ink(), draw('👢', 60).ink().at(0, 84)),
    /** With its boot, and its nose in the air. */
    owlDignified: group(owl('smug').ink(), draw('👢', 60).ink().at(0, 84)),
    owlCaught: group(owl('shock').ink(), draw('👢', 60).ink().at(0, 84)),
  }),
  bootedCat: group(animal('cat', 120, { pose: 'sit', face: 'angry' }).ink(), draw('👢', 64).ink().at(-20, 74)),
  /** "That's my other boot!" */
  myBoot: bubble('我的另一\n只靴子！', 'right'),
  /** The owl: "This is my doctor's hat!" */
  doctor: bubble('这是博士帽！', 'left'),
  /** "Look again, closely!" */
  advice: bubble('再看仔细一点！'),
  /** "What has that cat got on its head?" */
  adviceHat: bubble('那只猫戴的啥帽子？'),
  /** "Who taught you to add first?" */
  adviceOrder: bubble('谁教你先加后乘的？'),
  /** "Straight on to the fourth year!" */
  praise: bubble('直接升四年级！'),
};
