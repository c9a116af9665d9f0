import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_41: {
    'tap startButton, see photo brother8, wait 5.1, tap brothers.7, see brothers.7.glad shown, wait 1.4, see brothers.0 brother8':
      'tick won 3.5',
    'tap startButton, wait 5.1, see brothers.0.claim shown, wait 1.6, see brothers.0.claim hidden': '',
    'tap startButton, wait 4.1, see countdown 1, see windows hidden, wait 3, see countdown 0, see order hidden': '',
    'tap startButton, wait 5.1, tap brothers.0, tap brothers.7, see brothers.7.hungry shown': 'cross lost',
  },
  LevelKa9_42: {
    'tap sleeper, wait 0.7, see sleeper crowned': 'tick won 3',
    'tap sleeper, wait 0.7, tap sleeper': 'tick won 3',
    'tap athlete, see athlete spent': 'cross lost',
    'tap -100/-385': 'cross lost', // its tail, beside the chick
    'tilt right, wait 0.7, see sleeper crowned': 'tick won 3',
  },
  LevelKa9_43: {
    'tap sunBalloon, tap cloudBalloon, wait 0.6, see bear landed, wait 2, see bear balancing': 'tick won 3.4',
    'tap cloudBalloon, wait 0.6, see bear at -55/-34': '',
    'drag haystack to bear, see hen startled': '',
    'drag -230/150 to 230/150, wait 1, see bear landed': 'tick won 3.4',
    'drag 0/220 to -220/150, see sunString cut, drag 0/220 to 220/150': 'tick won 3.4',
    'tap cloudBalloon, drag bear 0 -200, tap sunBalloon, wait 1, see bear at -4/-150': 'cross lost tick won 3.4',
  },
  LevelKa9_44: {
    'tap -34/-212': 'cross lost',
    'drag -48/-144 0 260': 'cross lost', // the trunk beside the head
    'tap -50/-350': 'cross lost', // and above the tortoise's tail
    'tap -245/320': '', // the sky beside the crown
    'drag head 0 260, see tortoise amazed': 'tick won 3',
    'drag head 0 150, see head amazed, drag head 0 -60, drag head 0 60': '',
    'drag head 0 150, drag head 0 90': 'tick won 3',
    'drag -62/220 0 -200, see head pouting, wait 0.5, see tortoise fed': 'cross lost',
    'drag body 0 260, see head straining': 'cross lost',
    'drag tortoise to body, wait 0.5, see noStool shown, wait 2, see tortoise at -140/-388, drag head 0 260':
      'tick won 3',
    'tap head, see head straining': '',
  },
  LevelKa9_45: {
    'drag pigMask 0 200, see impostor exposed': 'tick won 3.2',
    'drag pigMask 0 40, see giggle shown': 'cross lost',
    'drag pigMask -140 0': 'cross lost', // still over an eye
    'drag pigMask 135 0': 'tick won 3.2',
    'drag -122/-60 0 200, see realPig pinched': 'cross lost',
    'tap 122/-280, see giggle shown': 'cross lost',
  },
  LevelKa9_46: {
    'drag gift to santa, see santa overjoyed, drag star to -122/180, see santa pleased': 'tick won 3.2',
    'drag gift to santa, drag star 0 120, see star shown': 'cross lost',
    'drag gift to santa, drag star -110 0': 'cross lost', // beside the treetop
    'tap -25/-270': '', // the floor beside its pot
    'drag gift to -150/-100, see remark noStar, see star hidden': 'cross lost',
    'tap santa, drag gift to santa, wait 2, see santa overjoyed': 'cross lost',
    'drag writtenStar to -122/220, see remark onlyAWord': '',
    'tap santa, see remark emptyHanded': 'cross lost',
    'drag gift to santa, tap star': 'cross lost',
    'shake, see remark noStar': '',
    'tap gift, see remark forOthers': 'cross lost',
  },
  LevelKa9_47: {
    'shake, see boy served': 'tick won 3.5',
    'drag -60/30 0 -200, see cook proud': 'cross lost',
    'tap 142/-350': 'cross lost', // the foot of the tub before him
    'tap boy, see boy drooling': 'cross lost',
    'tilt left, see cook proud': '',
  },
  LevelKa9_48: {
    'tap 2/-368': '',
    'pinch 95/-340 60 200, see mouse giant': 'tick won 2.4',
    'pinch 95/-340 200 60': '',
    'pinch 95/-340 200 4': '',
    'pinch soap 40 100, see mouse groaning': '',
    'pinch 0/-340 40 70': '', // the end of the soap beside it
    'press 95/-340, press 95/-180, pull 95/-180 0 60': '',
    'tap -230/100': '', // the wall beside the bear
    'drag 95/-340 -90 0, see mouse groaning': '',
    'drag -70/-335 to bear, see mouse groaning': '',
    'tap 95/-340, see mouse flat, wait 0.3, see mouse pushing': 'cross lost',
    'tap bear, see bear sneezing': 'cross lost',
  },
  LevelKa9_49: {
    'drag cord 0 -480, see boy reading': 'tick won 3.2',
    'drag 0/200 0 -250, drag 100/0 0 -170': 'tick won 3.2',
    'drag cord 0 -380, see boy worried': '',
    'tap stub, see boy sneezing': 'cross lost',
    'drag 55/-90 0 -330, drag 100/-40 0 -100': 'tick won 3.2',
    'tap -178/4, tap 38/-188, tap -105/-310': '',
  },
  LevelKa9_50: {
    'rub eraser on typo 30, see correction shown': 'tick won 2.8',
    'rub eraser on typo 14, rub eraser on typo 14': 'tick won 2.8',
    'rub typo 30, see correction shown': 'tick won 2.8',
    'rub typo 5, see remark fading': '',
    'drag typo to owl': '',
    'rub eraser on slips.0 30, see owl ruffled': 'cross lost',
    'rub slips.0 on typo 30': 'cross lost',
    'rub eraser on typo 5, see remark fading, wait 0.6, see remark fading, drag eraser to slips.0, wait 0.6, see remark never':
      'cross lost cross lost',
    'tap eraser': 'cross lost',
    'tap slips.0, see owl ruffled': 'cross lost',
  },
  LevelKa9_51: {
    'see chocolate hidden, tap knob, wait 0.6, see chocolate shown, wait 1.5, see astronaut glad': 'tick won 2.8',
    'tap knob 2, drag ball to astronaut': 'tick won 2.8',
    'drag socks to astronaut, see astronaut sick, see remark socks': 'cross lost',
  },
  LevelKa9_52: {
    'drag book -130 0, wait 0.7, see fox caught, wait 0.8, see fox bribing': 'tick won 2.4',
    'drag book 0 -130': 'tick won 2.4',
    'drag book 30 0': 'cross lost',
    'drag vase -130 0, see denial shown': 'cross lost',
    // The bookcase.
    'drag 30/-120 150 0, see woman cross': 'cross lost',
    // The woman.
    'tap -160/-240, see denial shown': 'cross lost',
    'drag manual 0 -130, see manual open, see boast shown': 'cross lost',
  },
  LevelKa9_53: {
    'drag cook 300 0, see boy served': 'tick won 2.8',
    'drag cook 230 0': 'tick won 2.8',
    'drag cook 200 0': 'cross lost', // over the last adult
    'drag cook 100 0, drag cook 100 0': 'cross lost cross lost',
    'drag boy -380 0, see adults.0 glaring': 'cross lost',
  },
  LevelKa9_54: {
    'tap front, tilt right, wait 1.3, see champion shown, see rooster crashed': 'tick won 2.2',
    'tap front, tilt -0.65/-0.25/0, wait 0.3': 'tick won 2.2',
    'tap front, drag 210/-290 0 90, see snail rolledUp': '',
    'drag -210/-290 0 90, see snail crawling, see remark sticky': '',
    'tilt left, wait 1, see snail crawling, see remark sticky': '',
    'tap front, tap tail, tilt left, wait 1': '',
    // Beside the shell.
    'tap front, tap 150/-200, tilt left': 'tick won 2.2',
    'tap front, drag front 120 0, see snail rolledUp': '',
  },
  LevelKa9_55: {
    'drag quilt to sparrow, see sparrow tuckedIn, wait 1, see snore shown': 'tick won 2.4',
    'drag quilt to grandpa, see tooBig shown': 'cross lost',
    'drag cup to sparrow, see remark thanks': 'cross lost',
    'tap song, see sparrow belting': 'cross lost',
    'hold sparrow 1, see sparrow belting': 'cross lost',
    'tap quilt, see remark notSleepy': 'cross lost',
    'drag idiom to sparrow, see remark tooLight': '',
  },
  LevelKa9_56: {
    'tap beak, see crow baffled': 'tick won 2.4',
    // The crow's wing.
    'tap 150/10': '',
    'tap answers.2, see speech gloating': 'cross lost',
    'tap speech, see speech vain': '',
    'tap question, see speech vain': '',
    'tap grandpa, see speech jealous': '',
  },
  LevelKa9_57: {
    'type tiles 发奋图强, see pig proud': 'click click click click tick won',
    'type tiles 奋发图强, see rightTiles shown': 'click click click click cross lost',
    'type tiles 努力奋斗, see pig splashed, wait 0.6, type tiles 发奋图强':
      'click click click click cross lost click click click click tick won',
    'type tiles 自强, tap resetButton, type tiles 发奋图强': 'click click click click click click tick won',
  },
  LevelKa9_58: {
    'rub dust 30, see note clean, see remark sneeze, type pad 479, see safe open': 'tick won 2.6',
    'type pad 479, tap 1, see pad.display 479': 'tick won 2.6',
    'rub dust 10, see note dusty, type pad 111, see remark giggle, see pad.display 请输入密码': 'cross lost',
  },
  LevelKa9_59: {
    'shake, wait 0.6, see saver pleased, see remark enough': 'tick won 2.8',
    'tilt over, see remark clink': '',
    'tap grip': 'cross lost',
    'rub grip 40, wait 0.6, see saver pleased': 'tick won 2.8',
    'rub grip 16, rub grip 16': 'tick won 2.8',
    'rub grip 16, see purse giggling, wait 0.6, see remark phew, rub grip 16': 'cross lost tick won 2.8',
    'drag grip 0 100': 'cross lost',
    'tap saver, see saver searched': 'cross lost',
  },
  LevelKa9_60: {
    'tap tenMillion, see banner shown, wait 1, see animals.1 squashed': 'tick won 2.4',
    // The rest of the question.
    'tap 60/430': '',
    'tap signs.2, see animals.2 outdone': 'cross lost',
  },
};
