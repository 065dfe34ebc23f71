import { goneAnyway } from '@/api/goneAnyway';
import { write } from '@/api/write';
import { inject } from '@/platform/injector';
import { driverParametersApi } from '@/requests/scripts/driverRequests';
import type { DriverParameter } from '@/requests/scripts/scriptRecords';
import { scriptParameters } from '../../scriptQuestions';
import { translate } from '../../scripts.texts';

export async function confirmParameterDeletion(
  driverId: number,
  { id, name }: DriverParameter,
): Promise<boolean> {
  const isSure = await inject('tvxPopup').confirm({
    okTestId: 'popup-remove-button',
    type: 'negative',
    title: translate('DELETE_PARAMETER'),
    subTitle: translate('DELETE_PARAMETER_DESCRIPTION', { paramName: name }),
    okText: translate('YES_REMOVE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return false;
  return write(() => goneAnyway(driverParametersApi.deleteCustomDriverParameter(driverId, id)), {
    failed: 'SCRIPTS.PARAMETER_NOT_DELETED',
    renews: [scriptParameters(driverId)],
  });
}
