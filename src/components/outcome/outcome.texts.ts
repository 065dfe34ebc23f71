/*
 * Words for how a change or deletion of many items went, with a `translate` bound to them. Some
 * entries are plain strings, others functions that build the text from the values passed in.
 */
import { counted } from '@/platform/counted';
import { figure } from '@/platform/figures';
import { withTexts } from '@/platform/texts';

type OutcomeTexts = typeof outcomeTexts;
declare module '@/platform/texts' {
  interface Texts extends OutcomeTexts {}
}

/**
 * In `OUTCOME.PARTLY`, `done` is a phrase already translated, so two changed devices and one
 * refusal give "2 devices changed, 1 refused". `OUTCOME.DELETING` leaves out the figures when the
 * total is 1.
 */
export const outcomeTexts = {
  'OUTCOME.PARTLY': '{{done}}, {{refused}} refused',
  'OUTCOME.DELETE': 'Delete',
  'OUTCOME.DELETING': ({ ended, total }: { ended?: unknown; total?: unknown }) =>
    total === 1 ? 'Deleting' : `Deleting: ${figure(ended)} of ${figure(total)}`,
  'OUTCOME.DEVICES_CHANGED': counted('device changed', 'devices changed'),
  'OUTCOME.DEVICES_NOT_CHANGED': counted('device was not changed', 'devices were not changed'),
  'OUTCOME.SITES_CHANGED': counted('site changed', 'sites changed'),
  'OUTCOME.SITES_NOT_CHANGED': counted('site was not changed', 'sites were not changed'),
  'OUTCOME.GONE': 'It is no longer there',
  'OUTCOME.NO_REASON': 'The service refused it and gave no reason',
  'MANAGE.AGENTS_MAX_SHARED_ALERTS': 'Its site can have no more shared alerts',
  'MANAGE.NOT_SUPPORT_SNMPv3': 'The collector of its site is too old for SNMP version 3',
};

export const translate = withTexts(outcomeTexts);
