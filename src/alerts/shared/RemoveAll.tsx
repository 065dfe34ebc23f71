/*
 * Offers to take off the shared alerts in one go, through the `onRemoveAll` that it is given. The
 * button shows that it is busy from the confirmed answer until that call is done, so it doesn't
 * spin while the question is still open.
 */
import { useState } from 'react';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { translate } from './sharedAlerts.texts';

/** Asks first: nobody remembers which alert watched what. */
export function RemoveAll({ onRemoveAll }: { onRemoveAll: () => Promise<unknown> }) {
  const [isBusy, setBusy] = useState(false);
  async function remove() {
    const isSure = await inject('tvxPopup').confirm({
      forceOpening: true,
      type: 'negative',
      title: translate('SHARED_ALERTS.REMOVE_ALL_ASK'),
      subTitle: translate('SHARED_ALERTS.REMOVE_ALL_SURE'),
      okText: translate('SHARED_ALERTS.REMOVE_ALL'),
      okType: 'tvx-destructive',
    });
    if (!isSure) return;
    setBusy(true);
    await onRemoveAll();
    setBusy(false);
  }
  return (
    <Button type="option" height="small" loading={isBusy} onClick={() => void remove()}>
      {translate('SHARED_ALERTS.REMOVE_ALL')}
    </Button>
  );
}
