import { ProductConfig } from '#shell/productConfig';

/** What the game needs of the partner's module, which is not part of the game. */
export interface Partner {
  /** Calls `listener` once the module knows the player: at once, or later. */
  whenReady(listener: () => void): void;
  /** Whether the player has permitted the game to see the profile. */
  isProfilePermitted(): boolean;
  /** Called before the game sends the player elsewhere. */
  CloseCrashGame(): void;
  /** Called if the player could not be sent there, and so stays. */
  OpenCrashGame(): void;
  /** Called when the player leaves `LevelSelectScene`, in modules that want to know. */
  setOnLevelEvent?(): void;
}

/** Holds the partner's module. */
export const RididezoPartnerUtil = {
  /** The module. Default: none. */
  module: undefined as Partner | undefined,
  /** The module, if `ProductConfig.UseRididezoPartnerSdk` is on. */
  get active(): Partner | undefined {
    return ProductConfig.UseRididezoPartnerSdk ? RididezoPartnerUtil.module : undefined;
  },
};
