import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_1: {
    'drag girl to house, wait 1, see house occupied, see plea shown': 'tick won',
    'drag girl -60 0, see dog barking, see girl terrified': 'cross lost',
    'drag girl 0 30': 'cross lost',
    'tap girl': 'click cross lost',
    'tap dog, see bark shown': 'click cross lost',
    'tap house': 'click cross lost',
    'drag dog -150 -100, see bark shown': '',
  },
  LevelSorn5_2: {
    'tap anywhere, see officer saluting': 'click tick won',
    'drag anywhere 0 -200': 'click tick won',
    'tap officer, see objection shown, wait 1.1, see objection hidden': 'click cross lost',
    'tap -150/-92, tap sheep, tap -200/200, see objection shown': '',
  },
  LevelSorn5_3: {
    'rub manual 150, wait 1, see girl shown': 'tick won',
    'rub recipes 75, wait 0.4, see recipesDust hidden, see recipesTitle shown': '',
    'rub manual 60, see girl hidden, see manualTitle hidden': '',
    'tap manual': 'click cross lost',
    'tap recipes, see bat startled': 'click cross lost',
  },
  LevelSorn5_4: {
    'drag towelWord 400 0, see woman dozing': 'tick won',
    'drag towelWord 0 200': 'tick won',
    'drag towelWord 0 -200': '',
    'drag towel 200 0, see woman calling': 'click cross lost',
    'tap towel': 'click cross lost',
    'tap woman': 'click cross lost',
  },
  LevelSorn5_5: {
    'drag chopsticks to clothesWord, see woman eating': 'tick won',
    'drag chopsticks to blouse, see woman upset, see objection shown': 'cross lost',
    'drag chopsticks -20 250': 'cross lost',
    'tap woman': 'click cross lost',
  },
  LevelSorn5_6: {
    'drag curtain to curtainWord, see cat caught': 'tick won',
    'drag curtain -150 0, see woman annoyed': 'cross lost',
    'drag curtain 0 160': 'cross lost',
    'tap curtain': 'click cross lost',
    'tap woman': 'click cross lost',
  },
  LevelSorn5_7: {
    'see football hidden, drag 0/-400 250 0, tap football': 'tick won',
    'drag 0/-400 250 0, drag football 50 60': 'tick won',
    'drag 0/-400 -200 0, see football hidden': '',
    'tap cactus, see cactusClaim shown': 'cross lost',
    'drag yoyo 20 40, see yoyoClaim shown, see girl cross': 'cross lost',
    'tap girl': 'cross lost',
  },
  LevelSorn5_8: {
    'shake, wait 0.5, tap diamond, see ladies.1 amazed': 'click tick won 2.3',
    'tilt left, tap ladies.0, see ladies.0 offended': 'click cross lost',
    'shake, tap ladies.1': 'click cross lost',
    'tap chandelier, see glint shown': '',
  },
  LevelSorn5_9: {
    'see wife hidden, drag -200/100 250 0, tap wife': 'tick won',
    'tap oneDot, see oneDotReply shown': 'cross lost',
    'drag striped 20 20, see striped cross': 'cross lost',
    'tap starry': 'cross lost',
  },
  LevelSorn5_10: {
    'drag stockingsWord to bannerWord, see bannerOfShop covered': 'click tick won',
    'drag stockingsWord 90 -60': '',
    'drag stockingsWord to bannerOfShop, see remark tooBig': '',
    'drag bannerOfShop 0 -100, see remark soldOut': 'click cross lost',
    'tap shopkeeper, see shopkeeper sorry': 'click cross lost',
  },
  LevelSorn5_12: {
    'rub paws 180, see paws warm': 'tick won 1.6',
    'rub paws 20, see rabbit thawing, rub paws 70': 'click tick won 1.6',
    'tap paws': 'click cross lost',
    'tap scarf, see scarf frozen': 'click cross lost',
    'drag bottle to paws, see bottle frozen': '',
  },
  LevelSorn5_11: {
    'tap trees.0 5, see trees.0 shaken, see cat decorated, tap buttons.2':
      'click click click click click click tick won',
    'tap trees.1 5, see trees.0 decked, see plea enough, tap trees.0': 'click click click click click click cross lost',
    'tap trees.1 4, see trees.1 loosened, wait 0.4, see trees.1 decked': 'click click click click cross lost',
    'tap trees.0 4, wait 0.4, tap trees.0 2': 'click click click click cross lost click click cross lost',
    'tap trees.0 5, tap buttons.1': 'click click click click click click cross lost',
    'drag trees.0 to cat, see plea shown': '',
    'tap buttons.2': 'click cross lost',
  },
  LevelSorn5_13: {
    'tap here, see woman amazed': 'click tick won',
    'drag here 0 -200': 'click tick won',
    'tap woman, see woman teasing': 'click cross lost',
  },
  LevelSorn5_14: {
    'drag lady 400 0, see runner cheering, wait 0.3, see lady hidden': 'tick won',
    'drag lady 100 50, see refusal shown': '',
    'tap lady, see refusal shown': '',
    'drag runner 200 0, see runner offended': 'click cross lost',
    'tap weightLifter': 'click cross lost',
  },
  LevelSorn5_15: {
    'drag blueUmbrella to girlsUmbrella, see girlsUmbrella green, wait 0.9, see girlsUmbrella at -110/-90':
      'tick won 1.8',
    'drag blueUmbrella to dad, see butterfly startled': 'cross lost',
    'tap girlsUmbrella, see girl objecting': 'click cross lost',
    'tap dad': 'click cross lost',
    'tap blueUmbrella': 'click cross lost',
  },
  LevelSorn5_16: {
    'sweep desks.0 down 90, sweep desks.1 down 90, sweep desks.2 down 90, see clerks.2 special':
      'click click click tick won',
    'sweep desks.2 down 90, sweep desks.0 down 90, sweep desks.1 down 90, see clerks.1 special':
      'click click click tick won',
    'sweep desks.0 up 90': 'click cross lost',
    'sweep desks.1 down 90, wait 0.4, see desks.1 hidden': 'click',
    'tap desks.1': 'click cross lost',
    'tap clerks.0': 'click cross lost',
  },
  LevelSorn5_17: {
    'drag water to laoWang, wait 0.5, see water empty': 'tick won',
    'drag water to man, see denial shown, see man denying': 'cross lost',
    'drag water to woman, see woman sheltering, wait 2, see woman sheltering': 'cross lost',
    'drag water -150 20': 'cross lost',
    'tap man, see denial shown': 'click cross lost',
    'tap car': 'click cross lost',
  },
  LevelSorn5_18: {
    'drag small to middling, see big united': 'tick won',
    'drag middling to small, see plea shown, drag big to small': 'cross lost tick won',
    'drag small -60 -60': 'cross lost',
    'tap big': 'click cross lost',
  },
  LevelSorn5_19: {
    'drag mask 0 170, see head3 proud': 'tick won',
    'drag mask -30 30': 'cross lost',
    'tap mask, see angryHead shown': 'click cross lost',
    'tap head1, see head1 angry': 'click cross lost',
    'tap body3, wait 0.6, drag mask 0 170': 'click cross lost tick won',
    'press mask, pull mask 0 60, tap body3, see angryHead hidden, pull mask 0 110, lift mask':
      'click cross lost tick won',
  },
  LevelSorn5_20: {
    'see girl3 hidden, drag -220/250 400 0, tap girl3, see girl1 tumbling': 'click tick won',
    'tap girl1, see girl1 tumbling': 'click cross lost',
    'tap girl2': 'click cross lost',
  },
};
