import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_221: {
    'tap directStart, drag 0/250 230 0, drag potatoes.2 to dragon, drag potatoes.0 to dragon, drag potatoes.1 to dragon, see couple warm, see blaze shown':
      'tick won',
    'tap directStart, drag 0/250 230 0, drag potatoes.0 to dragon, drag potatoes.1 0 -60, see dragon full':
      'click cross lost',
    'tap directStart, drag 0/250 230 0, drag potatoes.0 to dragon, drag clouds.0 to couple, see more shown': '',
    'tap directStart, drag couple 100 0, see couple sneezing, see dragon ashamed': '',
    'tap directStart, drag 0/250 230 0, drag potatoes.2 to dragon, drag potatoes.0 0 60': 'click cross lost',
    'tap directStart, drag 0/250 230 0, drag dragon to potatoes.0, wait 0.2, drag dragon to potatoes.1, wait 0.2, drag dragon to potatoes.2, see couple warm':
      'tick won',
    'tap directStart, drag 0/250 230 0, tap potatoes.0, tap potatoes.1, tap potatoes.2': 'tick won',
    'tap directStart, tap couple, see couple sneezing': 'cross lost',
    'tap directStart, drag couple 230 0, tap potatoes.0, tap potatoes.1, tap potatoes.2': 'tick won',
  },
  LevelSorn5_222: {
    'tap directStart, press girl, press man, pull girl 90 0, pull man -90 0, lift girl, see girl happy': 'tick won 3',
    'tap directStart, drag girl to man, see girlWaits shown, wait 0.3, see girl at -117/-45': '',
    'tap directStart, drag girl to man, wait 0.3, drag man to girl, see girl happy': 'tick won 3',
    'tap directStart, press girl, press man, pull girl 30 0, lift girl, lift man': '',
    'tap directStart, tap man, see man shy, see manWaits shown': 'click',
    'tap directStart, tap 0/-350, see notTheTable shown, see man shocked': '',
  },
  LevelSorn5_223: {
    'tap directStart, tap leftCook+rightCook, wait 0.2, see guest yummy': 'tick tick won',
    'tap directStart, press leftCook, wait 0.06, press rightCook, wait 0.2': 'tick tick won',
    'tap directStart, tap leftCook, wait 0.5, tap rightCook, see guest yummy': 'tick tick won',
    'tap directStart, press noodles, press cake, see guest yummy': 'tick tick won',
    'tap directStart, press leftCook, wait 0.3, see rightCook hurt': 'cross lost',
    'tap directStart, tap guest': 'click cross lost',
    'tap directStart, drag guest to leftCook, see rightCook hurt': '',
  },
  LevelSorn5_224: {
    'tap directStart, drag posters 0 -180, drag phone to boy, see boy calling, wait 1, see reply shown, wait 1, see boy caught':
      'tick won 3.2',
    'tap directStart, drag posters 0 -180, tap phone, see boy calling': 'tick won 3.2',
    'tap directStart, drag posters 0 -180, drag phone to girl, see girl puzzled': 'click cross lost',
    'tap directStart, drag heart to girl, see heart tired': '',
    'tap directStart, drag words to girl, see girl puzzled, see unheard shown': '',
    'tap directStart, drag posters to girl, see alreadyThere shown, see oh shown, wait 0.5, see posters at -125/-365':
      '',
    'tap directStart, tap heart': 'click cross lost',
    'tap directStart, drag posters 0 -180, drag phone 45 0': 'click cross lost',
    'tap directStart, drag posters 0 -180, drag phone to -45/-95': 'tick won 3.2',
    'tap directStart, drag posters 0 -180, drag boy to phone, see boy calling': 'tick won 3.2',
    'tap directStart, drag boy to girl, see tooFar shown': '',
    'tap directStart, drag girl to boy, see tooFar shown, tap posters': '',
  },
  LevelSorn5_225: {
    'tap directStart, drag girl to boy, drag jet 0 110, see girl happy': 'tick won',
    'tap directStart, drag jet 0 110, see boy wet, see yourTurn shown, drag girl 150 0': 'tick won',
    'tap directStart, drag girl to boy, drag girl to boy, drag jet 0 110, see boy wet': '',
    'tap directStart, drag cloud to girl, see cloud straining, see notADrop shown, wait 2, see cloud at 172/285': '',
    'tap directStart, drag boy 60 0, see staying shown': '',
    'tap directStart, tap girl, tap boy': 'click click',
    'tap directStart, drag girl 60 0, see girl at -168/-255': '',
    'tap directStart, drag girl to fountain, drag jet 0 110, see girl happy': 'tick won',
    'tap directStart, tap jet, see boy wet, drag girl to boy': 'tick won',
    'tap directStart, drag boy to girl, drag jet 0 110, see girl happy': 'tick won',
    'tap directStart, drag girl to boy, drag jet 0 74': 'tick won',
  },
  LevelSorn5_226: {
    'tap directStart, drag coolTree 0 150, drag iceCream to spot, hold iceCream 1.6, tap copyButton, tap couple, wait 6.8, see man asleep':
      'click click click won 2 tick',
    'tap directStart, drag coolTree 0 150, hold iceCream 1.6, tap copyButton, drag iceCream to spot, see tootToot shown':
      'click click',
    'tap directStart, drag coolTree 0 150, hold iceCream 1.6, tap copyButton, drag iceCream to couple, wait 0.5, see man asleep':
      'click won 2 click tick',
    'tap directStart, drag coolTree 0 150, hold iceCream 1.6, tap copyButton, drag secondIceCream to couple':
      'click won 2 tick',
    'tap directStart, drag coolTree 0 150, drag iceCream to couple, see onlyOne shown, see holdMe shown': 'click',
    'tap directStart, drag coolTree 0 150, hold iceCream 1.6, tap copyButton, drag iceCream to spot, wait 10, see man asleep':
      'click click won 2 tick',
    'tap directStart, drag couple 0 -150, see man fedUp': '',
    'tap directStart, drag rightTree 0 60, see rightTree tickled': '',
    'tap directStart, drag coolTree 0 150, drag iceCream to spot, tap man, wait 5.1, see onlyOne shown': 'click click',
    'tap directStart, drag coolTree 0 150, drag iceCream to spot, see holdMe shown': 'click',
    'tap directStart, drag mist 0 150, see coolTree hidden': '',
    'tap directStart, drag coolTree 130 20, see rooted shown': 'click cross lost',
    'tap directStart, drag coolTree 0 150, tap iceCream, see holdMe shown': 'click',
    'tap directStart, tap couple, wait 5.1, see man fedUp': 'click cross lost',
    'tap directStart, drag coolTree 0 150, drag iceCream 60 0, see iceCream at -165/-130': 'click',
  },
  LevelSorn5_227: {
    'tap directStart, drag friend to couple, see friend seated, see light shown': 'tick won 1.8',
    'tap directStart, tap chair, see friend seated, drag friend 0 -60, see friend seated, drag friend to couple':
      'click tick won 1.8',
    'tap directStart, drag friend to chair, see friend seated, tap friend, see friend standing': '',
    'tap directStart, drag deadBulb 0 -90': '',
    'tap directStart, drag friend 0 60, see friend standing': '',
    'tap directStart, drag friend to deadBulb, see light shown': 'tick won 1.8',
  },
  LevelSorn5_228: {
    // The reader sits behind "directStart", where a press right after it would be the second half of a double tap.
    'tap directStart, wait 0.4, drag reader to freeSeat, drag man to seatBesideHer, see beauty pleased': 'tick won',
    'tap directStart, drag man to seatBesideHer, see reply refusal, wait 1.2, see man at -110/-305, drag reader to freeSeat, drag man to seatBesideHer':
      'tick won',
    'tap directStart, drag reader to seatBesideHer': 'click cross lost',
    'tap directStart, tap freeTable': 'click cross lost',
    'tap directStart, drag reader to freeSeat, drag man 0 145, see beauty reading': '',
    'tap directStart, drag reader to freeSeat, drag man to 125/50, see man at seatBesideHer': 'tick won',
  },
  LevelSorn5_229: {
    'tap directStart, tap herUmbrella 5, see woman wet, drag man to woman, see man happy':
      'click click click click click tick won 2.6',
    'tap directStart, tap herUmbrella 5, drag woman to man, wait 0.3, see man happy':
      'click click click click click tick won 2.6',
    'tap directStart, drag gust to canopy, see woman wet, drag man to woman': 'tick won 2.6',
    'tap directStart, tap gust, see woman wet, drag man to woman': 'tick won 2.6',
    'tap directStart, rub herUmbrella 12, see woman wet': '',
    'tap directStart, drag man to woman, see hasOne shown, see woman dry': 'click cross lost',
    'tap directStart, drag herUmbrella to passerBy, see careful shown': '',
    'tap directStart, tap herUmbrella 3, wait 0.8, see woman dry': 'click click click',
    'tap directStart, tap passerBy': 'click cross lost',
  },
  LevelSorn5_230: {
    'tap directStart, tap apple 5, wait 0.5, see singer munching, wait 0.7, see listener waving':
      'click click click click click tick won',
    'tap directStart, drag apple to singer, wait 0.5, see singer munching': 'tick won',
    'tap directStart, tap friend, wait 0.6, see singer flattered, wait 0.8, tap apple 5':
      'click click click click click click tick won',
    'tap directStart, tap friend, tap apple 5': 'click click click click click click',
    'tap directStart, drag listener 60 0, see polite shown': '',
    'tap directStart, tap singer': 'click cross lost',
    'tap directStart, drag headphones to listener, see louder shown, wait 2.4, see headphones at 96/-398':
      'click cross lost',
  },
  LevelSorn5_231: {
    'drag -200/60 120 0, tap lightSwitch, drag gift to boy, wait 0.4, see boy amazed': 'tick won',
    'drag -100/150 120 0, tap lightSwitch, drag gift to boy': 'tick won',
    'drag gift to boy, see sawIt shown': 'click cross lost',
    'drag -200/60 120 0, tap lightSwitch 2, drag gift to boy': 'click cross lost',
    'tap bulb, see notMe shown': 'click cross lost',
    'drag -200/60 190 0, tap trash 5, see trash open': 'click click click click click',
    'drag -200/60 120 0, tap lightSwitch, drag gift -60 0': 'click cross lost',
    'drag -200/60 120 0, tap lightSwitch, drag boy to gift, wait 0.6, see boy amazed': 'tick won',
    'drag bulb 0 -90, see notMe shown': '',
  },
  LevelSorn5_232: {
    'tap directStart, tap lightSwitch, drag -220/300 190 0, drag flower to boy, see girl charmed, wait 1.5, see girl slurping':
      'tick won 3.6',
    'tap directStart, drag -220/300 190 0, drag flower to girl, see boy giving, tap lightSwitch': 'tick won 3.6',
    'tap directStart, drag -220/300 190 0, tap lightSwitch 2, drag flower to boy': '',
    'tap directStart, tap -250/-330': 'click',
    'tap directStart, tap girl': 'click cross lost',
    'tap directStart, drag -220/300 190 0, drag flower 60 0': 'click cross lost',
    'tap directStart, tap lightSwitch, drag -220/300 190 0, drag boy to flower, wait 0.3, see girl charmed':
      'tick won 3.6',
    'tap directStart, drag lightSwitch 0 -50, see wish flowers': '',
    'tap directStart, tap 0/340, drag -220/300 190 0, tap 0/340': 'click cross lost',
  },
  LevelSorn5_233: {
    'tap directStart, drag umbrella to man, drag man to car, see girlfriend shown': 'tick won 2.2',
    'tap directStart, drag man to car, see soaked shown': '',
    'tap directStart, drag umbrella to car, see girlfriend shown, see beauty soaked': 'tick won 2.2',
    'tap directStart, drag umbrella to beauty, see rebuff shown': 'click cross lost',
    'tap directStart, drag man to umbrella, see man sheltered, wait 0.3, drag man to car': 'tick won 2.2',
    'tap directStart, tap beauty, see beauty cross, see umbrella hidden, wait 1.4, see umbrella shown, see man at -135/-255':
      'cross lost',
    'tap directStart, drag man to beauty, see rebuff shown': '',
    'tap directStart, tap man': '',
    'tap directStart, drag umbrella -60 0, see letMe shown': 'click cross lost',
    'tap directStart, drag umbrella to man, drag man 0 60, drag man to beauty, see rebuff shown': '',
    'tap directStart, drag umbrella to man, tap car, see girlfriend shown': 'tick won 2.2',
    'tap directStart, tap car, see soaked shown': 'click cross lost',
    'tap directStart, drag umbrella to man, drag car to man': 'tick won 2.2',
  },
  LevelSorn5_234: {
    'drag lizard to reporter, see reporter startled': 'tick won',
    'tap reporter, wait 0.5, see reporter at -49/-125, drag lizard to reporter': 'click cross lost tick won',
    'drag lizard to star': 'click cross lost',
    'sweep star up 80, see star greeting': '',
    'drag lizard to wall': 'click cross lost',
    'drag reporter to lizard, wait 0.3, see reporter startled': 'tick won',
    'tap lizard, see reporter startled': 'tick won',
    'drag tiger to reporter, see tiger posing, see frontPage shown': 'click cross lost',
  },
  LevelSorn5_235: {
    'drag cactus to thief, wait 1.6, see thief caught': 'won 2 tick',
    'drag2 quilt 100 0, see quilt pulledOff, drag cactus to thief': 'won 2 tick',
    'pinch quilt 60 200, see quilt pulledOff': '',
    'drag2 quilt 100 0, drag cactus 0 120': 'click cross lost',
    'tap thief': 'click cross lost',
    'drag thief to cactus, wait 1.8, see thief caught': 'won 2 tick',
    'tap cactus, wait 1.6, see thief caught': 'won 2 tick',
    'drag thief 0 90, wait 0.3, see thief at 130/-60': '',
    'drag mask to thief, see colleague singing': 'click cross lost',
    'drag mask to cactus, see colleague masked, wait 3, see mask at 160/-375': '',
    'press quilt, see quilt labelled, lift quilt': 'click cross lost',
  },
  LevelSorn5_236: {
    'tap fox 5, see fox fallen, wait 1, see pie laughing': 'click click click click click tick won 2.8',
    'rub fox 6, see fox fallen': 'tick won 2.8',
    'drag feather to fox, see fox fallen': 'tick won 2.8',
    'drag pie 0 90, see fox clinging': '',
    'tap fox 4, wait 0.8, see tickled shown': 'click click click click',
    'tap glass 5, see glass cracked': 'click click click click click',
    'tap window': 'click cross lost',
  },
  LevelSorn5_238: {
    'tap backpack 3, wait 0.6, drag whistle to hiker, see hiker whistling, wait 1.5, see monkey paying':
      'click click click tick won 3',
    'tap backpack 3, wait 0.6, tap whistle, see plea blowMe': 'click click click click',
    'rub glove on whiskers 12, see whiskers shown': '',
    'drag hiker 0 -60, see soundAsleep shown': '',
    'tap backpack, wait 2, drag backpack 0 60, see plea stuck, wait 2, tap backpack, wait 0.6, drag whistle to hiker':
      'click click click tick won 3',
    'tap monkey, see monkey cheeky': 'click cross lost',
    'drag monkey 0 200, see monkeySays backAgain, wait 0.7, see monkey at -150/-110': '',
    'tap backpack 3, wait 0.6, drag whistle 35 0, see plea blowMe': 'click click click click cross lost',
    'drag glove to -5/-30, see whiskers shown, see soundAsleep shown': '',
  },
  LevelSorn5_239: {
    'drag newHome to sign, see house fresh': 'tick won 3.2',
    'drag newHome to house, see newHome at 0/-226': 'tick won 3.2',
    'drag sign to newHome, see house fresh': 'tick won 3.2',
    'drag sign 0 60': '',
    'drag newHome 0 -70': '',
    'drag tenant to house, see refusal shown': '',
    'drag hammer to house, see house dented': 'click cross lost',
    'drag paint to house, see house smeared': 'click cross lost',
  },
  LevelSorn5_240: {
    'tap wall 5, wait 2, see man hugging': 'click click click click click won 2.7 tick',
    'tap wall 2, see wall cracked, wait 0.3, see wall cracked': 'click click',
    'rub wall 12, wait 2, see man hugging': 'won 2.7 tick',
    'drag wall 0 200, see knock shown': '',
    'drag man to girl, see tooHigh shown': '',
    'tap girl': 'click cross lost',
    'drag wall 0 -200, see wall crumbling, drag wall 0 -200, wait 2, see man hugging': 'won 2.7 tick',
    'drag ladder to wall, see wall crumbling, see tooShort shown, wait 0.5, drag ladder to wall, wait 2, see man hugging':
      'won 2.7 tick',
  },
};
