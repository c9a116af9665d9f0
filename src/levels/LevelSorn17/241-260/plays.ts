import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_241: {
    'hold bulb 1.6, see firefly glowing': 'click tick won',
    'hold bulb 1, see darkness hidden, see firefly hidden': 'click',
    'press bulb, pull bulb 0 -300, wait 1.6, lift bulb': '',
    'tap bulb, see glimpse shown, hold bulb 1.6, see glimpse hidden': 'click click tick won',
    'tap bulb, see bulb asleep, wait 3.2, see bulb awake': 'click',
    'tap bulb, wait 1, tap bush, see firefly glowing': 'click tick won',
    'tap fly, see fly foundOut': 'click cross lost',
    'hold bulb 1.6, press bulb, wait 0.2, pull bulb 0 -300, lift bulb, see bulb asleep': 'click tick won',
  },
  LevelSorn17_242: {
    'tilt over, see sun doused, see boy cheering': 'tick won',
    'tilt left': '',
    'drag -90/-300 to sun, see remark slippery': '',
    'drag sun 200 0, see remark wrongWay': '',
    'drag cloud to sun, see cloud boiling, wait 1.5, see cloud white': '',
    'tap sun, see sun flaring': 'click cross lost',
    'tap boy': 'click cross lost',
  },
  LevelSorn17_243: {
    'drag lines.0 to lines.2, see ape feasting': 'tick won',
    'drag lines.1 0 60': '',
    'tap lines.0, see remark parallel': 'click cross lost',
  },
  LevelSorn17_244: {
    'drag brick to egg, wait 0.5, see egg hatched': 'won',
    'drag egg to brick, see egg laughing': 'click cross lost',
    'tap egg, see tickles shown': 'click cross lost',
    'drag brick -200 0': 'click cross lost',
    'drag egg 100 0, drag brick to egg': 'click cross lost won',
  },
  LevelSorn17_245: {
    'tap foot, see bear treading, wait 0.2, see rabbit shocked': 'click tick won',
    'drag -45/-385 to 80/-320': 'click tick won',
    'tap bear, see rabbit laughing': 'click cross lost',
    'tap 160/-390': 'click cross lost',
  },
  LevelSorn17_246: {
    'drag gold 0 -200, tap skip, see god pleased': 'click tick won',
    'tap gold, see god doubting': '',
    'tap silver': '',
  },
  LevelSorn17_247: {
    'tilt right, see walls tower': 'tick won',
    'tilt left, see remark downstairs': '',
    'tilt left, tilt right, wait 2, see pig cheering, see cat annoyed, see remark upstairs': 'tick won',
    'drag matches.8 0 100, see pig scared, wait 0.6, see matches.8 at 0/106': 'cross lost',
    'tap matches.3': 'click cross lost',
  },
  LevelSorn17_248: {
    'type pieceCount 11, see cook cheering': 'tick won',
    'type pieceCount 8, see cook puzzled': 'cross lost',
  },
  LevelSorn17_249: {
    'tap bat, see bat awake': 'click tick won',
    'tap cake, see cake bitten, see pig chewing': 'click cross lost',
    'tap iceCream, see remark ice, see bat peeking': 'click cross lost',
    'tap pig, see remark customer': 'click',
  },
  LevelSorn17_250: {
    'drag charm 60 110, wait 0.6, see monkey free': 'tick won',
    'drag charm 0 -150': 'cross lost',
    'tap charm': 'click cross lost',
    'drag mountain 0 60, see monkey straining': 'click cross lost',
  },
  LevelSorn17_251: {
    'type lumpCount 1, wait 0.8, see dough shown': 'tick won',
    'type lumpCount 13, see cook sneezing': 'cross lost',
  },
  LevelSorn17_252: {
    'type guess 本, see character 本, see otherAnswers.1 未': 'tick won',
    'type guess 平': 'tick won',
    'type guess 未': 'tick won',
    'type guess 末': 'tick won',
    'type guess 半': 'tick won',
    'type guess 81, see remark notMyAge': 'cross lost',
    'type guess 木': 'cross lost',
  },
  LevelSorn17_253: {
    'tap 蝠气侠, wait 0.9, see bat fedUp': 'click tick won',
    'tap 蝠气侠, tap 硬壳侠, wait 0.3, see sleeper none': 'click tick won',
    'tap 键盘侠, see sleeper typist': 'click cross lost',
    'tap 硬壳侠, tap 蝠气侠, wait 1, see sleeper none': 'click cross lost click tick won',
  },
  LevelSorn17_254: {
    'type guess 得寸进尺, see idiom shown': 'tick won',
    'type guess 鼠目寸光, see mouse puzzled': 'cross lost',
  },
  LevelSorn17_255: {
    'hold wordArea 2.1, see phone awake': 'click tick won',
    'hold wordArea 1.5, see phone asleep': '',
    'hold phone 2.1, see phone tickled': 'click cross lost',
  },
  LevelSorn17_256: {
    'shake, tap pilots.0, see pilots.1 passed': 'click tick won',
    'tap pilots.0, see pilots.0 offended': 'click cross lost',
    'shake, tap pilots.1': 'click cross lost',
    'tap pilots.0, shake, wait 2, see pilots.0 dizzy': 'click cross lost',
  },
  LevelSorn17_257: {
    'drag crowd -220 0, see truth hidden, see emperor waving': 'tick won',
    'drag crowd -100 0, see truth shown': '',
    'tap parrot, see parrot squawking': 'click cross lost',
    'tap emperor, see emperor blushing': 'click cross lost',
    'tap crowd': 'click cross lost',
    'drag 100/-280 0 180, see truth hidden, wait 0.3, see crowd at -94/-285': 'tick won',
    'drag crowd 60 180, drag crowd 0 -180': '',
    // A beak stays shut as long as it is held.
    'press parrot, wait 5, see mumble shown, see truth unsaid, see parrot gagged, lift parrot, see mumble hidden, see squawk shown':
      'click cross lost',
  },
  LevelSorn17_258: {
    'drag coldMug to hotMug, see hotMug warm, drag hotMug to baby': 'tick won',
    'drag hotMug to coldMug, see coldMug hidden, drag hotMug to baby': 'tick won',
    'drag hotMug to baby, see tooHot shown, see baby hot': '',
    'drag coldMug to baby, see tooCold shown, wait 0.3, see tooCold hidden': '',
    // A second drop shows the complaint for its full time again.
    'drag hotMug to baby, wait 0.35, see hotMug at -125/-268, drag hotMug to baby, see tooHot shown': '',
    'drag coldMug to hotMug, tap hotMug': '',
    'tap coldMug': 'click cross lost',
  },
  LevelSorn17_259: {
    'type eggCount 6, see baby cheering': 'tick won',
    'type eggCount 7, see hen shocked': 'cross lost',
    'tap hen, see hen laughing': '',
    'type eggCount 5, see hen puzzled': 'cross lost',
    'drag frontEggs.2 0 200, drag 0/50 0 150, see baby awake': '',
  },
  LevelSorn17_260: {
    'rub teeth 20, see teeth clean': 'click tick won',
    'rub teeth 13': 'click tick won',
    'rub teeth 12, wait 0.6, see tooSoon shown, wait 1, see stains.0 shown, rub teeth 12': '',
    'press teeth, pull teeth 40 0, pull teeth -60 0, pull teeth 60 0, see stains.0 hidden, see stains.1 shown': '',
    'tap teeth, see man wincing': 'click cross lost',
  },
};
