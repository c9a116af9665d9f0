import { bubble, group, headAndBody, melt, oval, type PersonOptions, person, placeCard } from '#draw';

const actor = { clothes: 'gown', colour: 'crimson', hair: 'updo', extra: ['beads', 'earrings'] } as const;
const HEIGHT = 370;
const parts = (options: PersonOptions = {}) => headAndBody('lady', HEIGHT, { ...actor, ...options });

export const pictures = {
  stage: placeCard('stage', { ground: 0.4 }),
  body: parts().body,
  head1: parts().head,
  /** The angry face. */
  head2: parts({ face: 'angry' }).head,
  /** The one who wears a wig, without it. */
  head3: parts({ without: ['hair', 'backHair'] }).head,
  head3Proud: parts({ without: ['hair', 'backHair'], face: 'happy' }).head,
  /** "It was an honour!" */
  thanks: bubble('多谢捧场！'),
  audience: group(
    ...(['tan', 'silver', 'pink', 'wood', 'amber'] as const).map((fur, i) =>
      melt(oval(34, 64, fur).turn(-14).at(-30, 52), oval(34, 64, fur).turn(14).at(30, 52), oval(112, 116, fur))
        .ink()
        .at(100 * i - 200, i % 2 ? -8 : -16),
    ),
  )
    .crop(506, 170)
    .endsAt('left', 'right'),
  /** The wig. */
  hair: person('lady', HEIGHT, { ...actor, only: 'hair' }),
};
