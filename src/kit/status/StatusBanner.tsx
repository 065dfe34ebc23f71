import type { ReactNode } from 'react';
import { Box } from '../Box';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import './StatusBanner.css';

export interface StatusBannerProps {
  firstRow?: ReactNode;
  secondRow?: ReactNode;
  variant?: 'negative' | 'negative-faded' | 'notice' | undefined;
}

/** The strip above the screens of a site that tells what is wrong with it. */
export function StatusBanner({ firstRow, secondRow, variant }: StatusBannerProps) {
  return (
    <Box
      width="100%"
      flexDirection="column"
      center="both"
      p="xxs"
      role="status"
      data-testid="status-banner"
      className={classNames('tvx-status-banner', variant && `tvx-status-banner--${variant}`)}
    >
      {withEllipsis(firstRow)}
      {withEllipsis(secondRow)}
    </Box>
  );
}

function withEllipsis(row: ReactNode): ReactNode {
  return typeof row === 'string' && row ? <Label ellipsis>{row}</Label> : row;
}
