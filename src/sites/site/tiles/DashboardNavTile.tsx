import type { ReactNode } from 'react';
import { Badge } from '@/kit/Badge';
import { classNames } from '@/kit/htmlEnhancer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { TileFigures, type TileFiguresProps } from './TileFigures';
import { TileTitle, type TileTitleProps } from './TileTitle';
import { leadsElsewhere } from './tileWay';
import './DashboardNavTile.css';

interface NavTileProps extends TileTitleProps, TileFiguresProps {
  icon?: IconName;
  /** An icon of several layers. */
  multilayerIcon?: ReactNode;
  /** The address of a picture in place of the icon. */
  tileImage?: string;
  /** The picture stands in for the title, too. */
  titleLogoOnly?: boolean;
  /** The figure or the word that people look for. */
  tileInfo?: string | undefined;
  tileInfoClass?: string | undefined;
  tileInfoSmall?: string | undefined;
  tileInfoSmallClass?: string | undefined;
  tileSubtitle?: string | undefined;
  tileSubtitleClass?: string | undefined;
  tileSubInfo?: string | undefined;
  tileLabel?: string | undefined;
  /** Milliseconds since 1970; from then on the label is gone. */
  tileLabelExpirationDate?: number | undefined;
  /** "network-performance" is about its figures. */
  type?: string;
  /** "tvx-alerted" asks for somebody, "tvx-paused" tells that something is not watched. */
  cssClass?: string | undefined;
  /** The screen that the tile leads to; undefined for a tile that only tells something. */
  navigationState?: string;
  lowerRightArrow?: boolean;
}

/** One subject of the site: what there is to know, and the way to its screen once there is one. */
export function DashboardNavTile({
  icon,
  multilayerIcon = icon && <SvgIcon iconName={icon} />,
  tileImage,
  titleLogoOnly = false,
  tileInfo,
  tileInfoClass,
  tileInfoSmall,
  tileInfoSmallClass,
  tileSubtitle,
  tileSubtitleClass,
  tileSubInfo,
  tileLabel,
  tileLabelExpirationDate = Number.POSITIVE_INFINITY,
  type,
  cssClass,
  navigationState,
  lowerRightArrow = false,
  ...tile
}: NavTileProps) {
  const hasLabel = useLive(() => Boolean(tileLabel) && tileLabelExpirationDate > now());
  const canFollow =
    navigationState &&
    (leadsElsewhere(tile.navigationParams) || inject('canOpen')(navigationState));
  // A name alone, that leads nowhere, tells nothing.
  if (!canFollow && !tileInfo && tile.leftDataValue == null) return null;

  return (
    <li className={classNames('tvx-nav-tile', cssClass)}>
      {tileImage ? (
        <img className="tvx-nav-tile__image" src={tileImage} alt="" />
      ) : (
        <span className="tvx-nav-tile__icon">{multilayerIcon}</span>
      )}
      <div className="tvx-nav-tile__text">
        {tileInfo && (
          <div className="tvx-nav-tile__state">
            <strong className={classNames('tvx-nav-tile__info', tileInfoClass)}>{tileInfo}</strong>
            {tileInfoSmall && <small className={tileInfoSmallClass}>{tileInfoSmall}</small>}
            {hasLabel && <Badge variant="warning">{tileLabel}</Badge>}
          </div>
        )}
        <TileTitle
          {...tile}
          hideTitle={tile.hideTitle || titleLogoOnly}
          screen={canFollow ? navigationState : undefined}
        />
        {tileSubtitle && (
          <small className={tileSubtitleClass} title={tileSubtitle}>
            {tileSubtitle}
          </small>
        )}
        {tileSubInfo && <small>{tileSubInfo}</small>}
        <TileFigures {...tile} highlightData={type === 'network-performance'} />
      </div>
      {canFollow && (
        <SvgIcon
          iconName="chevron-right"
          className={classNames(
            'tvx-nav-tile__arrow',
            lowerRightArrow && 'tvx-nav-tile__arrow--low',
          )}
        />
      )}
    </li>
  );
}
