/*
 * Asks for the user name and password of a device in a popup around the shared credential fields.
 * Submitting closes it with the trimmed login, closing it otherwise gives nothing. A login that
 * was refused changes the subtitle and fills in the user name again.
 */
import { FormPopup } from '@/kit/form/FormPopup';
import { useFormValues } from '@/kit/form/useFormValues';
import type { OpenedProps } from '@/kit/layers/layerList';
import type { DriverCredentials } from '@/requests/scripts/scriptRecords';
import { translate } from '../scripts.texts';
import {
  emptyCredentials,
  isComplete,
  ScriptCredentialsFields,
  toSent,
} from './ScriptCredentialsFields';

interface UnlockForDriverPopupProps extends OpenedProps {
  refused?: DriverCredentials | undefined;
  onCloseClick(credentials?: DriverCredentials): void;
}

/** Asks who signs in to the device, after it has refused a script. */
export function UnlockForDriverPopup({ refused, show, onCloseClick }: UnlockForDriverPopupProps) {
  // The refused password is not filled in, so the popup is not ready until one is typed.
  const { values, field } = useFormValues({
    ...emptyCredentials,
    username: refused?.username ?? '',
  });
  // Picked one by one to leave store behind: the tick box is not shown here, and the answer
  // carries only these two.
  const { username, password } = values;
  return (
    <FormPopup
      open={show}
      onClose={() => onCloseClick()}
      title={translate('SCRIPTS.UNLOCK_TITLE')}
      subTitle={translate(
        refused
          ? 'CUSTOM_DRIVERS.OUTCOME_POPUP.ERROR_TYPES.AUTHENTICATION_ERROR'
          : 'SCRIPTS.UNLOCK_SUBTITLE',
      )}
      icon="lock"
      submitText={translate('SCRIPTS.UNLOCK')}
      submitTestId="unlock-device"
      onSubmit={async () => onCloseClick(toSent({ username, password }))}
      failed="ERROR"
      isReady={isComplete(values)}
    >
      <ScriptCredentialsFields field={field} />
    </FormPopup>
  );
}
