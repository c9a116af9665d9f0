import {
  type AnimalOptions,
  type Art,
  animal,
  bubble,
  bucket,
  campFire,
  type Face,
  groundShadow,
  group,
  placeCard,
  plate,
  smoke,
  states,
  steam,
  stroke,
} from '#draw';

const cat = (face: Face) => animal('cat', 320, { pose: 'sit', face, colour: 'silver', second: 'grey' });

/** The fish on its skewer. */
const skewered = (look: AnimalOptions, ...marks: readonly Art[]) =>
  group(stroke('M-88 0H96', 7, 'tan').ink(), animal('fish', 100, look).centre(), ...marks);

const stripes = stroke('M-4 -20L-12 20M12 -18L4 22M26 -12L20 16', 5, 'bark').plain();

export const pictures = {
  camp: placeCard(
    'beach',
    { ground: 0.56, colouring: 'evening' },
    groundShadow(240).at(-128, -356),
    plate(220, 96).at(130, -312),
  ),
  ...states({
    cat: cat('smile'),
    catSick: cat('sick'),
    catEager: cat('love'),
    catCrying: cat('cry'),
    catFed: cat('happy'),
  }),
  fire: campFire(210),
  bucket: bucket(130, { level: 0.9 }),
  ...states({
    fish1: skewered({ colour: 'cyan', second: 'sea', face: 'sleep' }),
    fish2: skewered({ colour: 'amber', second: 'orange', face: 'sleep' }, stripes, steam(44).at(0, 60)),
    fish3: skewered({ colour: 'coal', second: 'stone', face: 'sleep' }, smoke(54, { colour: 'grey' }).at(0, 60)),
  }),
  /** "Yuck, it's still raw!" */
  stillRaw: bubble('呸，还是生的！', 'right'),
  /** "Keep that water away!" */
  noBath: bubble('快把水拿开！', 'right'),
  /** "That smells good!" */
  ready: bubble('好香好香！', 'right'),
  /** "It's charcoal!" */
  charcoal: bubble('烤成炭啦！', 'right'),
  /** "Five stars, meow!" */
  purr: bubble('五星好评，喵！', 'right'),
};
