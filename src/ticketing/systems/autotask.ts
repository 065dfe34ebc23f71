/*
 * Describes how Autotask is connected: two credentials, a queue that must be chosen, and the
 * shared closing switch.
 */
import '../ticketing.texts';
import type { Choice, TicketSystem } from '../ticketSystem';
import { closesTickets } from './closesTickets';
import { storedOption } from './storedOption';

const queue: Choice = {
  label: 'TICKETING.QUEUE',
  offered: ({ queue_id }) => queue_id?.values,
  chosen: ({ queue_id, queue_label }) => storedOption(queue_id, queue_label),
  // The option's id is text, the stored one a number: id '29' labelled 'Sales' gives `queue_id` 29
  // and `queue_label` 'Sales'.
  toMembers: ([chosen]) => ({
    queue_id: Number.parseInt(chosen?.id ?? '', 10),
    queue_label: chosen?.label,
  }),
  isNeeded: () => true,
};

/**
 * The closing switch is not in `chosenAnew`, since it does not depend on the account.
 */
export const autotask: TicketSystem = {
  id: 'autotask',
  label: 'SHARED_ALERTS_MODULE.CONTACT_CHANNELS.AUTOTASK_WEBHOOK',
  connectTitle: 'SHARED_ALERTS_MODULE.TICKETING_SYSTEMS.AUTOTASK.ADD.ACCOUNT',
  name: 'Autotask PSA',
  removedAs: 'Autotask',
  guide: 'autotask-psa',
  fields: [
    { name: 'user_name', label: 'TICKETING.USER_NAME' },
    { name: 'password', label: 'TICKETING.PASSWORD', isSecret: true, keepsBlanks: true },
  ],
  describedBy: 'user_name',
  rules: [queue, closesTickets],
  chosenAnew: ['queue_id', 'queue_label'],
};
