/** What browser tests read and change inside a page, beyond what players can: `await window.game.inside()`. */
export { LevelOrderManager } from '#progression/levelOrderManager';
export { constructConfig } from '#services/remote/onlineConfigLoader';
export { OnlineConfig } from '#shell/onlineConfig';
export { ProductConfig } from '#shell/productConfig';
export { change } from './changes';
