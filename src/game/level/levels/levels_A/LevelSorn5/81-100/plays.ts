import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_81: {
    'drag horse to box, drag teddy to box, drag blocks to box, drag toysWord to box, see box full': 'tick won',
    'drag toysWord to box, drag horse to box, drag teddy to box, drag blocks to box': 'tick won',
    'drag -100/200 200 0, drag banana to box, wait 1, see head shown': '',
    'drag horse 0 150, see box pouting': 'cross lost',
    'drag toysWord 0 -150, see toysWord at -58/430': '',
    'tap teddy': 'click cross lost',
  },
  LevelSorn5_82: {
    'drag rubbishWord -250 0, wait 0.5, see flowers shown': 'tick won',
    'drag rubbishWord 0 200': 'tick won',
    'drag rubbishWord to bag, wait 0.2, see rubbishWord at -105/430': '',
    'drag bag 300 0, wait 0.2, see bag at 0/-235': '',
    'drag2 bag 60 0, see bag squeezed': '',
    'tap bag, see bag stubborn': 'click cross lost',
    'tap rubbishWord': 'click cross lost',
  },
  LevelSorn5_85: {
    'type pad 327546': 'lose tick won',
    'type pad 518518, see calling shown, wait 2.5, see advert shown': 'lose',
    'type pad 123, wait 0.4, type pad 327546': 'lose cross lost lose tick won',
    'type pad 518518, tap CE, type pad 327546, wait 2.5, see screen answering, see advert hidden': 'lose lose tick won',
    'tap 1 12, see pad 11111111111': 'lose cross lost',
  },
  LevelSorn5_86: {
    'drag moon to dog, see moon bitten, see sleeper asleep': 'tick won',
    'drag dog to moon, see dog growling, see dog at -125/-315': 'cross lost',
    'drag pillow to window, see ghost shown, wait 0.7, see ghost hidden': 'cross lost',
    'drag pillow to sleeper, see sleeper covering': 'cross lost',
    'tap moon': 'cross lost',
  },
  LevelSorn5_89: {
    'drag boy -140 0, tap door, see boy reading, see mother proud': 'tick won 2',
    'drag book 150 0, tap door, see boy reading': 'tick won 2',
    'tap door, see boy caught, see mother cross': 'cross lost',
    'drag key to wardrobeDoor, see dad shown, see key hidden': '',
    'drag key 0 -40': 'cross lost',
    'tap -130/0, see taken shown': 'cross lost',
    'tap computer, see computer updating': '',
    'tap -120/-370': 'cross lost',
  },
  LevelSorn5_99: {
    'tap handle 4, wait 0.6, see door open, see dad glad': 'click click click click tick won 2',
    'tap handle 3, wait 0.3, tap handle 4': 'click click click cross lost click click click click tick won 2',
    'drag bucket to door, wait 1, see doll shown, wait 3, see doll hidden': '',
    'drag dad to door, see dad dizzy': 'cross lost',
    'drag mirror to door': 'cross lost',
    'tap 0/100': 'click cross lost',
  },
};
