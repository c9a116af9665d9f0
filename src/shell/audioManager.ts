import { playEffect, playMusic, stopMusic } from '#engine/sound';

/** The names of the game's five sounds. `bg` is the music. */
export const AudioName = { bg: 'bg', click: 'click', clickOut: 'clickOut', lose: 'lose', win: 'win' } as const;

/** Plays sounds: `AudioManager.Instance.playEffectWX('click')`. The `WX` methods work on every platform. */
export const AudioManager = {
  AudioName,
  Instance: { playEffectWX: playEffect, playMusicWX: playMusic, stopMusic },
};
