import { question } from '@/api/question';
import { monitoringProfileActions } from '@/store/monitoring/monitoringProfileActions';
import { store } from '@/store/store';

/** What could watch a variable. The store takes it in, where each cell of the variable sees it. */
export const variableProfiles = question('variableProfiles', (lifetime, variableId: number) =>
  store.dispatch(monitoringProfileActions.loadAvailable({ variableId }, lifetime)),
);
