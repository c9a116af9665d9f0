/*
 * Lists the exhibits for old Chinese court dress: hats and crowns first, then clothes and
 * ornaments. A hat or a belt can't be judged alone, so the helper worn turns compact rows into
 * exhibits that show each thing on the same figure, which makes them easy to compare. It also
 * wraps the call in wearing, because that is how a recipe has to use it, and adds the words shared
 * by the whole group. A row thus holds only what is its own: call, words and samples by caption.
 */
import {
  beadedCrown,
  cloudCollar,
  crestedHat,
  dragonRobe,
  draw,
  flameCrown,
  gauzeHat,
  hairCrown,
  person,
  plaqueBelt,
  rankBadge,
  ribbedCrown,
  scholarCap,
  silkFlower,
  stewardCap,
  type Worn,
  warHelmet,
  wearing,
} from '#draw';
import type { Exhibit } from './exhibit';

/** Things to put on with `wearing`, each shown on a man in a robe. */
const worn = (
  kind: string,
  rows: readonly (readonly [call: string, words: string, samples: Record<string, Worn>])[],
): readonly Exhibit[] =>
  rows.map(([call, words, samples]) => ({
    call: `wearing(${call})`,
    words: `${kind} 古装 ${words}`,
    // The things to wear are made when the module loads, as the rows are built, but the man is
    // drawn and dressed only when this function is called. wearing(thing) returns a function that
    // takes the person, hence the two pairs of brackets. Each caption gets its own man with the
    // same height, robe and topknot, so gauzeHat gives six figures that differ only in the hat.
    samples: () =>
      Object.fromEntries(
        Object.entries(samples).map(([caption, thing]) => [
          caption,
          wearing(thing)(person('man', 250, { clothes: 'robe', hair: 'topknot' })),
        ]),
      ),
  }));

/** What scholars, officials, generals and emperors of old China wear. */
export const courtDress: readonly Exhibit[] = [
  ...worn('帽子 hat', [
    ['stewardCap(colour, brim, knob)', '管家 小帽 瓜皮帽 servant cap', { stewardCap: stewardCap() }],
    [
      'scholarCap(colour, { ribbons, trim })',
      '书生 秀才 方巾 scholar cap',
      { scholarCap: scholarCap(), 'scholarCap ribbons': scholarCap('navy', { ribbons: true }) },
    ],
    [
      'gauzeHat({ wings, colour, trim, gem, flower })',
      '乌纱帽 官帽 官员 official magistrate minister',
      {
        gauzeHat: gauzeHat(),
        'gauzeHat coins': gauzeHat({ wings: 'coins' }),
        'gauzeHat drooping': gauzeHat({ wings: 'drooping' }),
        'gauzeHat straight': gauzeHat({ wings: 'straight', trim: 'gold', gem: 'cyan' }),
        'gauzeHat raised': gauzeHat({ wings: 'raised', colour: 'crimson', trim: 'gold', flower: draw('🌺', 27) }),
        'gauzeHat long': gauzeHat({ wings: 'long', trim: 'gold', gem: 'red' }),
      },
    ],
    ['warHelmet(colour, plume)', '头盔 将军 general helmet soldier', { warHelmet: warHelmet() }],
    ['flameCrown(bobbles)', '金冠 将军 王爷 crown prince', { flameCrown: flameCrown() }],
    ['crestedHat(colour, gem)', '官帽 王爷 lord regent', { crestedHat: crestedHat() }],
    ['hairCrown(gem)', '发冠 王子 crown prince', { hairCrown: hairCrown() }],
    ['ribbedCrown(colour, gem)', '王冠 亲王 crown prince pearls', { ribbedCrown: ribbedCrown() }],
    ['beadedCrown()', '皇冠 冕 皇帝 crown emperor', { beadedCrown: beadedCrown() }],
  ]),
  ...worn('衣服 clothes', [
    ['rankBadge(colour, creature)', '补子 官服 official', { rankBadge: rankBadge('navy', 'duck') }],
    ['plaqueBelt(colour, plaques)', '腰带 玉带 belt', { plaqueBelt: plaqueBelt() }],
    ['silkFlower(colour, ribbon)', '大红花 状元 新郎 winner bridegroom', { silkFlower: silkFlower() }],
    ['cloudCollar(robe, colour, trim)', '云肩 领子 collar', { cloudCollar: cloudCollar('teal') }],
    ['dragonRobe(ground, waves)', '龙袍 皇帝 dragon emperor', { dragonRobe: dragonRobe() }],
  ]),
];
