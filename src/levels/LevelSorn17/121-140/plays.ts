import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn17_121: {
    'drag cone to man, wait 0.5, see man lying': 'won tick',
    'drag cone to bear, see bear laughing, see cone at bear, drag cone to man, wait 2, see bear puzzled': 'won tick',
    'drag cone 0 60': '',
    'tap man, see noExcuse shown': 'click cross lost',
    'drag man 0 -150, see noExcuse shown': '',
    'tap cone': 'click cross lost',
  },
  LevelSorn17_122: {
    'tap melon, wait 0.3, see bowl full, see man glad': 'click tick won',
    'tap man': 'click cross lost',
    'tap 110/60, wait 0.5, see mirage hidden': 'click cross lost',
    'tap cactus, see cactus cross': 'click cross lost',
    'tap 水, see onPaper shown': 'click cross lost',
    'drag melon to bowl, wait 0.3, see man glad, see bowl full': 'tick won',
    'drag melon 0 90': 'tick won',
    'drag bowl to melon': 'click tick won',
  },
  LevelSorn17_123: {
    'drag astronaut -220 0, tap south, see southSign read': 'click tick won',
    'drag astronaut -120 0, tap 150/40': 'click tick won',
    'drag astronaut -70 0, tap 208/20, see inTheWay shown': 'click',
    'tap northSign, see northSign read': '',
    'tap stump, see rings shown': 'click cross lost',
    'tap astronaut': 'click cross lost',
  },
  LevelSorn17_124: {
    'drag log to man, wait 0.7, see man free': 'won tick',
    'drag stone to man, see man gargling, wait 0.6, see stone at -192/10, drag log to man': 'cross lost won tick',
    // Nothing can be moved while the stone is in the pit.
    'drag stone to man, press log, pull log -30 0, see log at 184/-12, lift log': 'cross lost',
    // Let go over the pit, it falls down to him.
    'drag log -184 10': 'won tick',
    // Put down on the ground beside the pit, it doesn't.
    'drag log 0 -60': '',
    'drag log 0 150': '',
    'tap cloud': 'click cross lost',
  },
  LevelSorn17_125: {
    'drag mushroom to mouse, wait 0.3, see mouse examining': 'won tick',
    'drag mouse to mushroom, wait 1.2, see mouse examining': 'won tick',
    'drag mouse to pig': '',
    // Silver would test poison.
    'drag spoon to mushroom, see pigSays steel, wait 0.3, see pig drooling': '',
    'drag mushroom to spoon, see pigSays eager': 'cross lost',
    'drag mushroom to pig, see pig gaping, drag mushroom to mouse, wait 2, see pig warned': 'cross lost won tick',
    'drag mushroom -60 -30': 'cross lost',
    'tap mouse': 'click cross lost',
  },
  LevelSorn17_126: {
    'rub ice 20, see princess free, see ice hidden': 'click tick won',
    'rub ice 13': 'click tick won',
    'hold ice 4.2, see princess free': 'click tick won',
    'rub ice 12, wait 1.6, see princessSays again, rub ice 12': '',
    'drag prince to ice, see prince frozen': '',
    'tap ice, see princessSays noKnocking': 'click cross lost',
  },
  LevelSorn17_127: {
    'drag hat to log, rub drill on hat 18, see fire shown': 'click tick won',
    'rub drill on log 18, see caveman coughing': '',
    'drag hat to log, rub drill on hat 10, wait 1.6, see smoke hidden, see cavemanSays nearly, rub drill on hat 10': '',
    'drag hat to log, drag hat 0 400, rub drill on hat 18': '',
    'tap drill': 'click cross lost',
  },
  LevelSorn17_128: {
    'drag fishes.2 to swimmer, see swimmer riding': 'tick won',
    'tap fishes.2, see fishes.2 shown, see fins.2 hidden, drag fishes.2 to swimmer': 'click cross lost tick won',
    'tap fishes.0, see fishes.0 shown, tap fishes.0, see fishes.0 hidden, see fins.0 shown':
      'click cross lost click cross lost',
    'drag fishes.3 to swimmer, see fishes.3 shown': '',
    'drag fishes.2 60 0, see shadow hidden': '',
    'drag rescuer to swimmer, see swimmer puzzled': '',
    'drag beachBall to swimmer, see swimmer puzzled, see whoPlays shown, wait 1, see beachBall at -45/-375': '',
  },
  LevelSorn17_129: {
    'drag bird to behindMantis, see mantis hidden': 'tick won',
    'drag bird to 120/-200': 'tick won',
    'drag bird to -10/-150, see mantis chopping': '',
    'tap mantis, see pupil flinching': 'click cross lost',
    'tap bird': 'click cross lost',
  },
  LevelSorn17_130: {
    'drag nest to splat, see bird holding': 'tick won',
    'drag nest to -105/-160': 'tick won',
    'drag nest to bird': '',
    'drag man 100 0, see man hit, wait 2.1, see bird at -105/180, drag bird to nest, see birdSays view': '',
    // The second tap comes while the droppings fall, and the nest waits for them too.
    'tap bird 2, press nest, pull nest -30 0, see nest at 150/215, lift nest, wait 0.5, see man hit':
      'click cross lost',
    'tap man': 'click cross lost',
  },
  LevelSorn17_131: {
    'drag worm to woodpecker, see woodpecker fed, tap hole, see monkey glad': 'click tick won',
    'drag woodpecker to worm, wait 0.3, see woodpecker fed, tap hole': 'click tick won',
    'tap hole 2, see woodpecker pecking, wait 0.9, see woodpecker watching': 'click cross lost',
    // Fed in the middle of a peck, it stays fed.
    'press worm, pull worm to 48/144, tap hole, lift worm, wait 0.9, see woodpecker fed, tap hole':
      'click cross lost click tick won',
    'drag hole to monkey, see gently shown': '',
    'drag worm to monkey': '',
    'tap worm': 'click cross lost',
  },
  LevelSorn17_132: {
    'drag teeth 0 -180, wait 0.3, see grandpa foundOut, see teeth at glass, type toothCount 2': 'tick won',
    'see toothCount 15, type toothCount 16, see grandpa sly': 'cross lost',
    'tap 清除, see toothCount 0': '',
    'type toothCount 2, wait 0.3, see teeth at glass': 'tick won',
    'tap teeth': '',
  },
  LevelSorn17_133: {
    'drag stone 0 190, tap frog, wait 0.3, see mosquitoes hidden': 'click won tick',
    'drag stone 0 -105, wait 0.4, see stone at -20/-385, tap frog': 'click won tick',
    'drag stone -40 0, see stone at 135/-330': '',
    'drag stone 0 190, drag frog to mosquitoes, see wakeIt shown': '',
    'tap stone, wait 0.5, tap 135/-240': 'click won tick',
    'tap mosquitoes, see man swatting': 'click cross lost',
  },
  LevelSorn17_134: {
    'sweep rooster left 110, see snake baffled': 'tick won',
    'drag rooster -40 0': 'tick won',
    'drag rooster -30 0': '',
    'pinch rooster 40 200': '',
    'drag rooster to snake, see snake hissing': '',
    'tap rooster': 'click cross lost',
  },
  LevelSorn17_135: {
    'drag resin to wolf, see wolf stuck, see resin at 63/-125': 'tick won',
    'drag wolf to resin, wait 0.3, see wolf stuck': 'tick won',
    'drag resin 0 -200': '',
    'drag bat to wolf, see wolf playing': 'click cross lost',
    'drag stone -40 0': 'click cross lost',
    'tap resin': 'click cross lost',
    'drag resin 60 0': '',
  },
  LevelSorn17_136: {
    'drag post to jaws, see dentist free': 'tick won',
    'drag rod to jaws, see remark floss': '',
    'drag waterPistol to jaws, see remark rinse': '',
    'drag post -200 0': '',
    'tap dentist': 'click cross lost',
  },
  LevelSorn17_137: {
    'drag swimmer to leapingFish, see swimmer riding': 'tick won',
    'drag leapingFish to swimmer, wait 0.3, see swimmer riding': 'tick won',
    'tap leapingFish': 'click cross lost',
    'drag swimmer to tumblingFish, see excuse fellToo': '',
    'tap swimmer 2, wait 1.9, drag swimmer to leapingFish': 'click cross lost tick won',
  },
  LevelSorn17_138: {
    'press leftPalm, press rightPalm, wait 0.1, lift leftPalm, lift rightPalm, wait 0.1, see singer moved':
      'won 1.3 tick',
    'drag leftPalm to rightPalm, wait 0.2, see singer moved': 'won 1.3 tick',
    'tap leftPalm, see singer hurt': 'cross lost',
    'drag leftPalm 0 150, wait 0.3, see leftPalm at -135/-305': 'cross lost',
    'press leftPalm, wait 0.2, press rightPalm, wait 0.2, lift leftPalm, lift rightPalm': 'cross lost',
  },
  LevelSorn17_139: {
    'drag castaway to gap, see castaway lying': 'tick won',
    'drag castaway 0 150': '',
    'drag snake to gap, see remark onlyS': 'click cross lost',
    'drag fire to palm, see remark barbecue': 'click cross lost',
    'tap castaway': 'click cross lost',
  },
  LevelSorn17_140: {
    'drag pot to head, see groom safe': 'tick won',
    'drag pot 0 150, see groom wincing': 'cross lost',
    'tap hail, see cloud laughing': 'click cross lost',
    'drag umbrella to head, see allHoles shown': '',
    'tap pot': 'click cross lost',
  },
};
