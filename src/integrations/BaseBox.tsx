/*
 * Draws one service as a single button with a picture, a title with optional marks, and one line
 * of state below. It keeps no state of its own and leaves the click to its caller. The line of
 * state has a fixed precedence, unfinished before connected before description, and hintOf picks
 * the tooltip in the same order, so the two have to change together.
 */
import { ElementPicture } from '@/components/elements/ElementPicture';
import { Badge } from '@/kit/Badge';
import { Box } from '@/kit/Box';
import { Label } from '@/kit/Label';
import { SvgIcon } from '@/kit/SvgIcon';
import type { TextKey } from '@/platform/texts';
import { translate } from './integrations.texts';
import '@/kit/Card.css';
import './BaseBox.css';

interface BaseBoxProps {
  boxTitle: string;
  /** The service's logo; without one its initials. */
  image?: string | undefined;
  /**
   * Falls back to the whole boxTitle when left out.
   */
  initials?: string | undefined;
  /** Shown until it is connected. */
  description?: string | undefined;
  isConnected?: boolean | undefined;
  /** Something is left to choose. */
  isUnfinished?: boolean | undefined;
  showNewLabel?: boolean | undefined;
  /** It opens elsewhere, and is never connected. */
  leadsOutside?: boolean | undefined;
  onClick: () => void;
}

/** An outside service that can be connected. */
export function BaseBox({
  boxTitle,
  image,
  initials = boxTitle,
  description,
  isConnected = false,
  isUnfinished = false,
  showNewLabel = false,
  leadsOutside = false,
  onClick,
}: BaseBoxProps) {
  // The boxes inside ask for a span because HTML allows only phrasing content in a button.
  return (
    <button
      type="button"
      className="tvx-card tvx-base-box"
      title={leadsOutside ? undefined : translate(hintOf(isConnected, isUnfinished))}
      onClick={onClick}
    >
      <ElementPicture name={initials} picture={image} />
      <Box Component="span" flexDirection="column" className="tvx-base-box__texts">
        <Box Component="span" gap="xs" alignItems="center">
          <Label fontStyle="bold" ellipsis>
            {boxTitle}
          </Label>
          {showNewLabel && <Badge variant="positive">{translate('INTEGRATIONS.NEW')}</Badge>}
          {leadsOutside && <SvgIcon iconName="open-outside" size="small" />}
        </Box>
        {isUnfinished ? (
          <Box Component="span" gap="xs" alignItems="center" className="tvx-base-box__unfinished">
            <SvgIcon iconName="warning" size="small" />
            {translate('INTEGRATIONS.UNFINISHED')}
          </Box>
        ) : isConnected ? (
          <Box Component="span" gap="xs" alignItems="center" className="tvx-base-box__connected">
            <SvgIcon iconName="circle-filled" size="small" />
            {translate('INTEGRATIONS.CONNECTED')}
          </Box>
        ) : (
          description && (
            <Label size="small" color="dark-gray" ellipsis>
              {description}
            </Label>
          )
        )}
      </Box>
    </button>
  );
}

/**
 * Unfinished wins whatever isConnected says: (true, true) gives FINISH, (true, false) gives MANAGE
 * and (false, false) gives CONNECT. A box that leads outside skips this function and has no
 * tooltip.
 */
function hintOf(isConnected: boolean, isUnfinished: boolean): TextKey {
  if (isUnfinished) return 'INTEGRATIONS.FINISH';
  return isConnected ? 'INTEGRATIONS.MANAGE' : 'INTEGRATIONS.CONNECT';
}
