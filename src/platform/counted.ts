import { figure } from './figures';

/** A text of the number and its noun: "1 site", "10,000 sites", and for none what is said then. */
export const counted =
  (one: string, many: string, none = `0 ${many}`) =>
  ({ count }: { count?: unknown }): string => {
    if (count === 0) return none;
    return count === 1 ? `1 ${one}` : `${figure(count)} ${many}`;
  };
