import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import type { DriverCredentials } from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';
import { emptyCredentials, isComplete, ScriptCredentialsFields } from './ScriptCredentialsFields';

interface UnlockForDriverPopupProps extends OpenedProps {
  onCloseClick(credentials?: DriverCredentials): void;
}

/** Asks who signs in to the device, after it has refused a script. */
export function UnlockForDriverPopup({ show, onCloseClick }: UnlockForDriverPopupProps) {
  const { values, field } = useFormValues(emptyCredentials);
  const { username, password } = values;
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('SCRIPTS.UNLOCK_TITLE')}
      subTitle={translate('SCRIPTS.UNLOCK_SUBTITLE')}
      icon="lock"
      submitText={translate('SCRIPTS.UNLOCK')}
      submitTestId="unlock-device"
      onSubmit={async () => onCloseClick({ username, password })}
      failed="ERROR"
      isReady={isComplete(values)}
    >
      <ScriptCredentialsFields field={field} />
    </FormPopup>
  );
}
