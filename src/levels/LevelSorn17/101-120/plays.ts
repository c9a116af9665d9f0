import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_101: {
    'drag video 0 330, tap next, see fox caught': 'click tick won 2.8',
    // The green corner that shows behind the video button.
    'tap -150/-368, see says shadow': '',
    'drag video 0 10, tap -150/-368, see says shadow': '',
    'drag video 0 100, tap -140/-285': 'click tick won 2.8',
    'tap video, see says watchMore': '',
    'tap share, see says shareMore': '',
  },
  LevelSorn17_102: {
    'drag hammer to crack, see crack open, see chip shown': 'tick won 3.2',
    'drag portrait 0 -100, wait 0.5, drag hammer to crack': 'tick won 3.2',
    'drag hammer to door, see says ironDoor': '',
    'drag gun to jailer, see jailer washed': '',
    'drag book to crack, see crack thin': '',
    'tap gun': 'click cross lost',
    'tap -125/0, see says ironDoor': 'click cross lost',
    'drag 55/-100 -180 120, see jailer gloating': 'click cross lost',
  },
  LevelSorn17_103: {
    'see circle hidden, tap circle, see circle shown, see clown foundOut, wait 1.4, see clown asleep':
      'click tick won 2.8',
    'tap -158/85, see clown honking': 'click cross lost',
    // Just beside the mirror's rim.
    'tap 220/75': 'click tick won 2.8',
    // His ear, beside the mirror.
    'tap 75/95, see clown honking': 'click cross lost',
    'tap hat, see hat rabbit': 'click cross lost',
    'tap 0/-340': 'click cross lost',
  },
  LevelSorn17_104: {
    'drag saw to trunk, see tree felled, wait 1.4, see snail across, see frogSays record': 'won 2.6 tick',
    'drag saw to frog, see tree standing': '',
    'wait 16, see frogSays noBridge': '',
    'drag rope to trunk, see says noHands': '',
    'tap saw': 'click cross lost',
    'tap -155/150, see says tooTall': 'click cross lost',
    'tap 0/200': 'click cross lost',
    'tap -160/-205, see says cantSwim': 'click cross lost',
    'drag -160/-205 165 100, see says missedIt, wait 1.5, see boat hidden': 'click cross lost',
  },
  LevelSorn17_105: {
    'wait 1, type beeCount 11, wait 0.5, see bees.5 at 0/91, see numbers shown, wait 1, see bear slurping':
      'tick won 2.8',
    'type beeCount 10, see beeCount 10': 'cross lost',
    'tap 0/235, see buzz shown': '',
  },
  LevelSorn17_106: {
    'drag scissors to sheep, see sheep shorn, drag wool to coat, drag coat to man, see man warm': 'tick won 2.8',
    'drag scissors to sheep, drag wool to coat, drag coat to -115/180': 'tick won 2.8',
    'drag coat to man, see says tooThin': '',
    'drag scissors to sheep, drag wool to man, see says notAlone, wait 0.3, drag coat to man, see man sneezing': '',
    'drag sheep to man, see bleats onlyWool': '',
    'tap sheep, see bleats toasty': 'click cross lost',
    'tap scissors': 'click cross lost',
    'drag coat to sheep, see bleats toasty': '',
    'drag man to 60/120, see says frozenStiff': '',
  },
  LevelSorn17_107: {
    'drag eye to face, drag mouth to mouthPlace, tilt over, see girl glad': 'tick won 2.4',
    'drag mouth to 0/210, wait 0.3, see mouth at -8/-368': '',
    'drag eye to face, see face blank, tilt over 1, see noGlasses shown, drag mouth to mouthPlace, tilt over':
      'tick won 2.4',
    'drag eye to face, drag mouth to mouthPlace, see giggle shown, tilt left': '',
    'drag eye to face, wait 0.3, drag eye 0 -60, see eye at 0/130': '',
    'drag eye to face, wait 0.3, tap eye': 'click cross lost',
    'tap face': 'click cross lost',
  },
  LevelSorn17_108: {
    'type result 410, see sums explained, wait 0.8, see cap at -80/-262, wait 0.9, see says bill': 'tick won 3',
    'type result 10, see says tooEasy': 'cross lost',
    'type result 104, see says notQuite': 'cross lost',
  },
  LevelSorn17_109: {
    'drag ground 0 -220, see carrot baffled': 'tick won 2.4',
    'drag ground 0 -100, see ground at 0/-365, drag ground 0 -110': 'click cross lost tick won 2.4',
    'drag ground 100 0': 'click cross lost',
    'drag carrot 0 120, see says staying': 'click cross lost',
    'tap ground': 'click cross lost',
  },
  LevelSorn17_110: {
    'drag cloud1 -270 0, tap plane, see says whatBounce': 'click tick won 2.8',
    'drag elephant -150 200, see lostCount shown': '',
    'tap answers.0, see says shakesToo': 'click cross lost',
    'tap answers.1, see says tableToo': 'click cross lost',
    // The tip of the tail, while the cloud still lies over the plane.
    'tap 195/255': '',
  },
  LevelSorn17_111: {
    'drag stalk 0 -120, see banana peeled, wait 0.8, see athlete eating, wait 0.4, see weights open, wait 1, see lifter shown':
      'tick won 3.2',
    'drag stalk 0 -49, see banana whole, see says onlyACrack': '',
    'drag stalk 120 0': '',
    'drag 130/0 to athlete, see athlete biting': '',
    'tap stalk, see athlete biting, see banana bitten, wait 1.6, drag stalk 0 -120': 'click cross lost tick won 3.2',
    'tap weights, see athlete limp, wait 1.6, see banana at 130/-40': '',
    'tap weights, drag 130/110 0 -120': 'tick won 3.2',
    'tap 130/-40, tap 130/-40': 'click cross lost click cross lost',
  },
  LevelSorn17_112: {
    'hold dish 1.6, see mosquito full': 'click tick won 3',
    'hold dish 1.1, see says comeBack, hold dish 0.3': 'click cross lost click tick won 3',
    // A second finger comes and goes.
    'press dish, tap -60/-200, wait 1.6, lift dish': 'click tick won 3',
    'drag cutlery to mosquito, see says straw': '',
    'press dish, wait 2, see says enough': '',
    'tap 60/0, see says noPoking': 'click cross lost',
    'drag 60/0 100 0, see says noPoking': '',
  },
  LevelSorn17_113: {
    'drag snowman to holes.1, see snowman at 125/-116, tap mole, wait 0.4, see mole caught':
      'click click click tick won 2.8',
    'tap mole, see mole at 125/-140, drag snowman to holes.0, tap mole':
      'click click cross lost click click click tick won 2.8',
    'drag snowman to holes.0, see snowman at 135/115': 'click',
    'drag snowman to holes.1, drag snowman 0 250, tap mole': 'click click click click cross lost',
    'press snowman, tap mole, see mole at -125/-140': 'click',
  },
  LevelSorn17_114: {
    'drag fish to fire, wait 2, see fish grilled, drag fish to cat, see cat fed': 'tick won 2.4',
    // It goes on cooking, and burns.
    'drag fish to fire, wait 3.1, see smoke shown, see says hurry, drag fish to cat': 'tick won 2.4',
    'drag fish to fire, wait 2, see cat eager, tap fish': 'click cross lost cross lost',
    'drag cat to fish, see says stillRaw': '',
    'drag fish to fire, wait 1.6, drag cat to fish, see says ready': 'cross lost',
    'drag fish to cat, see says stillRaw': 'cross lost',
    'drag fish to fire, wait 1, drag fish to cat': 'cross lost',
    'drag fish to fire, wait 3.9, see fish burnt, wait 0.5, see fish raw, see fish at 135/-330': 'cross lost',
    // A cooked fish on its plate is not yet in the cat.
    'drag fish to fire, wait 2, drag fish to 130/-352, drag fish to cat': 'cross lost tick won 2.4',
    'drag fish to fire, wait 2, drag fish to bucket': 'cross lost',
    'drag bucket to fire': 'cross lost',
    'drag fire to fish, wait 2, see fish raw': '',
    'tap cat, see cat crying': 'click cross lost',
  },
  LevelSorn17_115: {
    'drag egg to pan, drag yolk to sky, see wolf werewolf, wait 1, see hen staring': 'tick won 2.2',
    'drag egg to sky, see says noMoon': 'cross lost',
    'drag egg to pan, drag yolk to wolf, see says notHungry': 'cross lost',
    'drag needle to wolf, see says noNeedle': 'cross lost',
    'drag hen to wolf, see says noHen, see hen at wolf': '',
    'drag hen to pan, see hen staring, wait 0.6, see hen at 160/-105': '',
    'drag egg 0 60': 'cross lost',
    // The rim and the handle of the pan.
    'drag egg to 0/-400, see protein shown': '',
    'drag egg to 220/-260, see protein shown': '',
    // Beside the fire, below the handle.
    'drag egg to 240/-380, see protein hidden': 'cross lost',
    'drag pan 0 200, see says noPan': '',
  },
  LevelSorn17_116: {
    'drag dandelion to pilot, see dandelion held, wait 1.2, see plane saved': 'tick won 3',
    'drag pilot to dandelion, see pilot falling': '',
    'drag luggage to pilot, see socks shown': 'cross lost',
    'drag dandelion -200 60': 'cross lost',
    // It drifts beside him.
    'drag dandelion 0 -150': 'cross lost',
    'drag dandelion to -200/130': 'cross lost',
    'tap dandelion': 'click cross lost',
    'tap pilot, see pilot baffled': '',
    'drag plane to pilot, see pilot baffled': '',
  },
  LevelSorn17_117: {
    'tap bottom, see fart shown, see pig flying, wait 2.3, see shark bathing': 'click tick won 3.4',
    'tap -50/-190, see says tooMany': 'click cross lost',
    'rub -50/-230 8, see says tooMany': '',
    'tap bottom, tap bottom, wait 0.8, see pig at -45/52': 'click tick won 3.4',
    'tap -120/-180, see says tooMany': 'click cross lost',
    // The strap round its belly.
    'tap -15/-180, see says tooMany': 'click cross lost',
    'tap -200/-345, see shark gloating': 'click cross lost',
    'drag bottom 0 250, see pig straining': '',
    'tap shark, see shark gloating': 'click cross lost',
    'drag umbrella 0 150, see says tooMany': '',
    'drag shark 150 0, see shark gloating': '',
    'tap 85/-165': 'click tick won 3.4',
  },
  LevelSorn17_118: {
    'tap dew, wait 0.7, see man refreshed, wait 1.4, see man drenched': 'click won 2.8 tick',
    'drag dew to man, wait 0.7, see man refreshed': 'won 2.8 tick',
    'drag dew 0 -110, see says gently': '',
    'tap tree, see says woody': 'click cross lost',
    'tap 50/-150': '',
    // The leaf above the dew.
    'tap 0/200': '',
    // The frond below its stalk.
    'tap 108/168': 'click cross lost',
    'tap man, see says salty': 'click cross lost',
    'tap coconut, see says empty': '',
  },
  LevelSorn17_119: {
    'drag otherCoconut to coconut, wait 0.3, see coconut cracked': 'tick won 1.8',
    'drag coconut to otherCoconut': 'click cross lost',
    'tap coconut': 'click cross lost',
    'tap master, wait 0.3, see master sore': 'click cross lost',
    'drag otherCoconut to -150/-250, see coconut whole, see says notMe': '',
    'drag otherCoconut to -120/20, see master ringing, wait 0.6, see otherCoconut at 120/150': '',
    'drag master 40 0, wait 0.3, see master sore': 'click cross lost',
    'drag master 300 0': '',
    'drag -65/-170 to coconut, wait 0.3, see master sore': '',
    'drag coconut to master, see says notMe': 'click cross lost',
    'tap otherCoconut': 'click cross lost',
  },
  LevelSorn17_120: {
    'hold boy 2.1, see boy safe': 'tick won 3.4',
    'tap 0/250, wait 1.8, see boySays cold, wait 0.5, hold boy 2.1': 'cross lost tick won 3.4',
    'tap boy, wait 1.8, see boy snowedUnder': 'cross lost',
    // Let go too early, he still runs into its way.
    'hold boy 0.4, wait 1.3, see boySays letGo': 'cross lost',
    'press boy, press 140/-100, lift 140/-100, wait 2.1': 'tick won 3.4',
    'tap 0/250, wait 0.3, hold boy 2': 'tick won 3.4',
    'tap 0/250, wait 1, tap 0/250, wait 1.3, see snowball at 170/245': 'cross lost',
  },
};
