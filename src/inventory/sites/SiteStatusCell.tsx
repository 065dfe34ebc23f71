/*
 * Shows whether a site is online, in words that include how long this has been so.
 */
import { useMediaQuery } from '@/components/useMediaQuery';
import { isOnline } from '@/domain/sites/siteStatus';
import { StatusCell } from '@/kit/table/cells/StatusCell';
import { fromNow } from '@/platform/dates';
import { useLive } from '@/platform/live';
import type { ListedSite } from '../listedRows';
import { capitalize } from '../rules/typedRule';

/** "Offline 42 mins" grows older without any news. */
export function SiteStatusCell({ site }: { site: ListedSite }) {
  const { value, last_change } = site.status;
  const isPhone = useMediaQuery('(max-width: 700px)');
  // On a narrow screen this is `false`, which the filter below drops: "Offline 42 mins" becomes
  // "Offline". Without its suffix the time reads as a duration.
  const since = useLive(() => !isPhone && fromNow(last_change, { withoutSuffix: true }));
  return (
    <StatusCell
      isOnline={isOnline(site.status)}
      label={[capitalize(value), since].filter(Boolean).join(' ')}
    />
  );
}
