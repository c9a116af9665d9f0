/** Things: furniture, tools, toys and effects. Each is centred on the origin unless its comment says otherwise. */
export type { HolderOptions } from './assemble';
export * from './containers';
export * from './cupboards';
export * from './devices';
export * from './effects';
export * from './electrics';
export * from './flowers';
export * from './furniture';
export * from './kitchen';
export * from './money';
export * from './seats';
export * from './signs';
export * from './tools';
export * from './vehicles';
export * from './water';
export * from './weights';
