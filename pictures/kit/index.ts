export * from './art';
export * from './draw';
export * from './palette';
export * from './person';
export * from './props';
export * from './scenery';
export * from './text';
export * from './ui';
