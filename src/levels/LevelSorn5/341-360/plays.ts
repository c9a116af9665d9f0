import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_344: {
    'shake, wait 1.3, drag lid to fire, see fire out, wait 1.5, see bear shown': 'tick won 2.8',
    'shake, wait 1.3, drag fire to lid, see fire burning': '',
    'rub lid 12, wait 1.3, see lid at -150/180': '',
    'shake, wait 1.3, drag lid 0 150, see camper scared': 'click cross lost',
    'drag lid to fire, see lid at -150/180': '',
    'pinch tent 100 300, see tent open': '',
    'tap fire': 'click cross lost',
    'shake, wait 1.3, drag lid 40 0': 'click cross lost',
    'shake, wait 1.3, drag lid 90 0': 'tick won 2.8',
    'tap lid 6, see lid at -150/180, see dangling shown': '',
    'drag tent 80 0, see tent shut': '',
    'drag fire 0 60, see camper scared': '',
  },
  LevelSorn5_358: {
    'sweep champion left 80, wait 2.3, see errand shown': 'tick won 3',
    'sweep champion right 80, see champion scared': '',
    'tap champion, wait 1.1, see swimmer shown, wait 0.4, see champion ready': 'click cross lost',
    'tap champion, wait 0.1, sweep -170/-100 left 80, wait 1.5, sweep champion left 80': 'click cross lost tick won 3',
    'tap friend': 'click cross lost',
    'tap 200/-250': 'click cross lost',
    'sweep -60/-200 left 80, see champion ready': '',
  },
};
