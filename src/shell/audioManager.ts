import { playEffect, playMusic, stopMusic } from '#engine/sound';

/** The game's five sounds. */
export const AudioName = { bg: 'bg', click: 'click', clickOut: 'clickOut', lose: 'lose', win: 'win' } as const;

export const AudioManager = {
  AudioName,
  Instance: { playEffectWX: playEffect, playMusicWX: playMusic, stopMusic },
};
