/** Finds and starts the machine's own Chromium, which draws in software. */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const places = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));

/** These flags make WebGL work without a graphics card. */
const args = [
  '--mute-audio',
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--disable-gpu-rasterization',
  '--disable-gpu-compositing',
];

/** The path of Chromium, from the variable CHROMIUM or the PATH. Undefined if there is none. */
export const browserPath = [process.env.CHROMIUM, ...places].find((path) => {
  try {
    if (path) accessSync(path, constants.X_OK);
    return !!path;
  } catch {
    return false;
  }
});

/**
 * Starts Chromium without a window. Throws if there is none.
 * @param smooth draws the edges of tilted pictures as smoothly as a graphics card, which costs time. Default: false.
 */
export function launch(smooth = false): Promise<Browser> {
  if (!browserPath) throw new Error('There is no Chromium on the PATH, nor in the variable CHROMIUM');
  return chromium.launch({
    executablePath: browserPath,
    args: [...args, ...(smooth ? [] : ['--webgl-antialiasing-mode=none'])],
  });
}
