import type { CommunicationChannel } from '@/requests/alerts/alertRecords';

/** It opens no tickets yet, or no longer. A service that says nothing of it has nothing to complain of. */
export const isUnfinished = ({ connection }: CommunicationChannel): boolean =>
  (connection?.status ?? 'ACTIVE') !== 'ACTIVE';
