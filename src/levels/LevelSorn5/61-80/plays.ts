import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_64: {
    'tap circle, see sun round': 'click tick won 2.4',
    'drag circle to queen': '',
    'tap castle 5, wait 0.1, tap circle': 'click click click click click click tick won 2.4',
    'drag wool to queen, see wool square': 'click cross lost',
    'tap castle 7, wait 0.5, see leftDoor at -206/-84, wait 1, see leftDoor at -46/-84':
      'click click click click click click click',
    'tap castle 6': 'click click click click click click cross lost',
    'tap 210/-156': 'click cross lost', // the castle, beside the crown
  },
  LevelSorn5_68: {
    'drag curtain 0 -120, see rainbowBird proud, tap rainbowBird, see rainbowBird startled': 'click click tick won 2.6',
    'tap curtain': 'click cross lost',
    'drag curtain 0 -120, wait 0.5, tap curtain': 'click click cross lost',
    'drag curtain 0 -35, see rainbowBird secretive': 'click cross lost',
    'drag curtain 60 0': 'click cross lost', // it still hides both legs
    'tap -58/-95, see rainbowBird secretive': 'click cross lost',
    'tap paintedBird, see paintedBird washedOff, see justPaint shown': 'click cross lost',
    'tap scarfBird': 'click cross lost',
    // Where the heads and tails overlap.
    'drag curtain 0 -120, wait 0.5, tap 56/-90, see paintedBird washedOff': 'click click cross lost',
  },
  LevelSorn5_69: {
    'sweep penguins.0 left 90, sweep penguins.1 left 90, wait 0.5, see penguins.1 unzipped': 'click click tick won 3',
    'sweep penguins.1 up 90, sweep penguins.1 up 90, see penguins.1 back': 'click click cross lost',
    'sweep penguins.1 up 51, see penguins.1 back, sweep penguins.0 up 51, wait 0.5, see penguins.0 unzipped':
      'click click tick won 3',
    'tap penguins.0, tap penguins.0, see penguins.1 front': 'click cross lost click cross lost',
    'drag soap to penguins.0': 'click cross lost',
    'sweep penguins.0 left 50, see penguins.0 front': 'click cross lost',
  },
  LevelSorn5_70: {
    'drag 0/-400 350 0, tap surprise, see partyDoor open, wait 1.5, see late shown': 'click tick won 2.2',
    'tap bathroom, see bearDoor open, see notHere shown, wait 1.1, see bearDoor shut': 'click cross lost',
    'tap closet': 'click cross lost',
  },
  LevelSorn5_71: {
    'tap leftTowel+rightTowel, wait 0.7, see verdict shown, see fish shown': 'click click tick won 2.7',
    'tap leftTowel, wait 1, see bear caught, wait 1, see bear hiding, see leftTowel hanging': 'click cross lost',
    'tap leftTowel, wait 0.2, tap rightTowel': 'click cross lost',
    'press leftTowel, wait 1, press rightTowel, lift leftTowel, lift rightTowel': 'click click tick won 2.7',
    'drag leftTowel to rightTowel': '',
    'tap leftTowel, wait 1, tap leftTowel+rightTowel, wait 1.5, see heap hidden, see bear proud':
      'click cross lost click click tick won 2.7',
    'tap leftTowel, wait 1, tap rightTowel, wait 0.5, see bear hiding, see cat caught':
      'click cross lost click cross lost',
  },
  LevelSorn5_72: {
    'rub door 15, wait 0.8, see door open, see painter cheeky': 'click tick won 2.8',
    'rub door 15, tap painter': 'click tick won 2.8',
    'rub door 10, see notice written': '',
    'drag horn to door, see doorman shown, wait 1, see doorman hidden': 'cross lost',
    'drag hammer to door': 'cross lost',
    'tap door, see doorman shown, rub door 15': 'click cross lost click tick won 2.8',
    'tap painter': 'click cross lost',
    'rub door 15 up, see notice written': '',
    'drag painter to door, see doorman shown': '',
  },
  LevelSorn5_76: {
    'drag 0/-420 420 0, tap wallet, see wallet caught, wait 0.8, see occupied rent': 'click tick won 3',
    'drag 0/-420 420 0, drag hammer to ghostNiche, see ghost shown, wait 1.3, see ghost hidden': 'cross lost',
    'tap ghostNiche, see occupied shown': 'click cross lost',
    'tap batNiche, see batDoor open, see finder shown': 'click cross lost',
    'drag 0/-420 420 0, drag wallet to owner, see wallet caught': 'click tick won 3',
  },
  LevelSorn5_77: {
    'tap twoGlasses, see cat refreshed': 'click tick won 2.6',
    'drag twoGlasses 0 -100, wait 1.3, see mouse kitten': 'click tick won 2.6',
    'drag twoGlasses to cat': 'click tick won 2.6',
    'drag greenPotion to cat, see cat sick, drag purplePotion to cat, see cat dog, tap twoGlasses, see cat dogRefreshed':
      'click tick won 2.6',
    'drag greenPotion to -200/280': 'cross lost',
    'drag purplePotion -30 0': 'cross lost',
    'drag greenPotion to 0/190, see cat sick, wait 0.5, see greenPotion at 0/190': '',
    'tap cat, see cat thirsty': 'click cross lost',
    'drag cat to twoGlasses': '',
  },
  LevelSorn5_78: {
    'tap rightButton, see computer on, wait 2, see newcomer at 115/-355': 'click tick won 2.8',
    'tap leftButton, see monster shown, see mixedUp shown, wait 0.8, see monster hidden': 'click cross lost',
    'tap computer': 'click cross lost',
    'drag rightButton to computer, see computer on': 'click tick won 2.8',
    'drag rightButton to leftButton': 'click',
    'drag leftButton to computer': '',
    'tap middleButton, see breakfast shown, tap toaster': 'click',
  },
  LevelSorn5_80: {
    'drag fake to rightPainting, see rightPainting exposed, see boast shown, wait 1.6, see rightPainting rubbed':
      'tick won 2.6',
    'rub leftPainting 13, see leftPainting rubbed, drag fake to rightPainting, drag fake to leftPainting':
      'tick won 2.6',
    'tap leftPainting, see expert angry': 'click cross lost',
    'press leftPainting, tap rightPainting, lift leftPainting': 'click cross lost',
    'tap rightPainting, see fly flying, see sameAgain shown': 'click cross lost',
    'drag fake 0 -100': '',
  },
};
