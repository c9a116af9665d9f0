import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  groundShadow,
  group,
  oval,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const guide = (face: Face) =>
  group(rect(22, 520, 'wood', 8).ink().at(-115, 80), person('bear', 360, { face, reach: { left: [-112, -30] } }).ink());

export const pictures = {
  forest: placeCard('forest', { colouring: 'autumn' }, groundShadow(190).at(-135, -365)),
  ...states({
    guide: guide('puzzled'),
    guideDizzy: guide('dizzy'),
    guideProud: guide('happy'),
  }),
  /** It turns on a single nail near its lower end. */
  direction: group(
    fill('M-42 115V-35H-78L0 -115L78 -35H42V115Z', 'yellow', 8).ink(),
    draw('🍜', 62).at(0, 50),
    word('面\n馆', 42).at(0, -28),
    oval(16, 16, 'silver').ink().at(0, -95),
  ),
  ...states({
    hen: animal('hen', 180, { face: 'strain', pose: 'fly' }),
    henFlapping: animal('hen', 180, { face: 'strain', pose: 'fly2' }),
    henFallen: animal('hen', 180, { face: 'dizzy', pose: 'sit' }),
    henServed: group(animal('hen', 180, { face: 'yum', pose: 'sit' }).flip(), draw('🍜', 80).at(85, -45).ink()),
    henOff: animal('hen', 180, { face: 'love', pose: 'walk' }),
  }),
  // "The nail is loose! It keeps falling down."
  loose: bubble('钉子松了！\n它老往下倒', 'middle'),
  // "No use! The hole is worn out."
  worn: bubble('拧也没用，\n孔都磨大了', 'middle'),
  // "Is it up in the sky?"
  doubt: bubble('面馆在天上？', 'middle'),
  // "Is it under the ground?"
  below: bubble('面馆在地下？', 'middle'),
  // "Another bowl, boss!"
  another: bubble('老板，\n再来一碗！', 'middle'),
  // "So there's no need to fly!"
  relief: bubble('不用飞啦！', 'middle'),
};
