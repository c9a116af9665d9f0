/** The folder of all pictures, seen from the page. The build reads this file too, so it imports nothing. */
export const pictureBase = 'res/';
