/**
 * The levels of the orders 31 to 79, in the notation of `levelRows`. The game offers none of these orders, and has no
 * scenes for most of their levels. A `blank` is a row that names no level.
 */
export const unofferedRows: Readonly<Record<number, string>> = {
  31: '',
  32: '',
  33: '',
  34: 'Ka13_31-35 Sorn7_102-104 Sorn7_143 Sorn5_346',
  35: `
    Sorn5_400-404 Sorn5_352 Sorn5_405-409 Ka12_152 Sorn17_112 Ka8_148 Ka9_87 Ka9_91 Sorn17_139 Ka9_84 Ka9_27 Ka10_29
    Ka9_81 Sorn17_137 Ka10_5 Ka9_102 Ka9_50 Ka10_6 Sorn17_247 Sorn17_239 Sorn17_241 Sorn17_168 Sorn17_110 Ka9_104
    Ka9_33 Ka9_21 Ka10_27 Ka9_99 Ka9_8 Sorn5_80 Ka9_24 Sorn5_85 Sorn17_147 Ka9_23 Sorn17_113 Sorn17_121 Sorn5_124
    Sorn17_221 Sorn5_104 Sorn17_94 Sorn17_303 Ka10_4 Sorn8_1-5 Sorn8_6_new Sorn8_7_new Sorn8_8 Sorn8_9_new
    Sorn8_10_new Sorn8_12_new blank1-19`,
  36: 'Sorn5_430-434 Sorn5_349-352 Ka12_152',
  37: 'Sorn5_455-459',
  38: 'Ka13_71-75 Sorn7_105-107 Sorn7_109 Sorn7_110 Ka14_34-38',
  39: 'Ka13_37 Ka13_44 Ka13_38 Ka13_45 Ka13_40 Ka13_41 Ka13_39 Ka13_36 Ka13_42 Ka13_43',
  40: 'Ka14_18 Ka14_11-13 Ka14_15 Ka14_9 Ka14_14 Ka14_17 Ka14_10 Ka14_16',
  41: 'Ka14_19-28',
  42: 'Sorn5_450-454 Ka13_14 Ka13_15 Ka12_192-194 Ka14_34-38',
  43: 'Ka13_66-70 Ka12_195 Ka12_196 Sorn7_163 Sorn7_164 Sorn7_166 Ka14_34-38',
  44: 'Ka13_46-50 Ka12_190 Sorn7_165 Sorn7_168 Sorn7_112 Sorn7_113 Ka14_34-38',
  45: 'Sorn5_445-449 Sorn7_88 Ka12_114 Ka12_116 Ka12_150 Ka12_73 Ka14_34-38',
  46: 'Sorn5_490 Sorn5_491 Sorn5_485 Sorn5_487 Sorn5_492 Sorn5_486 Sorn5_493 Sorn5_488 Sorn5_489 Sorn5_494',
  47: 'Ka14_34-43 Sorn5_505-509 Sorn5_512 Sorn5_510 Sorn5_511 Sorn5_513 Sorn5_514',
  48: 'Ka14_44-49 Sorn1_101 Ka9_2 Sorn17_501 Ka4_101',
  49: 'Sorn5_548-552 Sorn7_61 Ka12_159 Ka12_137 Sorn5_475 Sorn5_471',
  50: 'Sorn5_533-537 Ka12_71 Sorn7_108 Ka12_79 Ka12_132 Sorn5_368',
  51: 'Sorn5_565-569 2_101 2_102 3_101 Other3_101 Other1_101',
  52: 'Sorn5_578-587 Ka9_73 Sorn17_282 Ka8_137 Ka10_25 Ka9_52',
  53: 'Ka14_129-138 blank1-5',
  54: 'Ka14_64-73 blank1-5',
  55: 'Ka14_59-63 Ka14_74-78 blank1-5',
  56: 'Sorn5_538-542 Sorn5_369 Sorn5_372 Sorn5_373 Sorn5_375 Ka12_121 blank1-5',
  57: 'Sorn5_570-575 Ka12_201-204 blank1-5',
  58: 'Ka14_144 Ka14_145 Ka14_148 Ka14_149 Ka14_151 Ka12_101 Ka12_165 Ka12_175 Ka12_176 Sorn5_473 blank1-5',
  59: 'Sorn7_240-249 blank1-5',
  60: 'Ka14_179-188 blank1-5',
  61: 'Sorn7_275-284 blank1-5',
  62: 'Ka14_194-198 Sorn7_250-254 Sorn7_250_web Sorn7_251_web Sorn7_252_web Sorn7_253_web Sorn7_254_web',
  63: `
    Sorn7_310 Sorn7_314 Sorn7_311 Sorn7_305-309 Sorn7_312 Sorn7_313 Sorn17_286 Ka9_60 Sorn17_266 Sorn5_46 Sorn17_99
    Sorn17_96 Ka10_3 Sorn17_295 Sorn17_225 Sorn17_206 Sorn17_320 Sorn17_317 Sorn18_27 Ka6_14 Sorn17_318 Ka6_15
    Ka6_17 Sorn17_319 Ka6_18 Ka6_19 Sorn5_210 _26 Sorn18_24 Sorn18_28 Sorn18_23 Ka9_15 Sorn5_196 Ka6_39 Sorn5_194
    _13 Ka5_105 Sorn17_339 Sorn7_40 Sorn7_42 Sorn17_344 Sorn17_353 Sorn5_266 Sorn7_36 Sorn7_43 3_7 Sorn8_1-5
    Sorn8_6_new Sorn8_7_new Sorn8_8 Sorn8_9_new Sorn8_10_new Sorn8_12_new blank1-19`,
  64: `
    Sorn5_588-592 Sorn7_285-288 Sorn17_312 Sorn7_250_web Sorn7_251_web Sorn7_252_web Sorn7_253_web Sorn7_254_web`,
  65: `
    Sorn5_599-604 Sorn7_289-291 Ka14_199 Sorn7_250_web Sorn7_251_web Sorn7_252_web Sorn7_253_web Sorn7_254_web`,
  66: `
    Ka15_12-14 Ka15_11 Ka15_15 Ka14_55 Ka14_57 Ka14_58 Ka14_166 Ka14_56 Sorn7_250_web Sorn7_251_web Sorn7_252_web
    Sorn7_253_web Sorn7_254_web`,
  67: 'Ka15_45-47 Ka15_43 Ka15_44 Ka15_91-95 blank1-5',
  68: 'Sorn7_340-349 blank1-5',
  69: 'Ka15_61-65 Ka15_71-75 blank1-5',
  70: 'Sorn5_608-612 Ka15_79 Ka15_80 Ka15_86 Ka15_87 Ka14_167 blank1-5',
  71: 'Sorn5_613-617 Ka15_81-83 Ka14_168 Ka14_169 blank1-5',
  72: 'Sorn7_365-379',
  73: 'Sorn7_380-389',
  74: 'Ka15_156-162 Ka15_88-90',
  75: 'Sorn5_623-627 Sorn7_325-329',
  76: 'Ka15_96-105',
  77: 'Ka15_151-155 Ka15_164 Ka15_165 Ka15_126-128',
  78: 'Ka15_186-195',
  79: 'Ka16_1-25',
};
