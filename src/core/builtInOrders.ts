/*
 * Keeps the order of levels as compact text and expands a chapter's text when it is first asked
 * for. Expanded orders stay in a map, from which later calls are served. The search for a level's
 * home goes through the chapters in ascending order and stops at the first hit: LevelSorrel17_44
 * stands in chapters 1 and 2, so the answer is 1. The text has to agree with the count in
 * chapters.ts; chapter 10, for example, lists 18 names and is counted as 18, so change both
 * together.
 */
import { type Chapter, chapters } from './chapters.ts';

/**
 * The levels of every chapter in their order, without the "Level" at the beginning of each name.
 * A number alone belongs to the family of the name before it.
 */
const shortened: Record<Chapter, string> = {
  1: `
    Sorrel17_30 31 38 Pell4_15 Pell5_102 Pell7_20 12 Sorrel1_43 Pell8_36 115 Pell6_46 43 52 Sorrel13_43 Pell8_123 1
    Pell6_67 Pell8_13 Pell5_117 14 37 Pell8_11 Pell5_112 Pell7_22 Pell6_42 Pell4_14 Sorrel13_71 Sorrel17_24 Pell6_69
    Sorrel13_74 Sorrel1_31 _vex3_13 Sorrel17_81 Pell6_45 Sorrel17_109 Sorrel14_16 Sorrel17_125 Sorrel1_82 Sorrel17_42
    116 90 Sorrel15_1 Pell8_40 Sorrel17_50 114 113 Sorrel14_18 Sorrel13_44 Pell8_34 Sorrel17_7 Pell8_22 39 43
    Sorrel16_3 Sorrel17_18 3 Pell8_55 32 14 Pell7_27 Pell8_131 132 112 41 Pell5_154 Pell8_60 95 87 Sorrel17_126
    Pell8_124 50 Sorrel17_102 Pell6_68 Sorrel17_48 6 Sorrel13_118 Sorrel17_14 32 Pell6_44 Sorrel16_16 Sorrel17_5 43
    Sorrel16_13 Pell6_66 Sorrel17_56 103 119 110 118 Sorrel14_21 Sorrel16_1 Sorrel13_15 Sorrel17_124 132 Sorrel13_87
    Sorrel17_68 122 Pell8_96 Sorrel13_31 Sorrel16_2 Sorrel13_34 Pell7_8 15 Sorrel17_4 Pell7_17 16 Pell8_8 4
    Sorrel17_35 Sorrel16_18 Sorrel17_20 Sorrel16_7 Sorrel17_23 Pell4_16 Pell6_41 Sorrel17_25 51 1 26 9 Sorrel16_11
    Sorrel17_16 Sorrel16_14 Sorrel17_40 10 19 98 Sorrel16_9 17 Sorrel17_37 44 49 21 52 Pell8_52 Sorrel17_123 Pell8_17
    30 21 25 Sorrel17_36 Sorrel16_5 Sorrel17_129 130 131 Sorrel13_35 Sorrel17_87 Sorrel14_20 Sorrel17_83 84 Pell8_91
    Sorrel17_93 97 104 Sorrel14_24 Pell7_2 1 Sorrel17_55 Pell8_53 15 Sorrel17_2 Pell8_61 119 63 31 35 Sorrel17_15
    Pell5_134 Sorrel17_74 117 Sorrel1_29 Sorrel17_91 Pell8_26 Sorrel17_75 76 128 73 99 Sorrel14_19 Pell8_136 66 133
    117 79 130 57 81 Sorrel17_22 Pell8_58 80 111 100 102 Pell5_136 Pell8_59 Sorrel17_80 Pell8_64 99 104 12 73 38
    Pell7_3 23 29 11 18 Pell8_51 Pell7_14 4 Pell8_2 Pell7_25 5 Pell8_10 28 Pell7_19 Sorrel14_10 Pell8_129 19 23 24 76
    62 89 77 78 83 125 106 107 108 109 122 Pell7_6 Pell8_128 114 116 118 Sorrel17_12 17 47 28 Sorrel16_10 12
    Sorrel13_30 Pell8_3 Sorrel17_57 Pell8_5 Sorrel16_4 6 Sorrel17_8 Sorrel1_81 Sorrel17_33 Sorrel16_15 19 Sorrel17_46
    Pell7_28 Pell8_46 Sorrel17_34 66 Pell8_47 20 Pell7_21 Pell8_6 45 Sorrel17_85 86 64 120 67 133 101 135 127 96 134
    61 121 79 88 77 71 82 95 89 Pell8_127 120 126 121 94 110 134 Sorrel17_59 Pell8_37 29 33 Sorrel17_58 Sorrel16_8
    Sorrel17_11 41 Pell8_48 27 7 9 Sorrel17_53 Pell8_18 49 Sorrel17_100 Pell8_16 Sorrel17_106 107 108 60 65 112 115 63
    Pell7_7 9 10 Pell8_84 85 68 69 70 Sorrel17_13 Pell8_54 Sorrel17_45 54 Pell8_42 44 113 86 67 72 74 75 88 82 101 71
    105 65 92 Sorrel17_72 70 78 94 62 69 92 105 111 Pell8_93 97 98 103 Sorrel17_27 Pell8_56 135 Sorrel17_29 39
    Pell8_90 Pell7_13`,
  2: `
    Sorrel17_44 Sorrel16_17 Sorrel17_4 Sorrel4_3 Sorrel16_18 Sorrel17_37 Sorrel16_14 Sorrel5_5 Sorrel17_26 Sorrel16_5
    Sorrel4_4 Sorrel16_2 Sorrel5_33 Pell7_2 Sorrel4_5 Pell8_21 Sorrel17_16 Pell8_25 Sorrel5_6 Sorrel17_129 Pell8_26
    Sorrel4_2 Pell8_15 Sorrel5_26 Sorrel4_6 Sorrel5_10 9 Sorrel4_8 Sorrel16_9 Sorrel5_34 Sorrel17_23 Pell8_119
    Sorrel4_1 Pell8_4 Sorrel4_7 Sorrel17_2 Sorrel4_10 Sorrel16_1 Sorrel4_9 Sorrel17_117 Sorrel5_27 8 Sorrel17_130`,
  3: `
    Sorrel17_56 21 32 Sorrel5_45 Sorrel17_57 Sorrel5_38 Sorrel13_35 Pell7_28 Sorrel5_40 Sorrel17_95 Sorrel5_44
    Pell8_30 Sorrel5_37 43 112 Sorrel17_96 Sorrel5_36 101 15 Pell7_11 Sorrel17_122 Pell8_96 Sorrel5_41 42 39`,
  4: `
    Sorrel5_65 Pell8_100 Pell7_10 Pell8_2 Sorrel5_64 Pell8_130 Sorrel5_68 66 61 Sorrel16_6 Sorrel5_63 70 62
    Sorrel16_10 16 Sorrel5_56 Sorrel16_19 Sorrel5_67 Sorrel16_8 Pell8_48`,
  5: `
    Pell7_2 Pell8_66 Sorrel5_83 Sorrel17_1 Sorrel5_84 74 60 87 Pell7_14 Sorrel5_75 88 Pell8_65 Sorrel5_79 Sorrel17_100
    Pell8_105 Sorrel5_73 Sorrel17_115 Sorrel5_76 Pell8_18 7`,
  6: `
    Sorrel5_121 Sorrel17_51 Sorrel5_92 Pell8_51 Sorrel5_95 Pell8_133 Sorrel5_123 Pell8_80 Sorrel5_125 Pell8_111
    Sorrel5_129 Pell8_110 113 Sorrel5_127 Sorrel17_70 Sorrel5_111 50 Pell8_134`,
  7: `
    3_3 5 Pell5_156 Sorrel5_155 150 3_6 Sorrel5_149 Pell5_155 Sorrel5_154 Pell5_158 Sorrel5_133 156 Pell5_157
    Sorrel5_162 Pell5_153 Sorrel5_164 Pell5_152 159 Sorrel5_158`,
  8: `
    IP2_9 7 8 6 10 Pell4_6 Sorrel5_151 Sorrel13_11 Sorrel5_98 Sorrel17_62 Sorrel13_16 Sorrel5_113 Pell8_88 Sorrel17_94
    Pell8_135`,
  9: `
    Sorrel13_13 Pell5_162 Rusk4_58 Sorrel13_10 Sorrel5_145 170 134 102 Pell3_80 Sorrel5_181 Rusk3_7 Pell8_74 Pell7_13
    Rusk4_67 Sorrel17_78 Sorrel5_114 390 391 392 393 394 Pell13_21 22 23 24 25 Sorrel5_440 441 442 443 444`,
  10: 'Sorrel18_16 IP2_14 15 11 13 12 Pell2_4 Sorrel5_183 148 Sorrel18_30 11 Sorrel5_116 2_15 IP1_11 12 13 14 15',
  11: `
    2_23 Pell5_169 164 Sorrel18_18 Sorrel5_146 Pell5_166 Sorrel5_117 Sorrel18_12 Sorrel5_187 Pell5_168 _9 Sorrel5_168`,
  12: `
    Pell6_40 Sorrel17_313 Pell6_13 Other1_7 Sorrel17_321 Sorrel18_8 Pell6_12 _27 Sorrel5_209 Pell6_16 Sorrel18_21 22
    Sorrel17_314 Sorrel18_25 Sorrel5_191 Sorrel17_315 Sorrel5_192 Sorrel17_316 Sorrel5_189 119 Sorrel18_26 Sorrel5_120`,
  13: '',
  14: `
    IP2_21 22 24 23 _vex5_8 2_27 Sorrel18_6 _vex1_19 Sorrel5_131 Pell1_18 Sorrel17_355 _vex1_15 Sorrel5_171 Sorrel18_4
    IP2_25`,
  15: `
    Sorrel17_356 2_18 Sorrel18_7 2_11 Pell1_19 Sorrel1_74 75 Sorrel5_186 Pell1_17 22 Sorrel17_357 Sorrel5_195 2_21
    Sorrel5_172 169`,
  16: `
    IP2_31 32 33 34 35 Sorrel5_173 174 184 207 212 Rusk4_51 _10 24 2_8 Other2_7 Sorrel1_28 Pell1_6 Pell2_10 Rusk4_28
    Pell6_26 27 28 29 30 31`,
  17: 'Sorrel5_218 219 220 242 175 176 237 214 215 216 Pell5_118 113 114 115 123 124 125 126 127 128',
  18: 'Sorrel5_177 250 254 259 268 Sorrel13_28 29 32 33 36 37 38 53 55 56 Pell5_106 107 2_3',
  19: 'Sorrel5_178 257 267 270 275 282 Sorrel17_322 325 326 327 328 Sorrel13_40 Sorrel17_337 345 329 333',
  20: `
    Sorrel7_1 2 3 4 8 Sorrel5_179 252 265 271 283 Pell5_104 Sorrel17_342 343 Sorrel13_129 Pell6_7 8 9 33 Sorrel17_352
    Pell6_10`,
  21: `
    Sorrel5_180 262 264 273 279 285 Pell5_13 15 99 139 148 151 Sorrel18_19 Pell5_170 143 145 Sorrel7_11 12 13 14 15 16
    17`,
  22: 'Sorrel7_23 24 25 26 27 44 45 46 47 Sorrel5_295 301 Sorrel13_115 Pell6_32 1 2 3',
  23: 'Sorrel7_51 52 53 54 55 56 57 58 59 60',
  24: 'Sorrel5_281 287 Sorrel7_18 Sorrel5_298 300 Sorrel13_96 97 98 99 100 105 106',
  25: 'Sorrel7_19 20 21 22 Sorrel5_299 302 Sorrel13_95 101 102 103 104 107 108',
  26: 'Pell12_36 37 38 39 40 41 Sorrel7_91 92 93 94 95 96 97 98 99 100',
  27: 'Sorrel7_121 122 123 124 125 126 127 128 129 130',
  28: 'Pell12_1 2 3 4 5 6 7 8 9 Sorrel5_294 Sorrel13_7 21 22 23 24 25 26 54 60',
  29: 'PellIP1_6 7 8 9 10 PellIP2_6 7 8 9 10 Sorrel13_121 122 123 124 Sorrel5_355 356 357 362 Pell12_151',
  30: 'Sorrel5_305 307 308 310 309 311 303 312 290 306 Sorrel13_8 9 14 18',
  31: 'Pell12_106 117 118 Sorrel7_149 151 152 147 Pell12_140 158 136',
  100: 'Sorrel5_233 229 223',
  101: 'Sorrel5_222 224 228',
  102: 'Sorrel5_226 227 221',
  103: 'Sorrel5_232 225 230',
  104: 'Sorrel5_244 245 246',
};

/** The full names of levels that are written as above. */
export function levelNames(names: string) {
  // Carried from one name to the next, which is why it lives outside the callback and why the
  // names must be handled from left to right. Each call begins without a family, so the first name
  // of a text needs its underscore: a bare 30 there would become Level30.
  let family = '';
  // Splitting at any white space makes line breaks and indentation in the table meaningless. Where
  // a text holds no name at all, match gives null instead of an empty list, and map would fail
  // without the fallback.
  return (names.match(/\S+/g) ?? []).map(name => {
    // The position just after the last underscore, or 0 for a bare number, because lastIndexOf
    // then gives -1. In Sorrel17_30 the underscore is at 8, so this is 9.
    const number = name.lastIndexOf('_') + 1;
    // The family includes its underscore, and it may be nothing else: _10 24 2_8 becomes Level_10,
    // Level_24 and Level2_8. Cutting at the last underscore matters for names like _vex3_13, whose
    // family is _vex3_; cut at the first, a bare number after it would lose the vex3.
    if (number) family = name.slice(0, number);
    // For a bare number the cut is at 0, so the whole of it follows the remembered family: after
    // Sorrel17_30, a 31 gives LevelSorrel17_31. These full names are the ones that isBuilt looks
    // up among the levels, so they must match exactly.
    return `Level${family}${name.slice(number)}`;
  });
}

/**
 * Filled chapter by chapter and never emptied. Looking for a level that is in no chapter expands
 * them all.
 */
const orders = new Map<Chapter, string[]>();

/** The levels of a chapter as they come with the game; the first plays at number 1. Most launches ask for few chapters. */
export function builtInOrder(chapter: Chapter) {
  // The text is taken apart only if the map has nothing for this chapter yet.
  const order = orders.get(chapter) ?? levelNames(shortened[chapter]);
  // On later calls this puts the same array back, which changes nothing.
  orders.set(chapter, order);
  // All callers get the same array, so one that wants another order must copy it first; sorting it
  // in place would change the chapter for everyone. Number 2 of a chapter is at index 1.
  return order;
}

/** Where a level is at home, if it is in a chapter. */
export const chapterWith = (level: string) => chapters.find(chapter => builtInOrder(chapter).includes(level));
