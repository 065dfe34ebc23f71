import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../scripts.texts';
import './DriverRow.css';

const LONGEST_DESCRIPTION = 60;

interface DriverRowProps {
  title: string;
  driverId: number;
  /** The one whose action runs. */
  selectedDriver: number | undefined;
  description?: string | null | undefined;
  codeIsValid: boolean;
  credentialsRequired: boolean;
  /** It runs on this device. */
  hasAssociation: boolean;
  isLoading: boolean;
  associatedDevicesAmount?: number;
  onButtonClick: () => void;
}

/** A script that can be added to one device, or taken away from it. */
export function DriverRow({
  title,
  driverId,
  selectedDriver,
  description,
  codeIsValid,
  credentialsRequired,
  hasAssociation,
  isLoading,
  associatedDevicesAmount = 0,
  onButtonClick,
}: DriverRowProps) {
  const isOwnAction = isLoading && driverId === selectedDriver;
  const isBlocked = !hasAssociation && (!codeIsValid || (isLoading && !isOwnAction));
  const facts = [
    description && shortened(description),
    translate('DEVICE.DETAILS.DRIVER.ASSOCIATED_TO_DEVICES', { number: associatedDevicesAmount }),
  ].filter(Boolean);
  return (
    <div data-testid="driver-row" className="tvx-driver-row">
      <Button
        type="option"
        data-testid="manage-action"
        variant={hasAssociation || !codeIsValid ? 'negative' : 'positive'}
        aria-label={translate(hasAssociation ? 'SCRIPTS.TAKE_AWAY' : 'SCRIPTS.ADD_NAMED', {
          name: title,
        })}
        right={codeIsValid || hasAssociation || 'SCRIPTED_INTEGRATIONS.TOOL_TIPS.INVALID_CODE'}
        disabled={isBlocked}
        loading={codeIsValid && isOwnAction}
        onClick={onButtonClick}
      >
        <SvgIcon iconName={hasAssociation ? 'close' : 'plus'} />
      </Button>
      <div>
        <b className="tvx-text-ellipsis">{title}</b>
        <small>
          {!codeIsValid && (
            <SvgIcon
              iconName="alert"
              size={1}
              color="offline"
              aria-label={translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.INVALID_CODE')}
            />
          )}
          {credentialsRequired && (
            <SvgIcon
              iconName="lock"
              size={1}
              aria-label={translate('SCRIPTED_INTEGRATIONS.TOOL_TIPS.CREDENTIALS_REQUIRED')}
            />
          )}
          {facts.join(' | ')}
        </small>
      </div>
    </div>
  );
}

const shortened = (text: string): string =>
  text.length > LONGEST_DESCRIPTION ? `${text.slice(0, LONGEST_DESCRIPTION).trimEnd()}…` : text;
