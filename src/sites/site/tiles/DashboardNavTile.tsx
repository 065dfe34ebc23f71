import type { MouseEvent } from 'react';
import { StateLink } from '@/components/StateLink';
import { Badge } from '@/kit/Badge';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { track } from '@/platform/track';
import './DashboardNavTile.css';

interface NavTileProps {
  tileTitle: string;
  icon: IconName;
  /** The figure or the word that people look for. */
  tileInfo?: string | undefined;
  tileInfoClass?: string | undefined;
  tileSubtitle?: string | undefined;
  tileSubInfo?: string | undefined;
  tileLabel?: string | undefined;
  /** Milliseconds since 1970; from then on the label is gone. */
  tileLabelExpirationDate?: number | undefined;
  /** "tvx-alerted" asks for somebody, "tvx-paused" tells that something is not watched. */
  cssClass?: string | undefined;
  /** The screen that the tile leads to; undefined for a tile that only tells something. */
  navigationState?: string;
  navigationParams?: Record<string, unknown>;
  /** It is about the devices of a partner. */
  isPartnerIntegration?: boolean;
  /** Rejects when this site or user can't go there, after saying why. */
  canAccessTile?(): Promise<unknown>;
}

/** One subject of the site: what there is to know, and the way to its screen once there is one. */
export function DashboardNavTile({
  tileTitle,
  icon,
  tileInfo,
  tileInfoClass,
  tileSubtitle,
  tileSubInfo,
  tileLabel,
  tileLabelExpirationDate = Number.POSITIVE_INFINITY,
  cssClass,
  navigationState,
  navigationParams,
  isPartnerIntegration = false,
  canAccessTile,
}: NavTileProps) {
  const { stateService } = inject('router');
  const hasLabel = useLive(() => Boolean(tileLabel) && tileLabelExpirationDate > now());
  const screen =
    navigationState && inject('canOpen')(navigationState) ? navigationState : undefined;
  // A name alone, that leads nowhere, tells nothing.
  if (!screen && !tileInfo) return null;

  const tell = () => {
    const place = isPartnerIntegration ? 'Dashboard - Partner Integration' : 'Dashboard';
    track(`${place} - ${tileTitle} Click`, navigationParams && { params: navigationParams });
  };
  const follow = (event: MouseEvent) => {
    if (!canAccessTile) return tell();
    event.preventDefault();
    canAccessTile().then(
      () => {
        tell();
        if (screen) stateService.go(screen, navigationParams);
      },
      () => {},
    );
  };

  return (
    <li className={classNames('tvx-nav-tile', cssClass)}>
      <span className="tvx-nav-tile__icon">
        <SvgIcon iconName={icon} />
      </span>
      <div className="tvx-nav-tile__text">
        {tileInfo && (
          <div className="tvx-nav-tile__state">
            <strong className={classNames('tvx-nav-tile__info', tileInfoClass)}>{tileInfo}</strong>
            {hasLabel && <Badge variant="warning">{tileLabel}</Badge>}
          </div>
        )}
        {screen ? (
          <StateLink
            to={screen}
            {...(navigationParams && { params: navigationParams })}
            className="tvx-nav-tile__title"
            onFollow={follow}
          >
            {tileTitle}
          </StateLink>
        ) : (
          <span className="tvx-nav-tile__title">{tileTitle}</span>
        )}
        {tileSubtitle && <small title={tileSubtitle}>{tileSubtitle}</small>}
        {tileSubInfo && <small>{tileSubInfo}</small>}
      </div>
      {screen && <SvgIcon iconName="chevron-right" className="tvx-nav-tile__arrow" />}
    </li>
  );
}
