import { ScreenStrip } from '@/components/ScreenStrip';
import { useLive } from '@/platform/live';
import { translate } from '../documentation.texts';
import { workOn } from './changeMatches';

/** How far the matching of a site is, also for whoever comes back to it. */
export function MatchProgress({ siteId }: { siteId: number }) {
  const work = useLive(() => workOn(siteId));
  if (!work) return null;
  return (
    <ScreenStrip
      iconName="rebooting"
      firstRow={translate('DOCUMENTATION.PROGRESS', work)}
      secondRow={translate('DOCUMENTATION.GOES_ON')}
    />
  );
}
