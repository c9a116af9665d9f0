import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_181: {
    'tap fingers.0, tap -35/-30, see boy cheering': 'click click tick won 2.8',
    'tap fingers.2, tap fingers.0, tap -35/-30, see boy puzzled, tap foldedFingers.2':
      'click click click click tick won 2.8',
    'drag fingers.0 20 0, drag fingers.1 0 -40': 'click click tick won 2.8',
    'drag fingers.1 to fingers.0, see speech asking': '',
    'tap fingers.0, see speech four, tap fingers.3, tap fingers.4, see speech guessing': 'click click click',
    'tap boy': 'click cross lost',
  },
  LevelSorn17_182: {
    'drag appleSkin 120 0, drag worm to hook, see fish inLove': 'tick won 2.2',
    'drag appleSkin 70 70, see worm hidden': '',
    'drag appleSkin 120 0, tap 20/-90': '',
    'drag appleSkin 0 -90, drag worm to cat': 'cross lost',
    'tap appleSkin, see lodger shown': 'click cross lost',
    'tap water, see taunt shown': 'click cross lost',
    'tap fish': 'click cross lost',
    'drag appleSkin 120 0, drag worm to 190/-60': 'cross lost',
    'drag appleSkin 120 0, drag worm to fish, see fish laughing': 'cross lost',
    'drag appleSkin 120 0, drag worm to 95/-230': 'cross lost',
    'drag appleSkin 120 0, drag 190/-300 to worm, see taunt shown': '',
  },
  LevelSorn17_183: {
    'tilt left, see kid startled, see scrap shown, wait 2, see cactus hugged': 'tick won 2.8',
    'tilt -0.58/-0.8/0': 'tick won 2.8',
    'tilt -0.57/-0.8/0, tilt right, see balloon shown, see uphill shown': '',
    'drag cactus to balloon, see rebuke shown': '',
    'tap balloon': 'click cross lost',
    'tap kid, see rebuke shown': '',
    'tilt over, see uphill shown': '',
  },
  LevelSorn17_184: {
    'tap matchWord, wait 0.7, see lights.3 lit': 'click tick won 2',
    'tap 130/-250': '',
    'tap lights.0, see doubt shown': 'click cross lost',
    'drag matchWord 20 0, drag matchWord to lights.0, see doubt shown': '',
    'drag lights.0 to dwarf, see doubt shown': '',
  },
  LevelSorn17_185: {
    'type pieceCount 6, see moon cut': 'tick won 3.4',
    'type pieceCount 4, see notRound shown': 'cross lost',
    'type pieceCount 5, see notRound hidden': 'cross lost',
    'drag -200/10 200 200, see strokes.1 shown, see strokes.0 hidden, drag -200/140 200 -200, see strokes.0 shown': '',
  },
  LevelSorn17_186: {
    'drag dandelion to spot, tap man, see man kicking': 'click tick won 2.6',
    'drag dandelion to 170/-190, see dandelion at spot, tap man': 'click tick won 2.6',
    // The loose seeds are still flying past him.
    'drag dandelion to spot, tap 96/-96': 'click tick won 2.6',
    'drag 60/-250 to 110/-150, see dandelion at spot, tap man': 'click tick won 2.6',
    'tap man, see speech nothingThere': 'click cross lost',
    'drag tools.0 to spot, see speech scoffing': 'cross lost',
    'drag dandelion to spot, drag dandelion 0 330, tap man': 'cross lost click cross lost',
    'drag dandelion to spot, press dandelion, pull dandelion 0 300, tap man, see dandelion at spot':
      'click tick won 2.6',
    'drag dandelion -60 0': 'cross lost',
    'drag dandelion 0 20': 'cross lost',
    'drag dandelion to apprentice': 'cross lost',
    'drag dandelion to man, see speech atMyFeet': 'cross lost',
    'drag mat to apprentice, see apprentice shielded': '',
  },
  LevelSorn17_187: {
    'drag blank to machine, wait 0.3, tap next 2, drag blank to machine, see lock open, wait 1.2, see display bitten':
      'click click won 2.6 tick',
    'tap next 3, drag blank to machine, wait 0.3, tap previous 2, drag blank to machine':
      'click click click click click won 2.6 tick',
    'drag blank to machine, wait 0.3, tap next, drag blank to machine, see blank cut12, wait 0.6, see remark spat, see blank uncut':
      'click cross lost',
    'drag blank to machine, wait 0.3, drag blank to machine, see blank cut1, see blank at tray': '',
    'sweep blank down 30, tap next, see patternNumber 2': 'click',
    'tap blank': 'click cross lost',
    'drag blank 0 30, see blank uncut': '',
  },
  LevelSorn17_188: {
    'drag motorbike to -120/60, hold forwardButton 5.2, wait 0.7, see cat purring': 'click tick won 1.8',
    'drag motorbike to -120/60, drag car to bay, see car at 60/-40': '',
    'hold forwardButton 5, see motorbike woken, see car at 60/-40': 'click cross lost',
    // After a crash, a button that is still held does nothing.
    'drag motorbike to -120/60, hold leftButton 0.75, hold forwardButton 8, see car at 60/-40, see motorbike at bay':
      'click click cross lost',
    // At the edge of the car park the car only stops, and can drive back.
    'hold rightButton 1.5, hold forwardButton 6, see car at 194/-40, hold backButton 1.5, see car at 104/-40':
      'click click click',
    // It can turn there, too.
    'hold forwardButton 1.5, hold rightButton 1.5, hold forwardButton 6, hold rightButton 1.5, hold forwardButton 0.75, see car at 185/0':
      'click click click click click',
    // Straight out of its bay there is room before the car.
    'drag motorbike 0 -180': '',
    // Into the entrance, behind the car.
    'drag motorbike to 60/-170, hold forwardButton 4, see tailOut shown, hold forwardButton 1':
      'click click tick won 1.8',
    'drag motorbike to car, see motorbike at bay': 'cross lost',
    'tap car, see advice shown': '',
    'tap motorbike, see motorbike woken, see meow shown': '',
    'tap forwardButton, see advice shown': 'click',
    'hold forwardButton 1, see advice hidden': 'click',
    'drag motorbike 0 -220': 'cross lost',
    'drag parkedCars.0 0 -100, see honk shown': '',
  },
  LevelSorn17_189: {
    'drag patient -150 0, tap startButton, wait 4.2, see snail winning': 'click tick won 2.6',
    'tap startButton, wait 2.5, see snail at -150/-225, drag patient -150 0, tap startButton, wait 1':
      'click cross lost click tick won 2.6',
    'drag patient -150 0, tap startButton, wait 1, see words duty, drag patient 200 0': 'click cross lost',
    'drag patient -40 0, tap startButton, wait 2.5, see words duty, drag patient 30 0': 'click cross lost',
    'drag patient -150 0, see call doctor': '',
  },
  LevelSorn17_190: {
    'drag 150/-235 -200 0, wait 0.3, see grandmaSays oldMan, wait 1.2, see boy rich, wait 1, see grandpa shown':
      'tick won 3.5',
    'drag book -100 0': 'tick won 3.5',
    'drag book -99 0, drag book 0 200, drag book 150 0, see remark seenThat': '',
    'drag 108/-235 0 300, see remark onlyPrinted': '',
    'tap 108/-200, see remark onlyPrinted, see boy fooled': 'click cross lost',
  },
  LevelSorn17_191: {
    'type input 6, see rings shown': 'tick won 2.8',
    'type input 六': 'tick won 2.8',
    'type input 3, see grandma sly, see snore shown': 'cross lost',
    'tap -150/200, see snore shown, type input 6张': 'cross lost',
  },
  LevelSorn17_192: {
    'drag lead to gap, see lamp on': 'tick won 2.9',
    'drag lead -200 0': 'cross lost',
    'drag lead to cat, see remark tooShort': 'cross lost',
    'tap cat, drag lead to gap, wait 1.6, see cat playful, see grandpa robbed': 'tick won 2.9',
    'drag lamp to socket, see remark tooShort': '',
    'tap lamp': 'click cross lost',
    'tap wool, drag wool to gap, see cat playful, see remark onlyWool': 'click',
    'tap lead, see remark fetchIt': 'click cross lost',
  },
  LevelSorn17_193: {
    'type input T, see board spelledOut, wait 1.2, see speech maths': 'tick won 3.5',
    'type input t, see speech capital': 'cross lost',
    'type input Ｔ': 'tick won 3.5',
    'type input 10, see speech capital': 'cross lost',
    'type input N, see speech maths, see heading counting, see pupil floored': 'cross lost',
  },
  LevelSorn17_194: {
    'drag darkCloud 200 0, wait 0.6, drag palette to rainbow, see palette full': 'tick won 2.2',
    'drag darkCloud 200 0, wait 0.6, drag 0/120 to palette, wait 0.3, see palette full': 'tick won 2.2',
    'drag palette to rainbow, see wish shown': 'click cross lost',
    'drag darkCloud 200 0, wait 0.6, drag darkCloud -200 0, see rainbow hidden, drag palette to rainbow':
      'click cross lost',
    'press palette, pull palette to rainbow, drag darkCloud 200 0, lift palette': 'click cross lost',
    'tap -190/315, see sun cross': 'click cross lost',
    'drag whiteCloud to darkCloud, see asleep shown, see rain hidden, drag -190/315 to whiteCloud, see onDuty shown':
      '',
  },
  LevelSorn17_195: {
    'drag -85/272 via 35/322 155/272, see boss happy': 'click tick won 2.3',
    'drag 155/32 via 205/152 155/272': 'click tick won 2.3',
    'drag 35/272 via 80/263 120/237, see speech crooked': 'click cross lost',
    'drag 35/272 via 155/152 35/32, see speech none': 'click cross lost',
    'drag 155/32 via 205/152 155/272, drag 155/272 to 35/272, see boss happy': 'click tick won 2.3',
    'tap chart, see boss furious': 'click cross lost',
  },
  LevelSorn17_196: {
    'drag firebird to cone, wait 0.8, see cactus proud': 'tick won 2',
    'drag firebird to iceCream': 'tick won 2',
    'drag firebird to cactus, see cactus scared': 'cross lost',
    'drag cactus 0 100, drag firebird to cone, wait 2, see bear amazed': 'cross lost tick won 2',
    'drag cone to firebird': '',
    'drag iceCream to firebird, see speech protest': 'cross lost',
    'tap nest': 'click cross lost',
  },
  LevelSorn17_197: {
    'tilt left, see astronaut tumbling, wait 2, see rocket manned': 'tick won 2.8',
    'tilt right, see speech underground, tilt half left': '',
    'circle sign -90, see speech welded': '',
    'drag rocket 0 100, see speech stubborn': '',
    'tap sign': 'click cross lost',
  },
  LevelSorn17_198: {
    'tap fingers.0, tap fingers.1, tap fingers.2, tap fingers.3, see boy cheering':
      'click click click click tick won 3',
    'tap fingers.0, tap fingers.2, tap fingers.3, tap fingers.4, see praise shown': 'click click click click',
    'tap fingers.4, tap fingers.0, tap fingers.1, tap fingers.2, tap fingers.3, see boy puzzled, tap foldedFingers.4':
      'click click click click click click tick won 3',
    'tap boy': 'click cross lost',
    'tap fingers.0, tap fingers.3, tap fingers.4, see hare shown': 'click click click',
    'tap fingers.2, tap fingers.1, tap fingers.3, see phone shown, tap fingers.0, see boy cheering':
      'click click click click tick won 3',
    'drag 45/20 to 45/-200': '',
  },
  LevelSorn17_199: {
    'drag question to gap, see car happy, wait 2.4, see toll shown': 'tick won 3.5',
    'drag question 0 -340, tap question': '',
    'drag question to duck, wait 2, see duck collecting': 'tick won 3.5',
    'drag tools.0 to gap, see speech tooSoft, wait 2.1, drag tools.1 to gap, see speech longAndFlat, see car wondering':
      'cross lost cross lost',
    'drag tools.0 to gap, wait 0.5, tap tools.0': 'cross lost click cross lost',
    'drag farRock -100 0, see speech rooted, drag car 300 0, see speech longAndFlat': '',
    'tap car, see speech noWings, drag tools.0 to gap, wait 2, see tools.0 at -160/-362, drag tools.0 to gap, see speech above':
      'click cross lost cross lost cross lost',
    'tap car, see speech noWings': 'click cross lost',
    'drag -80/-300 0 200, see speech noCarpet': '',
    'tap tools.2, see speech tooShort': 'click cross lost',
    'pinch tools.2 40 160, see speech tooShort': 'cross lost',
    'drag nearRock to farRock, see speech noLines': '',
  },
  LevelSorn17_200: {
    'drag cloud -140 0, wait 0.8, see car happy': 'tick won 2.6',
    'drag cloud -40 0, wait 2, see plank at 0/-253': '',
    'see rain hidden, tap cloud, see rain shown': 'click cross lost',
    'drag 0/-253 0 120, see speech outOfReach': 'click cross lost',
    'tap car, see speech tooDeep': 'click cross lost',
    'drag balloon to car, wait 1.3, see balloon popped, wait 1.8, drag cloud -140 0, wait 0.8, see car happy':
      'tick won 2.6',
    'drag balloon to car, wait 0.6, tap car': 'click cross lost',
    'drag car 300 0, see speech tooDeep': '',
    'drag car 20 0': 'click cross lost',
  },
};
