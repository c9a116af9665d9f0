import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_101: {
    'drag video 0 330, tap next, see fox caught': 'click tick won',
    'tap video, see says watchMore': '',
    'tap share, see says shareMore': '',
    // The green corner that shows behind the video button.
    'tap -150/-368, see says watchMore': '',
  },
  LevelSorn17_102: {
    'drag hammer to crack, see crack open, see chip shown': 'tick won',
    'drag hammer to door, see says ironDoor': '',
    'drag gun to jailer, see jailer washed': '',
    'drag book to crack, see crack thin': '',
    'tap gun': 'click cross lost',
    'tap -125/0, see says ironDoor': 'click cross lost',
  },
  LevelSorn17_103: {
    'see circle hidden, tap circle, see circle shown, see clown foundOut': 'click tick won',
    'tap -158/85, see clown honking': 'click cross lost',
    'tap hat, see hat rabbit': 'click cross lost',
    'tap 0/-340': 'click cross lost',
  },
  LevelSorn17_104: {
    'drag saw to trunk, see tree felled, wait 1.2, see snail across': 'won tick',
    'drag saw to frog, see tree standing': '',
    'drag rope to trunk, see says noHands': '',
    'tap saw': 'click cross lost',
    'tap 0/-150': 'click cross lost',
  },
  LevelSorn17_105: {
    'wait 1, type beeCount 11, wait 0.5, see bees.5 at 0/91, see numbers shown': 'tick won',
    'type beeCount 10, see beeCount 10': 'cross lost',
  },
  LevelSorn17_106: {
    'drag scissors to sheep, see sheep shorn, drag wool to coat, drag coat to man, see man warm': 'tick won',
    'drag coat to man, see says tooThin': '',
    'drag scissors to sheep, drag wool to man, see says notAlone, drag coat to man': '',
    'tap sheep, see bleats toasty': 'click cross lost',
    'tap scissors': 'click cross lost',
  },
  LevelSorn17_107: {
    'drag eye to face, drag mouth to mouthPlace, tilt over, see girl glad': 'tick won',
    'drag mouth to 0/210, wait 0.3, see mouth at 0/48, drag eye to face, tilt over': 'tick won',
    'drag eye to face, see face blank, tilt over': '',
    'drag eye to face, drag mouth to mouthPlace, see giggle shown, tilt left': '',
    'drag eye to face, drag eye 0 -300, see eye at 0/130': '',
    'tap face': 'click cross lost',
  },
  LevelSorn17_108: {
    'type result 410, see sums explained': 'tick won',
    'type result 10, see says tooEasy': 'cross lost',
    'type result 104, see says notQuite': 'cross lost',
  },
  LevelSorn17_109: {
    'drag ground 0 -220, see carrot baffled': 'tick won',
    'drag ground 0 -100, see ground at 0/-365, drag ground 0 -110': 'click cross lost tick won',
    'drag carrot 0 120, see says staying': 'click cross lost',
    'tap ground': 'click cross lost',
  },
  LevelSorn17_110: {
    'drag cloud1 -270 0, tap plane, see whatQuake shown': 'click tick won',
    'tap answers.0, see says shakesToo': 'click cross lost',
    'tap answers.1, see says bestOnGround': 'click cross lost',
    // The tip of the tail, while the cloud still lies over the plane.
    'tap 195/255': '',
  },
  LevelSorn17_111: {
    'drag stalk 0 -120, see banana peeled': 'tick won',
    'drag stalk 0 -49, see banana whole': '',
    'drag stalk -200 0, drag 130/-150 0 -120, see banana whole': '',
    'drag 130/-120 -220 0, see says notLikeThat': '',
    'tap stalk, see athlete disgusted': 'click cross lost',
  },
  LevelSorn17_112: {
    'hold dish 1.6, see mosquito full': 'click tick won 3',
    'hold dish 1.1, see says comeBack, hold dish 0.3': 'click cross lost click tick won 3',
    'press dish, wait 2, see says enough': '',
    'tap 60/0, see says noPoking': 'click cross lost',
  },
  LevelSorn17_113: {
    'drag snowman to holes.1, see snowman at 125/-116, tap mole, see mole caught': 'click click click tick won',
    'tap mole, see mole at 125/-140, drag snowman to holes.0, tap mole':
      'click click cross lost click click click tick won',
    'drag snowman to holes.0, see snowman at 135/115': 'click',
    'drag snowman to holes.1, drag snowman 0 250, tap mole': 'click click click click cross lost',
    'press snowman, tap mole, see mole at -125/-140': 'click',
  },
  LevelSorn17_114: {
    'drag fish to fire, wait 2, see fish grilled, drag fish to cat, see cat fed': 'tick won',
    'drag fish to cat, see says stillRaw': 'cross lost',
    'drag fish to fire, wait 1, drag fish to cat': 'cross lost',
    'drag fish to fire, wait 3.9, see fish burnt, wait 0.5, see fish raw, see fish at 135/-330': 'cross lost',
    'drag fish to fire, wait 2, drag fish 280 -100, drag fish to cat': 'cross lost tick won',
    'drag bucket to fire': 'cross lost',
  },
  LevelSorn17_115: {
    'drag egg to pan, drag yolk to sky, see wolf werewolf': 'tick won',
    'drag egg to sky': 'cross lost',
    'drag egg to pan, drag yolk to wolf, see says notHungry': 'cross lost',
    'drag needle to wolf, see says noNeedle': 'cross lost',
    'drag hen to wolf, see says noHen, see hen at wolf': '',
  },
  LevelSorn17_116: {
    'drag umbrella to pilot, see umbrella open': 'tick won',
    'drag luggage to pilot, see socks shown': 'cross lost',
    'drag umbrella -200 60': 'cross lost',
    'tap umbrella': 'click cross lost',
  },
  LevelSorn17_117: {
    'tap bottom, see fart shown, wait 0.8, see pig at -45/52': 'click tick won',
    'rub -50/-230 8': 'click tick won',
    'tap bottom, tap bottom, wait 0.8, see pig at -45/52': 'click tick won click tick',
    'tap -120/-180, see says tooMany': 'click cross lost',
    'tap shark, see shark gloating': 'click cross lost',
    'drag umbrella 0 150': '',
  },
  LevelSorn17_118: {
    'tap dew, wait 0.7, see man refreshed': 'click won tick',
    'drag dew to man, see says gently': '',
    'tap tree, see says woody': 'click cross lost',
    'tap man, see says salty': 'click cross lost',
    'tap coconut, see says empty': '',
  },
  LevelSorn17_119: {
    'drag otherCoconut to coconut, wait 0.3, see coconut cracked': 'tick won',
    'tap master, wait 0.3, see master sore': 'click cross lost',
    'drag otherCoconut to -150/0, see coconut whole': '',
    'tap otherCoconut': 'click cross lost',
  },
  LevelSorn17_120: {
    'hold boy 2.1, see boy safe': 'tick won',
    'tap 0/250, wait 1.8, see boy snowedUnder, wait 0.5, hold boy 2.1': 'cross lost tick won',
    'tap boy': 'cross lost',
    'tap 0/250, wait 0.3, hold boy 2': 'tick won',
    'tap 0/250, wait 1, tap 0/250, wait 1.3, see snowball at 170/245': 'cross lost',
  },
};
