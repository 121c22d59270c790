/** The same town on every phone and every visit. */
export function hash(x: number, y: number, salt: number) {
  let value = Math.imul(x, 0x1f123bb5) ^ Math.imul(y, 0x5f356495) ^ Math.imul(salt + 11, 0x045d9f3b);
  value = Math.imul(value ^ (value >>> 16), 0x045d9f3b);
  return (value ^ (value >>> 16)) >>> 0;
}

export const rand = (x: number, y: number, salt: number) => hash(x, y, salt) / 2 ** 32;
