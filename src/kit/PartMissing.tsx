import { translate } from './kit.texts';
import { NotLoaded } from './NotLoaded';

/** Stands where a part of the screen did not arrive, as after an update of the service. */
export const PartMissing = () => (
  <NotLoaded
    iconName="alert"
    title={translate('KIT.NOT_LOADED')}
    hint={translate('KIT.NOT_LOADED_HINT')}
  />
);
