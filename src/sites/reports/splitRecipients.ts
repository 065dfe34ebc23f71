import { inject } from '@/platform/injector';
import type { ReportRecipient } from './reportHandlers';

/** Recipients beside the person and the customer. */
export const MOST_OTHERS = 4;

interface SplitRecipients {
  customer: ReportRecipient | undefined;
  user: ReportRecipient | undefined;
  others: ReportRecipient[];
}

const addresses = (siteId: number) => ({
  user: inject('userService').getUserName(),
  customer: inject('agentService').getAgent(siteId)?.installation_info?.email,
});

/** Whom nobody has to enter. */
export function fixedAddresses(siteId: number): string[] {
  const { user, customer } = addresses(siteId);
  return [...new Set([user, customer])].flatMap((address) => address || []);
}

/** The person and the customer can always be ticked, also where a full list lacks them. */
export function splitRecipients(
  recipients: readonly ReportRecipient[],
  siteId: number,
): SplitRecipients {
  const { user, customer } = addresses(siteId);
  const known = (address: string | undefined): ReportRecipient | undefined =>
    address ? (recipients.find(({ email }) => email === address) ?? { email: address }) : undefined;
  return {
    user: known(user),
    customer: customer === user ? undefined : known(customer),
    others: recipients.filter(({ email }) => email !== user && email !== customer),
  };
}
