/** Things: furniture, tools, toys and effects. */
export { type FlowerOptions, flower } from './flower';
export * from './furniture';
export * from './props';
