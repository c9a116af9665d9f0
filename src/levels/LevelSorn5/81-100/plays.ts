import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_81: {
    'drag horse to box, drag teddy to box, drag blocks to box, wait 1, drag box to toysWord, see box full':
      'tick won 2.6',
    'drag horse to box, drag teddy to box, drag blocks to box, drag toysWord to box, see box full': 'tick won 2.6',
    'drag toysWord to box, drag horse to box, drag teddy to box, drag blocks to box': 'tick won 2.6',
    'drag -100/200 200 0, drag banana to box, wait 1, tap 0/-165, see head startled': '',
    'drag horse 0 150, see box pouting': 'cross lost',
    'drag horse to box, drag teddy to box, drag blocks to box, wait 0.6, see box pouting, see more shown': '',
    'drag toysWord 0 -150, see toysWord at -58/430': '',
    'tap toysWord': 'click',
    'tap teddy': 'click cross lost',
    'press box, pull box 0 100, see boxBack at 0/-190': '',
    'drag box to teddy, wait 0.6, see box at 0/-290': '',
  },
  LevelSorn5_82: {
    'drag rubbishWord -250 0, wait 0.5, see flowers shown': 'tick won',
    'drag rubbishWord 0 200': 'tick won',
    // Taken by its right edge.
    'drag -60/435 -250 0': 'tick won',
    // Still wholly on the screen.
    'drag rubbishWord -80 0': '',
    'drag rubbishWord to bag, see neighbours sneezing, wait 0.2, see rubbishWord at -105/430': '',
    'drag bag 300 0, see bag stubborn, wait 0.6, see bag at 0/-235, drag bag 0 200, see bag offended': '',
    'drag2 bag 60 0, wait 4, see bag squeezed': '',
    'tap bag, see bag stubborn': 'click cross lost',
    'tap rubbishWord': 'click cross lost',
  },
  LevelSorn5_85: {
    'type pad 327546': 'lose tick won 2.7',
    'type pad 123, tap CE, type pad 327546': 'lose cross lost lose tick won 2.7',
    'type pad 518518, tap CE, type pad 327546, wait 1, see screen answering, wait 1, see screen billing, see lastCall hidden':
      'lose lose tick won 2.7',
    'type pad 518518, see calling shown, wait 2.5, see lastCall shown, see pad 518518': 'lose',
    'tap lastCall, see pad 518518': 'click',
    'tap screen': '', // Darlin's portrait
    'tap 1 12, see pad 11111111111': 'lose cross lost',
  },
  LevelSorn5_86: {
    'drag moon to dog, see moon bitten, see sleeper asleep': 'tick won 2.6',
    // Beside its ear.
    'drag moon to 5/-185': 'cross lost',
    'drag dog to moon, see dog growling, see dog at -125/-315': 'cross lost',
    'drag pillow to window, see ghost shown, wait 0.7, see ghost hidden': 'cross lost',
    'drag pillow to sleeper, see sleeper covering': 'cross lost',
    'tap moon': 'cross lost',
  },
  LevelSorn5_89: {
    'drag boy -140 0, tap door, see boy hidden, see mother seeking': 'tick won 2.9',
    'drag book 150 0, see boy ducking, tap door': 'tick won 2.9',
    'drag book -80 0, drag boy -210 0, tap door': 'tick won 2.9',
    'tap door, see boy found, see mother found': 'cross lost',
    'tap 86/-80, see boy found': 'cross lost',
    'drag boy to wardrobe, see taken shown': '',
    'drag boy to desk, see boySays underDesk': '',
    'drag book 70 0, see boySays halfHidden': '',
    'drag key to wardrobeDoor, see dad shown, see key hidden': '',
    'drag key 0 -40': 'cross lost',
    'tap -130/0, see taken shown': 'cross lost',
    'tap -120/-370': 'cross lost',
    'tap book': 'click cross lost',
    // The lower corner of the wardrobe, beside his hair.
    'tap -100/-75': 'cross lost',
  },
  LevelSorn5_99: {
    'tap grip 4, wait 0.8, see door open, see mum shown': 'click click click click tick won 2.8',
    'tap grip 3, see dad hoping, wait 0.4, see handle loose': 'click click click cross lost',
    'drag bucket to door, wait 1, see cat shown, wait 3, see cat hidden': '',
    'drag bucket to door, tap grip 4, wait 0.8, see drops hidden': 'click click click click tick won 2.8',
    'drag dad to door, see dad dizzy': 'cross lost',
    'drag mirror to door': 'cross lost',
    'drag bucket -60 0, see cat hidden': 'cross lost',
    'drag bucket -60 20': 'cross lost',
    'tap 0/100': 'click cross lost',
  },
  LevelSorn5_100: {
    'sweep sunnyWindow down 130, see cat asleep, wait 1.5, see napper shown': 'tick won 2.9',
    'sweep sunnyWindow down 60': '',
    'tap sunnyWindow, see sun cheeky': 'click cross lost',
    'drag cat -60 0, see cat angry': 'click cross lost',
    'drag mirror to cat, see sun dazzled': 'click cross lost',
    'see hauntedWindow hidden, drag -200/-100 300 0, sweep hauntedWindow down 130, wait 1.1, see ghost shown':
      'cross lost',
    'drag sunglasses to cat, see cat cool': '',
  },
};
