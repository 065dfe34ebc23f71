import { StateLink } from '@/components/StateLink';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../scripts.texts';
import { FailedScriptsBanner } from './FailedScriptsBanner';
import { scriptUsageLink } from './scriptUsageLink';
import './ScriptsMetric.css';

interface ScriptsMetricProps {
  agentId: number;
  /** How many of the site's sensors are those of scripts. */
  consumption: number;
}

/** Leads from the sensors of a site to those that its scripts have. */
export function ScriptsMetric({ agentId, consumption }: ScriptsMetricProps) {
  const { to, params } = scriptUsageLink(agentId, consumption);
  return (
    <>
      <StateLink to={to} params={params} className="tvx-scripts-metric">
        <span>{translate('SITE_METRICS_MANAGER.AUTOMATION_AND_SCRIPTS_TITLE')}</span>
        <small>{translate('SCRIPTS.VARIABLE_COUNT', { count: consumption })}</small>
        <SvgIcon iconName="arrow-right" size={2} />
      </StateLink>
      <FailedScriptsBanner agentId={agentId} />
    </>
  );
}
