import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_201: {
    'drag middleLadder to longLadder, drag shortLadder to middleLadder, see cat happy': 'tick won',
    // A pile is dragged by any of its ladders, and either pile may be brought to the other.
    'drag shortLadder to middleLadder, drag shortLadder to longLadder': 'tick won',
    'drag longLadder to middleLadder, drag longLadder to shortLadder': 'tick won',
    'drag middleLadder to shortLadder, drag longLadder to shortLadder': 'tick won',
    'drag middleLadder to longLadder, drag shortLadder to longLadder': 'tick won',
    'drag middleLadder to longLadder, drag longLadder 0 150': '',
    'drag shortLadder -250 0, see noFit shown': 'cross lost',
    // They stand close together, and a nudge joins none.
    'drag longLadder 15 0': 'cross lost',
    'tap longLadder, see cat crying': 'click cross lost',
  },
  LevelSorn17_202: {
    'shake, see bag swollen, tap bag, wait 0.7, see bag hidden': 'click tick won',
    'tap leg, tap 112/-292, wait 1, see bag crumpled': 'click cross lost',
    'tap bag, shake, wait 1.5, see bag swollen, tap leg': 'click cross lost click tick won',
    // The last jolt comes while the leg swings.
    'tilt 3/-1/0, tilt -3/-1/0, tilt 3/-1/0, tilt -3/-1/0, see bag flat, tap leg, tilt 3/-1/0': 'click tick won',
    shake: '',
  },
  LevelSorn17_203: {
    'type weight 15, wait 1, see sum shown': 'tick won 2.5',
    'type weight 8, see tooLight shown': 'cross lost',
    'drag frontWeight 0 150, see frontWeight at 153/62': '',
  },
  LevelSorn17_204: {
    'drag muteCross to voice, see neighbour relieved, see song hidden': 'tick won',
    'drag muteCross to loudspeaker': 'tick won',
    'drag knob 0 -450, see knob at -188/-200, see louder shown': '',
    'drag muteCross to neighbour': 'cross lost',
    'tap muteCross': 'click cross lost',
    'tap robot, see robot louder': 'click cross lost',
  },
  LevelSorn17_205: {
    'drag hen 0 150, tap 大于9, see grandpa laughing': 'click tick won',
    'tap 大于9, see noGuessing shown': 'click cross lost',
    'drag hen 0 150, tap 小于等于9, see countAgain shown': 'click cross lost',
    'drag hen 0 150, drag hen 0 -200, tap 大于9': 'click cross lost',
    'tap hen': 'click cross lost',
  },
  LevelSorn17_206: {
    'drag -12/-386 to -122/-84, see fox waiting, see remark promise': 'click tick won',
    'press -12/-386, pull -12/-386 to -122/-84, tap -180/200, lift -12/-386, see fox waiting':
      'click cross lost click tick won',
    'drag fox to light, wait 0.4, see fox waiting, see arm lit': 'tick won',
    'tap redLamp, wait 0.4, see fox waiting, see arm lit': 'click tick won',
    'tap greenLamp, see remark go, see tortoise sneaking, see rabbit running': 'click',
    'drag -12/-386 to -30/-360, see tortoise frozen, see innocent shown': 'click',
    // Short of the runners, and past them.
    'drag -12/-386 to -150/-240, see fox running': 'click',
    'drag -12/-386 via -150/-200 0/0, see rabbit ready': 'click',
    'tap -85/-105, see referee angry': 'click cross lost',
  },
  LevelSorn17_207: {
    'drag carrot to whiteRabbit, tap stick, wait 0.4, drag stick to greyRabbit, see computer sown': 'click tick won',
    'tap stick, wait 0.4, drag stick to computer, drag carrot to whiteRabbit': 'click tick won',
    'drag carrot to greyRabbit, see greyRabbit pouting, see carrot shown': '',
    'drag stick 0 30, see stick pocketed, see stuck shown': '',
    'drag 10/40 0 120, wait 0.3, see stick at 10/-135': '',
    'tap stick, wait 0.4, drag stick to whiteRabbit, see stick at 10/-135, tap stick': 'click click cross lost',
    'tap greyRabbit': 'click cross lost',
    'drag stick to greyRabbit, see computer sown, drag carrot to whiteRabbit': 'tick won',
  },
  LevelSorn17_208: {
    'tap ring, see ring shown': 'click tick won',
    'see ring hidden, tap 30/16, see teacher dizzy': 'click cross lost',
    'tap -50/196': 'click cross lost',
  },
  LevelSorn17_209: {
    'type leafCount 1, see calendar tenthDay': 'tick won',
    'type leafCount 10, see frog dizzy': 'cross lost',
  },
  LevelSorn17_210: {
    'tap ring, see ring shown': 'click tick won',
    'see ring hidden, tap duck, see wetFeet shown': 'click cross lost',
    'tap ball, see splash shown': 'click cross lost',
    'tap cat, see wetBelow shown': 'click cross lost',
    'tap -170/-300': 'click cross lost',
  },
  LevelSorn17_211: {
    'drag 160/120 0 -170, see wire dead, see girl soldOut': 'tick won',
    'drag -95/240 0 -60': 'tick won',
    'drag 160/120 0 -59': '',
    'tap cord': 'click cross lost',
    'tap girl, see noNeed shown': 'click cross lost',
  },
  LevelSorn17_212: {
    'tap code, see safe open': 'click tick won',
    'drag code to safe, see safe open': 'tick won',
    'drag code 0 -100': '',
    'tap safe, see forgotten shown': 'click cross lost',
    'drag note 150 100, see safe shut': '',
    'tap note, see forgotten shown': 'click cross lost',
    'tap 100/430': '',
  },
  LevelSorn17_213: {
    'drag straggler to apex, see straggler proud': 'tick won',
    'drag straggler to 0/0': 'cross lost',
    'drag crows.5 to apex, see caw shown, see crows.5 at 182/5': '',
    'tap crows.0, see crows.0 cawing': 'click cross lost',
    'drag shirts.0 to crows.1, see dressedUp shown, wait 2, see shirts.0 at -202/-316': '',
    'tap girl': 'click cross lost',
  },
  LevelSorn17_214: {
    'type nailCount 20, see boy proud': 'tick won',
    'type nailCount 25, see tooMany shown': 'cross lost',
    'type nailCount 10, see tooFew shown': 'cross lost',
  },
  LevelSorn17_215: {
    'drag crumbs to mouth, see sister chewing': 'tick won',
    'drag crumbs to sparrow, see notMe shown': 'cross lost',
    'tap -105/-255, see proof shown': 'click cross lost',
    'tap 75/150, see brother shocked': 'click cross lost',
    'tap 170/-390': 'click cross lost',
    'tap crumbs': 'click cross lost',
  },
  LevelSorn17_216: {
    'pinch pinchArea 240 40, wait 0.7, see visitor glad': 'tick won 1.6',
    'pinch pinchArea 240 110, see smaller shown, pinch pinchArea 240 110': 'tick won 1.6',
    'pinch pinchArea 240 110, see jogger inviting': '',
    'drag pinchArea 0 -200': '',
    'pinch pinchArea 240 110, drag pinchArea to -130/-170, see tooBig shown': '',
    'tap castle, see tooBig shown': 'click cross lost',
  },
  LevelSorn17_217: {
    'rub glasses 35, see santa glad, see clumps.5 hidden': 'tick won',
    'rub glasses 20, see santa hoping, see clumps.0 hidden, see clumps.5 shown': '',
    'rub sleigh 80, see blind shown': '',
    'rub opening 6, see santa tickled, see beard shown, rub glasses 35': 'tick won',
    'tap glasses, see santa sneezing': 'click cross lost',
  },
  LevelSorn17_218: {
    'drag boy to hall, see boy at -26/-24': 'tick won',
    'tap 土豆开门, wait 0.2, see food potato': 'click cross lost',
    'drag boy 0 200, tap boy': '',
  },
  LevelSorn17_219: {
    'drag ring to washer, see washer glad': 'click tick won',
    'tap answers.0, see remark waves, tap answers.1, see remark myRing': 'click cross lost click cross lost',
    'tap answers.2, see remark idle, tap answers.3, see remark hard, see glint shown':
      'click cross lost click cross lost',
    'press ring, see ring held, lift ring, see ring worn, see shiny shown': 'click',
    'drag ring 0 -250, see ring worn': 'click',
  },
  LevelSorn17_220: {
    'type loss 0, wait 0.5, see receipt shown': 'tick won',
    'type loss 25, see customer smug': 'cross lost',
    'tap 清除, see loss 10, tap 确定': 'cross lost',
  },
};
