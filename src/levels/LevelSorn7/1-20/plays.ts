import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_5: {
    'drag sword 152 0, see soldier happy': 'tick won',
    'drag girl -150 0, see soldier happy': 'tick won',
    'drag sword 131 0, see remark moreArmour': 'cross lost',
    'drag sword 181 0, see remark lessArmour, drag sword -29 0': 'cross lost tick won',
    'tap sword': 'cross lost',
    'drag cloth to girl, see girlCloth hidden, see remark noArmour': '',
    'drag saddle to girl, see remark forHorses': 'click cross lost',
    'tap girl': 'click cross lost',
  },
  LevelSorn7_6: {
    'drag sword 0 330, wait 0.7, see hair hidden, wait 0.7, see girl disguised, wait 0.6, see recruiter shown':
      'tick won 3',
    'press sword, pull sword 0 330, pull sword 0 -200, lift sword': 'tick won 3',
    'drag sword 0 170': 'tick won 3',
    'drag sword -330 0': 'tick won 3',
    'drag sword 0 60, see glimpse shown': '',
    'drag sword 0 60, drag sword 0 60, drag sword 0 60': 'tick won 3',
    'drag sword 0 -200, see sword at 95/-245': 'cross lost',
    'tap girl, see girl pouting': 'click cross lost',
    'drag scissors to hair, see girl pouting, wait 1.2, see scissors blunt, see scissors at -160/-345': '',
  },
  LevelSorn7_7: {
    'drag curtain 400 0, see song shown, wait 1, see man saluting, wait 0.7, see man bearded': 'tick won 3',
    'drag curtain 270 0': 'tick won 3',
    'drag curtain 150 0, see girl startled, see man polite, drag curtain 200 0': 'tick won 3',
    'tap door, see noLock shown': 'click cross lost',
    'drag door -60 0, see noLock shown': '',
    'drag clothes 0 -150, see aboutArmour tooHeavy': 'click cross lost',
    'drag2 clothes to girl, see aboutArmour noWar': 'click cross lost',
    'drag2 clothes 0 -250, see clothes hidden': '',
    'drag curtain 60 0, see girl startled, drag curtain 60 0': 'tick won 3',
  },
  LevelSorn7_9: {
    'drag fork to mouthCheckNode, see people silent, wait 1, see chatter muffled': 'tick won 2.2',
    'drag fork 0 -100, see people shouting': 'click cross lost',
    'drag quilt 0 -200, see bulb shown, see dog shown, drag quilt 0 200, see bulb hidden, see dog hidden': '',
    'drag quilt 0 100, see tooShort shown': '',
    'drag -120/60 0 -80, see people blind': '',
    'tap -120/0': 'click cross lost',
  },
  LevelSorn7_10: {
    'drag snowball to cliffCheckNode, wait 0.5, see penguins1 snowy, wait 1.6, see girl buried': 'tick won 2.8',
    'drag snowball to penguins1, see penguins1 umbrellas': '',
    'tap snowball, see puff shown, wait 1, drag snowball to cliffCheckNode': 'tick won 2.8',
    'drag 0/300 -250 0, drag glove to girl, wait 1, see glove hidden': '',
    'tap bough, see dare crumbs': 'click',
    'tap bough 3, wait 0.5, see penguins1 snowy': 'click click click tick won 2.8',
    'press bough, pull bough 0 -20, wait 0.1, see crumbs shown': '',
    'drag bough 0 -250, wait 0.5, drag bough 0 -250, wait 0.5, see penguins1 snowy, wait 1.6, see girl buried':
      'tick won 2.8',
    'rub bough 12': 'tick won 2.8',
    shake: 'tick won 2.8',
  },
};
