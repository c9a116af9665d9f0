/** The table of all level orders: a level that is to be played needs its place here. */
import { range } from '#catalogue/ranges';

/**
 * The levels of each order by order number, from first to last, without the "Level" that all names begin with.
 * `Ka9_29-31` stands for three levels; line breaks mean nothing. Order 1 is the main line; 100 to 104 belong to the
 * ranking. The orders 31 to 79 are kept in src/progression/unofferedRows.ts.
 */
export const levelRows = {
  1: `
    Sorn17_305 Sorn17_233 Ka9_83 Ka9_10 Ka9_61 Sorn17_274 Ka9_56 Ka9_12 Sorn17_272 Ka9_92
    Ka9_73 Sorn17_282 Ka8_137 Ka10_25 Ka9_52 Ka9_53 Ka8_145 Ka8_140 Ka8_143 Sorn17_257
    Ka8_138 Ka9_3 Ka9_15 Ka9_17 Sorn17_238 Sorn17_244 Ka10_11 Sorn17_237 Ka9_78 Sorn17_258
    Sorn17_259-261 Ka9_37 Ka9_38 Ka9_5 Ka9_44 Ka9_49 Ka9_69 Ka9_71
    Ka9_4 Ka9_88 Sorn17_245 Ka10_12 Ka9_43 Ka10_26 Ka9_6 Ka9_26 Ka9_28 Ka9_93
    Ka9_99 Sorn17_119 Ka9_104 Ka10_1 Ka10_2 Ka10_7 Ka10_28 Sorn17_302 Sorn17_267 Sorn17_268
    Ka8_151 Ka8_152 Ka9_85 Sorn17_286 Sorn17_132 Ka9_7 Ka9_8 Ka9_19 Ka9_33 Sorn17_275
    Sorn17_278 Ka9_62 Sorn17_96 Ka9_67 Sorn17_246 Sorn17_249-251 Sorn17_110 Sorn17_236
    Ka9_14 Ka10_18 Ka9_20 Ka9_21 Ka9_23 Ka9_35 Ka9_36 Sorn17_179 Sorn17_169 Sorn17_299
    Sorn17_125 Sorn17_138 Sorn17_201 Sorn17_190 Sorn17_103 Sorn17_109 Sorn17_217 Sorn17_140 Sorn17_145 Sorn17_219
    Sorn17_166 Sorn17_173 Sorn17_114 Sorn17_222 Sorn17_210 Sorn17_298 Sorn17_279 Sorn17_309 Sorn17_225 Sorn17_93
    Sorn17_97 Sorn17_98 Sorn17_101 Sorn17_102 Sorn17_133 Sorn17_196 Sorn17_200 Sorn17_226 Sorn17_205 Sorn17_208
    Sorn17_206 Sorn17_284 Sorn17_285 Sorn17_292 Sorn17_287 Sorn17_289 Sorn17_290 Sorn17_295 Sorn17_266 Sorn17_113
    Sorn17_116 Sorn17_280 Sorn17_118 Ka9_96 Sorn17_121-124 Sorn17_281 Sorn17_129
    Sorn17_130 Sorn17_131 Sorn17_134 Sorn17_135 Sorn17_296 Sorn17_232 Ka8_153 Sorn17_253 Ka10_27 Sorn17_99
    Ka9_90 Sorn17_104 Ka10_3 Sorn17_192 Ka9_103 Ka10_13 Sorn17_151 Sorn17_235 Sorn17_291 Sorn17_203
    Sorn17_204 Sorn17_223 Sorn17_176 Sorn17_177 Sorn17_180 Sorn17_181 Sorn17_262 Ka9_91 Ka9_45 Sorn17_218
    Sorn17_95 Sorn17_220 Sorn17_221 Sorn17_263 Ka9_50 Ka9_87 Sorn17_209 Sorn17_211 Ka8_148 Sorn17_213
    Sorn17_214 Sorn17_215 Ka9_2 Sorn17_294 Sorn17_243 Ka8_155 Sorn17_264 Sorn17_265 Ka10_9 Ka9_9
    Ka9_59 Ka9_55 Ka9_65 Sorn17_147 Sorn17_293 Sorn17_303 Sorn17_304 Sorn17_288 Ka9_32 Ka9_1
    Sorn17_175 Ka9_41 Sorn17_94 Ka9_72 Sorn17_227 Sorn17_283 Sorn17_117 Ka9_51 Ka9_54 Ka9_74
    Ka9_75 Sorn17_128 Ka9_60 Ka9_63 Ka9_57 Ka9_68 Ka9_89 Sorn17_100 Ka10_4 Ka10_5
    Ka10_6 Sorn17_240 Ka10_14 Ka10_15 Ka10_19-23 Ka10_8
    Sorn17_241 Ka9_48 Sorn17_195 Sorn17_198 Sorn17_199 Ka8_139 Ka8_141 Ka8_142 Ka8_144 Ka8_146
    Ka8_147 Sorn17_191 Ka8_149 Ka8_150 Sorn17_155 Ka8_154 Sorn17_242 Ka9_11 Ka9_13 Ka9_16
    Ka9_18 Ka9_22 Ka9_24 Ka9_25 Ka9_27 Ka9_29-31 Ka9_47 Ka9_34
    Ka9_39 Ka9_40 Ka9_42 Sorn17_156 Ka9_46 Ka9_58 Ka9_70 Ka9_76 Ka9_79 Ka9_80
    Ka9_81 Ka9_77 Ka9_82 Ka9_84 Ka9_86 Ka9_64 Ka9_66 Sorn17_207 Ka9_94 Ka9_95
    Sorn17_194 Ka9_97 Ka9_98 Ka9_100-102 Ka10_10 Sorn17_167 Sorn17_168 Sorn17_170
    Sorn17_171 Sorn17_172 Sorn17_174 Sorn17_178 Sorn17_193 Sorn17_182-186
    Sorn17_188 Sorn17_189 Ka10_29 Ka10_30 Sorn17_310-312 Ka10_24 Sorn17_105 Sorn17_106
    Sorn17_107 Sorn17_108 Sorn17_111 Sorn17_112 Sorn17_115 Sorn17_120 Sorn17_126 Sorn17_127 Sorn17_136 Sorn17_137
    Sorn17_139 Sorn17_141-144 Sorn17_146 Sorn17_148-150 Sorn17_152
    Sorn17_153 Sorn17_154 Sorn17_157-164
    Sorn17_165 Ka10_16 Ka10_17 Sorn17_197 Sorn17_297 Sorn17_202 Sorn17_212 Sorn17_216 Sorn17_224 Sorn17_228
    Sorn17_229 Sorn17_230 Sorn17_234 Sorn17_239 Sorn17_247 Sorn17_248 Sorn17_252 Sorn17_187 Sorn17_254 Sorn17_255
    Sorn17_256 Sorn17_270 Sorn17_271 Sorn17_273 Sorn17_276 Sorn17_277 Sorn17_269 Sorn17_300 Sorn17_301 Sorn17_306
    Sorn17_307 Sorn17_308`,
  2: `
    Sorn17_112 Ka8_148 Sorn5_13 Sorn5_14 Ka9_87 Sorn5_3 Ka9_91 Sorn17_139 Sorn5_7 Ka9_84
    Ka9_27 Ka10_29 Sorn5_6 Sorn17_155 Ka9_81 Sorn17_137 Sorn5_21 Ka10_5 Ka9_102 Sorn5_5
    Sorn5_23 Ka9_50 Sorn5_18 Sorn17_156 Sorn5_1 Ka10_6 Sorn17_247 Sorn5_4 Sorn17_239 Sorn5_16
    Sorn17_241 Sorn5_19 Sorn5_15 Sorn5_10 Sorn17_168 Sorn5_2 Ka9_77 Ka9_82 Sorn5_9 Sorn17_277
    Sorn5_22 Sorn5_12 Sorn5_20 Sorn17_301 Sorn5_11 Ka10_10 Sorn5_17 Ka9_97 Sorn5_8 Sorn17_269
    Sorn5_24 Ka8_150 Sorn17_216 Sorn5_25 Sorn17_300`,
  3: `
    Sorn17_286 Ka9_60 Sorn17_266 Sorn5_46 Sorn17_99 Sorn5_54 Ka9_68 Sorn5_50 Sorn17_295 Sorn17_225
    Sorn5_51 Ka10_3 Sorn5_47 Sorn17_96 Sorn5_53 Sorn17_206 Sorn5_55 Sorn5_57 Sorn5_52 Sorn17_102
    Sorn5_56 Ka9_59 Sorn5_59 Sorn17_256 Sorn5_48`,
  4: `
    Ka9_74 Sorn5_49 Sorn17_128 Ka9_89 Sorn5_77 Sorn5_31 Ka9_45 Sorn5_78 Sorn5_69 Sorn17_199
    Sorn5_106 Ka9_54 Sorn5_70 Sorn5_35 Sorn5_76 Sorn5_115 Sorn5_58 Ka9_55 Sorn5_72 Ka9_59
    Sorn5_30 Sorn17_293 Sorn5_29 Sorn5_28`,
  5: `
    Sorn17_110 Ka9_104 Ka9_33 Sorn5_68 Ka9_21 Sorn5_32 Sorn5_81 Ka10_27 Sorn5_64 Ka9_99
    Sorn5_71 Sorn5_86 Ka9_8 Sorn5_80 Sorn5_89 Ka9_24 Sorn5_85 Ka9_31 Sorn5_82 Sorn17_156`,
  6: `
    Sorn17_147 Ka9_23 Sorn5_128 Sorn5_122 Sorn17_113 Sorn5_103 Sorn17_121 Sorn5_124 Sorn17_221 Sorn5_104
    Ka9_59 Sorn5_130 Sorn17_175 Sorn5_110 Sorn17_94 Sorn5_126 Sorn17_303 Ka10_4`,
  7: `
    Sorn5_159-161 Sorn5_165 Sorn5_166 Sorn13_90 Sorn5_138 3_9 Sorn5_136 3_10
    Sorn5_157 Ka2_18 Pel2_7 Sorn5_140 Sorn5_132 Ka2_11 Sorn5_118 Sorn17_199 Sorn5_135 Sorn17_136
    Sorn5_142 Ka8_142 Sorn5_141 Ka9_22 Sorn17_127`,
  8: `
    IP2_4 IP2_2 IP2_3 IP2_5 Sorn13_12 IP2_1 Sorn5_153 Sorn13_17 Sorn5_109 Sorn17_230
    Sorn17_197 Sorn5_105 Ka5_163 Sorn17_216 Sorn17_224`,
  9: `
    Pel4_68 Pel3_9 Sorn17_163 Ka5_160 Sorn5_143 Ka4_5 Sorn5_107 Ka5_161 Sorn5_139 Pel4_57
    Ka3_79 Sorn17_152 Sorn5_163 Sorn17_164 Sorn17_256 Sorn17_270`,
  10: `
    IP2_16 IP2_17 IP2_20 IP2_19 IP2_18 Sorn18_9 Sorn5_144 Sorn18_17 Sorn5_152 2_10
    Ka2_3 Sorn5_108 Ka5_167 IP1_16 IP1_17 IP1_20 IP1_19 IP1_18`,
  11: `
    2_4 Sorn18_15 Ka5_165 Sorn5_99 Sorn18_29 Sorn18_14 Sorn5_147 Sorn18_10 Sorn5_100 Sorn18_13
    Sorn5_182 _36`,
  12: `
    Sorn17_320 Sorn17_317 Sorn18_27 Ka6_14 Sorn17_318 Ka6_15 Ka6_17 Sorn17_319 Ka6_18 Ka6_19
    Sorn5_210 _26 Sorn18_24 Sorn18_28 Sorn18_23 Sorn5_190 Sorn5_196 Ka6_39 Sorn5_194 _13
    Sorn5_231 Sorn5_193 Sorn5_197`,
  13: 'Sorn5_227-229 Sorn5_226 Sorn5_230 Sorn5_221-225',
  14: `
    IP2_30 IP2_27-29 IP2_26 Sorn18_3 _qv5_11 Sorn1_83 _qv1_18 Sorn5_198
    2_29 _qv1_20 2_7 Ka1_15 Sorn5_188`,
  15: `
    Sorn18_1 _19 Sorn17_349 2_13 Ka1_20 Sorn5_199 Sorn18_2 _qv5_13 Sorn5_137 Ka1_21
    Ka1_16 Sorn5_167 Sorn17_347 Sorn17_348 Sorn5_206`,
  16: `
    IP2_36-40 Sorn5_200 Sorn5_185 Sorn5_208 Sorn5_211 Sorn5_213
    2_16 2_17 2_28 Other2_6 Sorn1_18 Ka1_7 Ka2_14 Pel4_27 Pel4_50 Ka6_20
    Ka6_21-25`,
  17: `
    Sorn5_240 Sorn5_241 Sorn5_217 Sorn5_243 Sorn5_202 Sorn5_235 Sorn5_236 Sorn5_234 Sorn5_238 Sorn5_239
    Ka5_116 Ka5_119-122 Ka5_129 Ka5_131-133 Ka5_130`,
  18: `
    Sorn5_201 Sorn5_251 Sorn5_255 Sorn5_261 Sorn5_269 Sorn13_41 Sorn13_42 Sorn13_45-47
    Sorn13_48-52 Sorn13_57-59`,
  19: `
    Sorn5_204 Sorn5_256 Sorn5_260 Sorn5_274 Sorn5_278 Sorn5_284 Sorn17_323 Sorn17_324 Sorn17_330 Sorn17_331
    Sorn13_39 Sorn17_335 Sorn17_346 Sorn17_334 Sorn17_332 Sorn17_336`,
  20: `
    Sorn5_203 Sorn5_258 Sorn5_266 Sorn5_272 Sorn5_277 Sorn7_31-35
    Sorn7_36 Sorn7_40-43 3_7 Ka5_105 Sorn17_353 Sorn13_130 Ka6_6
    Sorn17_339 Sorn17_340 Sorn17_344 Ka6_34 Sorn17_351`,
  21: `
    Sorn7_5-7 Sorn7_9 Sorn7_10 Sorn5_205 Sorn5_253 Sorn5_263 Sorn5_276 Sorn5_280
    Sorn5_286 Ka5_30 Ka5_12 Ka5_100 Ka5_138 Ka5_147 Ka5_149 Ka5_150 Sorn18_20 Ka5_144
    Ka5_171`,
  22: `
    Sorn7_28-30 Sorn7_37-39 Sorn7_48-50 Sorn5_296
    Sorn5_289 Sorn13_116 Ka6_4 Ka6_5 Ka6_35 Ka6_36`,
  23: `
    Sorn5_297 Sorn5_304 Sorn5_319 Sorn5_331 Sorn5_315 Sorn5_316 Sorn13_109-112
    Sorn13_113 Sorn13_114 Sorn13_127`,
  24: `
    Sorn5_344 Sorn7_76-81 Sorn7_83-85
    Ka12_42-47`,
  25: 'Ka12_48-57',
  26: 'Ka12_81-90',
  27: `
    KaIP1_1-5 KaIP2_1-5
    Sorn13_61-64 Sorn13_19`,
  28: 'Ka12_91-100',
  29: `
    Sorn5_335-339 Sorn5_292 Sorn7_67 Sorn7_70 Sorn7_71 Sorn7_74
    Sorn13_125 Sorn13_126 Sorn13_128 Ka6_11 Ka6_37`,
  30: 'Sorn5_358 Ka12_63 Ka12_64 Sorn7_148 Ka12_66 Ka12_67 Ka12_119 Ka12_59 Ka12_156 Ka12_154',
  100: 'Sorn5_233 Sorn5_229 Sorn5_223',
  101: 'Sorn5_222 Sorn5_224 Sorn5_228',
  102: 'Sorn5_226 Sorn5_227 Sorn5_221',
  103: 'Sorn5_232 Sorn5_225 Sorn5_230',
  104: 'Sorn5_247-249',
};

/** The scene names of an order's levels as the game ships them, first to last. Empty for an unknown order. */
export function builtInLevels(order: number): string[] {
  // The cast lets any number be looked up, not only the keys of the table. An order that isn't
  // there, such as 31, falls back to `''`, for which `levelsIn` gives an empty list. Order 13 does
  // give its levels here, ten of them, although `levelCount(13)` is 0, so the length of this list
  // can't stand in for that count. The list is built afresh for each call, and a caller may change
  // it without touching the table.
  return levelsIn((levelRows as Readonly<Record<number, string>>)[order] ?? '');
}

/** The scene names that a row of the table stands for. A `blank` stands for a level without a name, `' '`. */
export function levelsIn(row: string): string[] {
  // Most rows start with a line break and an indent, so `split` yields an empty first piece, which
  // `filter(Boolean)` drops before `range` sees it. `range` turns one piece into a list of names,
  // and `flatMap` joins these lists in the order of the row. The row of order 27 has four pieces,
  // `KaIP1_1-5 KaIP2_1-5 Sorn13_61-64 Sorn13_19`, and gives 5 + 5 + 4 + 1 = 15 names. Nothing is
  // sorted and no duplicate is removed, so a level's place in the row decides its place in the
  // order; moving an entry shifts the levels after it.
  const names = row.split(/\s+/).filter(Boolean).flatMap(range);
  // The prefix is added after the ranges are spread out, so that each level gets it:
  // `Sorn5_247-249` becomes `LevelSorn5_247`, `LevelSorn5_248` and `LevelSorn5_249`. Names that
  // begin with a digit or an underscore are treated alike: `3_9` gives `Level3_9`, and `_36` gives
  // `Level_36`. A blank isn't left out, because it holds a place: the levels behind it keep their
  // positions, and it counts in the length that `levelCount` reports. `startsWith` also accepts a
  // blank with something after the word, such as a number.
  return names.map((name) => (name.startsWith('blank') ? ' ' : `Level${name}`));
}
