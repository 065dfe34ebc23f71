const RATES = ['bits/s', 'Kb/s', 'Mb/s', 'Gb/s', 'Tb/s', 'Pb/s'];
const SIZES = ['b', 'kB', 'MB', 'GB', 'TB', 'PB'];

/** Bits a second as markup. Of a text counts the number that it begins with. */
export function bitsize(rate: unknown, decimals = 1, isWarning = false): string {
  let value = typeof rate === 'string' ? Number.parseFloat(rate) : rate;
  if (typeof value !== 'number' || !Number.isFinite(value)) return '-';
  if (value === 0) return '0 bits';
  let step = 0;
  for (; value >= 1000; step++) value /= 1000;
  const unit = RATES[step];
  if (!unit) return '-';
  const warning = isWarning ? ' <b>!</b>' : '';
  return `<span class="tvx-bit-value">${value.toFixed(decimals)} <span class="tvx-unit">${unit}${warning}</span></span>`;
}

/** Less than a byte stays in bytes, and what is larger than all units in the last one. */
export function bytesUnit(size: unknown, decimals = 1, isMarkup = false): string {
  const isNumeric = typeof size === 'number' || (typeof size === 'string' && /^\S+$/.test(size));
  const value = isNumeric ? Number(size) : Number.NaN;
  if (!Number.isFinite(value)) return '-';
  const wanted = Math.floor(Math.log2(Math.abs(value)) / 10);
  const step = Math.min(Math.max(wanted, 0), SIZES.length - 1);
  const unit = isMarkup ? `<span class="tvx-unit">${SIZES[step]}</span>` : SIZES[step];
  return `${(value / 1024 ** step).toFixed(decimals)} ${unit}`;
}
