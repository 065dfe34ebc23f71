import { question } from '@/api/question';
import { monitoringProfileActions } from '@/domain/alerts/monitoringProfileActions';
import { store } from '@/domain/core/store';

/** What could watch a variable. The store takes it in, where each cell of the variable sees it. */
export const variableProfiles = question('variableProfiles', (lifetime, variableId: number) =>
  store.dispatch(monitoringProfileActions.loadAvailable({ variableId }, lifetime)),
);
