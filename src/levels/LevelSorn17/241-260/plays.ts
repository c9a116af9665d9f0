import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_241: {
    'hold bulb 1.6, see firefly glowing, wait 0.7, see fly foundOut': 'click tick won 2',
    'hold bulb 1, see darkness hidden, see firefly hidden': 'click cross lost',
    'press bulb, pull bulb 0 -300, wait 1.6, lift bulb': '',
    'tap fly, see fly foundOut': 'click cross lost',
    'tap bush, see lampStillOn shown': '',
    'tap bulb, see bulb drowsy': 'click cross lost',
  },
  LevelSorn17_242: {
    'tilt over, see sun doused, see boy cheering': 'tick won 2.6',
    'drag sun to puddle': '',
    'tilt left': '',
    'tap sun, see sun flaring': 'click cross lost',
    'drag cloud to sun, see cloud boiling': '',
    'tap boy': 'click cross lost',
  },
  LevelSorn17_243: {
    'drag lines.0 to lines.2, see ape feasting': 'tick won 2.4',
    'drag lines.1 0 60': '',
    'tap lines.0, see remark parallel': 'click cross lost',
    'drag lines.0 to ape, see ape cross': '',
  },
  LevelSorn17_244: {
    'drag brick to egg, wait 0.5, see egg hatched': 'won 1.9',
    'drag egg to brick, see says seated, drag brick 0 60': 'click cross lost won 1.9',
    'tap egg, see says tickled': 'click cross lost',
    'drag brick -200 0': 'click cross lost',
    // In the air above the egg, it only worries it.
    'drag brick to -70/180': 'click cross lost',
    'tap brick': 'click cross lost',
    'drag egg 100 0, drag brick to egg': 'click cross lost won 1.9',
    'drag hammer to egg, wait 0.5, see says squeaked, see egg laughing, wait 1.5, drag brick to egg': 'won 1.9',
    // While the hammer lies on the egg.
    'drag hammer to egg, tap 20/-10': 'click cross lost',
  },
  LevelSorn17_245: {
    'tap foot, see bear treading, wait 0.2, see rabbit shocked': 'click tick won 2.2',
    'drag foot to scales, see letGo shown, drag bear to scales': '',
    'tap bear, see rabbit laughing': 'click cross lost',
    'tap -60/-325': 'click cross lost',
    'tap 40/-390': 'click cross lost',
    'drag snacks to bear, see says weighFirst': '',
  },
  LevelSorn17_246: {
    'drag gold 0 -200, tap skip, see god pleased': 'click tick won 3.3',
    'tap 60/-420, see remark allOut': '',
    'tap gold, see god doubting': '',
    'tap silver': '',
  },
  LevelSorn17_247: {
    'tap 110/-260, tap -106/-260': '',
    'tilt right, see walls tower, wait 2, see stopJumping shown': 'tick won 3',
    'tilt left, see remark downstairs': '',
    'tilt over, see remark overturned': '',
    'tilt left, tilt right, wait 2, see pig cheering, see cat annoyed, see remark upstairs': 'tick won 3',
    'drag matches.8 0 100, see pig scared, wait 0.6, see matches.8 at 0/106': 'cross lost',
    'tap matches.3, see pig scared': 'click cross lost',
    'tap pig, see cat annoyed': '',
    'drag pig 0 200, see remark attic': '',
  },
  LevelSorn17_248: {
    'type pieceCount 11, wait 2, see pancake shown, see offer shown': 'tick won 2.8',
    'type pieceCount 16, see remark notDoubled, see examples counted': 'cross lost',
    'tap lid, see remark noPeeping': '',
  },
  LevelSorn17_249: {
    'tap bat, see bat awake': 'click tick won 2.8',
    'tap cake, see cake bitten, see pig chewing': 'click cross lost',
    'tap pig, see remark customer': 'click',
    'tap 60/-90, see bat awake': 'click tick won 2.8', // the edge of its plate
  },
  LevelSorn17_250: {
    'drag charm 0 160, wait 0.6, see stuck shown': 'tick won 3',
    'drag charm -230 0': 'tick won 3',
    'drag charm 160 0': 'cross lost',
    'drag charm 0 60, wait 0.2, see charm at 55/112': 'cross lost',
    'tap charm': 'click cross lost',
    'tap mountain, see monkey straining': 'click cross lost',
    'drag staff to mountain, wait 0.3, see staff bent, see remark noodle, wait 1.6, see staff straight': '',
    'tap staff': 'click',
    'tap monk, see monk pushing': '',
  },
  LevelSorn17_251: {
    'type lumpCount 1, wait 1, see thirteen shown, wait 1, see dough shown, see cook riding': 'tick won 3.5',
    'type lumpCount 13, see cook overrun, see thirteen shown': 'cross lost',
    'type lumpCount 2, see cook sneezing': 'cross lost',
    'drag flour to basin, see cook sneezing, wait 0.3, see flour at -160/15': '',
  },
  LevelSorn17_252: {
    'type guess 本, see unfinished 本, see otherAnswers.1 未, wait 1.4, see grandpa lying, see lastAnswer 半':
      'tick won 3.2',
    'type guess 平, see unfinished 平, wait 2.5, see grandpa asleep': 'tick won 3.2',
    'type guess 未, see unfinished 未': 'tick won 3.2',
    'type guess 末, see unfinished 末': 'tick won 3.2',
    'type guess 半, see unfinished 半': 'tick won 3.2',
    'type guess 81, see remark notMyAge': 'cross lost',
    'see strokes.0 hidden, type guess 木, see strokes.0 shown, see sum.0 hidden': 'cross lost',
    'tap sum.1, see strokes.2 shown': '',
  },
  LevelSorn17_253: {
    'tap 蝠气侠, wait 0.5, see bat asleep, wait 1, see bat fedUp': 'click tick won 2.8',
    'tap 蝠气侠, tap 硬壳侠, wait 0.3, see sleeper none': 'click tick won 2.8',
    'drag curtain 0 120, see hush loud': '',
    'tap 键盘侠, see sleeper typist': 'click cross lost',
    'tap 硬壳侠, tap 蝠气侠, wait 1, see sleeper none': 'click cross lost click tick won 2.8',
  },
  LevelSorn17_254: {
    'type guess 得寸进尺, see idiom shown, wait 1.6, see ruler gnawed': 'tick won 3.3',
    'type guess 鼠目寸光, see remark farSighted, see ruler hinting': 'cross lost',
    'tap cheese, see remark greed': '',
  },
  LevelSorn17_255: {
    'hold wordArea 2.1, see phone awake': 'click tick won 2.8',
    'hold wordArea 1.7, see phone asleep, see remark fiveMore': '',
    'hold phone 2.1, see phone tickled, see remark myFace': 'click cross lost',
    'hold volumeKeys 1, see remark volume': 'click cross lost',
    'drag volumeKeys -100 0': 'click cross lost',
    'drag -60/-280 0 -180, see phone cross, see remark mine': '',
    'tap -200/200, see remark readAgain': '',
    'tap cat, see cat hissing': '',
    // The cat's ear, over the blanket.
    'tap 120/-290, see cat hissing': 'click cross lost',
  },
  LevelSorn17_256: {
    'shake, tap pilots.0, see pilots.1 passed': 'click tick won 1.8',
    'tap pilots.0, see pilots.0 offended': 'click cross lost',
    'shake, tap pilots.1': 'click cross lost',
    'tap pilots.0, shake, wait 2, see pilots.0 dizzy': 'click cross lost',
  },
  LevelSorn17_257: {
    'drag crowd -220 0, see emperor waving, wait 1.1, see crowd dressedUp': 'tick won 2',
    'drag crowd -160 0, see remark gap, wait 2, see remark hinting': '',
    'drag crowd 0 120, see crowd at 98/-285': '',
    'tap crowd': 'click cross lost',
    'tap emperor, see emperor blushing': 'click cross lost',
    // A beak stays shut as long as it is held.
    'press parrot, wait 5, see remark mumble, see parrot gagged, lift parrot, see remark squawk': 'click cross lost',
  },
  LevelSorn17_258: {
    'drag coldMug to hotMug, see hotMug warm, drag hotMug to baby': 'tick won 2.6',
    'drag hotMug to coldMug, see coldMug hidden, drag hotMug to baby': 'tick won 2.6',
    'drag hotMug to baby, see tooHot shown, see baby hot': '',
    'drag coldMug to baby, see tooCold shown, wait 0.3, see tooCold hidden': '',
    // The mugs stay where they are dropped, so they may also be mixed on the baby's lap.
    'drag hotMug to baby, drag coldMug to hotMug, tap hotMug': 'tick won 2.6',
    'drag milk to baby, see baby rattling, wait 1.3, see milk at 12/-262, tap milk': '',
    'drag coldMug to hotMug, tap hotMug': '',
    // Beside the baby.
    'drag coldMug to hotMug, drag hotMug to -225/0': '',
    'drag coldMug to hotMug, drag hotMug to milk, drag 12/-262 to baby': 'tick won 2.6',
    'tap coldMug': 'click cross lost',
  },
  LevelSorn17_259: {
    'type eggCount 6, see baby cheering': 'tick won 1.6',
    'type eggCount 7, see hen shocked': 'cross lost',
    'tap hen, see hen laughing': '',
    'drag frontEggs.2 0 200, drag 0/50 0 150, see baby awake': '',
  },
  LevelSorn17_260: {
    'rub teeth 20, see teeth clean, wait 1, see lady at 165/-333': 'click tick won 2.8',
    'rub teeth 12, wait 0.6, see remark tooSoon, wait 1, see stains.0 shown, rub teeth 12': '',
    'tap teeth, see man wincing': 'click cross lost',
    // His cheek.
    'rub -138/-130 20, see man wincing': '',
  },
};
