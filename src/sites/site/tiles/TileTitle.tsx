import type { MouseEvent } from 'react';
import { StateLink } from '@/components/StateLink';
import { classNames } from '@/kit/htmlEnhancer';
import { goToNavigationState, leadsElsewhere, type TileParams, trackTile } from './tileWay';

export interface TileTitleProps {
  /** A "<br/>" in it breaks the line. */
  tileTitle: string;
  /** For a tile whose picture says it; the title still names the link. */
  hideTitle?: boolean;
  navigationParams?: TileParams;
  /** It is about the devices of a partner. */
  isPartnerIntegration?: boolean;
  /** Rejects when this site or user can't go there, after saying why. */
  canAccessTile?(): Promise<unknown>;
}

/** Names the tile, and leads where it leads: the whole tile can be pressed. */
export function TileTitle({
  tileTitle,
  hideTitle = false,
  screen,
  navigationParams: params,
  isPartnerIntegration = false,
  canAccessTile,
}: TileTitleProps & { screen: string | undefined }) {
  const className = 'tvx-nav-tile__title';
  const title = (
    <span className={classNames(hideTitle && 'tvx-only-read')}>
      {tileTitle.replaceAll('<br/>', '\n')}
    </span>
  );
  const go = () => goToNavigationState(screen, params, tileTitle, isPartnerIntegration);
  const goIfAllowed = () => (canAccessTile ? canAccessTile().then(go, () => {}) : go());

  if (!screen) return <span className={className}>{title}</span>;
  if (leadsElsewhere(params)) {
    return (
      <button type="button" className={className} onClick={() => void goIfAllowed()}>
        {title}
      </button>
    );
  }
  // A link leads there by itself, also in a new tab.
  const follow = (event: MouseEvent) => {
    if (!canAccessTile) return trackTile(tileTitle, isPartnerIntegration, params);
    event.preventDefault();
    void goIfAllowed();
  };
  return (
    <StateLink to={screen} {...(params && { params })} className={className} onFollow={follow}>
      {title}
    </StateLink>
  );
}
