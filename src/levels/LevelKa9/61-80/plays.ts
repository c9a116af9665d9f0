import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_61: {
    'tap heart, see heart shown, see man amused': 'tick won 2.8',
    // The side that he feels himself.
    'tap -100/-120, see man phoning, see heart hidden': 'cross lost',
    'drag pocket to heart, see heart shown': 'tick won 2.8',
    'drag pocket 25 0, see man phoning': 'cross lost',
    // The edge of the pocket.
    'tap -56/-120, see man phoning': 'cross lost',
    // His belly, just below the heart.
    'tap -15/-215, see man tickled': 'cross lost',
    // His hair, beside the speech bubble.
    'tap 76/172': 'cross lost',
  },
  LevelKa9_62: {
    'drag planets.0 to planets.2, drag planets.2 to planets.4, drag planets.3 to planets.4, see planets.4.digits 17':
      'tick won 1.8',
    'tap planets.4': 'cross lost',
    'drag planets.0 to planets.2, see planets.1 begging, see plea first': '',
    'drag planets.1 to planets.4, see planets.4 queasy, see planets.4.digits 7': 'cross lost',
    'drag planets.0 to planets.4, drag planets.2 to planets.4, drag planets.1 to planets.4, drag planets.3 to planets.4, see planets.4.digits 9, see planets.3 at -140/-300, see planets.1 shown':
      'cross lost cross lost cross lost',
  },
  LevelKa9_63: {
    'type hairCount 3, wait 0.6, see fleece at 165/-145, see sheep counted': 'click tick won 3',
    'drag fleece 0 220, see sheep blushing, see remark shown, see fleece at 28/165, type hairCount 3, wait 0.6, see fleece at 165/-145':
      'cross lost click tick won 3',
    'tap fleece, see fleece open, see remark hidden': 'cross lost',
    // Towards the keys.
    'drag fleece 0 -230, see fleece at 28/-118': 'cross lost',
    // The edge of its head.
    'tap -85/35, see sheep offended': '',
    'type hairCount 1, see sheep offended': 'click cross lost',
  },
  LevelKa9_64: {
    'tilt right, wait 1.1, see piggyBank tumbled, see piggyBank at 142/-332, see money shown': 'tick won 2.8',
    'tilt left, tilt right, wait 1.1, see piggyBank at -142/-332': 'tick won 2.8',
    'tap 140/-338, see piggyBank teasing': '',
    'tilt half left': '',
    'shake, tilt over, tilt right': 'tick won 2.8',
    'drag piggyBank -90 0, see piggyBank teasing': 'cross lost',
    'drag hammer to piggyBank, see piggyBank prepared, tilt right': 'tick won 2.8',
    // On the end of the seesaw.
    'drag hammer to 140/-300, see piggyBank teasing': '',
    'tilt right, tap piggyBank': 'cross lost tick won 2.8',
  },
  LevelKa9_65: {
    'tap princessPlate, see banner idiom, wait 1.3, see princess partying': 'tick won 2.4',
    'tap princess': 'tick won 2.4',
    'tap eighthPlate, see eighthPrince dancing': 'cross lost',
  },
  LevelKa9_66: {
    'drag upright 0 -140, see owl pleased, wait 0.6, see boast shown': 'tick won 3.2',
    'drag upright 130 0, see upright at -112/110, see quip stillThere': 'cross lost',
    'tap upright, see quip onlyTapped': 'cross lost',
    'tap -186/110, see owl ruffled': 'cross lost',
    // The bar of the plus sign.
    'drag -90/110 0 -140': 'cross lost',
    'tap 70/110, see quip nothing': 'cross lost',
  },
  LevelKa9_67: {
    'drag slice to mouth, wait 2, see slice eaten, see boy beaming': 'tick won 2.6',
    'drag halfMelon to mouth, see boy cross, drag slice to mouth': 'tick won 2.6',
    'drag game to mouth, see boy bored': '',
    'drag slice 0 100, see boy glum': '',
    'tap boy, see boy crying': 'cross lost',
  },
  LevelKa9_68: {
    'drag monkeyTag to rabbitTag, see rabbitTag at 72/-320, see monkeyTag at -172/30': 'tick won 2.6',
    'drag rabbitTag to monkeyTag': 'tick won 2.6',
    'drag monkeyTag to catTag, see cat cross': 'cross lost',
    'drag monkeyTag to rabbit, see notOnMe shown': 'cross lost',
    'drag monkey to rabbit, see monkey pointing, see monkey at 122/-193': '',
    'drag -70/20 to monkey, see stuckFast shown': '',
  },
  LevelKa9_69: {
    'drag cabbage -130 0, drag meat to mouth, see crocodile weeping': 'tick won 1.5',
    'drag cabbage to mouth, see crocodile disgusted, wait 0.5, drag meat to mouth, wait 1, see crocodile weeping':
      'tick won 1.5',
    // Into the pond, under its chin.
    'drag cabbage -130 0, drag meat to 30/-95, see crocodile hungry': '',
    'drag onion to mouth, see crocodile shaded': '',
    'rub onion 5, see bird weeping, see crocodile shaded': '',
    'drag chilli to mouth, see crocodile fiery, wait 1.2, see crocodile hungry': '',
    'drag crocodile to meat, see remark hungry': 'cross lost',
    'tap bird': '', // all of it, also before his back
  },
  LevelKa9_70: {
    'tap grip, see bear soaked': 'tick won 2.8',
    'drag glove to bear, see bear gloved': '',
    'drag glove to heroine, see noUse shown': '',
    // The dress beside the pistol.
    'tap -130/-250': 'cross lost',
    'tap bear, tap bear, wait 0.6, see bear tickled, wait 0.5, see heroine at -145/-170': 'cross lost',
    'tap bear, wait 0.2, tap grip, wait 1, see bear soaked, see heroine aiming': 'tick won 2.8',
  },
  LevelKa9_71: {
    'drag wolf 250 0, see wolf sunbathing': 'tick won 2.4',
    'drag wolf 60 0, drag wolf 60 0': 'cross lost cross lost',
    'drag sun to wolf, see wolf sneezing, see getOut shown': 'cross lost',
    'drag cloud -150 0, see wolf sneezing': 'cross lost',
  },
  LevelKa9_72: {
    'drag caterpillar 0 80, see caterpillar standing, wait 7, see caterpillar strolling': '',
    'tap caterpillar, see caterpillar tripping': '',
    'type legCount 18, see caterpillar counted': 'click tick won 2.4',
    'type legCount 9, see caterpillar tripping': 'click cross lost',
  },
  LevelKa9_73: {
    'drag real 0 130, see real wilted, wait 1.6, see bee disgusted': 'tick won 2.4',
    'drag realVase 0 -180, see real wilted': 'tick won 2.4',
    'drag otherVases.0 0 -180, see fakes.0 laughing': '',
    'tap real, see real fresh': 'cross lost',
    'drag real 0 30': 'cross lost',
    'drag fakes.2 0 160, see fakes.2 laughing': 'cross lost',
    // Between two vases.
    'tap 0/-180': '',
  },
  LevelKa9_74: {
    'tap tortoise, see tortoise atHome': 'tick won 2',
    'drag house to tortoise, see house at 145/118, see remark mine': '',
    'tap go, wait 1, tap tortoise, wait 1.1, see rabbit at -160/-45, see rabbit gloating': 'cross lost',
    'tap go, wait 2.1, tap tortoise, tap go, wait 1, see tortoise at -150/-235': 'cross lost tick won 2',
    'drag homeSign to tortoise, see tortoise atHome, see homeSign hidden': 'tick won 2',
    'drag homeSign to rabbit, wait 0.5, see homeSign at 145/238, see remark mine': '',
  },
  LevelKa9_75: {
    'drag crow to bucket, see bucket drinking, wait 1.5, see bucket hat': 'tick won 2.8',
    'drag bucket to crow': 'tick won 2.8',
    'drag bucket to -110/0': 'tick won 2.8',
    'drag cloud to crow, see crow parched, see taunt forecast': 'cross lost',
    // Held up above his beak.
    'drag 140/-200 to -130/0, see taunt onlyLooking': 'cross lost',
  },
  LevelKa9_76: {
    'drag looseStroke to gap, tilt right, wait 0.6, see panda glad': 'tick won 2.2',
    'tilt right, see remark tooFew': '',
    'drag looseStroke to gap, tilt left, see panda dizzy': '',
    'drag looseStroke to gap, drag looseStroke 0 -400, tilt right': '',
    'tap sheet, see panda inky, see remark useThat': 'cross lost',
  },
  LevelKa9_77: {
    'tilt right, wait 0.6, see grandpa glad, wait 1.8, see grandpa planning': 'tick won 3',
    'tilt left, see almost shown': '',
    'tap -110/-200, see handsOff shown': 'cross lost',
    'tap cake, see grandpa startled': 'cross lost',
    'tap 134/-80, tap -178/-188': '',
    // The table beside the cake.
    'tap 245/-300': '',
  },
  LevelKa9_78: {
    'drag mountain to monkeys.2, see monkeys.2 trapped, see monkeys.1 laughing': 'tick won 3',
    // Over two monkeys, the left one is caught.
    'drag mountain to 78/-250, see monkeys.1 trapped': 'tick won 3',
    'drag monkeys.0 to mountain, see monkeys.0 teasing': 'cross lost',
    'drag mountain 0 -200, see monkeys.0 teasing': 'cross lost',
    'tap monkeys.1, see monkeys.0 teasing': 'cross lost',
  },
  LevelKa9_79: {
    'tap bright, see moon triumphant, wait 1.2, see sun robbed': 'tick won 2.4',
    'drag moon to sun, see moon puffing': 'cross lost',
    'pinch moon 40 150, see moon puffing': 'cross lost',
    'tap 58/430, see hint close, tap 138/430': '',
  },
  LevelKa9_80: {
    'drag small to big, wait 1, see small at 0/-190, wait 0.9, see elephant screaming': 'tick won 2.5',
    'drag big to small, wait 1, see small at 0/-190': 'tick won 2.5',
    'tap middle, see elephant sneezing': 'cross lost',
    'drag small to tooMuch': 'cross lost',
    'tap small, see onlyHalf at -115/-230': 'cross lost',
  },
};
