/*
 * Asks for a name in a popup, then creates a switch under it at the given port and tells the
 * caller. The popup is opened and left to itself; nothing is returned to wait for.
 */
import { askForText } from '@/kit/form/askForText';
import { translate as translateKit } from '@/kit/kit.texts';
import { translate } from './interfaces.texts';
import { createUnmanagedSwitch, type PortPlace, tellLinked } from './manualLinks';

/** A switch without an address, which the collector can never see: made and linked in one step. */
export function addUnmanagedSwitch(place: PortPlace, onAdded: () => void): void {
  askForText({
    cssClass: 'tvx-add-unmanaged-switch',
    icon: 'network',
    title: translate('DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.TITLE'),
    subTitle: translate('DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.SUBTITLE', {
      number: place.number,
    }),
    label: translate('DEVICE.INTERFACES.UNMANAGED_SWITCH_POPUP.NAME'),
    submitText: translateKit('KIT.ADD'),
    failed: 'DEVICE.INTERFACES.UNMANAGED_HUB_NOT_CREATED',
    async onSubmit(name) {
      // Has to finish first: if it fails, neither the success message nor the callback below is
      // reached, and the popup has its own text for failure.
      await createUnmanagedSwitch(place, name);
      // Not awaited, so the caller hears of the new switch without waiting for the message.
      void tellLinked(place, 'DEVICE.INTERFACES.UNMANAGED_HUB_CREATED');
      onAdded();
    },
  });
}
