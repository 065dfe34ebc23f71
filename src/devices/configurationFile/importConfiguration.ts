import { reasonOf } from '@/components/outcome/reasonOf';
import type { EditError } from '@/requests/search/graphqlHandler';
import { type EditedList, editDevices } from '../bulk/editDevices';
import { translate } from './configurationFile.texts';
import { joinInputs, type Offer } from './offer';

/** Gives the devices what was ticked; above their list it is told who has refused what. */
export function importConfiguration(
  ids: readonly number[],
  offers: readonly Offer[],
  list: EditedList,
): Promise<number[]> {
  const input = joinInputs(offers);
  const { personal_alert_id: alertId } = input;
  return editDevices(
    ids,
    {
      input,
      // Everything else is read again.
      change: alertId === undefined ? {} : { personal_alert: alertId ? { id: 1 } : null },
      what: translate('MANAGE.IMPORT_CONFIGURATION.WHAT'),
      parts: {
        refused: 'MANAGE.IMPORT_CONFIGURATION.NOT_ALL_TAKEN',
        explain: (error) => [titleOf(error), reasonOf(error)].filter(Boolean).join(': '),
      },
      device_setting: 'Configuration',
    },
    list,
  );
}

/** What a refusal is about: the device may have taken everything else. */
function titleOf({ property }: EditError): string {
  if (property === 'oid_sensors') return translate('MANAGE.ERROR_LABELS.OID_SENSORS');
  if (property === 'tcp_services') return translate('MANAGE.ERROR_LABELS.TCP_SERVICES');
  const isAlert = property.startsWith('event_profile_ids');
  return isAlert ? translate('MANAGE.ERROR_LABELS.SHARED_ALERTS') : '';
}
