import { fromNow, type Instant } from '@/platform/dates';
import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';

interface StatusBadgeProps {
  isOnline: boolean;
  lastStatusChange?: Instant;
}

/** Whether a thing is online, and since when. */
export function StatusBadge({ isOnline, lastStatusChange }: StatusBadgeProps) {
  const state = isOnline ? 'online' : 'offline';
  const word = translate(isOnline ? 'KIT.ONLINE' : 'KIT.OFFLINE');
  const since = fromNow(lastStatusChange, { withoutSuffix: true });
  return (
    <Box
      flexDirection="column"
      flexGrow="none"
      flexShrink="none"
      center="both"
      gap="xxs"
      title={word}
      className={classNames('tvx-status-badge', since && 'tvx-status-badge--dated')}
    >
      <SvgIcon iconName={state} color={state} size={2} aria-label={word} />
      {since && (
        <Label size="small" color={state}>
          {since}
        </Label>
      )}
    </Box>
  );
}
