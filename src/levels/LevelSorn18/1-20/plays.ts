import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn18_1: {
    'drag blackeyes 230 0, see man fresh': 'tick won 2.8',
    'drag blackeyes 60 0, see man tickled, wait 0.3, see blackeyes at -25/0': 'cross lost',
    // Beside his head, and on the sign.
    'drag blackeyes to 200/100': 'tick won 2.8',
    'drag blackeyes to 0/-240': 'tick won 2.8',
    'tap phone, see wish 都怪昨晚五个人开黑，通宵了, tap watermelon, see man chewing':
      'click cross lost click cross lost',
    'tap blackeyes': 'click cross lost',
  },
  LevelSorn18_2: {
    'type entry 人工客服哦, tap send, see reply 您好，工号9587为您服务, see replier agent, wait 1.2, see clerk shown':
      'tick won 2.8',
    'type entry 人工客服, tap send, see reply 该指令不存在, wait 1.1, see frame3 hidden': 'cross lost',
    'type entry 人工, tap send, type entry 人工客服哦, wait 1.1, tap send': 'cross lost tick won 2.8',
    'tap send': '',
  },
  LevelSorn18_3: {
    'tap bag, see bag open, see circle shown, wait 1.2, see bag amazed': 'click tick won 2.6',
    'drag bag -60 -250': '',
    // Between the cucumbers, the crocodile is seen.
    'tap -142/-116, see crocodile amused': 'click cross lost',
    'tap 30/80, see toy flat, see inflatable shown': '',
    'tap tortoise, see tortoise hiding': 'click cross lost',
    'tap crocodile, see crocodile amused': 'click cross lost',
    'tap hippo, tap seal': 'click cross lost click cross lost',
    'drag tortoise 0 90, see tortoise hiding': '',
  },
  LevelSorn18_9: {
    'drag quilt 0 -120, see quilt at 0/-50, see husband asleep, wait 2, see quilt at 0/-50': 'tick won 2.4',
    'drag quilt 0 -30, wait 0.3, see quilt at 0/-6, see husband ticklish': 'cross lost',
    'pinch quilt 60 200': 'tick won 2.4',
    'drag noodles to husband, see beard shown, see husband aged': '',
    'tap 0/-160, see husband sneezing': 'click cross lost',
  },
  LevelSorn18_10: {
    'drag ball to basket, see body cheering, see ball glad, see score shown, wait 1.6, see body flying': 'tick won 2.9',
    'drag ball 0 260, see ball at 138/-166': 'cross lost',
    'drag ball -40 0': 'cross lost',
    // Beside the net, and at its edge.
    'drag ball to 80/0': 'cross lost',
    'drag ball to 20/0': 'tick won 2.9',
    'drag ball to basket, drag ball 0 -200, see ball at basket': 'tick won 2.9',
    'drag balloon to basket, see justAir shown, wait 1, see balloon at -84/290': '',
    'tap body, see ball shocked': 'click cross lost',
    'tap ball': 'click cross lost',
    // The balloon hangs before the basket.
    'tap balloon, wait 1, tap -140/290, see ball shocked': 'click cross lost',
  },
  LevelSorn18_13: {
    'drag cloud 320 0, see man wet, press -75/-193, pull -75/-193 0 40, lift -75/-193, wait 1, see man soaked':
      'click tick won 3',
    'drag cloud 320 0, tap boy, wait 1, see tooLow shown, see man wet': 'click',
    'drag hand to 170/-110, wait 1, see man smug': 'click',
    'drag cloud 95 0, see sharp blooming': '',
    'press hand, pull hand 0 50, lift hand, wait 1, see man smug': 'click',
    'drag cloud 320 0, drag cloud -320 0, see man smug': '',
    'tap boy, wait 1, see tooLow shown, see man smug': 'click',
    'press hand, pull hand 0 100, lift hand, wait 1.6, see tooHigh shown': 'click',
    'tap umbrella': 'click cross lost',
    'tap cloud': 'click cross lost',
  },
  LevelSorn18_14: {
    'type input 0, see rooster crowing, wait 1.4, see alarmClock shown': 'tick won 3',
    'type input 21, see rooster straining, see alarmClock shown': 'cross lost',
  },
  LevelSorn18_15: {
    'tap tin, wait 0.3, see tin open, see mum shown, wait 1.5, see mum eating': 'click tick won 3',
    'drag tin 60 -150, see tin shut': '',
    'tap door, see kitten crying': 'click cross lost',
    'tap kitten, tap cabinet': 'click cross lost click cross lost',
    'tap wool, see kitten happy, see mum hidden': 'click cross lost',
  },
  LevelSorn18_17: {
    'drag title to 0/-130, see bottle glad, wait 0.8, see groan shown': 'tick won 1.8',
    'tap bottle, see bottle falling, wait 0.7, see bottle worried': 'click cross lost',
    'drag title to 0/60': 'cross lost',
    'tap cat, see catSays excuse': '',
    'press bottle, see catSays advice': '',
    'drag title to 0/-210, see catSays tooLow': 'cross lost',
    'tap title': '',
    'drag 200/230 to 0/-150, see catSays tooSoft': '',
  },
  LevelSorn18_20: {
    'tap friday, see boy glad, wait 1.5, see boy snoring': 'click tick won 2.2',
    'drag -110/175 to -110/-300': 'click tick won 2.2',
    'tap wallClock, see dayOff shown': 'click cross lost',
    'drag wallClock -60 -60, see dayOff shown': 'click cross lost',
    'tap 100/-60, see boy crying': 'click cross lost',
    'tap -200/-380': 'click cross lost',
  },
};
