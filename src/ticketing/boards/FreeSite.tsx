/*
 * Draws a site as a row with a checkbox; the tick itself is kept by the parent and just reported
 * from here.
 */
import { Checkbox } from '@/kit/Checkbox';
import type { ListedSite } from './listedSites';

interface FreeSiteProps {
  site: ListedSite;
  isTicked: boolean;
  onTick: (isTicked: boolean) => void;
}

/** It waits for a board. */
export function FreeSite({ site, isTicked, onTick }: FreeSiteProps) {
  // Ties the label to its checkbox, so a click on the name ticks too.
  const id = `free-site-${site.id}`;
  return (
    <label htmlFor={id} className="tvx-board-list__site">
      <Checkbox id={id} checked={isTicked} onChange={({ target }) => onTick(target.checked)} />
      <span className="tvx-text-ellipsis" title={site.display_name}>
        {site.display_name}
      </span>
    </label>
  );
}
