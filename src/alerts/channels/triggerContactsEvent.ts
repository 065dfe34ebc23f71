import { sessionLifetime } from '@/platform/lifetime';
import { rootScope } from '@/platform/rootScope';
import type { AddedChannelType } from './contactChannelTypes';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The contact channels are on the screen. */
    communicationChannelReady: [];
    /** Somebody was sent to the contact channels to add one of this kind. */
    openAddPopup: [{ contactType: AddedChannelType }];
  }
}

/** Once the contact channels are on the screen, the popup that adds one of this kind opens there. */
export function triggerContactsEvent(
  contactType: AddedChannelType,
  readyEvent: 'communicationChannelReady',
  openEvent: 'openAddPopup',
): void {
  const stop = rootScope.$on(
    readyEvent,
    () => {
      stop();
      rootScope.$broadcast(openEvent, { contactType });
    },
    sessionLifetime.signal,
  );
}
