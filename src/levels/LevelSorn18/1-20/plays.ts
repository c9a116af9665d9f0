import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn18_1: {
    'drag blackeyes 230 0, see man fresh, see blackeyes hidden': 'tick won',
    'rub blackeyes 5, see man fresh': 'click tick won',
    'drag blackeyes 60 0, see man tickled, wait 0.3, see blackeyes at 0/0, drag blackeyes 200 0': 'tick won',
    'tap phone, see wish 都怪昨晚五个人开黑，通宵了, tap watermelon, see man chewing':
      'click cross lost click cross lost',
    'tap blackeyes': 'click cross lost',
  },
  LevelSorn18_2: {
    'type entry 人工客服哦, tap send, see reply 您好，工号9587为您服务, see replier agent': 'tick won',
    'type entry 人工客服, tap send, see reply 该指令不存在, wait 2.1, see frame3 hidden': 'cross lost',
    'type entry 人工, tap send, type entry 人工客服哦, wait 1.1, tap send': 'cross lost tick won',
    'tap send': '',
  },
  LevelSorn18_3: {
    'tap bag, see bag open, see circle shown': 'click tick won',
    'drag bag -60 -150, see bag open': 'click tick won',
    'tap tortoise, see tortoise hiding': 'click cross lost',
    'tap crocodile, see crocodile amused': 'click cross lost',
    'tap hippo, tap seal': 'click cross lost click cross lost',
  },
  LevelSorn18_9: {
    'drag quilt 0 -120, see quilt at 0/-50, see husband asleep': 'tick won',
    'drag quilt 0 -30, see quilt at 0/-6': 'cross lost',
    'drag quilt 0 90': 'cross lost',
    'drag quilt 0 -120, drag quilt 0 90, see quilt at 0/-50': 'tick won',
    'tap 0/-160, see husband sneezing': 'click cross lost',
  },
  LevelSorn18_10: {
    'drag ball to basket, see body cheering, see ball glad, see score shown': 'tick won',
    'drag ball 0 260, see ball at 138/-166': 'cross lost',
    'drag ball -40 0': 'cross lost',
    'drag ball to basket, drag ball 0 -200, see ball at basket': 'tick won',
    'tap body, see ball shocked': 'click cross lost',
    'tap ball': 'click cross lost',
  },
  LevelSorn18_13: {
    'no unsteady hand': 'the water pistol has to be aimed',
    'drag cloud 320 0, see man wet, press -75/-193, pull -75/-193 0 32, lift -75/-193, wait 1, see man soaked':
      'click tick won',
    'drag cloud 320 0, drag hand to 170/-110, wait 1, see man soaked': 'click tick won',
    'drag hand to 170/-110, wait 1, see man smug': 'click',
    'drag cloud 95 0, see sharp blooming': '',
    'press hand, pull hand 0 50, lift hand, wait 1, see man smug': 'click',
    'drag cloud 320 0, drag cloud -320 0, see man smug': '',
    'tap boy, wait 1, see tooLow shown, see man smug': 'click',
    'press hand, pull hand 0 100, lift hand, wait 1.6, see tooHigh shown': 'click',
    'tap umbrella': 'click cross lost',
  },
  LevelSorn18_14: {
    'type input 0, see rooster crowing': 'tick won',
    'tap 确定, see rooster straining': 'cross lost',
  },
  LevelSorn18_15: {
    'tap tin, wait 0.3, see tin open, see mum shown': 'click tick won',
    'drag tin 60 -150, wait 0.3, see tin open': 'click tick won',
    'tap door, see kitten crying': 'click cross lost',
    'tap kitten, tap cabinet, tap wool': 'click cross lost click cross lost click cross lost',
  },
  LevelSorn18_17: {
    'drag title to bottle.below, see bottle glad': 'tick won',
    'tap bottle, see bottle falling, wait 0.7, see bottle worried': 'click cross lost',
    'drag title 0 -250': 'cross lost',
    'tap cat, see catSays excuse': '',
    'press bottle, see catSays advice': '',
    'drag title to 0/-380, see catSays tooLow': 'cross lost',
    'tap title': '',
    'drag 200/230 to 0/-150, see catSays tooSoft': '',
  },
  LevelSorn18_20: {
    'tap saturday, see boy glad': 'click tick won',
    'drag -110/175 to -110/-300': 'click tick won',
    'tap 100/-60, see boy crying': 'click cross lost',
    'tap -200/-380': 'click cross lost',
  },
};
