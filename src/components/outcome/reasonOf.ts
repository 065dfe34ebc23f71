/*
 * Turns a refusal into a sentence, trying special cases before the general error texts.
 */
import { hasText } from '@/platform/texts';
import type { EditError } from '@/requests/search/graphqlHandler';
import { translate } from './outcome.texts';

/** Why a change of many did not reach this one, in words. */
export function reasonOf({ property, reason }: Pick<EditError, 'property' | 'reason'>): string {
  // This comes first, so for this property any reason but `NOT_FOUND` gives the same sentence.
  if (property === 'event_profile_ids_add' && reason !== 'NOT_FOUND')
    return translate('MANAGE.AGENTS_MAX_SHARED_ALERTS');
  if (reason === 'Agent does not support SNMPv3') return translate('MANAGE.NOT_SUPPORT_SNMPv3');
  if (reason === 'NOT_FOUND') return translate('OUTCOME.GONE');
  // A code without a text of its own falls back to a general sentence.
  const key = `ERROR_CODES.${reason}`;
  return translate(hasText(key) ? key : 'OUTCOME.NO_REASON');
}
