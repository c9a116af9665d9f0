import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_201: {
    'rub tv 14, see dirt hidden, see cat delighted, wait 1, see fish alarmed, see paw shown': 'tick won 3.3',
    'rub tv 8': '',
    'tap tv, see cat hissing': 'click cross lost',
    // Two fingers pan the remote control into view. While the ghost is there, rubbing is in vain.
    'drag2 0/-430 -150 0, tap remote, drag2 0/-430 150 0, see ghost shown, rub tv 11, wait 1, see dirt shown, rub tv 14':
      'click cross lost tick won 3.3',
    'drag glasses to cat, see cat inGlasses': '',
  },
  LevelSorn5_202: {
    'type pad 869908, wait 0.5, see screen unlocked': 'click click click click click click tick won 2.8',
    // The note as it seems to read. No key answers while the ghost is there.
    'type pad 806698, wait 0.5, see screen ghost, tap 0/-200, wait 1.5, see screen hidden':
      'click click click click click click cross lost',
    'type pad 86990*, wait 0.5, type pad 86, tap CE, type pad 869908':
      'click click click click click click cross lost click click click click click click click click click tick won 2.8',
    'tap bat, see bat annoyed': '',
  },
  LevelSorn5_203: {
    'pinch cookie 60 300, see cookie halved': 'tick won 2.8',
    'pinch cookie 60 200, see nobody none, see cookie cracked, wait 0.3, see cookie at cookieGrip': '',
    'press cookie, pull cookie 80 0, see cookie cracked, lift cookie, see nobody left, wait 0.3, see cookie at cookieGrip':
      '',
    'drag -80/-90 to -200/-90, see nobody right, drag 80/-90 to 200/-90, wait 1, see cookie whole': '',
    'tap cookie': 'click cross lost',
    'drag chilli to cookie, see mice.0 burning': 'click cross lost',
    'drag water to cookie, see nobody cannotSwim': 'click cross lost',
    'rub photo 11, wait 1, see ghost shown': '',
    'tap -120/25, see mice.1 left': '',
  },
  LevelSorn5_204: {
    'sweep curtain left 70, see curtain drawn, type input 11': 'tick won 3',
    'sweep curtain right 70, see curtain shut': '',
    'sweep curtain left 40, see curtain half': '',
    'sweep curtain left 70, tap 205/215': '',
    'type input 1, see dog cross': 'cross lost',
    'type input  011 ': 'tick won 3',
    'type input 11.0': 'tick won 3',
    'type input １１': 'tick won 3',
    'type input 7': 'cross lost',
    'tap curtain, see bear frowning, see curtain shut': 'click cross lost',
    'drag 0/-150 240 0, sweep ghostCurtain left 70, see ghost shown': '',
  },
  LevelSorn5_205: {
    'tap -190/-68': '',
    'sweep man left 80, wait 2.1, see man glad, see coin hidden': 'won 3.5 tick',
    'tap man, wait 0.1, see man falling, sweep 0/-60 left 80, wait 1.6, see man waiting': 'click cross lost click',
    'drag man 200 0': '',
    'tap -260/-285': 'click cross lost',
    'drag coin -100 0, see man reaching, see tooFar shown': '',
    'tap box 5, wait 0.6, see ghost shown': 'click click click click click',
  },
  LevelSorn5_206: {
    'hold money 1.6, see man relieved, wait 1.6, see remark present': 'tick won 2.5',
    'hold money 1.3, see remark flying': 'click cross lost',
    'tap windowInWall, see windowInWall shut, wait 0.6, see windowInWall open, see remark wontShut': '',
    'drag frame to money, see remark nailedOn': '',
    'drag man to money, see remark trembling': '',
    'rub frame 11, wait 0.3, see wife shown, see remark none': 'cross lost',
  },
  LevelSorn5_208: {
    'pinch cake 60 300, see cake halved': 'tick won 3.2',
    'press cake, pull cake -180 0, see cake stretched, lift cake, see cake dizzy': '',
    'pinch cake 60 200, see cake stringy, wait 1.1, see cake whole': '',
    'tap cake': 'click cross lost',
    'press lemonades.1, pull lemonades.1 to mouth, drag lemonades.0 to mouth, see woman drinking, lift lemonades.1':
      'click cross lost',
    'drag lemonades.0 to mouth, wait 0.8, drag lemonades.1 to mouth, wait 0.8, drag lemonades.2 to mouth, wait 0.8, see hiccup shown':
      '',
    'drag scraper to cake, see stuck shown, wait 2, see scraper at -182/-345': '',
    'tap scraper': 'click cross lost',
    'tap 170/-100': '',
    // Here the cake lies in front of the cat.
    'tap 90/-130': 'click cross lost',
    'drag lemonades.0 to -65/-115, see woman drinking': '',
  },
  LevelSorn5_210: {
    'drag cloud -140 0, see mushroom seen': 'tick won 3.4',
    'drag sleepyCloud to cloud, see sleepyCloud grumbling': '',
    'tap friend, see friend puzzled': 'click cross lost',
    'drag cloud -20 0, see cloud crackling, drag cloud -140 0, see cloud sorry': 'tick won 3.4',
    'drag cloud 40 0, see cloud crackling': '',
    'sweep mushroom right 80, see mushroom tickled, see friend puzzled, wait 1.1, see mushroom unseen':
      'click cross lost',
    // The light waits until the mushroom is back in its place.
    'sweep mushroom right 80, drag cloud -140 0, see mushroom tickled, wait 1, see mushroom seen':
      'click cross lost tick won 3.4',
    'tap cloud, see cloud crackling': 'click cross lost',
    'drag torch to mushroom, see noPower shown, see cloud crackling': '',
    'tap torch': 'click cross lost',
    'tap sleepyCloud, see sleepyCloud grumbling': 'click cross lost',
  },
  LevelSorn5_211: {
    'drag cloud -260 0, tap plane, see plane greeting, see legs shown': 'click tick won 2',
    'tap -35/245': 'click tick won 2',
    // The pilot's cap.
    'tap 25/310': 'click tick won 2',
    'drag cloud 0 -190, see cloud at 95/275': '',
    'tap cloud': 'click cross lost',
    'tap farmer, see farmer annoyed': 'click cross lost',
    'tap jogger, see jogger landed': 'click cross lost',
    'drag2 jogger -80 0, see farmer fallen': 'click cross lost',
    'tap jogger 2, see jogger shown': 'click cross lost click cross lost',
  },
  LevelSorn5_213: {
    'drag2 chairGrip 0 110, wait 0.4, see chairGrip at 138/-165, drag key to handcuffs, see magician free, wait 1.2, see chair taken':
      'tick won 2.4',
    // Onto her hat.
    'drag2 chairGrip 0 110, wait 0.4, drag key to -160/130': 'click cross lost',
    'drag chairGrip 0 110, see chair grumbling, see chairGrip at 138/-165': '',
    'press 140/-270, see chair grumbling, lift 140/-270': 'click cross lost',
    'rub handkerchief on hat 12, see rabbit shown': 'click cross lost',
    'tap handcuffs': 'click cross lost',
  },
  LevelSorn5_217: {
    'press penguin, press divingPlace, wait 0.2, see diver shown': 'tick tick won 2.6',
    'tap penguin, wait 1, see penguin searching': 'cross lost',
    'tap penguin, wait 0.5, tap divingPlace, see diver hidden': 'cross lost cross lost',
    'drag penguin 0 150, wait 0.3, see penguin at -115/90': 'cross lost',
    'tap divingPlace, see snorkel shown': 'cross lost',
    'tap 0/-400': 'click cross lost',
  },
};
