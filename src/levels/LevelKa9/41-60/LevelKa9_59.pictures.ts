import {
  banknote,
  bubble,
  coin,
  dizzyStars,
  type Face,
  groundShadow,
  group,
  type PersonOptions,
  person,
  placeCard,
  states,
} from '#draw';

const officer = (face: Face, options: PersonOptions) => person('police', 430, { face, ...options });
const thief = (face: Face, options: PersonOptions) => person('thief', 430, { face, ...options });

export const pictures = {
  street: placeCard('night', { ground: 0.36 }, groundShadow(190).at(-135, -338), groundShadow(190).at(105, -338)),
  ...states({
    police: officer('puzzled', { pose: 'think' }),
    policeSearched: officer('shock', { pose: 'coverMouth' }),
    policePleased: officer('happy', { pose: 'hips' }),
  }),
  denial: bubble('我身上一分钱也没有！', 'right'),
  notMe: bubble('我是警察，别找我呀！', 'left'),
  cosy: bubble('晃这么慢，我都困了', 'right'),
  excuse: bubble('别晃了，我全招！', 'right'),
  money: group(
    banknote(130, 100).turn(-22).at(-35, 14),
    banknote(130, 50, { colour: 'green' }).turn(18).at(35, 14),
    banknote(130, 100).turn(-4).at(0, -12),
    coin(44).at(-78, -24),
    coin(44).at(80, -26),
  ),
  ...states({
    thief: thief('whistle', { pose: 'back' }),
    thiefLulled: thief('yawn', { pose: 'back' }),
    thiefRattled: thief('scared', { pose: 'shrug' }),
    thiefDizzy: group(thief('dizzy', { tilt: 8 }), dizzyStars(150).at(0, 215)),
  }),
};
