import { openLayer } from '@/kit/layers/openLayer';
import type { ScriptPlace } from '../tellScriptCount';
import { SelectDriverPopup } from './SelectDriverPopup';

/** Adds scripts to a device from outside of the tab that shows them. */
export const openDriverSelection = (place: ScriptPlace, goToDriverTab: () => void): void => {
  openLayer(SelectDriverPopup, { place, goToDriverTab });
};
