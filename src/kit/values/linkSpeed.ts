import { unitParser } from './unitParser';

/** The speed of a link or a port, which is told in megabits: "100 Mb/s", "2.5 Gb/s". */
export const linkSpeed = (megabits: number): string => unitParser(megabits * 1_000_000, 'b/s');
