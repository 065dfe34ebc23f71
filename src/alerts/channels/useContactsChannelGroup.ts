import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { selectCurrentUser } from '@/domain/people/userSelectors';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { groupContactChannels } from './groupContactChannels';

const none: CommunicationChannel[] = [];

/** Where this person can be told of alerts, in their order and by kind. */
export function useContactsChannelGroup() {
  const channels = useSelector(selectCurrentUser)?.communicationChannels ?? none;
  return useMemo(() => groupContactChannels(channels), [channels]);
}
