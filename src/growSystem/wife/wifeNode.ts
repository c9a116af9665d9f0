/** The prefab of a wife's figure alone. */
export { wifeManager as wifeNode } from './wifeManager';
