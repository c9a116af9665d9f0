/** The machine's own browser, drawing without a graphics card. */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const places = (process.env.PATH ?? '').split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));

/** What makes drawing without a card possible, and cheap. */
const args = [
  '--no-sandbox',
  '--mute-audio',
  '--use-gl=angle',
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--webgl-antialiasing-mode=none',
  '--disable-gpu-rasterization',
  '--disable-gpu-compositing',
];

/** From the variable CHROMIUM or the PATH; nothing where there is none. */
export const browserPath = [process.env.CHROMIUM, ...places].find((path) => {
  try {
    if (path) accessSync(path, constants.X_OK);
    return !!path;
  } catch {
    return false;
  }
});

export function launch(): Promise<Browser> {
  if (!browserPath) throw new Error('There is no Chromium on the PATH, nor in the variable CHROMIUM');
  return chromium.launch({ executablePath: browserPath, args: [...args] });
}
