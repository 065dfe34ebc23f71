/*
 * Shows an icon and, when a time of the last change is known, how long ago that was. A given
 * `status` is used as it is; otherwise one is built from `isOnline`. From there on both take the
 * same path: the word names the icon and serves as tooltip, and the variant picks one colour for
 * icon and text.
 */
import { fromNow, type Instant } from '@/platform/dates';
import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';

/** How a thing is that can be more than online or offline. */
export interface Status {
  word: string;
  iconName: 'online' | 'offline' | 'idle';
  variant: keyof typeof statusColors;
}

export const statusColors = {
  success: 'online',
  negative: 'offline',
  neutral: 'medium-gray',
} as const;

interface StatusBadgeProps {
  isOnline?: boolean | undefined;
  /** In place of `isOnline`. */
  status?: Status | undefined;
  lastStatusChange?: Instant;
}

/** Whether a thing is online, and since when. */
export function StatusBadge({ isOnline, status, lastStatusChange }: StatusBadgeProps) {
  const { word, iconName, variant } = status ?? plainStatus(isOnline);
  const color = statusColors[variant];
  // When this is empty, both the text and the class for dated badges are left out.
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

/**
 * The default makes a missing flag count as offline.
 */
const plainStatus = (isOnline = false): Status =>
  isOnline
    ? { word: translate('KIT.ONLINE'), iconName: 'online', variant: 'success' }
    : { word: translate('KIT.OFFLINE'), iconName: 'offline', variant: 'negative' };
