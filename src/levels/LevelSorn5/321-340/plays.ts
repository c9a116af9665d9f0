import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_335: {
    'type input 8, see farFireflies shown': 'tick won 2.4',
    'type input 6': 'cross lost',
    'pinch grassView 120 300, see farFireflies shown': '',
    'press 250/-140, pull 250/-140 to grass, lift 250/-140, see grass mown': '',
    'drag 220/-140 -400 0, see grass mown, see confession shown': '',
    'press 250/-140, pull 250/-140 0 60, lift 250/-140, see grass high': '',
  },
  LevelSorn5_331: {
    'drag 200/300 -300 0, tap plug, wait 0.7, see charging shown': 'tick won 2',
    'tap phone': 'click cross lost',
    'drag2 cable 0 -90, wait 0.4, see complaint shown, tap complaint, see cable slack': 'click',
    'drag 200/300 -300 0, tap socket': 'click cross lost',
    'drag cable -120 0, wait 0.5, tap plug': 'tick won 2',
  },
  LevelSorn5_336: {
    'drag 200/300 -220 0, tap box 3, drag coat to woman, see woman warm': 'click click click tick won 2',
    'drag 200/300 -220 0, tap box 3, wait 0.7, tap coat 2, drag coat to woman': 'click click click tick won 2',
    'drag 200/300 -220 0, drag box -100 0, see box open, wait 0.7, drag coat to woman': 'tick won 2',
    'drag 200/300 -220 0, tap box 3, wait 0.7, drag woman to coat': 'click click click tick won 2',
    'drag 200/300 -220 0, tap box, see box peeling': 'click',
    'tap woman': 'click cross lost',
    'drag 200/300 -220 0, drag box to woman, see woman warm': 'tick won 2',
  },
  LevelSorn5_337: {
    'shake, drag scarf to penguin, see penguin warm': 'tick won',
    'shake, drag scarf 150 0': 'click cross lost',
    'tap bottle, see stuck shown': 'click cross lost',
    'tilt over 0.5, see stuck shown, wait 2, see bottle stuffed': '',
    'tilt over, wait 2, drag scarf to penguin': 'tick won',
    'rub bottle 6, wait 1, drag scarf to penguin': 'tick won',
    'rub bottle 3, see bottle stuffed': '',
    'shake, drag scarf -60 0': 'click cross lost',
    'shake, drag scarf to 5/-165': 'tick won',
    'shake, wait 1, drag penguin to scarf, see penguin warm': 'tick won',
    'drag penguin to bottle, see stuck shown': '',
  },
  LevelSorn5_338: {
    'drag -200/0 0 -240, drag towel to dog, see dog dry': 'tick won 2.2',
    'drag -200/0 0 -240, drag 0/250 to 0/-110, see dog dry': 'tick won 2.2',
    'rub dog 3, see dog longing, see plea shown': '',
    'shake, see dog longing': '',
    'drag -200/0 0 -240, drag towel 0 -60, drag towel to dog': 'tick won 2.2',
    'tap 0/358, wait 0.2, tap towel': 'tick won 2.2',
    'drag dog 0 200, see dog longing': '',
    'tap dog': 'click cross lost',
  },
  LevelSorn5_339: {
    'drag glass to clink, see friend happy': 'tick won',
    // Glasses may meet at any height.
    'drag glass 237 0': 'tick won',
    'drag glass -200 100, see friend hiccuping': 'click cross lost',
    'tap friend, see hiccup shown': 'click cross lost',
    'pinch friend 300 150': '',
  },
};
