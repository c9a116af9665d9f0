import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_161: {
    'tap ring, tap lighthouse, tap swan, tap boat, tap cherry, tap snowman, see giraffe asOne':
      'click click click click click click tick won 2.8',
    'tap giraffe, see remark waiting': 'click',
    'tap cherry, tap ring, tap swan, tap snowman, tap boat, tap lighthouse, see remark looks, wait 0.5, see numerals.0 hidden':
      'click click click click click click cross lost',
    'tap cherry, tap cherry, tap ring, tap swan, tap snowman, tap boat, see numerals.5 hidden':
      'click click click click click',
    'drag giraffe to lighthouse, see giraffe asOne, wait 0.7, tap ring, tap lighthouse, tap swan, tap boat, tap cherry, tap snowman':
      'click click click click click click tick won 2.8',
    'drag giraffe to swan, see remark waiting': '',
  },
  LevelSorn17_162: {
    'press 13579, press 02468, wait 0.2, lift 13579, lift 02468, see doctor amazed, wait 2.2, see remark ticklish':
      'tick won 3.5',
    'tap 13579, see remark half, see digits.3 shown, see digits.4 hidden, wait 0.4, tap 02468': 'cross lost cross lost',
    'press 13579, wait 0.4, press 02468, lift 13579, lift 02468': 'cross lost cross lost',
    'tap 469, see remark several, see digits.9 shown, see digits.7 hidden': 'click cross lost',
  },
  LevelSorn17_163: {
    'tap gift, drag bone to dog, see house open, see dog fed': 'click tick won 2.6',
    'tap gift, drag dog to bone, wait 0.3, see dog fed': 'click tick won 2.6',
    'drag gift to dog, see remark rattling, see gift wrapped': '',
    'drag gift 0 40, see bone shown': 'click',
    'tap gift, drag bone -20 0, see bone at gift': 'click cross lost',
    'tap gift, tap 35/-400': 'click click cross lost',
    'tap santa, see dog barking': 'click cross lost',
    'tap kennel, see dog barking, tap sun, see sun laughing': '',
    'drag santa to -45/130, see remark chimney': '',
    'tap gift, drag bone 0 20': 'click cross lost',
    'drag dog to kennel, see hungry shown, drag -200/-258 to dog, see remark forKids': '',
  },
  LevelSorn17_164: {
    'drag earth via 185/-165 0/20 -185/-165 0/-350 100/-320, see year 2027年, see earth older, wait 1.2, see astronaut fed':
      'click tick won 2.8',
    'drag earth via 130/-295 185/-165 130/-35 0/20 -130/-35 -185/-165 -130/-295 0/-350': 'click tick won 2.8',
    'drag earth via -185/-165 0/20 185/-165 0/-350 -100/-320, see remark backwards': 'click cross lost',
    'drag earth via 185/-165 0/20 -185/-165 -60/-340, see month 12月, wait 0.4, see month 1月, wait 0.6, see earth at 0/-350':
      'click cross lost',
    'tap earth': 'click cross lost',
    'press earth, tap 20/-350, pull earth via 185/-165 0/20 -185/-165 0/-350 100/-320': 'click tick won 2.8',
    'tap sun, see remark centre': '',
    'tap calendar, see remark paper, see year 2027年, wait 1.3, see year 2026年': '',
  },
  LevelSorn17_165: {
    'tap spare.0, tap spare.1, tap spare.2, tap spare.3, tap spare.4, tap spare.5, see remark ten, wait 1.3, see myLesson shown':
      'tick won 2.6',
    'tap letters.1, tap spare.0, tap spare.1, tap spare.2, tap spare.3, tap spare.4, see remark english, tap spare.5':
      '',
    'tap spare.0, see spare.0 hidden, tap -226/-130, see spare.0 shown': '',
    'tap spare.0, tap letters.1, tap reset, see spare.0 shown, see letters.1 shown': 'click',
    'tap -250/-232': 'click cross lost',
    // On the heads of upright matches, close to those that lie.
    'tap -55/-38, see letters.3 hidden, tap 226/-38, see letters.5 hidden': '',
  },
  LevelSorn17_166: {
    'drag curtains.0 160 0, see flower basking, wait 1.7, see heater fan': 'tick won 3',
    'drag curtains.1 -90 0': 'tick won 3',
    'drag curtains.1 89 0, see sunsWords stay, see flower wilting': '',
    'drag curtains.0 0 -120, see sunsWords printed, drag curtains.0 0 120, see sunsWords noBlind': '',
    'tap heater, wait 1, see flower steaming, see remark heater': '',
    'tap curtains.0, see sunsWords knock': 'click cross lost',
    // In the gap, while somebody peeps out.
    'tap curtains.0, wait 0.35, tap 0/160': 'click cross lost click cross lost',
    'tap curtains.0, wait 0.35, drag 0/160 120 0': 'click cross lost tick won 3',
    'drag drawing to flower, wait 1, see remark drawing, tap lamp, see flower hoping, wait 1, see remark lamp': '',
  },
  LevelSorn17_167: {
    'drag car via -20/80 flag, see car arrived, see stone amazed, wait 1.2, see stone flying': 'tick won 2.8',
    'drag car to 190/-260': 'tick won 2.8',
    'drag car 60 200, see car waiting': 'cross lost',
    // Before the stone.
    'drag car 165 0': 'cross lost',
    'tap car, wait 0.2, tap -140/-235, wait 0.7, see car dizzy': 'click cross lost',
    'drag stone 0 200, see remark rooted': '',
    'tap stone': 'click cross lost',
    'tap 170/-270': '',
  },
  LevelSorn17_168: {
    'tilt over, wait 0.2, tap snail, wait 5, see snail rich, see coin hidden, see bat flooded': 'click tick won 2.8',
    'tap snail, wait 1.5, tilt over, wait 3': 'click tick won 2.8',
    'tap snail, wait 3, see remark wet, see batTalk asking, see snail at -168/-142': 'click cross lost',
    'tilt over 0.3, wait 0.2, tap snail': 'click cross lost',
    'tilt over, wait 1, see remark clinging, see snail at -168/-142': '',
    'drag coin to snail, see remark stuck': '',
    'drag snail to coin, see remark byMyself': '',
    'tilt left, see bat cheering': '',
  },
  LevelSorn17_169: {
    'drag puddles.0 to puddles.2, drag puddles.1 to puddles.2, tap puddles.2, wait 0.6, see cat soaked, wait 1.2, see cat clean':
      'click tick won 3',
    'drag puddles.1 to puddles.0, see puddles.0 hidden, drag puddles.2 to puddles.1, tap puddles.1': 'click tick won 3',
    'drag puddles.0 to puddles.2, tap puddles.2': 'click cross lost',
    'tap puddles.2, see elephant sulking': 'click cross lost',
    'drag puddles.0 0 100, see puddles.0 at 150/-70': '',
    'pinch puddles.2 40 180, see remark stretched': '',
    'tap catsPlace, see protest passing': '',
    'drag puddles.0 to puddles.2, drag elephantsPlace to puddles.2, drag puddles.1 to puddles.2, wait 3, drag elephantsPlace to puddles.2, see remark enough':
      '',
  },
  LevelSorn17_170: {
    'type input 8888, see sheet solved, wait 1.3, see flock shown': 'tick won 2.8',
    'type input 8889, see chick dizzy': 'cross lost',
    'type input 8': 'cross lost',
  },
  LevelSorn17_171: {
    'sweep mosquito left 90, wait 0.3, see mosquito hidden, see frog full, wait 1.4, see flyer shown': 'won 3 tick',
    'drag mosquito to frog, see mosquito at 92/62, see remark slow, see frog squinting': 'cross lost',
    'shake, see frog full, wait 1.4, see flyer shown': 'won 3 tick',
    'tap mosquito, see mosquito smug': 'click cross lost',
    'drag frog 100 100, see frog hungry': '',
  },
  LevelSorn17_172: {
    'type threeCount 7, see threes shown, wait 1.8, see magician exposed': 'tick won 3.2',
    'type threeCount 2, see remark tilt': 'cross lost',
    'type threeCount 5, see remark small': 'cross lost',
    'type threeCount 8, see remark tooMany': 'cross lost',
  },
  LevelSorn17_173: {
    'drag road 0 240, see man across': 'tick won 2.2',
    'drag road 0 195': 'tick won 2.2',
    'drag road 0 190, see remark further, wait 0.3, see road at 0/-135': 'cross lost',
    'drag road 200 0, see remark sideways': 'cross lost',
    'drag man to grandma, see man creaking': '',
    'tap road': 'click cross lost',
  },
  LevelSorn17_174: {
    'drag 0/-10 via 150/-100 168/-304, see photobomber shown': 'tick won 2',
    'drag 0/-10 via -150/-100 -168/-304, see remark mirrored': '',
    // At 111, 112, 134 and 135 degrees.
    'drag 0/-10 to 173/-261, see remark nearly': '',
    'drag 0/-10 to 170/-264': 'tick won 2',
    'drag 0/-10 to 131/-321': 'tick won 2',
    'drag 0/-10 to 131/-326': '',
    'drag 180/-160 via 110/-340 -67/-362': 'tick won 2',
    // A slip between the pig and the panda.
    'drag 150/-290 10 0': '',
  },
  LevelSorn17_175: {
    'tap flap, drag gift to flap, see mailbox full, see dogs.0 baffled, wait 1.3, see dogs.0 inLove':
      'click tick won 3',
    'drag gift to flap, see remark shut, see mailbox shut': 'cross lost',
    'drag flap 0 60, see mailbox shut': '',
    'drag gift to house, see dogs.0 barking': 'cross lost',
    'drag gift to chimney, see remark chimney': 'cross lost',
    'tap flap, tap flap, see mailbox open': 'click click cross lost',
    'tap dogs.2, see santa scared': 'click cross lost',
  },
  LevelSorn17_176: {
    'drag leftKnob to -185/215, see subtitle half, drag rightKnob to 185/215, see forecast sunny, wait 1.3, see forecast visited':
      'click click tick won 2.8',
    'drag leftAerial to -170/205, drag leftAerial to -60/290, see forecast freezing, drag rightAerial to 170/205':
      'click click click',
    'press leftAerial, pull leftAerial to -170/205, drag rightAerial to 170/205, see forecast thawing': 'click',
    'tap tv, see forecast dizzy': '',
    'tap remote, see forecast penguin, see subtitle moreSnow': '',
    'drag -54/293 to -185/215, see subtitle half, drag 54/293 to 185/215, see forecast sunny':
      'click click tick won 2.8',
    'drag -54/293 to -140/250, drag 54/293 to 210/170': 'click click tick won 2.8',
    'drag -54/293 to -100/280, see subtitle wider, drag 54/293 to 240/130, see subtitle tooWide': 'click click',
  },
  LevelSorn17_177: {
    // Each rest from rolling costs a cross.
    'rub body 24, drag body to bodyPlace, rub head 12, drag head to headPlace, wait 2.2, see penguin home':
      'cross lost cross lost tick won 3.2',
    'drag body to bodyPlace, see remark small': 'cross lost',
    'tap body': 'click cross lost',
    'rub body 60, see remark ready': 'cross lost',
  },
  LevelSorn17_178: {
    'rub smudge 8, see slash hidden, see monkey caught': 'click tick won 3',
    'rub smudge 5': 'click tick won 3',
    'rub smudge 4, wait 1.6, rub smudge 4, see slash shown': '',
    'tap smudge, see monkey nervous': 'click cross lost',
    'drag smudge 200 0, see slash shown': '',
    'tap monkey, see monkey nervous': '',
    'drag matches.0 100 -150, see matches.0 at -215/208, see remark matches': '',
    'tap matches.0': 'click cross lost',
  },
  LevelSorn17_179: {
    'see ring hidden, tap moon, see ring shown, see astronaut puzzled': 'click tick won 2.8',
    'tap astronaut, see remark light': 'click cross lost',
    // The star beside the moon.
    'tap -100/280': 'click cross lost',
    'drag moon 30 0': '',
    'drag rocket 0 90, see remark parked': '',
  },
  LevelSorn17_180: {
    'tap head, drag leaves to mouth, drag twigs to mouth, drag cones to mouth, see bear glad': 'click tick won 3',
    'tap head, drag dinosaur via -20/-240 -20/-80 230/-160': 'click tick won 3',
    'tap head, drag leaves to mouth, drag twigs to mouth, see cones shown': 'click',
    // Its speech bubble eats nothing.
    'tap head, drag leaves to -150/-300, see leaves shown': 'click',
    'drag leaves to head, see leaves shown, see dream shown': '',
    'tap head, wait 0.5, tap head, see mouth hungry': 'click',
    'drag head -30 0, see dinosaur awake': 'click',
    'drag leaves to -120/-325, see remark moved, drag twigs -130 0, see remark blownBack, see dream shown, wait 0.5, see twigs at -110/-68':
      '',
    'tap leaves': 'click cross lost',
  },
};
