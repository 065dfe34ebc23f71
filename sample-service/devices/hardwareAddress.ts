import type { Random } from '../core/random';

/** The first half tells the maker. */
export const hardwareAddress = (random: Random, maker = '2C:6E:85'): string => {
  const rest = Array.from({ length: 3 }, () =>
    random.between(0, 255).toString(16).padStart(2, '0'),
  );
  return [maker, ...rest].join(':').toUpperCase();
};
