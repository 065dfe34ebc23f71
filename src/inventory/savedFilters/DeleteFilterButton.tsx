/*
 * Offers the deletion of a saved filter and holds it back while monitoring tables or profiles use
 * it. The usage is asked for twice: once to draw the button, and again after the confirmation,
 * because it may have changed in between. A successful deletion also takes the filter out of the
 * list already loaded, and then the caller is told.
 */
import { refuseUnseen } from '@/api/changeRecord';
import { goneAnyway } from '@/api/goneAnyway';
import { alreadyAnswered, changeAnswer } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { sessionLifetime } from '@/platform/lifetime';
import type { Right } from '@/platform/right';
import {
  type CustomFilter,
  customFilters,
  customFiltersAPI,
  customFilterUsage,
} from '@/requests/search/customFilters';
import { translate } from './savedFilters.texts';

interface Usage {
  monitoringTables: readonly unknown[];
  monitoringProfiles: readonly unknown[];
}

const isInUse = ({ monitoringTables, monitoringProfiles }: Usage): boolean =>
  monitoringTables.length + monitoringProfiles.length > 0;

interface DeleteFilterButtonProps {
  filter: Pick<CustomFilter, 'id' | 'name'>;
  onDeleted: () => void;
}

/** What still shows the rows of a filter would be empty without it. */
export function DeleteFilterButton({ filter, onDeleted }: DeleteFilterButtonProps) {
  const { answer: usage, hasFailed } = useAnswer(customFilterUsage(filter.id));
  // The order matters: a failed request comes before a known use, and a use before permission.
  // While the first answer is pending this is true, and the disabled flag below holds the button
  // back instead.
  const right: Right =
    (hasFailed && 'CUSTOM_FILTERS.USAGE.UNKNOWN') ||
    (usage && isInUse(usage) && 'CUSTOM_FILTERS.STILL_USED') ||
    true;
  const deletion = useWrite(() => deleteUnused(filter.id), {
    failed: 'CUSTOM_FILTERS.NOT_DELETED',
    renews: [customFilters],
  });
  return (
    <Button
      variant="negative"
      right={right}
      disabled={!usage && !hasFailed}
      loading={deletion.isBusy}
      onClick={async () => {
        // Both steps must give a truthy result: declining the question skips the write, and a
        // refused deletion does not reach onDeleted.
        if ((await confirmDeletion(filter.name)) && (await deletion.run())) onDeleted();
      }}
    >
      {translate('CUSTOM_FILTERS.DELETE')}
    </Button>
  );
}

const confirmDeletion = (name: string): Promise<unknown> =>
  inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('CUSTOM_FILTERS.DELETE_TITLE', { name }),
    okText: translate('CUSTOM_FILTERS.DELETE'),
    okType: 'tvx-destructive',
  });

async function deleteUnused(id: number): Promise<void> {
  const asked = customFilterUsage(id);
  const usage = await asked.ask(sessionLifetime.signal);
  // Only an unused filter gets past this point; otherwise the fresh usage becomes the known
  // answer, which turns the button to its refusal.
  refuseUnseen(`The use of filter ${id}`, isInUse(usage), [false], () =>
    alreadyAnswered(asked, usage),
  );
  await goneAnyway(customFiltersAPI.removeOne(id));
  changeAnswer(customFilters(), (known) => known.filter((one) => one.id !== id));
}
