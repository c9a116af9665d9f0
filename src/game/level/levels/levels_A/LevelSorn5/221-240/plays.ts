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
};
