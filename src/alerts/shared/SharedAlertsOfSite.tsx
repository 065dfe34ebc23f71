import { SharedAlertsCard } from './SharedAlertsCard';

/** A card for the alerts of the open site. */
export const SharedAlertsOfSite = () => <SharedAlertsCard />;
