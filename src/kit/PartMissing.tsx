import { Button } from './Button';
import { translate } from './kit.texts';
import { loadPageAgain } from './loadPageAgain';
import { Placeholder } from './Placeholder';

/** Stands where a part of the screen did not arrive, as after an update of the service. */
export function PartMissing() {
  return (
    <Placeholder
      role="alert"
      iconName="alert"
      title={translate('KIT.NOT_LOADED')}
      hint={translate('KIT.NOT_LOADED_HINT')}
    >
      <Button onClick={() => void loadPageAgain()}>{translate('KIT.LOAD_AGAIN')}</Button>
    </Placeholder>
  );
}
