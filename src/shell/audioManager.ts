import { musicPlays, pauseSound, playEffect, playMusic, stopMusic } from '#engine/sound';

/** The names of the game's sounds. `bg` is the music; `upgrade`, `build` and `stone` belong to the hero's life. */
export const AudioName = {
  bg: 'bg',
  click: 'click',
  clickOut: 'clickOut',
  lose: 'lose',
  win: 'win',
  upgrade: 'upgrade',
  build: 'build',
  stone: 'stone',
} as const;

/** Plays sounds: `AudioManager.Instance.playEffectWX('click')`. The `WX` methods work on every platform. */
export const AudioManager = {
  AudioName,
  Instance: {
    playEffectWX: playEffect,
    playMusicWX: playMusic,
    stopMusic,
    /** Pauses the effects that are sounding now. */
    pauseAllEffects: (): void => pauseSound('effects', true),
    resumeAllEffects: (): void => pauseSound('effects', false),
    pauseMusic: (): void => pauseSound('music', true),
    resumeMusic: (): void => pauseSound('music', false),
    isMusicPlaying: musicPlays,
  },
};
