/*
 * Builds the pictures of a living room scene: a man, a woman, a cat, an armchair, a loose noodle
 * and their speech bubbles. Figures that carry a noodle on the face are made as constants first,
 * because the place of the noodle is read from the same figure with spot('mouth') before both are
 * grouped. The keys of the exported object are the names by which the level asks for its pictures,
 * so a key renamed here has to be renamed there too.
 */
import { bubble, draw, type Face, fill, group, lighter, oval, person, placeCard, rect, states, stroke } from '#draw';

const cat = (face: Face) => person('cat', 290, { face, pose: 'sit', hold: '🐟' });

/**
 * Lemon like the moustache and the strand at the woman's mouth, so that they all read as one
 * noodle.
 */
const noodle = stroke('M38 -68C-26 -76 -58 -42 -14 -28S52 -4 8 12S-56 30 -22 48S40 50 46 68', 11, 'lemon').ink();
/** His noodles, with the chopsticks leaning on the rim. */
const bowl = group(
  stroke('M2 4L44 -50M14 4L58 -44', 6, 'wood'),
  oval(66, 26, 'lemon').at(0, 2),
  fill('M-42 0H42Q38 34 18 40V48H-18V40Q-38 34 -42 0Z', 'red', 4),
).ink();
const slurper = person('man', 390, { face: 'shy', pose: 'carry', hold: bowl });
/** A noodle that is curled under a nose like a moustache. */
const moustache = stroke(
  'M0 2C-14 -12 -34 -4 -48 8C-66 22 -88 8 -80 -8C-74 -20 -58 -12 -64 -2M0 2C14 -12 34 -4 48 8C66 22 88 8 80 -8C74 -20 58 -12 64 -2',
  10,
  'lemon',
).ink();
/** What is left of it after a bite. */
const halfMoustache = stroke('M0 2C14 -12 34 -4 48 8C66 22 88 8 80 -8C74 -20 58 -12 64 -2', 10, 'lemon').ink();
/**
 * Same size, pose and bowl as the slurper, so that the bite changes his face and moustache and
 * nothing else.
 */
const bitten = person('man', 390, { face: 'shock', pose: 'carry', hold: bowl });
const taster = person('lady', 345, { face: 'chew', hold: '🍚' });
/**
 * The strand sits 6 to the right of this spot and 4 below it, so it follows the mouth if her size
 * changes.
 */
const [tasteX, tasteY] = taster.spot('mouth');
/**
 * He holds no bowl himself: man1 lists one before him, so that his body covers part of it.
 */
const whistler = person('man', 390, { face: 'whistle', pose: 'back' });

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.45 }),
  ...states({
    girl1: person('lady', 345, { face: 'chew', hold: '🍚', look: 'right' }),
    girlTasting: group(
      taster.ink(),
      stroke('M0 0C14 14 -10 26 6 44', 10, 'lemon')
        .ink()
        .at(tasteX + 6, tasteY - 4),
    ),
    girl2: person('lady', 345, { face: 'happy', hold: '🍚', look: 'right' }),
  }),
  ...states({
    /** The bowl shows behind his back. */
    man1: group(draw('🍜', 84).at(62, -28), whistler.ink()),
    manHalved: group(bitten.ink(), halfMoustache.at(bitten.spot('mouth')[0], bitten.spot('mouth')[1] + 10)),
    man2: group(slurper.ink(), moustache.at(slurper.spot('mouth')[0], slurper.spot('mouth')[1] + 10)),
  }),
  ...states({ otherGirl: cat('shy'), catCaught: cat('shock') }),
  chair: group(
    ...[-78, 78].map((x) => rect(24, 40, 'bark', 6).at(x, -150)),
    rect(226, 290, 'teal', 64).at(0, 15),
    rect(160, 190, lighter('teal', 0.25), 40).at(0, 35).plain(),
    rect(196, 64, lighter('teal', 0.25), 24).at(0, -68),
    rect(200, 60, 'teal', 16).at(0, -112),
    ...[-108, 108].map((x) => rect(58, 150, 'teal', 28).at(x, -70)),
  ),
  hair: noodle.pad(8, 2),
  seen: bubble('我都看见啦！', 'left'),
  notHers: bubble('我吃的是米饭！', 'left'),
  /** "It's… it's my moustache!" */
  excuse: bubble('这……这是我的胡子！', 'right'),
  /** "What a chewy moustache!" */
  chewy: bubble('胡子真筋道！', 'middle'),
  onlyFish: bubble('我只吃鱼！', 'middle'),
};
