import type { ReactNode } from 'react';
import { StateLink } from '@/components/StateLink';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { track } from '@/platform/track';
import './TvxDashboardNavTile.css';

export interface NavTileProps {
  tileTitle: string;
  icon: IconName;
  /** The figure or the word that people look for. */
  tileInfo?: ReactNode;
  tileSubtitle?: ReactNode;
  /** "tvx-alerted" asks for somebody, "tvx-paused" tells that nothing is watched. */
  cssClass?: string | undefined;
  navigationState: string;
  navigationParams?: Record<string, unknown>;
}

/** One subject of the site: what there is to know, and the way to its screen once there is one. */
export function TvxDashboardNavTile({
  tileTitle,
  icon,
  tileInfo,
  tileSubtitle,
  cssClass,
  navigationState,
  navigationParams,
}: NavTileProps) {
  const hasScreen = inject('canOpen')(navigationState);
  const follow = () =>
    track(`Dashboard - ${tileTitle} Click`, navigationParams && { params: navigationParams });
  return (
    <li className={classNames('tvx-nav-tile', cssClass)}>
      <span className="tvx-nav-tile__icon">
        <SvgIcon iconName={icon} />
      </span>
      <div className="tvx-nav-tile__text">
        {tileInfo && <strong className="tvx-nav-tile__info">{tileInfo}</strong>}
        {hasScreen ? (
          <StateLink
            to={navigationState}
            {...(navigationParams && { params: navigationParams })}
            className="tvx-nav-tile__title"
            onFollow={follow}
          >
            {tileTitle}
          </StateLink>
        ) : (
          <span className="tvx-nav-tile__title">{tileTitle}</span>
        )}
        {tileSubtitle && <small>{tileSubtitle}</small>}
      </div>
      {hasScreen && <SvgIcon iconName="chevron-right" className="tvx-nav-tile__arrow" />}
    </li>
  );
}
