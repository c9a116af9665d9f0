import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_281: {
    'drag props.1 60 0, see house collapsed, see mushroom found': 'tick won 2.8',
    'drag props.0 -60 0, see house collapsed': 'tick won 2.8',
    // Into the sky, beside the slope of the roof.
    'drag props.0 0 380': 'tick won 2.8',
    'tap props.1': 'click cross lost',
    'drag props.0 90 0, see crow startled, see house standing': 'cross lost',
    'tap walls, see crow startled': 'click cross lost',
  },
  LevelSorn17_282: {
    // The left glass of water, where it shows above the medicine.
    'tap -128/-135, see fox beaten': 'click tick won 2.8',
    'tap medicine, see fox laughing, see tooBitter shown': 'click cross lost',
    'drag footBath -120 0, see lifted shown, tap 150/-185': 'click cross lost click tick won 2.8',
  },
  LevelSorn17_283: {
    'tap 两个半小时, see sum shown, wait 1.8, see ahead shown': 'click tick won 2.8',
    'tap 65分钟, see remark tooSlow, tap 无法确定, see remark unsure': 'click cross lost click cross lost',
  },
  LevelSorn17_284: {
    'drag whiteKey to chest, wait 0.4, see chest open': 'tick won 2.4',
    'drag chest to whiteKey, see chest shut': '',
    'drag whiteKey to penguin, see chest shut': 'cross lost',
    'drag whiteKey 50 50': 'tick won 2.4',
    // Still a finger's breadth below the chest.
    'drag whiteKey 30 10': 'cross lost',
    // It meets the chest's lower edge.
    'drag whiteKey to 78/-245': 'tick won 2.4',
    // Above the lid.
    'drag whiteKey to 78/110': 'cross lost',
    'tap whiteKey, tap chest, see chest shut': 'click cross lost',
    'drag whiteKey 0 -40, see whiteKey found': 'cross lost',
    'drag brightKeys.0 to chest, see stuck shown, see chest shut': 'cross lost',
  },
  LevelSorn17_285: {
    'drag glasses 0 200, see painting hazy, see glasses hidden': 'tick won 2.6',
    'drag glasses 0 -260': 'tick won 2.6',
    'drag glasses to painter': 'tick won 2.6',
    'tap glasses': 'click cross lost',
    'drag glasses 60 0, see painting sharp, see man caught, see hisWord 还看得清': 'cross lost',
    'tap painter, see man caught': 'click cross lost',
    'drag painter 0 20, see man caught': '',
    'drag flowers to painting, see itsWords 别挡我的画, see painter cross': '',
    'drag cake to man, see man chewing, see hisWord 唔……美！, wait 2, see hisWord 美': '',
    'drag reply 0 150, see man caught, see reply at 85/175': '',
    'tap painting, see itsWords 别抢我的画': 'click cross lost',
    // His nose lies before the glasses.
    'drag 20/-15 to -20/200, see man caught': '',
    'drag 40/20 to -20/200': 'tick won 2.6',
    'drag 70/15 to -20/200': 'tick won 2.6',
    'drag 40/-15 to -20/200': '',
  },
  LevelSorn17_286: {
    'drag leftWing 220 0, see teacher amazed': 'tick won 2',
    'drag rightWing -330 9, wait 0.75, see butterfly at 0/130': 'tick won 2',
    'drag leftWing 150 0, see verdict nearly, drag rightWing -80 0': 'cross lost tick won 2',
    'drag leftWing 220 12, see leftWing at 70/2': 'cross lost',
    'tap heart, see fold at heart, see verdict lopsided': 'click cross lost',
    'tap leftWing': 'click cross lost',
    'no unsteady hand': 'the wings only join at one height',
  },
  LevelSorn17_287: {
    'tap bulb, see glow shown, see bulb off': 'click tick won 2',
    'see remark asking, tap 好美, see firefly flattered, see remark flattery, wait 2.1, see remark invitation':
      'click cross lost',
    'tap 真丑, see firefly cross': 'click cross lost',
    'drag lamp 90 0, see remark tooBright': '',
  },
  LevelSorn17_288: {
    'tap bee, wait 0.6, see worn shown': 'click tick won 2.4',
    'tap potato, see washed shown': 'click cross lost',
    // The tip of her wing, beside the bee's.
    'tap -10/125, see butterfly cross': 'click cross lost',
    'tap dry, see headstand shown': 'click',
  },
  LevelSorn17_289: {
    'tap 全错, wait 0.5, see girl full, wait 1, see pig stuffed': 'click tick won 2.6',
    'drag topApples to girl, see remark full, see topApples hidden': '',
    'tap 20分钟, see girl aghast, wait 1.5, see remark pigOffers': 'click cross lost',
    'tap girl, see girl aghast, tap pig, see remark pigOffers': '',
  },
  LevelSorn17_290: {
    'tap kangaroo, wait 1, see tiger scared': 'click tick won 2',
    'tap cat, see cat awake, wait 2, see cat asleep': 'click cross lost',
  },
  LevelSorn17_291: {
    'tap moon 11, see title 后羿射的是月亮还是月饼, tap sun': `${'click '.repeat(12)}tick won 2.8`,
    'tap moon 12, see protest notMe': `${'click '.repeat(12)}cross lost`,
    // Two thumbs take turns.
    'tap moon 9, press -140/160, press -70/160, lift -140/160, lift -70/160, see title 后羿射的是月亮还是月饼': 'click '
      .repeat(11)
      .trim(),
    'tap moon 6, wait 3, tap moon 6, see sun hidden': 'click '.repeat(12).trim(),
    'tap archer, see atWhom shown, tap moon 11, drag -30/-280 to 160/-60, see archer aiming': `${'click '.repeat(11)}tick won 2.8`,
    'tap moon 11, wait 0.1, tap -105/160 5, wait 1.3, tap -105/160': `${'click '.repeat(12)}cross lost`,
    'tap mooncake, see forEating shown': 'click cross lost',
    'tap moon 11, drag sun to archer': 'click '.repeat(11).trim(),
  },
  LevelSorn17_292: {
    'tilt over 5, see cake nibbled': 'tick won 1.6',
    'tilt over 0.5, see fire wild, see mouse eager, wait 1, see mouse bored, see remark again, tap candle':
      'click cross lost',
    'tilt left 5, see mouse bored': '',
    // The flame lies over the candle's top.
    'tilt left, tap 105/-55': 'click cross lost',
    'drag fire 0 -150, see mouse puffing': '',
  },
  LevelSorn17_293: {
    'tilt left 0.5, drag match to matchHollow, drag pumpkin to pumpkinHollow, drag shell to shellHollow, wait 0.7, see napper settled':
      'tick won 2.2',
    'drag pumpkin to pumpkinHollow, drag shell to shellHollow, shake, drag match to matchHollow': 'tick won 2.2',
    // With two fingers, and from just beside it.
    'shake, drag match to matchHollow, drag2 shell to shellHollow, drag -98/-350 to 105/-40': 'tick won 2.2',
    'tap shell, shake, tap match': 'click cross lost click cross lost',
    'drag match to matchHollow, see remark tottering': 'cross lost',
    'shake, drag shell to shellHollow, drag shell 0 -280, drag match to matchHollow, drag pumpkin to pumpkinHollow':
      'cross lost',
  },
  LevelSorn17_294: {
    'type fruitCount 3, wait 0.5, see proposal shown': 'tick won 3',
    'type fruitCount 6, see tomatoes.0 giggling, see shopSign both': 'cross lost',
  },
  LevelSorn17_295: {
    'see rings.0 hidden, type differences 5, see rings.4 shown': 'tick won 2.8',
    'type differences 0, see owl dizzy, see remark dizzy, see rings.0 hidden': 'cross lost',
    'type differences 3, see remark eachEye': 'cross lost',
    'tap -107/12, wait 0.3, see remark odd': '',
    'drag magnifier to 100/0, wait 0.5, see magnifier at 79/-14, see remark odd': '',
    'type differences 6, see remark oneShort': 'cross lost',
  },
  LevelSorn17_296: {
    'tap lion, see lion atHome': 'click tick won 2.6',
    'tap locals.1, see locals.1.stamp shown, see locals.1 laughing': 'click cross lost',
    'tap bush, see mouse shown, see remark fan': '',
  },
  LevelSorn17_297: {
    'tilt half down, see man handsome': 'tick won 2.8',
    'tilt 0.3/-0.5/-0.82': 'tick won 2.8',
    'tilt half up, see angle 仰拍 45°, tilt down, see remark tooFar, tilt 0/-0.9/-0.4, see remark more': '',
    'tap phone, see blinking shown': 'click cross lost',
    'drag phone 0 100, see realPhone shown': 'click cross lost',
    'tilt over, see remark headstand': '',
    'tilt right, see remark sideways': '',
  },
  LevelSorn17_298: {
    'tap grandma, see price shown, wait 0.5, see grandma hugging': 'click tick won 2.8',
    'tap porcelain.1, see grandma amused': 'click cross lost',
    'tap shards, see remark worthless': 'click',
    // The floor behind the bowl, and beside the neck of the vase.
    'tap -160/-185, tap -60/-180': '',
  },
  LevelSorn17_299: {
    'tap 86/-332': '',
    'tap guru, see guru proud, see robot shown': 'click tick won 2.2',
    'tap hacker, see hackerWords truth, tap champion': 'click cross lost click cross lost',
    // His curls, in front of the champion's ear.
    'tap 70/-90': 'click tick won 2.2',
    'tap hackerWords, see hackerWords boast, tap guruWords, see guru modest': '',
    'tap 70/-290': '',
  },
  LevelSorn17_300: {
    'pinch aroundCage 300 90, see bird free': 'tick won 2.2',
    'pinch aroundCage 300 220, see remark almost, pinch aroundCage 300 120':
      'click cross lost click cross lost tick won 2.2',
    // Who spreads the bars.
    'pinch aroundCage 100 160, see remark plump': 'click cross lost click cross lost',
    'tap aroundCage, see bird scared, see remark sturdy': 'click cross lost',
    // The wall beside its dome.
    'tap 185/240': '',
    'drag bomb to cage, see confetti shown': 'cross lost',
    'drag wrench to cage, see remark screwless': 'cross lost',
  },
};
