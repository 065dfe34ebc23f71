import { translate } from './route.texts';

const USUAL = 10;
/** The collector sends one in a second, and nobody waits for it longer than two minutes. */
const MOST = 100;

/** An empty field means the usual count, and so does 0. */
export const packetCount = (typed: string): number => Number(typed) || USUAL;

export const packetsProblem = (typed: string): string | undefined =>
  /^\d*$/.test(typed.trim()) && packetCount(typed) <= MOST
    ? undefined
    : translate('ROUTE.PACKETS_PROBLEM', { most: MOST });
