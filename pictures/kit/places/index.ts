/** Backdrops and pieces of landscape. */
export * from './card';
export * from './chineseBuildings';
export * from './chineseRoofs';
export * from './chineseYard';
export * from './ground';
export * from './landscape';
export * from './place';
export * from './structures';
export * from './trees';
export * from './water';
