import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn13_61: {
    'drag previous 0 130, tap next, see gate open': 'click tick won 2.8',
    'drag previous 0 60, see speech glimpse, tap 0/-350, see gate open': 'click tick won 2.8',
    'circle previous 330, see speech turned': 'tick won 2.8',
    'tilt over, see gate open': 'tick won 2.8',
    'drag nextWord to previous, see speech onlyWords': '',
    'tap previous, see speech complaint': 'click cross lost',
  },
  LevelSorn13_62: {
    'rub coal 8, see fire shown, wait 1, see dog feasting': 'click tick won 2.4',
    'rub coal 4, wait 0.6, see murmur lukewarm, wait 1, see coal cold': '',
    'drag coal to pot, wait 0.6, see murmur chilly': '',
    'tap coal, see laoWang sooty': 'click',
    'drag firewood to coal, see murmur woodToo': '',
    'tap pot, see complaint shown': 'click cross lost',
    'rub coal 8 up': 'click tick won 2.4',
  },
  LevelSorn13_63: {
    'tap keys.1, tap keys.0, tap close, see box hidden': 'click click click tick won 3.4',
    'tap keys.1, tap keys.0, drag box 0 200, see lastKey shown': 'click click tick won 3.4',
    'tap keys.1, tap keys.0, tap ribbon, see box hidden': 'click click tick won 3.4',
    'drag box 0 200, see speech deskFirst': '',
    'tap sage, see speech inTask': '',
    'drag keyWord to box, see speech onlyAWord': '',
    'drag keys.0 to box, drag keys.1 to box, tap close, wait 2.2, see gift plaster': 'click tick won 3.4',
    'drag keys.0 0 90, see speech gently': '',
    'wait 1, drag key to box, see speech yours': '',
    'tap gift 2': 'click cross lost',
    'tap keys.0, see close hidden, tap gift, see gift opened, wait 0.6, see gift closed': 'click click cross lost',
    'tap desk, see desk empty': 'click cross lost',
  },
  LevelSorn13_64: {
    'type tiles 大展宏, tap tu, see icon glad': 'click click click click tick won',
    'tap 宏, tap tu, tap 大, tap 展': 'click click click click tick won',
    'type tiles 大展宏, drag icon to slots.3, see icon glad': 'click click click tick won',
    'type tiles 大展宏, tap icon': 'click click click tick won',
    'drag icon to slots.0, see icon startled': '',
    'type tiles 江山如画, wait 0.6, see tu shown': 'click click click click cross lost',
  },
};
