import { refuseUnseen } from '@/api/changeRecord';
import { goneAnyway } from '@/api/goneAnyway';
import { alreadyAnswered, changeAnswer } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { write } from '@/api/write';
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
  const right: Right =
    (hasFailed && 'CUSTOM_FILTERS.USAGE.UNKNOWN') ||
    (usage && isInUse(usage) && 'CUSTOM_FILTERS.STILL_USED') ||
    true;
  return (
    <Button
      variant="negative"
      right={right}
      disabled={!usage && !hasFailed}
      onClick={async () => {
        if (await askToDelete(filter)) onDeleted();
      }}
    >
      {translate('CUSTOM_FILTERS.DELETE')}
    </Button>
  );
}

async function askToDelete({ id, name }: DeleteFilterButtonProps['filter']): Promise<boolean> {
  const isSure = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('CUSTOM_FILTERS.DELETE_TITLE', { name }),
    okText: translate('CUSTOM_FILTERS.DELETE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return false;
  return write(
    async () => {
      const asked = customFilterUsage(id);
      const usage = await asked.ask(sessionLifetime.signal);
      refuseUnseen(`The use of filter ${id}`, isInUse(usage), [false], () =>
        alreadyAnswered(asked, usage),
      );
      await goneAnyway(customFiltersAPI.removeOne(id));
      changeAnswer(customFilters(), (known) => known.filter((one) => one.id !== id));
    },
    { failed: 'CUSTOM_FILTERS.NOT_DELETED', renews: [customFilters] },
  );
}
