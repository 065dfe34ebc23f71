import type { ReactNode } from 'react';
import { Badge, type BadgeProps } from '../../Badge';
import { Box } from '../../Box';
import { OverlayTrigger } from '../../layers/OverlayTrigger';
import { Tooltip } from '../../layers/Tooltip';
import { SvgIcon } from '../../SvgIcon';
import './cells.css';

interface MultiBadgeCellProps {
  /** Texts become badges, anything else is drawn as it comes. */
  items?: readonly ReactNode[] | undefined;
  noItemsNode?: ReactNode;
  /** A problem stands before the values. */
  showNotice?: boolean | undefined;
  noticeTooltip?: string | undefined;
  BadgeProps?: BadgeProps | undefined;
}

const SHOWN = 2;

/** Several values of a cell: two show, the others are counted. */
export function MultiBadgeCell({
  items = [],
  noItemsNode = '-',
  showNotice = false,
  noticeTooltip = '',
  BadgeProps,
}: MultiBadgeCellProps) {
  if (items.length === 0) return noItemsNode;
  return (
    <Box gap={1} data-testid="multiBadgeItems" className="tvx-badges-cell">
      {showNotice && (
        <OverlayTrigger overlay={<Tooltip>{noticeTooltip}</Tooltip>}>
          <SvgIcon iconName="warning" size={2} color="offline" aria-label={noticeTooltip} />
        </OverlayTrigger>
      )}
      {items.slice(0, SHOWN).map((item, place) =>
        typeof item === 'string' ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same text may be there twice
          <Badge key={place} ellipsis title={item} {...BadgeProps}>
            {item}
          </Badge>
        ) : (
          item
        ),
      )}
      {items.length > SHOWN && <small>{`+${items.length - SHOWN}`}</small>}
    </Box>
  );
}
