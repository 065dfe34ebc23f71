/*
 * Decides which alert tabs a person gets and which comes first, then leaves showing them to
 * AlertsTabs. The first tab depends on the contact channels, so their answer is awaited only if
 * the address names no known tab.
 */
import { useState } from 'react';
import { isSilence } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { ServiceSilent } from '@/components/ServiceSilent';
import { useAddressParams } from '@/components/useAddressParams';
import { store } from '@/domain/core/store';
import { Spinner } from '@/kit/Spinner';
import { slot } from '@/platform/feature';
import { contactChannels } from '../channels/channelsQuestion';
import { AlertsTabs } from './AlertsTabs';
import { type AlertsTab, menuOrder } from './alertsMenu';

/** Who is told of what happens, for the whole account. */
export function AlertSettings() {
  // Worked out once when the screen opens, so tabs do not come or go under the person's hands.
  const [tabs] = useState(offeredTabs);
  const [{ tab }] = useAddressParams();
  const { answer: channels, hasFailed, error, askAgain } = useAnswer(contactChannels());

  // With ?tab=personal_alerts the tabs show at once. A failed question ends the waiting too, and
  // contact channels then come first.
  if (!channels && !hasFailed && !menuOrder.includes(tab)) {
    return (
      <div className="tvx-alert-settings__content">
        <Spinner />
      </div>
    );
  }
  // Without a channel no shared alert reaches anybody, so they come first.
  const first = channels?.length && tabs[0] ? tabs[0].menu : 'contact_channels';
  return (
    <>
      <AlertsTabs tabs={tabs} first={first} />
      {channels && isSilence(error) && <ServiceSilent askAgain={askAgain} />}
    </>
  );
}

/**
 * A tab without isOffered is always in; one whose isOffered gives undefined is left out. Filtering
 * makes a new array, so sorting leaves the slot's own list as it was.
 */
function offeredTabs(): AlertsTab[] {
  const { items } = store.getState().side_menu;
  return slot('alertsMenu')
    .filter(({ isOffered }) => !isOffered || isOffered(items))
    .sort((a, b) => menuOrder.indexOf(a.menu) - menuOrder.indexOf(b.menu));
}
