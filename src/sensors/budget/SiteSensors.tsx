import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { MetricsUsage } from './MetricsUsage';

/** Among the settings of the open site: leads to where its sensors are managed. */
export const SiteSensors = () => <MetricsUsage agentId={useOpenSiteId()} />;
