import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_201: {
    'drag middleLadder to longLadder, drag shortLadder to middleLadder, see cat happy, wait 2.6, see again shown':
      'tick won 3',
    // A pile is dragged by any of its ladders, and either pile may be brought to the other.
    'drag shortLadder to middleLadder, drag shortLadder to longLadder': 'tick won 3',
    'drag longLadder to middleLadder, drag longLadder to shortLadder': 'tick won 3',
    'drag middleLadder to shortLadder, drag longLadder to shortLadder': 'tick won 3',
    'drag middleLadder to longLadder, drag shortLadder to longLadder': 'tick won 3',
    'drag middleLadder to longLadder, see remark longer, drag longLadder 0 150': '',
    'drag shortLadder to longLadder, see remark gap': 'cross lost',
    // The air beside the leaning pile.
    'drag middleLadder to longLadder, drag shortLadder to -40/-330, see remark afloat': 'cross lost',
    'drag middleLadder to longLadder, drag longLadder 220 0, see again hidden': '',
    // Only their edges meet.
    'drag longLadder 45 0': '',
    'drag middleLadder -25 0': 'cross lost',
    'drag longLadder 0 60, see remark afloat': 'cross lost',
    'tap longLadder, see remark tooShort': 'click cross lost',
    'tap worker, see worker despairing': '',
  },
  LevelSorn17_202: {
    'shake, see bag swollen, tap bag, wait 0.7, see bag hidden': 'click tick won 2.8',
    'tap leg, tap 112/-292, wait 1, see bag crumpled': 'click cross lost',
    // The shoe that he stands on.
    'tap -120/-400': 'click cross lost',
    'tap bag, shake, wait 1.5, see bag swollen, tap leg': 'click cross lost click tick won 2.8',
    // The last jolt comes while the leg swings.
    'tilt 3/-1/0, tilt -3/-1/0, tilt 3/-1/0, tilt -3/-1/0, see bag flat, tap leg, tilt 3/-1/0': 'click tick won 2.8',
    shake: '',
    'tap -120/-180, see remark boast': '',
    'shake, tap -120/-180': 'tick won 2.8',
    'rub bag 6, wait 1.6, see bag crumpled, see remark tooWeak, tap bag, wait 1, see remark asleep':
      'click cross lost click cross lost',
    'shake, drag leg to bag, see remark boast': '',
  },
  LevelSorn17_203: {
    'drag pig 0 100, see pig shocked': '',
    'type weight 15, wait 1, see remark sum, wait 1, see pig snacking': 'tick won 2.5',
    'type weight 8, see remark tooLight': 'cross lost',
    'press frontWeight, pull frontWeight 0 150, see pig shocked, lift frontWeight, wait 1.5, see pig calm, see pig at -122/87':
      '',
  },
  LevelSorn17_204: {
    'drag muteCross to voice, see neighbour relieved, see song silent': 'tick won 2.6',
    // Only their edges meet.
    'drag muteCross 55 0': 'tick won 2.6',
    'drag muteCross 20 0': 'cross lost',
    'drag knob 0 -450, see knob at -188/-200, see louder shown': '',
    'tap knob': 'click cross lost',
    'drag robot 100 100, see robot louder': '',
    'drag muteCross to song, see robot louder': 'cross lost',
    'tap muteCross': 'click cross lost',
    'tap robot, see robot louder': 'click cross lost',
    'drag muteCross to 135/-80, see remark notMe': 'cross lost',
    'drag muteCross to song, see remark onlyWords': 'cross lost',
  },
  LevelSorn17_205: {
    'drag hen 0 150, tap 大于9, see grandpa laughing': 'click tick won 2.8',
    'tap 大于9, see remark noGuessing': 'click cross lost',
    'drag hen 0 150, tap 小于等于9, see remark countAgain': 'click cross lost',
    'drag hen 0 150, drag hen 0 -200, tap 大于9': 'click cross lost',
    'drag hen 0 110, tap 大于9': 'click tick won 2.8',
    'tap hen, see liftMe shown': 'click cross lost',
    'drag hen -150 0, see liftMe shown, drag hen 0 150, see liftMe hidden': '',
  },
  LevelSorn17_206: {
    // Beside his trousers.
    'tap 206/-380': 'click cross lost',
    'drag -25/-335 to fox, see fox waiting, see remark promise, wait 2.5, see onlyWalking shown': 'click tick won 3.5',
    'press -25/-335, pull -25/-335 to -122/-84, tap -180/200, lift -25/-335, see fox waiting':
      'click cross lost click tick won 3.5',
    'drag fox to -25/-335, see referee angry': 'cross lost',
    // At the rabbit's face.
    'drag -25/-335 to -200/45, see rabbit waiting': 'click tick won 3.5',
    'drag tortoise 100 150, see tortoise sneaking': 'click cross lost',
    'tap whistle, see remark whistled, see rabbit running, see referee blowing': '',
    'tap 142/-110, see referee pondering': '',
    'tap greenLamp, see remark go, see tortoise sneaking, see rabbit running': 'click',
    'tap -50/-335, see tortoise frozen, see innocent shown': 'click',
    'tap yellowLamp, see arm yellow, see remark getSet': 'click',
    // His shirt, beside the whistle.
    'tap 95/-290, see referee pondering': '',
    // Short of the runners, and past them.
    'drag -25/-335 to -150/-240, see fox running': 'click',
    'drag -25/-335 via -150/-200 0/0, see rabbit ready': 'click',
    'tap -85/-105': 'click cross lost',
    'tap -180/200, see referee angry': 'click cross lost',
    'tap -180/200, wait 0.1, tap fox': 'click cross lost click cross lost',
    'drag -25/-335 to -135/-120, see remark almost': 'click',
    // Beside the fox, by whichever side the lamp is held.
    'drag -25/-335 to -80/-40, wait 1': 'click tick won 3.5',
    'drag -25/-335 to -100/0': 'click tick won 3.5',
    'drag 0/-335 to -60/-90': 'click tick won 3.5',
    'drag -25/-335 to -60/-90': 'click tick won 3.5',
    'tap -55/-335, drag -25/-335 to -110/-80, wait 2, see arm lit': 'click click tick won 3.5',
  },
  LevelSorn17_207: {
    'drag carrot to whiteRabbit, tap stick, wait 0.4, drag stick to greyRabbit, see computer sown':
      'click tick won 2.6',
    'tap stick, wait 0.4, drag stick to computer, drag carrot to whiteRabbit': 'click tick won 2.6',
    'tap stick, wait 0.4, drag stick 0 -40': 'click',
    'tap stick 2': 'click',
    'drag carrot to greyRabbit, see greyRabbit pouting, see carrot shown': '',
    'drag stick to greyRabbit, see stick pocketed, see stuck shown': '',
    'drag seedBag to greyRabbit, see sprouts shown, see seedWish notThose': '',
    'tap stick, wait 0.4, drag stick to whiteRabbit, wait 0.3, see stick at 10/-135, tap stick':
      'click click cross lost',
    'tap greyRabbit': 'click cross lost',
    'tap carrot': 'click cross lost',
    'drag whiteRabbit to carrot, see carrot shown': '',
  },
  LevelSorn17_208: {
    'tap ring, see ring shown': 'click tick won 2.2',
    'see ring hidden, tap 30/16, see teacher dizzy': 'click cross lost',
    'tap -108/196': 'click tick won 2.2', // just beside the colon
    'tap -50/196': 'click cross lost',
    // The flower on the board.
    'tap 186/2, see remark onlyFlower': 'click cross lost',
    'tap pupil, see pupil crying': '',
    'tap point, see remark notThis': '',
  },
  LevelSorn17_209: {
    'type leafCount 1, see calendar tenthDay': 'tick won 2.7',
    'type leafCount 10, see frog dizzy': 'cross lost',
  },
  LevelSorn17_210: {
    'tap ring, see ring shown, wait 1.2, see shadow swimming': 'click tick won 3.5',
    'see ring hidden, tap duck, see wetFeet shown': 'click cross lost',
    'tap ball, see splash shown': 'click cross lost',
    'tap 112/-292, see cat soaked, see wetBelow shown, tap 20/-60, see rabbit splashed':
      'click cross lost click cross lost',
    // The sky and the tree.
    'tap rabbit, tap 0/200, tap -200/220': '',
    'tap -170/-300': 'click cross lost',
    'drag ring 0 220': '',
  },
  LevelSorn17_211: {
    'drag 160/120 0 -170, see wire dead, see girl soldOut': 'tick won 2.8',
    'drag -95/240 0 -120': 'tick won 2.8',
    'drag 160/120 0 -119, see street dark, wait 0.4, see street lit, see remark nearly': '',
    'tap cord': 'click cross lost',
    // The night sky beside it.
    'tap 230/200, drag 80/190 0 -130, tap -190/182, drag -190/182 0 -120': '',
    'tap girl, see remark noNeed': 'click cross lost',
  },
  LevelSorn17_212: {
    'tap code, see safe open': 'click tick won 2.6',
    'drag code to safe, see safe shut, see remark familiar': '',
    'tap safe, see remark forgotten': 'click cross lost',
    'drag note 150 100, see safe shut': '',
    'tap note': 'click cross lost',
    'tap 100/430': '',
    'tap -112/-250, see boss blank': '',
  },
  LevelSorn17_213: {
    'drag straggler to apex, see straggler proud': 'tick won 2.8',
    'drag straggler to 0/0': 'cross lost',
    'drag straggler to crows.0': 'cross lost',
    'drag straggler to 0/200': 'tick won 2.8',
    // Below the two at the front.
    'drag straggler to 0/140': 'cross lost',
    'tap straggler, see remark snooze': 'click cross lost',
    'drag crows.5 to apex, see remark caw, see crows.5 at 182/5': '',
    'tap crows.0.own, see crows.0 cawing': 'click cross lost',
    'drag shirts.0 to crows.1, see remark dressedUp, wait 2, see shirts.0 at -202/-316': '',
    'drag shirts.0 to crows.1, tap crows.1': 'click cross lost',
    'tap girl': 'click cross lost',
  },
  LevelSorn17_214: {
    'type nailCount 20, see boy proud, wait 1.4, see clippings shown': 'tick won 2.3',
    'type nailCount 25, see remark tooMany': 'cross lost',
    'type nailCount 10, see remark tooFew': 'cross lost',
    'drag clippers to hands.0, see boy sly': '',
    'tap clippers': 'click',
    'see feet.0 socked, tap feet.0, see feet.0 long': '',
  },
  LevelSorn17_215: {
    'drag crumbs to mouth, see sister chewing': 'tick won 2.8',
    'drag crumbs -90 80': 'cross lost',
    // At her feet.
    'drag crumbs to -105/-390': 'cross lost',
    'drag crumbs to -220/-380': 'cross lost',
    'drag crumbs to sparrow, see notMe shown': 'cross lost',
    'drag crumbs to brother, see whyBack shown': 'cross lost',
    'tap -105/-255, see remark proof': 'click cross lost',
    'tap 75/150, see brother shocked': 'click cross lost',
    'tap crumbs': 'click cross lost',
  },
  LevelSorn17_216: {
    'pinch pinchArea 240 100, wait 1.7, see visitor glad': 'tick won 3.5',
    'pinch pinchArea 240 150, see remark smaller, pinch pinchArea 240 150': 'tick won 3.5',
    'pinch pinchArea 240 150, see jogger inviting': '',
    // One finger rests while the other pinches.
    'press 58/-340, press 58/-100, pull 58/-100 0 -60, lift 58/-100, lift 58/-340, tap pinchArea': 'click cross lost',
    'drag pinchArea 0 -200': '',
    'pinch pinchArea 240 150, wait 2.1, drag 58/-340 to castle, see remark smaller': '',
    'pinch pinchArea 240 150, tap -190/-170': 'click cross lost',
    // His left earphone.
    'tap -110/90, see visitor stuck': 'click cross lost',
    // The grass beside his legs.
    'tap 230/-250': 'click',
    'tap cook, see cook glad': '',
    'drag 160/-200 -90 0, drag 0/-200 90 0, see remark none': '',
    'tap -190/-170, see remark tooBig': 'click cross lost',
  },
  LevelSorn17_217: {
    'rub glasses 75, see santa glad, see clumps.5 hidden': 'tick won 2.9',
    'rub glasses 50, see santa cheered, see remark brighter, see clumps.0 hidden, see clumps.5 shown': '',
    'rub sleigh 80, see remark blind': '',
    'drag -80/-115 60 0, see remark beard': '',
    'tap glasses, see santa sneezing': 'click cross lost',
    'drag wiper to glasses, see clumps.5 shown': '',
    // By its lower end, in front of the sleigh.
    'drag 45/-195 0 250, see remark brighter': '',
    'tap wiper, see santa sneezing': 'click cross lost',
    'tap 178/-100, see santa worried': '',
    'rub wiper on glasses 80, see santa glad': 'tick won 2.9',
  },
  LevelSorn17_218: {
    'drag boy to hall, see boy at -26/-24, wait 1.9, see itWorks shown, see boy cheering': 'tick won 3',
    'tap 土豆开门, wait 0.2, see food potato': 'click cross lost',
    'drag boy 0 200, tap boy': '',
    'drag rightDoor 120 0, see boy shrugging': '',
  },
  LevelSorn17_219: {
    'drag ring to washer, see washer glad, wait 1.5, see jilted shown': 'click tick won 3.4',
    'drag glove -150 0, see remark stuck': '',
    'drag washer to ring, see ringFound shown': 'tick won 3.4',
    'drag glove to washer, see ringFound shown': 'tick won 3.4',
    'tap answers.0, see remark waves, tap answers.1, see remark myRing': 'click cross lost click cross lost',
    'tap answers.2, see remark idle, tap answers.3, see nobody shown, wait 0.9, see glint shown':
      'click cross lost click cross lost',
    'press ring, see ring held, lift ring, see ring worn, see remark alike': 'click',
    'drag ring 0 -250, see ring worn': 'click',
    'drag ring to basin, see ring worn': 'click',
  },
  LevelSorn17_220: {
    'type loss 0, wait 0.5, see customer paid, wait 1.2, see note grumbling': 'tick won 2.6',
    'type loss 25, see customer smug': 'cross lost',
    'tap 清除, see loss 10, tap 确定': 'cross lost',
  },
};
