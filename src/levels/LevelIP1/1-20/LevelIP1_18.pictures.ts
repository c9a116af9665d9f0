import {
  type Art,
  bubble,
  curtain,
  draw,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
} from '#draw';
import { type Clothes, clothes } from './LevelIP1_17.pictures';

const present = draw('🎁', 90);

/** The recipes of this level and of its twin, which differ in the place, the clothes and the curtain. */
export const presentRecipes = (land: Art, { princess: hers }: Clothes, cloth: 'amber' | 'purple') => {
  const princess = (options: PersonOptions) => person('princess', 330, { ...hers, ...options });
  return {
    land,
    ...states({
      girl1: princess({ pose: 'carry', face: 'shy', hold: present }),
      princessAnnoyed: princess({ pose: 'carry', face: 'pout', hold: present }),
      girl2: princess({ pose: 'carry', face: 'angry', hold: present }),
      princessGiving: princess({ pose: 'carry', face: 'happy', hold: present }),
    }),
    /** A folding screen on wheels. */
    curtain: group(
      ...[-115, 115].map((x) => oval(26, 26, 'coal').ink().at(x, -226)),
      curtain(290, 430, cloth).ink(),
      rect(312, 18, 'wood', 8).ink().at(0, 216),
      rect(312, 14, 'wood', 6).ink().at(0, -212),
    ),
    /** "I'm still in view!" */
    coverMe: bubble('哎呀，还看得见我！', 'left'),
    /** "You out there: no peeping either!" */
    youToo: bubble('屏幕外的你，也不许看！', 'left'),
    /** "Surprise! It's for you!" */
    forYou: bubble('惊喜！送给你的！', 'left'),
  };
};

export const pictures = presentRecipes(placeCard('library', { ground: 0.36 }), clothes, 'amber');
