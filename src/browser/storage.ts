import type { Platform } from '#engine/platform';

let asked = false;

/** The page's storage. Each call reads `localStorage` anew: the read itself throws where storage is forbidden. */
export const storage: Platform['storage'] = {
  getItem: (key) => localStorage.getItem(key),
  setItem: (key, value) => localStorage.setItem(key, value),
  removeItem: (key) => localStorage.removeItem(key),
  clear: () => localStorage.clear(),
  keep() {
    // Some browsers put the question to the player, who should hear it only once.
    if (asked) return;
    asked = true;
    // Older browsers lack this, and so does a page without https.
    navigator.storage?.persist?.().catch(() => {});
  },
};
