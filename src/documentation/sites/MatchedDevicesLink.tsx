import { useAnswer } from '@/api/useAnswer';
import { StateLink } from '@/components/StateLink';
import { Spinner } from '@/kit/Spinner';
import { translate } from '../documentation.texts';
import { matchedCount } from '../documentationQuestions';
import type { SiteCellProps } from './linkedSiteColumns';

/** How many devices of a linked site are matched, and the way to them. */
export function MatchedDevicesLink({ system, site }: SiteCellProps) {
  const isAsked = site.link !== undefined && site.importantDevices > 0;
  const { answer: count, hasFailed } = useAnswer(
    isAsked ? matchedCount(system.id, site.id) : undefined,
  );
  if (!site.link) return null;
  return (
    <StateLink
      to={system.matchState}
      params={{ agentId: site.id }}
      className="tvx-link"
      data-testid="goToDeviceMatching"
    >
      {text()}
    </StateLink>
  );

  function text() {
    if (!isAsked) {
      return translate('EXTERNAL_INTEGRATIONS.IT_GLUE.MATCHED_DEVICES.NO_DEVICES_TO_MATCH');
    }
    if (count === undefined && !hasFailed) return <Spinner Component="span" width={15} />;
    if (count === undefined || count === null) return translate('DOCUMENTATION.MATCH_DEVICES');
    if (count === site.importantDevices) {
      return translate('EXTERNAL_INTEGRATIONS.IT_GLUE.MATCHED_DEVICES.ALL_MATCHED');
    }
    return translate('EXTERNAL_INTEGRATIONS.IT_GLUE.MATCHED_DEVICES.X_MATCHED', { count });
  }
}
