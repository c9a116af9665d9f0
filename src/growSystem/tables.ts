/** The three ladders that the hero climbs as the player unlocks levels of the main order: rank, house and wives. */
import type { GrowTables, Ladder } from '#shell/saved/growth';
import { Wife } from './wife/wives';

const ladder = <Gain extends { level: number }>(gains: readonly Gain[]): Ladder<Gain> =>
  gains.map((gain, i) => ({ id: i + 1, ...gain, nextId: i + 1 < gains.length ? i + 2 : -1 }));

const rungs = (...names: readonly (readonly [level: number, name: string])[]) =>
  ladder(names.map(([level, name]) => ({ level, name })));

/** The ladder of the hero's ranks, each with the name that players see. */
export const NameTitle = rungs(
  [0, '书童'],
  [2, '管家'],
  [4, '学究'],
  [6, '秀才'],
  [10, '举人'],
  [15, '探花'],
  [20, '榜眼'],
  [27, '状元'],
  [35, '芝麻官'],
  [42, '八品主簿'],
  [53, '七品知县'],
  [65, '六品通判'],
  [76, '翰林学士'],
  [90, '四品知府'],
  [106, '吏部尚书'],
  [126, '内务总管'],
  [145, '一品太傅'],
  [170, '宰相'],
  [195, '平西侯'],
  [230, '镇南王'],
  [270, '摄政王'],
  [310, '亲王'],
  [350, '皇上'],
  [380, '太上皇'],
);

/** The ladder of the hero's houses, each with the name that players see. */
export const BuildingTitle = rungs(
  [0, '破草屋'],
  [3, '茅草屋'],
  [5, '土坯房'],
  [8, '小木屋'],
  [12, '两室木屋'],
  [17, '青砖瓦房'],
  [23, '两室瓦房'],
  [30, '三室瓦房'],
  [38, '小四合院'],
  [47, '县衙'],
  [57, '府衙'],
  [68, '国子监'],
  [80, '开封府'],
  [95, '顺天府'],
  [110, '内务府'],
  [130, '太傅府'],
  [150, '相府'],
  [175, '侯爵府'],
  [200, '郡王府'],
  [235, '恭王府'],
  [280, '金銮殿'],
  [320, '乾清宫'],
  [360, '宁寿宫'],
);

/** The ladder of wives: `wifenum` is how many the hero may have, from 0 on the first rung. */
export const WifeTitle = ladder(
  [0, 7, 13, 26, 33, 50, 72, 86, 100, 118, 140, 162, 183, 215, 243, 262, 300, 330, 355, 370, 390].map(
    (level, wifenum) => ({ level, wifenum }),
  ),
);

const copied = <Row extends object>(rows: readonly Row[]): Row[] => rows.map((row) => ({ ...row }));

/** A new copy of all tables for one run of the game, since `resetData` changes the levels of the rungs. */
export const growTables = (): GrowTables => ({
  nameData: copied(NameTitle),
  buildData: copied(BuildingTitle),
  wifeData: copied(WifeTitle),
  wife: Wife,
});
