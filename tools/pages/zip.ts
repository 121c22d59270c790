/** A ZIP archive of a few small files, packed as they are. */
const table = Uint32Array.from({ length: 256 }, (_, byte) => {
  let value = byte;
  for (let bit = 0; bit < 8; bit += 1) value = value & 1 ? (value >>> 1) ^ 0xedb88320 : value >>> 1;
  return value;
});
const checksum = (bytes: Buffer) => ~bytes.reduce((sum, byte) => table[(sum ^ byte) & 255]! ^ (sum >>> 8), -1) >>> 0;

/** Little-endian numbers: each as its size in bytes and its value. */
const record = (...fields: readonly (readonly [bytes: 2 | 4, value: number])[]) =>
  Buffer.concat(fields.map(([bytes, value]) => { const field = Buffer.alloc(bytes); field.writeUIntLE(value, 0, bytes); return field; }));

/** 1 January 2027, as archives write it: the same files always give the same archive. */
const date = ((2027 - 1980) << 9) | (1 << 5) | 1;

export function zipped(files: readonly (readonly [name: string, bytes: Buffer])[]) {
  let offset = 0;
  const packed = files.map(([name, bytes]) => {
    const title = Buffer.from(name);
    const facts = record([2, 0], [2, 0], [2, 0], [2, date], [4, checksum(bytes)], [4, bytes.length], [4, bytes.length], [2, title.length], [2, 0]);
    const local = Buffer.concat([record([4, 0x04034b50], [2, 20]), facts, title, bytes]);
    const entry = Buffer.concat([record([4, 0x02014b50], [2, 20], [2, 20]), facts, record([2, 0], [2, 0], [2, 0], [4, 0], [4, offset]), title]);
    offset += local.length;
    return { local, entry };
  });
  const directory = Buffer.concat(packed.map(({ entry }) => entry));
  const end = record([4, 0x06054b50], [2, 0], [2, 0], [2, files.length], [2, files.length], [4, directory.length], [4, offset], [2, 0]);
  return Buffer.concat([...packed.map(({ local }) => local), directory, end]);
}
