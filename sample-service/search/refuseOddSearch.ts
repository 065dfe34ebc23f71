import { Refusal } from '../core/refusal';
import type { Condition, Selection } from './select';

/** Only lists of ids are matched; anything else is compared plainly. */
export const isMatchable = ({ field, operation }: Condition): boolean =>
  operation !== 'MATCH' || field === 'id';

/** What the search door has no form for. */
export function refuseOddSearch({ filters }: Selection): void {
  if (filters?.text_match === '') {
    throw new Refusal(400, 'INVALID_VALUE', 'A search without a text leaves text_match out');
  }
  const odd = (filters?.fields ?? []).flat().find((condition) => !isMatchable(condition));
  if (odd) throw new Refusal(400, 'INVALID_VALUE', `${odd.field} can't be matched`);
}
