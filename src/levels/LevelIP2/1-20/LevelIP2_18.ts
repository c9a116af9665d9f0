import { noPeeping } from '../../LevelIP1/1-20/noPeeping';

/** "The princess wraps a present. No peeping, anybody!" Lay the phone on its face: the present is for the player. */
export class LevelIP2_18 extends noPeeping('公主在包礼物，谁都不许偷看！', 1) {}
