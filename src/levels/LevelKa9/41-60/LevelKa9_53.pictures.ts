import {
  bubble,
  type Face,
  fill,
  group,
  melt,
  numbered,
  person,
  placeCard,
  rect,
  sign,
  states,
  steam,
  type Who,
  wheel,
} from '#draw';

const bowl = melt(fill('M-52 -14H52Q46 26 20 30H-20Q-46 26 -52 -14Z', 'blue'), rect(104, 9, 'white', 4).at(0, 10));
const chunk = melt(rect(28, 24, '#B5402A', 6), rect(28, 8, '#F0A27A', 4).at(0, 8));

/** A bowl of braised pork, still steaming. */
const pork = group(
  steam(44).at(0, 72),
  melt(...[-29, 0, 29].map((x) => chunk.at(x, 22)), ...[-15, 15].map((x) => chunk.at(x, 40)), bowl).ink(),
);

/** The cook behind her trolley, whose wheels are the clue. */
const cook = (face: Face) =>
  group(
    person('auntie', 300, { hat: 'chef', pose: 'wave', extra: ['apron'], face, hold: '🥄' }).at(-26, 14),
    melt(rect(180, 66, 'amber', 10), rect(180, 14, 'white').at(0, -4), rect(200, 16, 'silver', 8).at(0, 36))
      .ink()
      .at(0, -100),
    ...[-56, 56].map((x) => wheel(56).ink().at(x, -140)),
  );

/** A grown-up in the queue: waiting, glaring at whoever comes first, and begging. */
const queuer = (who: Who) =>
  states({
    waiting: person(who, 290, { pose: 'side', face: 'calm' }).flip(),
    glaring: person(who, 290, { pose: 'fold', face: 'angry' }),
    pleading: person(who, 290, { pose: 'sideGive', face: 'yum', hold: bowl.scale(0.6) }),
  });
const queue = [queuer('worker'), queuer('boss'), queuer('clerk')];

const boy = (face: Face, dish = bowl) =>
  group(person('boy', 220, { pose: 'carry', face }).ink(), dish.scale(0.7).at(0, -66));

export const pictures = {
  bg: placeCard('restaurant', { ground: 0.56, colouring: 'mint' }),
  // "One helping of braised pork left!", then "Sold out!"
  ...states({ role_text_1: sign('红烧肉只剩一份！'), signSoldOut: sign('红烧肉卖光啦！') }),
  ...states({ role_text_2: group(cook('smile'), pork.scale(0.8).at(54, -32)), cookServing: cook('wink') }),
  ...numbered(
    'role_',
    queue.map((looks) => looks.waiting),
  ),
  ...numbered(
    'glaring',
    queue.map((looks) => looks.glaring),
  ),
  ...numbered(
    'pleading',
    queue.map((looks) => looks.pleading),
  ),
  ...states({ role_4: boy('worry'), boyScolded: boy('pout'), boyServed: boy('happy', pork) }),
  // "Boss, can you spare a piece?"
  share: bubble('大哥，分我一块？', 'middle'),
  // "No pushing in!"
  scolding: bubble('不许插队！', 'left'),
};
