/*
 * Asks whether a script may be deleted, deletes it, and leaves its editor if that is still open.
 * The result is true only when the script is gone, which is what a caller such as `DeleteButton`
 * closes its popup on.
 */
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import type { CustomDriver } from '@/requests/scripts/scriptRecords';
import { openLibrary, SCRIPT_STATE } from '../openScript';
import { scripts } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { deleteScript } from '../scriptWrites';

/** Asks first; what devices read with it goes, too. */
export async function confirmDeletion({ id, name }: CustomDriver): Promise<boolean> {
  const isSure = await inject('tvxPopup').confirm({
    'data-testid': 'driver-delete-popup',
    okTestId: 'delete-driver-confirm',
    type: 'negative',
    title: translate('CUSTOM_DRIVERS.DELETE_DRIVER_POPUP.TITLE', { name }),
    subTitle: translate('CUSTOM_DRIVERS.DELETE_DRIVER_POPUP.SUBTITLE'),
    okText: translate('CUSTOM_DRIVERS.DELETE_DRIVER_POPUP.DELETE_CONFIRM'),
    okType: 'tvx-destructive',
  });
  const options = { failed: 'SCRIPTS.NOT_DELETED', renews: [scripts] } as const;
  // Refusing the question and failing to delete both end in false. The order matters: `write` is
  // not reached unless the answer was yes.
  if (!isSure || !(await write(() => deleteScript(id), options))) return false;
  // Read after the waiting, so it tells where the person is now and not where the deletion began.
  const { current, params } = inject('router').globals;
  // Whoever has opened another script meanwhile keeps it.
  if (current.name === SCRIPT_STATE && Number(params.driverId) === id) openLibrary();
  return true;
}
