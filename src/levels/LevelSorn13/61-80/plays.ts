import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_61: {
    'drag previous 0 130, tap next, see gate open': 'click tick won 2.8',
    'drag previous 235 0, tap next': 'click tick won 2.8',
    'drag previous 0 60, wait 0.3, see speech glimpse, see previous at 0/-320': 'cross lost',
    'circle previous 330': 'cross lost',
    'drag previous 0 130, drag previous 0 -70, tap 0/-350': 'cross lost click cross lost',
    'drag nextWord to previous, see speech onlyWords': '',
    'tap previous, see speech complaint': 'click cross lost',
  },
  LevelSorn13_62: {
    'rub coal 13, see flame shown, wait 1, see dog feasting': 'click tick won 2.4',
    'rub firewood on coal 13, see murmur woodToo': '',
    'drag fire to coal, see murmur onPaper': '',
    'rub coal 8, wait 0.6, see murmur lukewarm, wait 1, see coal cold': '',
    'drag coal to pot, wait 0.6, see murmur chilly': '',
    'tap coal, see laoWang sooty': 'click cross lost',
    'tap pot, see complaint shown': 'click cross lost',
    'rub coal 13 up': '',
  },
  LevelSorn13_63: {
    'tap keys.1, tap keys.0, tap close, see box hidden, wait 2.2, see gift emptied': 'click click click tick won 3.2',
    'tap keys.1, tap keys.0, drag box 0 200': 'click click',
    'tap keys.1, tap keys.0, tap box': 'click click',
    'drag box 0 200, see speech deskFirst': '',
    'drag keyWord to box, see speech onlyAWord': '',
    'drag keys.0 to box, see speech gently': '',
    'wait 1, drag key to box, see speech yours': '',
    'tap gift 2': 'click cross lost',
    'tap keys.0, see close hidden, tap gift, see gift opened, wait 0.6, see gift closed': 'click click cross lost',
    'tap desk, see desk empty': 'click cross lost',
  },
  LevelSorn13_64: {
    'type tiles 大展宏, tap tu, see icon glad': 'click click click click tick won 2.4',
    'tap 宏, tap tu, tap 大, tap 展': 'click click click click tick won 2.4',
    'type tiles 大展宏, drag icon to slots.3, see icon startled': 'click click click',
    'type tiles 江山如画, wait 0.6, see tu shown': 'click click click click cross lost',
  },
};
