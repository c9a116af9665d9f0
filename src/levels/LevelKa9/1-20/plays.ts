import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelKa9_1: {
    'tilt left, see hen off': 'tick won 3',
    'tilt right, see guide dizzy': '',
    'tap guide': 'cross lost',
    'tap 8/107, see loose nail': 'cross lost',
    'tap 132/36': '',
    'drag arrow -100 0, see remark below, tilt left, wait 0.4, see remark relief': 'cross lost tick won 3',
  },
  LevelKa9_2: {
    'drag red to mouth, drag green to mouth, drag blue to mouth, see blue blown, tap green, wait 1.7, see prankster shown':
      'tick won 2.9',
    'drag green to mouth, tap green': 'cross lost',
    'drag red to mouth, drag blue to mouth, drag green to mouth, tap red': 'cross lost',
    'drag red to mouth, wait 1, drag red to mouth': 'cross lost',
    'tap red, see girl puzzled': 'cross lost',
    'drag red 200 315': 'cross lost', // at her eye
  },
  LevelKa9_3: {
    'drag hole via stars.3 stars.1 stars.0 stars.2 hairClip, see hole full, wait 0.6, see moon robbed, wait 1.8, see moon consoled, see starfish worn':
      'tick won 3',
    'drag hole via stars.3 stars.1 stars.0 stars.2, wait 0.3, see stars.2 hidden, see hairClip shown': '',
    'drag stars.1 to hole, see hole reaching': '',
    'drag hole to starfish, see starfish cross, see hole disgusted, wait 0.5, see starfish at 120/-350': '',
  },
  LevelKa9_4: {
    'tap head, see ostrich hiding, see lion puzzled': 'tick won 1.55',
    'tap -37/-20': 'tick won 1.55', // its cheek
    'tap ostrich, see ostrich tickled': 'cross lost',
    'tap 10/-110': 'cross lost', // its neck
    'tap -14/-346, tap -4/-384': '', // the sand beside its legs
    'drag ostrich to tree, see wonder feet, tap head, see ostrich at 100/-185': 'cross lost tick won 1.55',
    'drag stone to ostrich, see lion laughing': 'cross lost',
    'tap lion, see lion laughing': '',
  },
  LevelKa9_5: {
    'drag melon to bodySlot, drag grapes to tailSlot, drag head to headSlot, drag bananas to legsSlot, see girl riding':
      'tick won 2.6',
    'drag melon to bodySlot, tap melon, drag grapes to tailSlot, drag head to headSlot, drag bananas to legsSlot':
      'cross lost',
    'drag melon to legsSlot, see girl puzzled': 'cross lost',
    'drag head to bodySlot': 'cross lost',
    'drag head 46 480, see head mounted': '', // half beside the poster
    'drag bananas to bodySlot': 'cross lost',
    'drag melon -70 230, see girl amazed': '',
    'drag melon to tailSlot': 'cross lost',
    'tap donkey, see donkey found': '',
  },
  LevelKa9_6: {
    'drag hat 170 0, drag wig -170 0, see wigThief caught': 'tick won 2',
    'drag hat 0 -200, drag wig -170 0': 'tick won 2',
    'drag hat 0 -280, tap hat, see wigThief sweating': '',
    'tap hat': 'cross lost',
    'tap boxThief, see boxThief cleared': 'cross lost',
    // The hat comes down over the ring.
    'drag -60/140 to -200/200, wait 0.3, see hat at 0/206, tap 0/190': 'cross lost',
    'drag wig -170 0, wait 0.3, drag hat 10 0, wait 0.3, see hat at 0/206, drag hat 170 0': 'cross lost tick won 2',
    'drag hat 40 0, drag wig 170 0, wait 0.3, drag hat -170 0': 'cross lost tick won 2',
  },
  LevelKa9_7: {
    'tap -58/-200': '',
    'tap ball, see clown sneezing': 'tick won 2',
    'tap hats.0, tap hats.1, wait 0.5, see clown gloating': 'cross lost',
    'tap 0/-60, see clown gloating': '',
  },
  LevelKa9_8: {
    'drag cloud to sun, see puddle frozen, tap car, wait 2.1, see car dizzy, wait 1, see remark onceMore, see puddle frozen':
      'tick won 2.2',
    'tap car, wait 0.6, see car soaked, see car at -185/-215': 'cross lost',
    'drag sun to cloud, see sun smug, see puddle flowing': 'cross lost',
    'drag cloud to puddle, see remark raining': 'cross lost',
    'drag cloud 120 -120': 'cross lost', // just beside the sun
    'drag cloud 125 15, see puddle frozen': '', // over its edge
    'drag cloud to sun, tap cloud, see puddle flowing': 'cross lost',
    'drag cloud to sun, tap car, drag cloud -200 0, wait 2.1': 'tick won 2.2',
  },
  LevelKa9_9: {
    'tap fire, wait 0.4, see fire hidden, see snowman awake': 'tick won 2.6',
    'drag snow to fire, wait 0.4, see fire hidden': 'tick won 2.6',
    'tap snow, see heapSays tooHot': '',
    'tap coffee, see mumble sleepier': 'cross lost',
    'drag snowman 0 150, see snowman yawning': 'cross lost',
    'tap alarm, see mumble sleepy': '',
  },
  LevelKa9_10: {
    'drag curtain 260 0, wait 0.5, see dog asleep': 'tick won 1.55',
    'drag curtain 200 0, see dog yawning': '',
    'drag -60/305 0 -150': '',
    'drag sun 0 200, see sun cool': 'cross lost',
    'tap dog, see dog barking': 'cross lost',
    'drag cloud to sun, see dog barking, wait 1.5, see cloud at 128/72': '',
    'drag cloud to sun, tap sun': 'cross lost',
    // The sun looks in through whatever gap is left.
    'press curtain, pull curtain 200 0, see sun at 108/150, lift curtain': '',
    'tap curtain': '',
  },
  LevelKa9_11: {
    'tap and, see gap filled': 'tick won 2.6',
    'tap -91/430': '',
    'tap colours.2, see sheep cross': 'cross lost',
    'tap sheep, see asksYou shown': 'cross lost',
  },
  LevelKa9_12: {
    'drag lamb to insidePen, see lamb safe, see wolf crying': 'tick won 1.55',
    'drag wolf to insidePen, see wolf exposed, wait 2, see wolf disguised, see wolf at -120/-235': '',
    'drag wolf to insidePen, drag lamb to insidePen, wait 1.3, see ewe glad, see wolf crying': 'tick won 1.55',
    'tap lamb, see lamb scared': 'cross lost',
    'drag lamb 0 190': 'cross lost', // in front of the fence
    'drag wolf to lamb, tap lamb': 'cross lost',
  },
  LevelKa9_13: {
    'type input 17, see nine shown, wait 2.4, see remark doubt': 'click tick won 3.2',
    'type input 14, see acrobat dizzy': 'click cross lost',
    'tap acrobat, see acrobat dizzy': '',
  },
  LevelKa9_14: {
    'drag leftWeight -65 0, drag rightWeight 65 0, see lifter champion': 'tick won 2.4',
    'drag leftWeight 0 150, see leftWeight at -194/-230, see remark onBar': '',
    'tap leftWeight, tap rightWeight, see remark onBar': '',
    'drag leftWeight -26 0, see remark oneLeft, drag rightWeight 12 0': '',
    'drag leftWeight 440 0, see leftWeight at -192/-230': '',
    'drag lifter 0 150, see lifter purple': 'cross lost',
    'drag spinach to lifter, see lifter burping, wait 0.8, see leftWeight at -194/-230': '',
    'rub leftWeight 4 up, see remark heavy': '',
  },
  LevelKa9_15: {
    'drag hoop 0 -260, see boy sure, tap boy, wait 1.1, see boy cheering': 'tick won 1.55',
    'tap boy, tap boy, wait 1.5, see cat startled, wait 0.6, see ball at boy': 'cross lost',
    'drag hoop 0 -210, see boy doubtful, tap boy, wait 1.1': 'cross lost',
    'drag 200/80 0 -260, tap boy, wait 1.1': 'cross lost', // the wall beside the pole
    'tap boy, wait 1.1, drag hoop 0 -260, tap boy, wait 1.1': 'cross lost tick won 1.55',
  },
  LevelKa9_16: {
    'type input 9212, see tracing shown, wait 1.4, see priceTag sold': 'tick won 2.4',
    'type input 2126, see painter onHisHead, tap painting, type input 9212': 'cross lost tick won 2.4',
    'type input 8888, see painter hurt': 'cross lost',
  },
  LevelKa9_17: {
    'sweep curtain left 60, see dad laughing': 'tick won 2',
    'sweep curtain left 60, tap curtain': 'tick won 2',
    'sweep curtain up 60': 'cross lost',
    'tap curtain, see ghost howling': 'cross lost',
    'tap -100/-280, see dad crying': 'cross lost',
    'drag 60/-300 -150 0, see dad hiding': 'cross lost',
    'drag 60/-300 120 0, see dad cosy': 'cross lost',
  },
  LevelKa9_18: {
    'drag triangles.3 -130 130, see triangles.3 at -130/245, type input 5, wait 0.5, see trunk leftOut, wait 1.3, see remark allFive':
      'click tick won 2.8',
    'type input 3, wait 1.5, see triangles.0 at 86/-55, type input 4, wait 1.5, see triangles.1 at -78/92':
      'click cross lost click cross lost',
  },
  LevelKa9_19: {
    'drag girlsCone to freezer, see girl glad, drag boysCone to freezer, see boysCone white, see mineToo shown':
      'tick won 2.4',
    'drag 0/170 to girlsCone, see girl glad, drag 95/170 to boysCone, see boysCone lime, wait 1.2, see luckyKid outdone':
      'tick won 2.4',
    'drag -95/170 to kidsCone, see luckyKid sharing': '',
    'drag girlsCone to freezer, tap girlsCone': '',
    'pinch kidsCone 90 30, see luckyKid guarding, see licked shown, wait 0.5, drag girlsCone to freezer, drag boysCone to freezer':
      'tick won 2.4',
    'press girlsCone, press boysCone, pull girlsCone to freezer, pull boysCone to freezer, lift girlsCone, see boysCone at 168/-335':
      'tick won 2.4',
    // Both hands stray inwards at first.
    'press girlsCone, press boysCone, pull girlsCone 10 1, pull boysCone -10 1, pull girlsCone 0 420, pull boysCone 0 420, lift girlsCone':
      'tick won 2.4',
    'pinch girlsCone 40 120, see tooLittle shown': 'cross lost',
    // With a finger on a small one.
    'pinch kidsCone 240 80, see boysCone at 168/-335, see licked shown': '',
    'drag girlsCone to luckyKid': 'cross lost',
    'drag kidsCone to girl, see luckyKid guarding, see licked shown, see kidsCone at 22/-335': '',
    'drag -95/170 to girl, see girl glad': '',
    'drag kidsCone to seller, see seller tasting, see oneLick shown, see kidsCone at 22/-335': '',
  },
  LevelKa9_20: {
    'drag cat to whale, drag pig to whale, see whale awake': 'tick won 2.6',
    'drag cat to paperBoat, see remark paper': 'cross lost',
    'drag pig to paperBoat, see remark paper': 'cross lost',
    'drag whale to cat, see whale cross, see whale at -5/10': 'cross lost',
    'drag cat to whale, drag cat 0 -60, see cat at catsSeat': 'cross lost',
  },
};
