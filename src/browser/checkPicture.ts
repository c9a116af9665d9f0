/** The first and the last bytes of a whole PNG and of a whole JPEG file. */
const FORMATS = [
  { first: [0x89, 0x50], last: [0x60, 0x82] },
  { first: [0xff, 0xd8], last: [0xff, 0xd9] },
];

/** Rejects unless `file` is a whole picture. A captive portal or a broken proxy may send anything with status 200. */
export async function checkPicture(file: Blob): Promise<void> {
  const bytes = new Uint8Array(await file.arrayBuffer());
  const holds = (marks: readonly number[], at: number) => marks.every((mark, i) => bytes.at(at + i) === mark);
  // A decoder may accept a file that is cut short, and leave the rest of the picture blank.
  if (FORMATS.some(({ first, last }) => holds(first, 0) && !holds(last, -last.length)))
    throw new Error('The file is cut short');
  (await createImageBitmap(file)).close();
}
