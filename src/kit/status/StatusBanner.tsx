import type { ReactNode } from 'react';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { type IconName, SvgIcon } from '../SvgIcon';
import './StatusBanner.css';

export interface StatusBannerProps {
  /** What is the matter. */
  firstRow?: ReactNode;
  /** Since when, or what that means. */
  secondRow?: ReactNode;
  /** Pink: something is down. "notice", yellow: something is paused, or slow. */
  variant?: 'negative' | 'negative-faded' | 'notice' | undefined;
  iconName?: IconName | undefined;
  /** One way to do something about it. */
  children?: ReactNode;
}

/** The strip under the header of a screen that tells what lasts. */
export function StatusBanner({
  firstRow,
  secondRow,
  variant,
  iconName = variant ? 'warning' : 'idle',
  children,
}: StatusBannerProps) {
  return (
    <div
      role="status"
      data-testid="status-banner"
      className={classNames('tvx-status-banner', variant && `tvx-status-banner--${variant}`)}
    >
      <SvgIcon iconName={iconName} size={2} />
      <div className="tvx-status-banner__rows">
        {withEllipsis(firstRow)}
        {withEllipsis(secondRow)}
      </div>
      {children}
    </div>
  );
}

function withEllipsis(row: ReactNode): ReactNode {
  return typeof row === 'string' && row ? <Label ellipsis>{row}</Label> : row;
}
