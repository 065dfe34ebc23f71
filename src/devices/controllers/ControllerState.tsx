import { Badge } from '@/kit/Badge';
import { translate } from './controllers.texts';

interface ControllerStateProps {
  isOffline: boolean;
  isRefused?: boolean;
  isLocked?: boolean;
}

/** Why a controller tells little or nothing about its nodes; its own screen is where to unlock it. */
export function ControllerState({ isOffline, isRefused, isLocked }: ControllerStateProps) {
  if (isOffline) {
    return (
      <Badge variant="negative" iconName="offline">
        {translate('KIT.OFFLINE')}
      </Badge>
    );
  }
  if (!isRefused && !isLocked) return null;
  return (
    <Badge variant="warning" iconName="lock">
      {translate(isRefused ? 'CONTROLLERS.PASSWORD_ERROR' : 'CONTROLLERS.LOCKED')}
    </Badge>
  );
}
