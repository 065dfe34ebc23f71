/*
 * Shows a banner until it is closed, and remembers the closing in local storage.
 */
import { useState } from 'react';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { inject } from '@/platform/injector';
import { translate } from './outlets.texts';

/**
 * The site is part of the key, so closing the banner on site 7 leaves it open on site 8.
 */
const keyOf = (siteId: number) => `tarvex.agent${siteId}.pdu_banner`;

/** Invites to tell what hangs where; whoever has closed it is not asked again on this site. */
export function OutletBanner({ siteId }: { siteId: number }) {
  const { getObject, setObject } = inject('$localStorage');
  const [isVisible, setVisible] = useState(() => getObject(keyOf(siteId), true));
  if (!isVisible) return null;

  // Storing covers later visits; the state hides the banner now, since storage is read only on
  // mounting.
  function hideForGood() {
    setObject(keyOf(siteId), false);
    setVisible(false);
  }
  return (
    <MessageBanner
      variant="positive"
      titleIconName="plug"
      titleText={translate('OUTLET.BANNER.TITLE')}
      description={translate('OUTLET.BANNER.HINT')}
      button={{ iconName: 'close', label: translate('CLOSE'), onClick: hideForGood }}
    />
  );
}
