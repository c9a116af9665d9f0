import { secretPresent } from '../../LevelIP1/1-20/secretPresent';

/** "The princess wraps a present. No peeping, anybody!" The twin of `LevelIP1_18`. */
export class LevelIP2_18 extends secretPresent('公主在包礼物，谁都不许偷看！') {}
