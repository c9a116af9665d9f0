import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_221: {
    'tap chest, wait 1.1, see monkey emptyHanded': 'click tick won 2.5',
    'tap -90/55, see monkey tickled': 'click cross lost',
    // Its fist can't be pulled to its chest.
    'drag -121/85 to chest, see monkey tickled': 'click cross lost',
    // The hand on its hip.
    'hold 187/-183 5, see remark idle': 'click cross lost',
    'tap boy, see boy sulking': 'click cross lost',
    'drag banana to monkey, see remark twoHands, wait 2.2, tap chest': 'click tick won 2.5',
    'drag banana to boy, see remark none': '',
    // The hand that holds the banana.
    'drag banana to monkey, wait 0.6, tap 190/-178': 'click cross lost',
    // The savannah beside it, and the sky above its shoulder.
    'tap -200/-80, tap 160/165': '',
  },
  LevelSorn17_222: {
    'drag stones.3 to belly, drag stones.0 to belly, drag stones.5 to belly, drag stones.1 to belly, drag stones.4 to belly, drag stones.2 to belly, see wolf posing':
      'tick won 2.8',
    // A stone that is taken off again no longer counts.
    'drag stones.0 to belly, drag stones.0 220 200, drag stones.1 to belly, drag stones.2 to belly, drag stones.3 to belly, drag stones.4 to belly, drag stones.5 to belly':
      'cross lost',
    // His chin.
    'drag stones.2 -20 340': 'cross lost',
    // His tail.
    'drag stones.0 to -160/-180': 'cross lost',
    'tap potion, see wolf sick': 'click cross lost',
    'drag pot to belly, see wolf hungry': 'click cross lost',
    // The sky above him, and the sheep's nose beside his ear.
    'tap -55/250': '',
    'tap 130/65': '',
  },
  LevelSorn17_223: {
    'tap worm, see worm puzzled': 'click cross lost',
    'drag worm to 100/90, wait 0.6, see bird flying, see worm hidden': 'tick won 3.3',
    'drag bird to worm, see cheer delivery': '',
    'drag worm to apple, see worm puzzled': 'cross lost',
    'drag worm to leaf': 'cross lost',
    'tap bird': 'click cross lost',
    'drag leaf to worm, see notThis shown, see worm puzzled': '',
    'drag apple to bird, see bird winking': '',
  },
  LevelSorn17_224: {
    'tilt half right, wait 0.3, see cup level': 'tick won 3',
    'tilt 0.72/-0.5/0': 'tick won 3',
    'tilt 0.83/-0.55/0 0.3, tilt 0.8/-0.49/0 0.3, tilt half left': '',
    'tilt right, wait 0.3, see advice tooFar, tilt half right, wait 0.3, see advice hidden': 'tick won 3',
    'tilt 0.55/-0.45/-0.7, wait 0.3, see advice tooFlat': '',
    'tap cup': 'click cross lost',
    'drag cup 100 60, see cup clinging': '',
    'drag 200/-200 0 -150, see remark allTogether': '',
    'tap penguin, see remark allTogether': '',
    'drag -200/250 60 60, see remark allTogether': '',
    'tilt 0.5/-0.85/0, wait 0.3, see cup swaying, tilt right, wait 0.3, see cup overshot, tilt half right, wait 2.5, tilt upright, wait 1, see cup brimful':
      'tick won 3',
  },
  LevelSorn17_225: {
    'tap soles 3, see bear awake, wait 1.3, see riser shown': 'click click click tick won 2.5',
    'tap soles 2, wait 0.8, see bear giggling, tap soles': 'click click cross lost click cross lost',
    'rub soles 6, see murmur massage': 'click cross lost',
    'tap 0/-140, see murmur lower': 'click cross lost',
    'tap 0/100, see murmur lower, see bear cosy': 'click cross lost',
    'tap alarmClock, see murmur snooze': 'click',
    // The rabbit's face, in front of the bed, and its feet beside it.
    'tap rabbit, see murmur snooze, tap -150/-400': 'click cross lost click',
  },
  LevelSorn17_226: {
    'drag middle to big, drag small to middle, see small washing': 'tick won 2.7',
    // The pair is carried by its upper dwarf, and may be dropped anywhere for free.
    'drag small to middle, drag small 100 300, drag small -170 0': 'tick won 2.7',
    'drag small to big, see remark lightest': 'cross lost',
    'drag small -25 0': 'cross lost',
    'drag basin 0 -200, see remark screwed': '',
    'drag middle to 100/100, see remark tooHigh': 'cross lost',
    // Lifted to the basin, he passes close by the big one.
    'drag middle to basin, see remark tooHigh': 'cross lost',
    'tap basin': 'click cross lost',
  },
  LevelSorn17_227: {
    'tap yellow, see yellow stretched, wait 1.4, see coach knotted': 'click tick won 2.5',
    'tap pink, see pink stretched, wait 2, see pink coiled': 'click cross lost',
    'drag yellow 260 -60, see yellow stretched': 'click tick won 2.5',
    'drag pink to yellow, see pink stretched': 'click cross lost',
  },
  LevelSorn17_228: {
    'type fishCount 0, see angler foundOut': 'tick won 2.5',
    'tap minus, tap 确定, see angler laughing, tap 清除, tap 确定': 'click cross lost tick won 2.5',
  },
  LevelSorn17_229: {
    'tap text2, wait 0.6, see signature at 46/188': 'click tick won 2.7',
    'tap 46/188, see pupil crying': 'click cross lost',
    'tap 100/430': '',
  },
  LevelSorn17_230: {
    'drag tea to slipper, wait 0.8, see prince baffled, see slipper hidden': 'tick won 3',
    'drag tea to foot': 'tick won 3',
    // Right on top of the slipper.
    'drag tea 0 -250': 'tick won 3',
    'drag tea to prince': 'cross lost',
    'drag tea 0 -60': 'cross lost',
    'drag tea to 140/-130': 'cross lost',
    'tap tea': 'click cross lost',
    'tap prince, see prince begging': 'click cross lost',
    'drag prince 0 60': 'click cross lost',
    'drag girl to tea, see girl refusing': '',
    'drag smellySock to prince, see prince inLove, see remark perfume': '',
    // It lies on the table.
    'tap smellySock': 'click cross lost',
    // The table between the sock and the tea.
    'tap -14/55': 'click cross lost',
    'drag -40/44 100 0': 'click cross lost',
    'drag 15/-250 to -190/50, see remark plea': '',
  },
  LevelSorn17_231: {
    // It has no texts, and its result opens all the same.
    'tap 0/0': 'click tick won 3',
    'drag -200/-300 150 200': 'click tick won 3',
  },
  LevelSorn17_232: {
    'drag clouds.0 to 20/-350, drag clouds.1 to 20/-260, drag clouds.2 to 20/-150, wait 0.5, see girl cheering':
      'tick won 2.8',
    // All three are brought to the kite, and sink into their places.
    'drag clouds.2 to kite, drag clouds.1 to kite, drag clouds.0 to kite': 'tick won 2.8',
    // A cloud that is taken away frees its step.
    'drag clouds.0 to kite, drag clouds.0 to 0/300, drag clouds.2 to kite, see clouds.2 at 45/-130': 'cross lost',
    // A second finger has pulled a cloud out again when the last one is placed.
    'drag clouds.0 to kite, drag clouds.1 to kite, press clouds.1, pull clouds.1 -200 0, drag clouds.2 to kite, lift clouds.1, see clouds.1 at 85/-240':
      'tick won 2.8',
    'tap kite, see girl jumping': 'click cross lost',
    'drag kite 0 -200, see climb shown': '',
    'drag girl to kite, see slippery shown, wait 2, see girl at 160/-325': '',
    'shake, see climb shown': '',
    'tap clouds.0': 'click cross lost',
  },
  LevelSorn17_233: {
    'tap answers.3, wait 0.7, see cat boasting': 'click tick won 2.3',
    'tap answers.0, see stickers.0 shrugging': 'click cross lost',
    'tap cat, see remark tallest, wait 1.7, see cat asleep': '',
    'tap stickers.0, see stickers.0 cheering': '',
    'drag stickers.1 to stickers.0, see remark byEye': '',
  },
  LevelSorn17_234: {
    'type tiles 真归璞返, wait 0.2, type tiles 时光荏苒, wait 0.2, type tiles 助人为乐, wait 0.2, type tiles 盲人摸象, wait 0.2, type tiles 前赴后继, wait 1, type tiles 随心所欲, wait 0.2, see progress 还剩1个, type tiles 千军万马, wait 0.2, see owl cheering': `${'click '.repeat(28)}tick won 2`,
    'type tiles 千军万象, wait 0.2, see owl dizzy, type tiles 千军万马, wait 0.2, see remark 谁来喂草呀？, see progress 还剩6个, wait 0.9, see herd horses':
      'click click click click cross lost click click click click',
    'tap 千, tap 千, tap 军, tap 万': 'click click click',
  },
  LevelSorn17_235: {
    'type code 众志成城, wait 1, see safe open': 'tick won 3.2',
    'drag pieces.0 to pieces.2, tap pieces.4': '',
    'type code 众志成成, see teacher smug': 'cross lost',
  },
  LevelSorn17_236: {
    'tap bt2, see circles.0 shown, see circles.1 shown, wait 1, see penguin paid': 'click tick won 2.4',
    'tap bt1, see penguin doubting': 'click cross lost',
    'tap bt3': 'click cross lost',
    'tap corkGun, see penguin doubting': '',
  },
  LevelSorn17_237: {
    // The quilt, by the corner that sticks out.
    'drag 195/-130 -120 80, wait 0.3, see phone asleep': 'won 2.3 tick',
    'tap 195/-130': 'click cross lost',
    'drag phone -200 0, see phone at -105/-16, drag 195/-130 to phone': 'cross lost won 2.3 tick',
    'drag phone to 170/-130, see noise cold, drag 215/-130 -15 0': 'cross lost won 2.3 tick',
    'drag 195/-130 -15 0': 'won 2.3 tick',
    'tap plug, see phone smug': 'click cross lost',
    'drag plug -200 0, see plug pulled': '',
  },
  LevelSorn17_238: {
    'drag toe 400 0, tap toe, wait 0.7, see whoSpoke shown': 'click tick won 2',
    'drag toe -40 0, tap toe': 'click tick won 2',
    // On the boot behind it, beside its own edge.
    'drag toe 400 0, tap 195/-300': 'click cross lost',
    // Beside the mouse, which stands before it.
    'drag toe 240 120, tap -50/-265': 'click tick won 2',
    'drag toe to mouse, tap mouse': 'click tick won 2',
    'tap toe, wait 0.5, tap toe': 'click cross lost click cross lost',
    'tap lowShoes.4, see mouse letDown': 'click cross lost',
    'drag lowShoes.4 to mouse': '',
    'drag toe to mouse, see mouse asking': '',
    'tap giraffe, see whoSpoke shown, tap mouse, see mouse letDown': 'click click',
    // A shoe behind the jumping mouse.
    'tap mouse, wait 0.2, tap 10/-115': 'click click cross lost',
  },
  LevelSorn17_239: {
    'tap thirteen, tap thirty, tap forty, tap sixty, tap seventy, wait 2, see sixty told, see supper shown':
      'click click click click click tick won 2.8',
    'tap thirteen, tap thirty, tap forty, tap seventy, tap sixty, wait 0.5, see numerals.0 hidden, see sixty shown':
      'click click click click click cross lost',
    'tap thirteen 2, see numerals.1 at 39/30': 'click click',
  },
  LevelSorn17_240: {
    'tap 50/-80, see cubSays bottle': '',
    'tap feed': 'click cross lost',
    'drag feed to -150/150, drag bucket to baby, drag bucket to fire, see fire hidden': 'tick won 2.4',
    // On the right flank of the fire, beside the rug.
    'drag feed to -150/150, drag bucket to baby, drag bucket to -70/-190': 'tick won 2.4',
    // The tears keep when the baby has his bottle back.
    'drag feed to -150/150, drag bucket to baby, drag feed to baby, see baby asleep, drag 105/60 -235 -320':
      'tick won 2.4',
    'drag bucket to baby, see bucket empty, drag bucket to fire, see taunt empty, wait 0.4, see bucket at 155/-345': '',
    'drag feed to fire, see baby crying, see taunt tooLittle': '',
    'tap bucket': 'click cross lost',
    'tap fire, see fire laughing': '',
    'drag 150/60 0 -60, see cubSays bottle, drag feed to -150/150, drag baby to fire, see cubSays hot': '',
  },
};
