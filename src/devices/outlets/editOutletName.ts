/*
 * Asks for an outlet's own name in a text prompt and stores it through the outlet service. The
 * prompt starts with the name known locally.
 */
import { askForText } from '@/kit/form/askForText';
import { inject } from '@/platform/injector';
import { outletName } from './outletControl';
import { translate } from './outlets.texts';

export function editOutletName(hostId: number, outletId: string): void {
  const outlet = inject('deviceService').getDevice(hostId)?.outlet[outletId];
  askForText({
    icon: 'edit',
    title: translate('ADD_CUSTOM_NAME'),
    subTitle: outlet && outletName(outlet),
    label: translate('NAME'),
    text: outlet?.custom_name ?? '',
    placeholder: translate('OUTLET_PLACEHOLDER'),
    isOptional: true,
    submitText: translate('APPLY'),
    failed: 'OUTLET.NOT_NAMED',
    async onSubmit(name, compare) {
      // The outlets are fetched anew before the write, so that compare gets the name as it is
      // stored now.
      const { fetchOutlets, setOutletCustomName } = inject('outletService');
      compare((await fetchOutlets(hostId))[outletId]?.custom_name ?? '');
      await setOutletCustomName(hostId, outletId, name);
    },
  });
}
