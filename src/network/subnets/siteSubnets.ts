import { keptQuestion } from '@/api/question';
import { store } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { agentsThunks } from '@/domain/sites/agentsThunks';

/** The networks behind routers that the collector of a site looks into as well. */
export const siteSubnets = keptQuestion(
  'siteSubnets',
  (_lifetime, siteId: number) => store.dispatch(agentsThunks.loadRoutedNetworks(siteId)),
  { kept: (siteId) => agentsSelectors.selectAgentSubnetsById(store.getState(), siteId) },
);
