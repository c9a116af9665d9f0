import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn7_5: {
    'drag sword 152 0, see soldier happy': 'tick won',
    'drag girl -150 0': '',
    'drag sword 131 0, see remark moreArmour': 'cross lost',
    'drag sword 181 0, see remark lessArmour, drag sword -29 0': 'cross lost tick won',
    'tap sword': 'cross lost',
    'drag cloth to girl, see girlCloth hidden, see remark noArmour': '',
    'drag cloth 60 0': 'click cross lost',
    'drag cloth to 150/220': 'click cross lost',
    'drag saddle to girl, see remark forHorses': 'click cross lost',
    'tap girl': 'click cross lost',
  },
  LevelSorn7_6: {
    'drag sword 0 330, wait 0.7, see hair hidden, wait 0.7, see girl shortDisguised, wait 0.6, see recruiter shown':
      'tick won 3',
    'press sword, pull sword 0 430, pull sword 0 -200, lift sword, wait 1.4, see girl tuftedDisguised': 'tick won 3',
    'drag sword 0 200, see glimpse shown, wait 0.2, see sword at 95/-245, drag sword 0 200': 'cross lost cross lost',
    'drag sword -330 0': 'cross lost',
    'tap sword': 'cross lost',
    'tap girl, see girl pouting': 'click cross lost',
    'drag scissors to hair, see scissors blunt, wait 0.2, see scissors at -160/-345': '',
  },
  LevelSorn7_7: {
    'drag curtain 400 0, see song shown, wait 1, see man saluting, wait 0.7, see man bearded': 'tick won 3',
    'drag curtain 270 0, see girl startled, see man polite, drag curtain 40 0': 'cross lost tick won 3',
    'tap curtain': 'cross lost',
    'tap door, see noLock shown': 'click cross lost',
    'tap -22/-80, see girl startled': '',
    'drag door -60 0, see noLock shown': '',
    'drag clothes 0 -150, see aboutArmour tooHeavy': 'click cross lost',
    'drag2 clothes to girl, see aboutArmour noWar': 'click cross lost',
    'drag2 clothes 0 -250, wait 4, see clothes hidden, tap clothes': 'click cross lost',
  },
  LevelSorn7_9: {
    'drag fork to mouthCheckNode, see people silent, wait 1, see snoring shown': 'tick won 2.2',
    // The bear's forehead.
    'drag fork to -122/45, see people shouting': 'click cross lost',
    'tap fork': 'click cross lost',
    'drag quilt 0 -200, see bulb shown, see dog shown, drag quilt 0 200, see bulb hidden, see dog hidden': '',
    'drag quilt 0 100, see tooShort shown': '',
    'tap quilt': 'click cross lost',
    'drag -120/60 0 -80, see people blind': '',
    'tap -120/0': 'click cross lost',
  },
  LevelSorn7_10: {
    'drag snowball to cliffCheckNode, wait 0.5, see penguins.0 snowy, wait 1.6, see girl buried': 'tick won 2.8',
    'drag snowball to penguins.0, see penguins.0 umbrellas': '',
    'tap snowball, see puff shown, wait 1, drag snowball to cliffCheckNode': 'click cross lost tick won 2.8',
    'drag 0/300 -250 0, drag glove to girl, wait 1, see glove hidden': '',
    'tap bough, see dare crumbs': 'click cross lost',
    'tap igloo': 'click cross lost',
    'rub bough 12, see dare crumbs': '',
    'drag 50/250 -240 0, drag -150/250 240 0, see dare crumbs': '',
    'shake, see dare crumbs': '',
  },
};
