/*
 * Draws the art for a scene in which a gloomy woman is cheered up by the man inside a bear
 * costume. Heads and bodies are made apart, so the bear is stacked from body, collar, the man's
 * head and the costume's head, which sits higher the further it has come off. The level looks the
 * pictures up by key, so a key renamed here must change there too.
 */
import {
  bubble,
  bust,
  cloud,
  draw,
  group,
  headAndBody,
  hearts,
  type PersonOptions,
  person,
  placeCard,
  rain,
  rect,
  states,
  word,
} from '#draw';

const girl = (options: PersonOptions) => person('woman', 380, options);
/** A girl who says something. */
const saying = (text: string, options: PersonOptions) => group(girl(options).ink(), bubble(text).at(70, 235));

/**
 * Its neck sets the height of the collar, which the raised body then shares, so a change of size
 * belongs in both.
 */
const costume = headAndBody('bear', 400);
const raised = headAndBody('bear', 400, { pose: 'lift' });
/**
 * From this figure and the next only the heads are used.
 */
const friend = headAndBody('man', 400, { face: 'happy' });
const adopted = headAndBody('man', 400, { face: 'shock' });
/** The collar, under which somebody's shirt shows. */
const collar = rect(92, 20, 'white', 10).at(0, costume.body.spot('neck')[1]);

/**
 * The costume's head stands at 14 when worn, 62 when slipping and 126 when lifted, so it rises by
 * 48 and then by 112 in all.
 */
export const pictures = {
  customIcon: group(bust('woman', 96, { face: 'sad' }).at(-70, 0), bust('bear', 96).at(70, 0)),
  village: placeCard('meadow', { ground: 0.42 }),
  ...states({
    girl1: girl({ face: 'sad', pose: 'fold' }),
    girlRefusing: saying('没胃口……', { face: 'pout', pose: 'shrug' }).at(10, 0),
    girlWondering: saying('你是谁呀？', { face: 'puzzled', pose: 'think' }),
    girlSighing: saying('赶走又飘回来……', { face: 'bored', pose: 'shrug' }),
    girl2: girl({ face: 'happy', pose: 'cheer' }),
  }),
  /** The rain cloud of a bad mood. */
  rain: group(rain(130, 70).at(0, -62), cloud(190, 'grey').ink()),
  hearts: hearts(120),
  ...states({
    man1: group(costume.body.ink(), collar, costume.head.at(0, 14).ink()),
    bearSlipping: group(
      costume.body.ink(),
      collar,
      friend.head.ink().at(0, -24),
      costume.head.turn(9).at(12, 62).ink(),
    ),
    man2: group(raised.body.ink(), collar, friend.head.ink().at(0, -24), costume.head.at(0, 126).ink()).at(-13, 0),
    bearAdopted: group(raised.body.ink(), collar, adopted.head.ink().at(0, -24), costume.head.at(0, 126).ink()).at(
      -13,
      0,
    ),
  }),
  vip: group(rect(122, 80, 'gold', 14), word('VIP', 38, { colour: 'white' }).at(0, 10), word('购物卡', 20).at(0, -22)),
  ice: draw('🍦', 104),
  cub: person('bear', 210, { face: 'love', pose: 'hug' }),
  /** "Mummy!" */
  mummy: bubble('妈妈——！', 'right'),
};
