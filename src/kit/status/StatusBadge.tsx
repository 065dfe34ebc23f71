import { fromNow, type Instant } from '@/platform/dates';
import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';

interface StatusBadgeProps {
  isOnline: boolean;
  /** It does not answer, and may do so: a phone that sleeps. */
  isSilent?: boolean | undefined;
  /** Nobody knows how it is now: its site is away. */
  isPast?: boolean | undefined;
  lastStatusChange?: Instant;
}

const looks = {
  online: { iconName: 'online', color: 'online', text: 'KIT.ONLINE' },
  wasOnline: { iconName: 'online', color: 'medium-gray', text: 'KIT.WAS_ONLINE' },
  offline: { iconName: 'offline', color: 'offline', text: 'KIT.OFFLINE' },
  silent: { iconName: 'idle', color: 'medium-gray', text: 'KIT.SILENT' },
} as const;

/** Whether a thing is online, and since when. */
export function StatusBadge({
  isOnline,
  isSilent = false,
  isPast = false,
  lastStatusChange,
}: StatusBadgeProps) {
  const online = isPast ? 'wasOnline' : 'online';
  const { iconName, color, text } = looks[isSilent ? 'silent' : isOnline ? online : 'offline'];
  const word = translate(text);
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
      <SvgIcon iconName={iconName} color={color} size={2} aria-label={word} />
      {since && (
        <Label size="small" color={color}>
          {since}
        </Label>
      )}
    </Box>
  );
}
