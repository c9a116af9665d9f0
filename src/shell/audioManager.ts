import { musicPlays, pauseSound, playEffect, playMusic, stopMusic } from '#engine/sound';

/** The paths of the game's sounds. `bg` is the music; `upgrade`, `build` and `stone` belong to the hero's life. */
export const AudioName = {
  bg: 'sound/sound_bg',
  click: 'sound/sound_click',
  clickOut: 'sound/sound_clickOut',
  lose: 'sound/sound_lose',
  win: 'sound/sound_win',
  upgrade: 'sound/sound_upgrade',
  build: 'sound/sound_build',
  stone: 'sound/sound_stone',
} as const;

/** The sound's own name, by which the engine knows it. */
const nameIn = (path: string): string => path.replace('sound/sound_', '');

/** Plays sounds, by path or by name: `AudioManager.Instance.playEffectWX('click')`. It works on every platform. */
export const AudioManager = {
  AudioName,
  Instance: {
    /** Plays an effect once, over whatever else is playing. */
    playEffectWX: (path: string): void => playEffect(nameIn(path)),
    /** Loops music in place of the previous one. */
    playMusicWX: (path: string): void => playMusic(nameIn(path)),
    stopMusic,
    /** Pauses the effects that are sounding now. */
    pauseAllEffects: (): void => pauseSound('effects', true),
    resumeAllEffects: (): void => pauseSound('effects', false),
    pauseMusic: (): void => pauseSound('music', true),
    resumeMusic: (): void => pauseSound('music', false),
    isMusicPlaying: musicPlays,
  },
};
