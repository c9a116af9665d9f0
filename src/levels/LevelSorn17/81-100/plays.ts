import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_93: {
    'type pad 12, wait 1, see year.11 shown, wait 1, see february offDuty': 'click tick won 3.4',
    'type pad 1, see january offended, wait 0.5, see display 1': 'lose cross lost',
    'tap 7, tap CE, see display 0, tap 0, tap 1, tap 2, tap 3, see display 12, tap OK': 'click tick won 3.4',
    'tap january, see january offended': '',
  },
  LevelSorn17_94: {
    'tilt right, wait 1, see car at 130/-112': 'tick won 2.8',
    'tilt 0.9/-0.3/0, wait 0.5, see car rolling': '',
    'tilt half right, wait 0.5, see car rolling, tilt upright, wait 0.5, see car at -28/-112': '',
    'tilt left, see groan shown': '',
    'drag friend 60 0, see groan shown': '',
    'tap car, see car coughing': 'click cross lost',
    'tap flag': 'click cross lost',
  },
  LevelSorn17_95: {
    'rub lampArea 20, see genie shown': 'click tick won 2',
    'rub lampArea 9, rub lampArea 9': 'click tick won 2',
    'rub lampArea 12, wait 0.9, see fromTheLamp plea, wait 2, see fromTheLamp snore, rub lampArea 5': '',
    'rub lampArea 20 up': 'click tick won 2',
    'tap lampArea, see fromTheLamp refusal': 'click cross lost',
    'rub curryPot 8, see monkey fed, wait 1, see fromTheLamp smell': '',
    'tap curryPot, see curry shown': '',
  },
  LevelSorn17_96: {
    'drag coins to chests.2, tap chests.2, see chests.2 gold, see coins hidden, wait 1.8, see shark gappy, see chests.2 gold':
      'click tick won 2.8',
    'drag coins to chests.0, tap chests.1, see chests.1 junk': 'click cross lost',
    'drag coins to chests.0, drag coins to shark, tap chests.0': 'click tick won 2.8',
    'tap coins': '',
    'drag coins to chests.0, drag coins 0 20': '',
    'drag coins to 0/80, tap chests.2': 'click cross lost',
    'tap chests.2, drag coins to chests.2, tap chests.2, wait 1.5, see chests.2 gold':
      'click cross lost click tick won 2.8',
    'drag coins to chests.2, drag chests.2 0 -60, see chests.2 gold': 'click tick won 2.8',
  },
  LevelSorn17_97: {
    'drag melon to mouth, see emperor beaming, wait 1.4, see melon bitten': 'tick won 2.6',
    'drag melon -150 0': 'cross lost',
    'drag feather to mouth, see emperor sneezing': '',
    'tap emperor, see emperor cross': 'click cross lost',
    // The tip of the feather, on his robe.
    'tap -70/-225, see emperor cross': 'click cross lost',
    'tap feather': '',
    'drag -55/-241 -100 0': 'click cross lost',
  },
  LevelSorn17_98: {
    'see remark praise, tap fingers.1, see remark eighth, tap fingers.0, see boy cheering, wait 0.6, see remark podium':
      'click click tick won 2.4',
    'tap fingers.0, see remark tenth, tap fingers.4, see remark last, tap fingers.3, see remark second':
      'click click click',
    'drag medal to boy, see notYet shown, wait 0.3, see medal at 135/105': '',
    'tap fingers.0, tap fingers.2, see bouquet shown, tap fingers.2, see bouquet hidden': 'click click click',
    'drag fingers.0 20 0, drag fingers.1 0 50, see boy cheering': 'click click tick won 2.4',
    'tap boy': 'click cross lost',
  },
  LevelSorn17_99: {
    'tap treasure, see fox rich, wait 1.5, see moleSays shown': 'click tick won 2.6',
    'tap map, wait 0.5, see fox dizzy': 'click cross lost',
    'tap map, tap treasure, wait 1, see fox rich, see boot hidden': 'click cross lost click tick won 2.6',
    'tap hole, wait 0.5, see fox dizzy': '',
    'tap -40/430': '',
  },
  LevelSorn17_100: {
    'wait 1, drag key to house, wait 0.5, see house open': 'tick won 2.2',
    'wait 1, tap key, tap santa, see house locked, wait 2.2, see santa glad': 'click cross lost tick won 2.2',
    'tap house, see santa freezing': 'click cross lost',
    'tap 5/55, see santa waiting': 'click cross lost',
    'drag santa 20 0': 'click cross lost',
    'drag santa to house, see remark chimney, tap sack, see remark emptyPockets': '',
    // His arms, spread wide for a moment, take no touches from the sack.
    'tap sack, wait 0.5, tap 30/-360': '',
  },
};
