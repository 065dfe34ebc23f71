import { keptQuestion } from '@/api/question';
import { inject } from '@/platform/injector';

/** Who is told what about the network of the open site. A colleague may have changed it. */
export const networkAlerts = keptQuestion(
  'networkAlerts',
  (lifetime, _siteId: number) => inject('alertService').getAgentAlerts(lifetime),
  { kept: () => inject('alertService').data.agent_alerts },
);
