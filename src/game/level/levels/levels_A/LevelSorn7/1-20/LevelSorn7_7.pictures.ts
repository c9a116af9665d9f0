import {
  bubble,
  bust,
  curtain,
  door,
  type Face,
  foam,
  frame,
  group,
  musicNotes,
  person,
  placeCard,
  rect,
  sketch,
  states,
} from '#draw';

/** Mulan in a wooden tub, in foam up to her chin. */
const bather = (face: Face) =>
  group(
    bust('heroine', 130, { face, hair: 'bun' }).ink().crop(220, 190, 0, 40).at(35, 74),
    rect(245, 150, 'wood', 26).ink().at(0, -95),
    rect(245, 16, 'bark').at(0, -70),
    rect(245, 16, 'bark').at(0, -130),
    foam(250).at(0, -25),
  );
const passerBy = (step: number) =>
  frame(
    200,
    310,
    person('uncle', 300, { pose: 'sideWalk', step, clothes: 'robe', colour: 'cyan', face: 'whistle' }).ink().flip(),
  );

export const pictures = {
  bathhouse: placeCard('bathroom', { ground: 0.56, colouring: 'mint' }, rect(412, 10, 'gold', 5).at(-46, 296)),
  ...states({ girl: bather('shy'), girlStartled: bather('shock') }),
  door: door(96, 250, { open: true }),
  doorShut: door(96, 250),
  clothes: sketch('breastplate', 150, 'silver'),
  curtain: curtain(407, 420, 'rose'),
  man: passerBy(0),
  manStepping: passerBy(2),
  song: group(bubble('啦啦啦～', 'middle'), musicNotes(100).at(130, 40)),
  noLock: bubble('公共澡堂，不锁门！', 'right'),
  tooHeavy: bubble('铁甲太沉，\n一根手指搬不动', 'left'),
};
