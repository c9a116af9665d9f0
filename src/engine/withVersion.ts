/**
 * The address of a picture's file, whose name contains the file's version in a build: `star.1a2b3c.png`. The build
 * calls this too, so this file imports nothing.
 */
export const withVersion = (address: string, version?: string): string =>
  version ? address.replace(/(?=\.\w+$)/, `.${version}`) : address;
