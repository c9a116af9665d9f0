import type { LevelPlays } from '#plays';

export const plays: LevelPlays = {
  LevelSorn5_1: {
    'drag girl to house, wait 0.9, see house squeezing, wait 0.6, see house occupied, see plea shown': 'tick won 3.4',
    'drag girl to 150/230, wait 1, see house inChimney': 'tick won 3.4',
    'drag girl -60 0, see dog barking, see girl terrified': 'cross lost',
    'tap girl': 'click cross lost',
    'tap dog, see bark shown': 'click cross lost',
    'tap house': 'click cross lost',
    'drag dog -150 -100, see bark shown': '',
    'drag house to girl': '',
  },
  LevelSorn5_2: {
    'tap anywhere, see officer saluting': 'click tick won 3',
    'drag anywhere 0 -200': 'click tick won 3',
    'tap officer, see objection shown, wait 1.1, see objection hidden': 'click cross lost',
    'tap -150/-92, tap sheep, tap -200/200, see objection shown': '',
    'tap -22/-52': 'click cross lost', // her ponytail
    'drag officer 0 250': 'click cross lost',
    'tap 165/-120': '', // the barrier, close to the officer
  },
  LevelSorn5_3: {
    'rub manual 75, wait 1, see lesson shown': 'tick won 3',
    'rub recipes 75, wait 0.4, see recipesDust hidden, see recipesTitle shown': '',
    'rub manual 40, see girl hidden, see manualTitle hidden, tap manual': 'click cross lost',
    'tap recipes, see bat startled': 'click cross lost',
    'tap panda, see panda sneezing': '',
  },
  LevelSorn5_4: {
    'drag towelWord 400 0, see woman dozing, wait 1.1, see woman calling': 'tick won 2.6',
    'drag towelWord 0 200': 'tick won 2.6',
    'drag towelWord 0 -400, wait 0.3, drag towelWord 400 0': 'tick won 2.6',
    'drag towel 200 0, see woman calling': 'click cross lost',
    'tap towel': 'click cross lost',
    'tap woman, see complaint shown': 'click cross lost',
    'drag woman to towel, see complaint shown, see woman at -110/-115': '',
    'drag crab to towel, drag towelWord 400 0, wait 1, see crab sunbathing, see crab at 125/-230': 'tick won 2.6',
    'drag crab to towel, see crab sunbathing, see woman calling, wait 2.1, see crab at -165/-395': '',
    'drag crab to towel, wait 0.3, tap towel': 'click cross lost',
    'drag towel to crab, tap crab': 'click cross lost click cross lost',
  },
  LevelSorn5_5: {
    'drag chopsticks to clothesWord, see woman eating': 'tick won 2',
    'drag clothesWord to chopsticks, see woman eating': 'tick won 2',
    'drag chopsticks to blouse, see woman upset, see objection shown': 'cross lost',
    'drag chopsticks -20 250': 'cross lost',
    'tap chopsticks': 'cross lost',
    'tap woman': 'click cross lost',
  },
  LevelSorn5_6: {
    'drag curtain to curtainWord, see cat caught': 'tick won 2.8',
    'drag curtainWord to curtain, see cat caught': 'tick won 2.8',
    'drag curtain -126 195': 'tick won 2.8',
    'drag curtain -150 0, see woman annoyed, see remark another': 'cross lost',
    'drag woman to curtain, see remark another, see woman at -95/-195': '',
    'drag -100/130 to 100/130, see remark glass': '',
    'drag curtain 0 160': 'cross lost',
    'tap curtain': 'click cross lost',
    'tap woman': 'click cross lost',
  },
  LevelSorn5_7: {
    'see football hidden, drag 0/-400 250 0, tap football, see football hatched': 'tick won 3.2',
    'drag 0/-400 250 0, drag football 50 60': 'tick won 3.2',
    'tap ball, see remark onlyWord': 'click',
    'drag 200/100 -400 0, see remark searched': '',
    'tap cactus, see cactusClaim shown': 'cross lost',
    'drag yoyo 20 40, see yoyoClaim shown, see girl cross': 'cross lost',
    'drag girl 250 0, see football hidden': 'cross lost',
  },
  LevelSorn5_8: {
    'shake, wait 0.5, tap diamond, see ladies.1 amazed, see culprit shown': 'click tick won 3.2',
    'tilt left, see remark dizzy, tap ladies.0, see ladies.0 caught': 'click cross lost',
    'shake, tap ladies.1': 'click cross lost',
    'tap chandelier, tilt 3/0/0 0.3, wait 0.2, tap diamond': 'click tick won 3.2',
    'tap chandelier 3, see glint shown, see remark unshaken, wait 1, see diamond hidden': '',
  },
  LevelSorn5_9: {
    'see wife hidden, drag -200/100 250 0, tap wife, wait 0.9, see husband shown': 'tick won 3.2',
    'drag 0/200 -200 0, wait 0.4, see wife shown, wait 1, see wife hidden': '',
    'tap oneDot, see oneDotReply shown': 'cross lost',
    'drag striped 280 0, see stripedReply shown, see wife hidden': 'cross lost',
  },
  LevelSorn5_10: {
    'drag stockingsWord 150 20, see bannerOfShop covered': 'click tick won 2.6',
    'drag stockingsWord 150 -6, see bannerOfShop bare': '',
    'drag bannerWord to stockingsWord, see bannerOfShop covered': 'click tick won 2.6',
    'drag stockingsWord to bannerOfShop, see bannerOfShop bare, see remark tooSmall': '',
    'drag stockingsWord 90 -60': '',
    'tap stockingsWord': '',
    'drag bannerOfShop to stockingsWord, see remark shown': 'click cross lost',
    'tap shopkeeper, see shopkeeper sorry': 'click cross lost',
    'tap counter, see shopkeeper sorry': 'click cross lost',
  },
  LevelSorn5_11: {
    'tap trees.0 5, see trees.0 shaken, see cat decorated, tap buttons.2':
      'click click click click click click tick won 2.4',
    'tap trees.1 5, see trees.0 decked, tap trees.0, see enough shown':
      'click click click click click click cross lost',
    'tap trees.1 2, see trees.1 loosened, wait 0.8, see trees.1 decked': 'click click cross lost',
    'tap trees.0 5, tap buttons.1': 'click click click click click click cross lost',
    'tap buttons.2': 'click cross lost',
    'rub trees.1 6, wait 0.5, see trees.1 decked': 'click cross lost',
    'shake, see trees.0 decked': '',
  },
  LevelSorn5_12: {
    'rub paws 180, see rabbit warm': 'tick won 3',
    'rub paws 20, see rabbit thawing, rub paws 70': 'click tick won 3',
    'tap paws': 'click cross lost',
    'tap rabbit': 'click cross lost',
    'tap scarf, see scarf frozen': 'click cross lost',
    'drag bottle to paws, see bottle frozen': '',
    'drag paws 50 0': 'click',
  },
  LevelSorn5_13: {
    'tap here, see woman robbed': 'click tick won 2.8',
    'drag here 0 -200': 'click tick won 2.8',
    'tap woman, see woman teasing': 'click cross lost',
    'tap pass, see woman teasing': '',
  },
  LevelSorn5_14: {
    'drag -50/40 400 0, see runner cheering, wait 1.5, see lady sporty': 'tick won 2.8',
    'drag lady 400 0, drag 200/40 100 0': 'tick won 2.8',
    'drag lady 100 50, see refusal firm': '',
    'drag 0/100 to 258/100, see refusal atRight': '',
    'tap lady, see refusal shown': '',
    'drag jersey to lady, see lady sneezing, see hankie shown': '',
    'drag runner 200 0, see runner offended': 'click cross lost',
    'tap weightLifter': 'click cross lost',
    'drag -60/-130 400 0, see runner cheering': 'tick won 2.8',
  },
  LevelSorn5_15: {
    'drag blueUmbrella to girlsUmbrella, see girlsUmbrella green, wait 0.9, see girlsUmbrella at -110/-112':
      'tick won 2.8',
    'drag blueUmbrella to dad, see butterfly startled': 'cross lost',
    'drag blueUmbrella to 60/-170': 'tick won 2.8', // before her face, beside the pole
    'drag girlsUmbrella to blueUmbrella, see objection shown': '',
    'tap girlsUmbrella, see girl objecting': 'click cross lost',
    'tap dad': 'click cross lost',
    'tap blueUmbrella': 'click cross lost',
  },
  LevelSorn5_16: {
    'sweep desks.0 down 90, sweep desks.1 down 90, sweep desks.2 down 90, see clerks.2 special, wait 1.4, see clerks.0 giggling':
      'click click click tick won 2.2',
    'sweep desks.2 down 90, sweep desks.0 down 90, sweep desks.1 down 90, see clerks.1 special':
      'click click click tick won 2.2',
    'sweep desks.1 down 90, wait 0.4, see desks.1 hidden': 'click',
    'sweep desks.1 down 90, sweep 0/-250 down 90': 'click click cross lost', // it is still sinking
    'sweep desks.1 up 90, see clerks.1 nervous': 'click cross lost',
    'sweep desks.1 left 90, see remark occupied': 'click cross lost',
    'tap desks.1': 'click cross lost',
    'tap clerks.0': 'click cross lost',
  },
  LevelSorn5_17: {
    'drag water to laoWang, wait 0.5, see water empty': 'tick won 2.8',
    'drag laoWang to water, wait 0.5, see water empty': 'tick won 2.8',
    'drag laoWang to man': '',
    'drag water to man, see denial shown, see man denying': 'cross lost',
    'drag water to woman, see woman sheltering, wait 2, see woman sheltering': 'cross lost',
    'drag water -150 20': 'cross lost',
    'tap man, see denial shown': 'click cross lost',
    'tap car, see carReply shown': 'click cross lost',
  },
  LevelSorn5_18: {
    'drag small to middling, see middling shown, wait 0.8, see big united': 'tick won 3',
    'drag middling to small, drag big to small': 'cross lost tick won 3',
    'drag small -60 -60': 'cross lost',
    'drag big 20 20': 'cross lost',
    'drag dumplings to big, see noFood shown': '',
    'tap big': 'click cross lost',
  },
  LevelSorn5_19: {
    'drag mask 0 200, see head3 proud': 'tick won 2.7',
    'drag mask -150 0': 'tick won 2.7', // his face is free, though an ear of the mask still touches his
    'drag mask -30 30': 'cross lost',
    'drag mask 0 115': 'cross lost', // his ears are still behind it
    'tap mask, see denial shown, drag mask 0 200': 'click cross lost tick won 2.7',
    'tap head1, see head1 angry': 'click cross lost',
    // He is still angry.
    'tap body3, wait 0.3, drag 150/-10 0 170': 'click cross lost',
    'tap body3, wait 0.6, drag mask 0 200': 'click cross lost tick won 2.7',
    'press mask, pull mask 0 60, tap body3, see angryHead hidden, pull mask 0 140, lift mask':
      'click cross lost tick won 2.7',
    // From the head to the body.
    'drag -145/-76 0 -100': 'click cross lost',
  },
  LevelSorn5_20: {
    'see girl3 hidden, drag -220/250 400 0, tap girl3, see girl1 tumbling': 'click tick won 2.6',
    'drag -250/-122 400 0, tap girl3': 'click tick won 2.6',
    'pinch 0/250 300 120, tap girl3': 'click tick won 2.6',
    'tap girl1, see girl1 tumbling': 'click cross lost',
    'drag girl2 40 0': 'click cross lost',
    'drag -210/-115 20 0': 'click cross lost', // the fists of girl1
    'drag girl1 300 0, see girl3 hidden': '',
  },
};
