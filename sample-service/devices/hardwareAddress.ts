/** The first half tells the maker; the second is the device's own, also among ten thousand. */
export function hardwareAddress(id: number, maker = '2C:6E:85'): string {
  // An odd factor scatters neighbours without ever giving two of them the same number.
  const own = Math.imul(id, 0x9e3779b1) & 0xffffff;
  const parts = own.toString(16).padStart(6, '0').toUpperCase().match(/../g) ?? [];
  return [maker, ...parts].join(':');
}
