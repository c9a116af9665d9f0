import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_221: {
    'tap directStart, drag 0/250 230 0, drag potatoes.2 to man, drag potatoes.0 to man, drag potatoes.1 to man, see couple fleeing':
      'tick won',
    'tap directStart, drag 0/250 230 0, drag potatoes.0 to man, drag potatoes.1 0 -60, see man full':
      'click cross lost',
    'tap directStart, drag couple 100 0, see couple cuddling, see man jealous': 'cross lost',
  },
  LevelSorn5_222: {
    'tap directStart, press girl, press man, pull girl 90 0, pull man -90 0, lift girl, see girl happy': 'tick won 1.8',
    'tap directStart, drag girl to man, see girlWaits shown, see girl at -152/-45': '',
    'tap directStart, press girl, press man, pull girl 30 0, lift girl, lift man': '',
    'tap directStart, tap man': 'click cross lost',
  },
  LevelSorn5_223: {
    'tap directStart, tap girl1+girl2, wait 0.2, see boy yummy': 'tick tick won',
    'tap directStart, press girl1, wait 0.06, press girl2, wait 0.2': 'tick tick won',
    'tap directStart, press girl1, wait 0.2, see girl2 hurt': 'cross lost',
    'tap directStart, tap boy': 'click cross lost',
  },
  LevelSorn5_224: {
    'tap directStart, drag posters 0 -110, drag phone to boy, see boy calling': 'tick won',
    'tap directStart, drag posters 0 -110, drag phone to girl': 'click cross lost',
    'tap directStart, drag kiss to girl': '',
    'tap directStart, tap kiss': 'click cross lost',
  },
  LevelSorn5_225: {
    'tap directStart, drag girl to boy, drag water 0 110, see girl happy': 'tick won',
    'tap directStart, drag water 0 110, see boy wet, drag girl 150 0': 'tick won',
    'tap directStart, drag girl to boy, drag girl to boy, drag water 0 110, see boy wet': '',
    'tap directStart, drag boy -127 0, see staying shown': '',
    'tap directStart, tap girl': 'click cross lost',
  },
  LevelSorn5_226: {
    'tap directStart, drag tree2 0 150, drag shit1 to spot, hold shit1 1.6, tap copy, tap couple, wait 6.8, see man relieved':
      'click click click won 2 tick',
    'tap directStart, drag tree2 0 150, hold shit1 1.6, tap copy, drag shit1 to spot, see boast shown': 'click click',
    'tap directStart, drag tree2 0 150, drag shit1 to spot, tap man, wait 5.1, see detour shown':
      'click click cross lost',
    'tap directStart, drag tree2 0 150, tap shit1': 'click cross lost',
    'tap directStart, tap couple, wait 5.1, see man fedUp': 'click cross lost',
  },
  LevelSorn5_227: {
    'tap directStart, drag boy to couple, see boy seated, see light shown': 'tick won 1.8',
    'tap directStart, tap chairCheckNode, see boy seated, drag boy 0 -60, see boy seated, drag boy to couple':
      'click tick won 1.8',
    'tap directStart, drag boy to chairCheckNode, see boy seated, tap boy, see boy standing': 'click cross lost',
    'tap directStart, drag deadBulb 0 -90': '',
  },
  LevelSorn5_228: {
    'tap directStart, drag girl1 to girlCheckNode, drag man to boyCheckNode, see girl2 pleased': 'tick won',
    'tap directStart, drag man to boyCheckNode, see bubble refusal, wait 1.2, see man at -110/-305, drag girl1 to girlCheckNode, drag man to boyCheckNode':
      'tick won',
    'tap directStart, drag girl1 to boyCheckNode': 'click cross lost',
    'tap directStart, tap table1': 'click cross lost',
  },
  LevelSorn5_229: {
    'tap directStart, tap umbrellaCheckNode 5, see girl2 wet, drag man to girl2, see man happy':
      'click click click click click tick won',
    'tap directStart, drag man to girl2, see hasOne shown, see girl2 dry': 'click cross lost',
    'tap directStart, tap umbrellaCheckNode 3, wait 0.3, see girl2 dry': 'click click click cross lost',
    'tap directStart, tap girl1': 'click cross lost',
  },
  LevelSorn5_230: {
    'tap directStart, tap apple 5, wait 0.5, see man dazed, wait 0.7, see girl hidden':
      'click click click click click tick won',
    'tap directStart, tap boy, wait 0.6, see man flattered, wait 0.8, tap apple 5':
      'click click click click click click tick won',
    'tap directStart, tap boy, tap apple 5': 'click click click click click click cross lost',
    'tap directStart, drag girl 60 0, see polite shown': '',
    'tap directStart, tap man': 'click cross lost',
  },
  LevelSorn5_231: {
    'drag -200/60 120 0, tap bt, drag gift to boy, wait 0.4, see boy amazed': 'tick won',
    'drag gift to boy, see sawIt shown': 'click cross lost',
    'drag -200/60 120 0, tap bt 2, drag gift to boy': 'click cross lost',
    'tap light, see notMe shown': 'click cross lost',
    'drag -200/60 190 0, tap trash 5, see trash open': 'click click click click click',
  },
  LevelSorn5_232: {
    'tap directStart, tap btCheckNode, drag -220/300 190 0, drag flower to boy, see girl charmed': 'tick won 1.8',
    'tap directStart, drag -220/300 190 0, drag flower to girl, see boy giving, tap btCheckNode': 'tick won 1.8',
    'tap directStart, drag -220/300 190 0, tap btCheckNode 2, drag flower to boy': '',
    'tap directStart, tap girl': 'click cross lost',
  },
  LevelSorn5_233: {
    'tap directStart, drag umbrella to man, drag man to car, see girl2 shown': 'tick won 1.8',
    'tap directStart, drag man to car, see soaked shown': '',
    'tap directStart, drag umbrella to car, see letMe shown': 'click cross lost',
    'tap directStart, tap girl1, see girl1 cross, wait 1.4, see man at -135/-265': 'cross lost',
    'tap directStart, drag man to girl1, see rebuff shown': '',
    'tap directStart, tap man': 'click cross lost',
  },
  LevelSorn5_234: {
    'drag lizard to man, see man startled': 'tick won',
    'tap man, wait 0.5, see man at -49/-125, drag lizard to man': 'click cross lost tick won',
    'drag lizard to girl': 'click cross lost',
    'sweep girl up 80, see girl greeting': '',
  },
  LevelSorn5_235: {
    'drag cactus to theif, wait 1.6, see theif caught': 'won 2 tick',
    'drag2 quilt 100 0, drag cactus to theif': 'won 2 tick',
    'drag2 quilt 100 0, drag cactus 0 120': 'click cross lost',
    'drag quilt 100 0, see quilt at -105/-290': '',
    'tap theif': 'click cross lost',
  },
  LevelSorn5_236: {
    'tap man 5, see man fallen': 'click click click click click tick won',
    'tap man 4, wait 0.3, see man hanging': 'click click click click cross lost',
    'tap glass 5, see glass cracked': 'click click click click click',
    'tap window': 'click cross lost',
  },
  LevelSorn5_238: {
    'tap knifeLayer 5, wait 0.6, drag knife to girl, see girl whistling': 'click click click click click tick won 1.8',
    'rub glove on face 12, see face shown': '',
    'tap knifeLayer 2': 'click click cross lost',
    'tap man, see man cheeky': 'click cross lost',
  },
  LevelSorn5_239: {
    'drag title2 to tips, see home fresh': 'tick won',
    'drag title2 to home, see title2 at 0/-226': 'tick won',
    'drag title2 0 -70': '',
    'drag hammer to home, see home dented': 'click cross lost',
    'drag paint to home, see home smeared': 'click cross lost',
  },
  LevelSorn5_240: {
    'tap wall 5, wait 2, see man hugging': 'click click click click click won 2.7 tick',
    'tap wall 2, see wall cracked, wait 0.3, see wall whole': 'click click cross lost',
    'drag man to girl, see tooHigh shown': '',
    'tap girl': 'click cross lost',
  },
};
