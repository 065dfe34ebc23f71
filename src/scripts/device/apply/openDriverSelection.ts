import { openLayer } from '@/kit/layers/openLayer';
import { SelectDriverPopup } from './SelectDriverPopup';

/** Adds scripts to a device from outside of the tab that shows them. */
export const openDriverSelection = (deviceId: number, goToDriverTab: () => void): void => {
  openLayer(SelectDriverPopup, { deviceId, goToDriverTab });
};
