import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa8_141: {
    'drag plusStem to gapInFive, see plusStem at gapInFive': 'tick won 2.6',
    'drag plusStem to gapInNine, wait 1.8, see eggs.0 hidden, see eggs.1 hatched': 'tick won 2.6',
    'drag nineShoulder to gapInFive': 'tick won 2.6',
    'drag nineShoulder to gapInNine': 'cross lost',
    'drag three.0 to gapInFive, see hen dizzy': 'cross lost',
    'drag plusStem to nine.1': 'cross lost',
    'drag -93/130 to 93/140, see remark unequal': 'cross lost',
    'tap matchbox, see hen dizzy': '',
  },
  LevelKa8_142: {
    'drag coins.0 to leftPan, wait 1.1, drag coins.2 to rightPan, wait 1.1, tap coins.2, see coins.2 chocolate':
      'tick won 2.6',
    // The second coin is let go under the pan that has risen.
    'drag coins.0 to leftPan, wait 1.1, drag coins.2 to 150/-170, wait 1.1, tap coins.2': 'tick won 2.6',
    // Let go beside the fox, high above the pan.
    'drag coins.0 to -135/40, wait 1.1, see coins.0 at -171/-360': '',
    'tap coins.2, see remark noProof': '',
    'drag coins.0 to rightPan, wait 1.1, drag coins.1 to rightPan, wait 1.1, drag coins.3 to rightPan, wait 1.1, tap coins.2, wait 1.1, see coins.2 at 57/-360':
      '',
    'drag coins.0 to leftPan, drag coins.2 to rightPan, see remark patience, see coins.2 at 57/-360': '',
    'drag coins.2 to leftPan, wait 1.1, tap coins.2': '',
    'drag coins.0 to leftPan, wait 1.1, drag coins.1 to leftPan, wait 1.1, drag coins.2 to rightPan, wait 1.1, tap coins.2':
      '',
    'drag coins.0 to leftPan, wait 1.1, drag coins.1 to rightPan, wait 1.1, tap coins.2': '',
  },
  LevelKa8_143: {
    'sweep hair up 60, see man proud': 'tick won 2',
    // From the lower edge of the fringe.
    'sweep 0/-45 up 60': 'tick won 2',
    // Too slow: no step is longer than 8 units.
    'press hair, pull hair 0 8, pull hair 0 8, pull hair 0 8, pull hair 0 8, pull hair 0 8, pull hair 0 8, lift hair, see plea lifted':
      '',
    'rub hair 8, see plea shown, see plea rubbed': '',
    'drag hair 0 -60': '',
    'drag glasses to face, see man dizzy': '',
    'drag glasses to face, tap 0/-68': 'cross lost',
    'drag books to face, see man asleep': '',
    'tap man': 'cross lost',
    'tap sum, see sum botched, tap professor, see professor surprised': '',
    // His eyes, below the fringe.
    'tap -58/-56': 'cross lost',
    'sweep -50/-70 up 60': 'cross lost',
  },
  LevelKa8_144: {
    'type age 5, see tally shown': 'click tick won 2',
    'type age 7, see remark older': 'click cross lost',
    'type age 4, see remark younger': 'click cross lost',
    'tap wafers.0, see child munching': '',
    'tap cake, see child pouting': '',
  },
  LevelKa8_145: {
    // The slide starts between the torches.
    'drag 100/120 -200 0, tap strongTorch, see thief caught': 'tick won 2.6',
    'drag 100/120 -200 0, tap strongTorch, drag -200/120 400 0, see thief shown': 'tick won 2.6',
    'tap strongTorch, see whisper shown': 'cross lost',
    'tap 240/-265': 'cross lost', // the front of its lamp, where its light begins
    'drag 100/120 -80 0, tap strongTorch': 'cross lost',
    'tap bigTorch, see cat woken': 'cross lost',
    // The light of the weak torches, and where it begins.
    'tap -53/210, see mouse woken': 'cross lost',
    'tap -20/6, see cat woken': 'cross lost',
    'tap -67/210': 'cross lost',
    'tap -33/6': 'cross lost',
    'drag strongTorch -200 0, tap strongTorch': 'cross lost tick won 2.6',
    // The light of the strong torch.
    'drag 100/120 -200 0, tap 140/-225': 'tick won 2.6',
    'drag 100/120 -200 0, tap 128/-158': '', // the dark wall above it
    'tap mouse, see mouse woken, tap cat, see cat woken': '',
    'drag 100/120 -250 0, tap thief, see thief caught': '',
  },
  LevelKa8_146: {
    'tap cabinet 4, see foam shown': 'tick won 2.8',
    'tap cabinet, see cabinet chipped, see remark again, tap cabinet 2, see cabinet cracked': '',
    'tap cabinet 2, tap 105/-140, see cook leaping, tap cabinet 2': 'cross lost tick won 2.8',
    'drag fires.0 0 200': 'cross lost',
  },
  LevelKa8_147: {
    'drag two to tensPlace, wait 0.6, drag one to onesPlace, wait 0.6, see total shown': 'tick won 2.4',
    'drag one to 20/170, drag two to -60/170': 'tick won 2.4',
    // 31 squared.
    'drag two to 90/200, see remark tooSmall': 'cross lost',
    'drag two to 30/200, drag one to 90/200': 'tick won 2.4',
    'drag two to one, see owl yawning': 'cross lost',
    'drag three 0 -90': 'cross lost',
    // 321, with the 2 held a little high.
    'drag two to 10/85, see owl yawning': 'cross lost',
    // 3 to the 12th, begun with either digit.
    'drag one to 10/200, wait 0.6, drag two to 85/200, see remark larger': 'cross lost',
    'drag two to 40/200, wait 0.6, drag one to -30/200, see remark larger': 'cross lost',
    'drag three to tensPlace': 'cross lost',
    'drag two to tensPlace, wait 0.6, drag two 0 -250, drag one to onesPlace': 'cross lost',
    'tap one': 'cross lost',
    'drag two to tensPlace, tap three, wait 0.6, tap three': 'cross lost',
  },
  LevelKa8_148: {
    'drag cap 110 0, see pupil amazed': 'tick won 2.6',
    'tap cap': 'cross lost',
    // The lead is still in the cap.
    'drag cap 65 0': 'cross lost',
    'drag cap 80 0': 'tick won 2.6',
    'press cap, pull cap 110 0, drag knife 0 60, lift cap': 'tick won 2.6',
    'drag sharpener to cap, see pupil crying': 'cross lost',
    'drag pencil -120 0, see pencil at -49/-190': 'cross lost',
  },
  LevelKa8_149: {
    'drag note 0 -190, see monkey nervous, type input 7, see monkey caught': 'click tick won 2.6',
    'type input 7, wait 0.6, see note at 6/146': 'click tick won 2.6',
    'type input 17, see monkey laughing': 'click cross lost',
  },
  LevelKa8_150: {
    'pinch 110/-140 80 200, see bigPig inLove': 'tick won 3',
    'pinch 110/-140 100 115, pinch 110/-140 200 80, pinch 110/-140 100 115': 'tick won 3',
    'pinch 110/-140 100 115': '',
    'drag 110/-140 0 80, see notFatter shown, see toyPig limp': '',
    'tap 110/-140, see notFatter shown': 'cross lost',
    'tap -120/-60, see bigPig wailing': 'cross lost',
    'drag -120/-60 120 0, see remark refusal': 'cross lost',
    'pinch -120/-60 80 200': 'cross lost cross lost',
    // With one finger on the sea.
    'pinch -36/-36 60 260': 'cross lost',
    'tap 0/320': 'cross lost',
    'tilt left, see bigPig wailing': '',
  },
  LevelKa8_151: {
    'tap ring, see bear found': 'tick won 2.2',
    'tap impostor, see impostor hissing': 'cross lost',
    'tap -55/115': 'cross lost',
    // The tail of the grey cat beside the bear.
    'tap 124/72': 'cross lost',
    'tap 0/280': '',
    'tap -225/-200': '',
    'tap spy, see offence shown': 'cross lost',
  },
  LevelKa8_152: {
    'drag spareWheel to flatWheel, wait 1.1, see driver driving': 'tick won 2.6',
    'drag flatWheel to spareWheel, wait 1.1, see driver driving': 'tick won 2.6',
    'drag aboveWheel to flatWheel, see lion startled': '',
    'drag spanner to flatWheel, see driver stumped': 'cross lost',
    'drag snake to flatWheel, see snake cross, see lion startled': '',
    'press spareWheel, pull spareWheel to flatWheel, drag spanner 0 60, lift spareWheel': 'tick won 2.6',
    'drag spareWheel -200 0, wait 1.1, see lion dozing': 'cross lost',
  },
  LevelKa8_153: {
    'drag torch 265 235, tap wallSwitch, see darkness hidden': 'tick won 2',
    'tap wallSwitch': '',
    'drag torch 265 235, drag torch -265 0, tap wallSwitch': '',
    'drag torch 100 330, tap lamp, see lamp cross, see findSwitch shown': '',
    'drag torch -85 245, tap socket, see notMe shown': '',
  },
  LevelKa8_154: {
    'type input 21, see allFaces shown, see rabbit shown': 'click tick won 3',
    'tap hat, wait 1.1, see hat at 125/100, type input 6, see magician laughing': 'click cross lost',
    'tap hat, wait 1.1, tap die, wait 0.5, see hat at 125/-50, wait 0.6, see hat at 125/100': '',
    'drag wand to hat, wait 1.1, see hat at 125/100': '',
  },
  LevelKa8_155: {
    'tap 194/184': '',
    'tap -70/196': '',
    'tap -46/-20, see grumble stillRinging': '',
    'drag leftBell -90 110, drag rightBell 60 130, see bear asleep, wait 1.5, see clock sleepless': 'tick won 3',
    'drag leftBell -90 110, see bear relieved, wait 0.6, drag leftBell to clock, wait 3, see bear awake': 'cross lost',
    'drag leftBell -90 110, wait 0.6, tap leftBell, drag rightBell 60 130': 'cross lost tick won 3',
    'tap leftBell': 'cross lost',
    'drag pillow to dial, see grumble headSticksOut, wait 2, see pillow at -100/-360': '',
    'drag pillow to 60/160, see grumble warmHead': '',
    'drag pillow to dial, tap 60/40': 'cross lost',
    'tap crown, see bear asleep, wait 1.3, see grumble snoozed': 'cross lost',
    'tap din, see bear asleep': '',
    // The left bell, and the gap beside it once the clock has swung.
    'tap 15/208, wait 0.5, tap 15/208': 'cross lost cross lost',
    'drag leftBell -15 15': 'cross lost',
    'tilt over, see grumble upsideDown': '',
    'drag ringing 0 150, see grumble soundReturns': '',
    'drag leftBell -90 110, drag rightBell 110 40': 'tick won 3',
    'drag clock 0 -200, see bear furious, see grumble stillHeard': 'cross lost',
    'drag leftBell -90 110, wait 0.6, drag leftBell to clock, drag rightBell 60 130': 'cross lost',
  },
};
