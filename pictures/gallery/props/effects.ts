/*
 * Shows the marks and lights that are laid over a scene, such as bangs, glows, sparkles, stains
 * and shadows. Most entries draw a single sample with default options; a second or third appears
 * where a frame, level or count changes the picture. The labels repeat the function's name, with a
 * number or state added when there are several.
 */
import {
  burst,
  confetti,
  dirt,
  dizzyStars,
  glow,
  groundShadow,
  hearts,
  markerRing,
  musicNotes,
  shootingStar,
  sparkles,
  speedLines,
  splash,
  zzz,
} from '#draw';
import type { Exhibit } from '../exhibit';

export const effects: readonly Exhibit[] = [
  {
    call: 'shootingStar(width)',
    words: '流星 shooting star meteor',
    samples: () => ({ shootingStar: shootingStar(200) }),
  },
  {
    call: 'glow(size, { colour })',
    words: '光 光晕 发光 月光 glow halo light',
    // The colour is an option here, whereas splash takes its colour as a plain second argument.
    samples: () => ({ glow: glow(200, { colour: 'amber' }) }),
  },
  {
    call: 'burst(size, { frame, content })',
    words: '爆炸 碰撞 burst bang explosion',
    // Only frames 1 and 3 are passed. The middle sample leaves the frame out, so its label 'burst
    // 2' holds only as long as burst starts from frame 2 by default.
    samples: () => ({
      'burst 1': burst(200, { frame: 1 }),
      'burst 2': burst(200),
      'burst 3': burst(200, { frame: 3 }),
    }),
  },
  { call: 'dizzyStars(width)', words: '晕 头晕 星星 dizzy stars', samples: () => ({ dizzyStars: dizzyStars(200) }) },
  { call: 'sparkles(size)', words: '闪光 闪亮 sparkles shine twinkle', samples: () => ({ sparkles: sparkles(140) }) },
  {
    call: 'splash(width, colour)',
    words: '颜料 果汁 泥 污渍 splash paint stain',
    // The colour is left out, so this shows the default one.
    samples: () => ({ splash: splash(140) }),
  },
  { call: 'hearts(size)', words: '爱心 心 hearts love', samples: () => ({ hearts: hearts(140) }) },
  {
    call: 'confetti(width, height)',
    words: '彩纸 彩带 庆祝 confetti party',
    samples: () => ({ confetti: confetti(230, 220) }),
  },
  { call: 'zzz(size)', words: '睡觉 打呼 zzz sleep snore', samples: () => ({ zzz: zzz(130) }) },
  {
    call: 'speedLines(width, height)',
    words: '速度线 快 风 speed lines fast',
    samples: () => ({ speedLines: speedLines(180, 90) }),
  },
  { call: 'groundShadow(width)', words: '影子 阴影 shadow', samples: () => ({ groundShadow: groundShadow(200) }) },
  {
    call: 'dirt(width, height, { level })',
    words: '泥 污渍 脏 灰尘 dirt mud stain',
    // The level is a fraction, and 0.4 is labelled as dirt partly rubbed away.
    samples: () => ({ dirt: dirt(220, 180), 'dirt rubbed': dirt(220, 180, { level: 0.4 }) }),
  },
  {
    call: 'markerRing(width, height)',
    words: '圈 圆圈 标记 marker ring circle',
    samples: () => ({ markerRing: markerRing(200, 150) }),
  },
  {
    call: 'musicNotes(height, { count })',
    words: '音符 音乐 唱歌 歌声 music notes song tune',
    // The second sample is lower, 100 against 120, and asks for four notes, so the two differ in
    // size as well as in count.
    samples: () => ({ musicNotes: musicNotes(120), 'musicNotes 4': musicNotes(100, { count: 4 }) }),
  },
];
