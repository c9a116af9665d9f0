import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_335: {
    'type input 8, see farFireflies shown, wait 1.4, see formation shown': 'tick won 3',
    'type input 6': 'cross lost',
    'pinch grassView 120 300, see farFireflies shown': '',
    'drag 220/-140 -200 0, see grass mown, see confession shown': '',
    'drag sickle -20 0, see grass high': '',
  },
  LevelSorn5_331: {
    'drag 200/300 -300 0, tap plug, wait 0.7, see charging shown, wait 1.2, see charging boss': 'tick won 3',
    'tap phone': 'click cross lost',
    'drag cable -300 0, tap plug': 'tick won 3',
    'drag2 cable 0 -90, wait 0.4, see complaint shown, tap complaint, see cable slack': 'click',
    'drag 200/300 -300 0, tap socket': 'click cross lost',
    'drag powerBank to phone, see powerBank open, see myLunch shown': '',
  },
  LevelSorn5_336: {
    'drag 200/300 -220 0, tap box 5, wait 0.7, drag coat to woman, see woman warm':
      'click click click click click tick won 2.4',
    'drag 200/300 -220 0, tap box 5, wait 0.7, drag coat 0 220, drag coat to woman':
      'click click click click click click cross lost tick won 2.4',
    'drag 200/300 -220 0, tap box 5, wait 0.7, drag coat -200 450, drag -200/-420 220 0, drag coat to puppy':
      'click click click click click click cross lost click cross lost',
    'drag 200/300 -220 0, tap box 4, see useless.3 shown, wait 0.5, see useless.3 hidden, see blownShut shown':
      'click click click click cross lost',
    'drag 200/300 -220 0, drag box -100 0, wait 0.5, see box shut': 'click cross lost',
    'tap woman': 'click cross lost',
  },
  LevelSorn5_337: {
    'shake, drag scarf to penguin, see penguin warm': 'tick won 2.8',
    'shake, drag scarf -60 0': 'click cross lost',
    'tap bottle, see stuck shown': 'click cross lost',
    'rub bottle 12, see bottle stuffed': '',
    'tilt over, see bottle jammed, tilt upright, see bottle stuffed': '',
    'shake, drag scarf to 5/-165': 'tick won 2.8',
    'drag penguin to bottle, see stuck shown': '',
  },
  LevelSorn5_338: {
    'drag -200/0 0 -240, drag towel to dog, see dog dry': 'tick won 3.2',
    'drag -200/0 0 -240, drag 0/250 to 0/-110, see dog dry': 'tick won 3.2',
    'drag -200/0 0 -240, drag towel 0 -60, drag towel to dog': 'click cross lost tick won 3.2',
    'drag -200/0 0 -240, tap towel': 'click cross lost',
    // Its edge peeps in from the start.
    'drag 0/350 to dog': 'tick won 3.2',
    'tap 0/350': 'click cross lost',
    'tap 0/430': '',
    'tap dog, see dog longing': 'click cross lost',
    'rub dog 3, see dog longing, see plea shown': '',
    'shake, see dog longing': '',
    'drag sponge to dog, see dog longing, see plea sponge': '',
  },
  LevelSorn5_339: {
    'drag glass to clink, see friend happy': 'tick won 2.8',
    // Glasses may meet at any height.
    'drag glass 237 0': 'tick won 2.8',
    'drag glass 237 300': 'click cross lost',
    'drag glass -200 100, see friend hiccuping': 'click cross lost',
    'tap friend, see hiccup shown': 'click cross lost',
    'pinch friend 300 150': '',
    'drag jug to clink, see splash shown, wait 2, see hiccup shown, see jug at 160/-196': '',
    'drag 72/-81 to glass': '',
  },
};
