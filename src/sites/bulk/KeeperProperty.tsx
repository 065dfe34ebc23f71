/*
 * Shows who looks after the selected sites and lets another colleague, or nobody, be chosen.
 * Unlike the other properties it does not go through edit: every site gets its own request, so
 * some may succeed while others fail. The outcome is told above the list, and only the sites that
 * have taken the change are reported to the owner of the column.
 */
import '@/components/outcome/outcome.texts';
import { writeAll } from '@/api/writeAll';
import { ColumnProperty } from '@/devices/bulk/ColumnProperty';
import type { ColumnValue } from '@/devices/bulk/columnValue';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { chooseKeeper, NOBODY, saveKeeper } from '../customer/chooseInRetail';
import { translate } from './bulk.texts';
import { useSiteEdit } from './useSiteEdit';
import { siteSummary } from './useSiteSummary';

/** Which colleague looks after the selected sites. Each site is told by itself. */
export function KeeperProperty({ value }: { value: ColumnValue | undefined }) {
  const { sites, tell, onChanged, run, isBusy } = useSiteEdit();
  // Without a candidate there is nobody to choose from, and the property is then drawn without a
  // way to edit it.
  const hasCandidates = useLive(
    () => inject('userService').getUser().getRoleCandidates('keeper').length > 0,
  );
  const what = translate('AGENT_SIDE_COLUMN.KEEPER');

  async function save(user: string): Promise<void> {
    const words = {
      done: 'OUTCOME.SITES_CHANGED',
      refused: 'OUTCOME.SITES_NOT_CHANGED',
      what,
    } as const;
    const { done } = await writeAll(sites, ({ id }) => saveKeeper(id, user), {
      failed: 'AGENT_SIDE_COLUMN.NOT_CHANGED',
      nameOf: ({ display_name }) => display_name,
      renews: [siteSummary],
      tell: (outcome) => tell({ outcome, ...words }),
    });
    // NOBODY is only a mark for the chooser and the request. In the change that others take in, it
    // becomes null.
    onChanged(
      done.map(({ id }) => id),
      { keeper: user === NOBODY ? null : { name: user } },
    );
  }

  async function choose() {
    // Where the sites differ, "nobody" is a choice as well.
    const isSame = value?.unique || sites.length === 1;
    // A common keeper is preselected by name. A single site without one preselects NOBODY, and
    // several sites without a common value preselect nothing.
    const keeper = value?.unique ? value.label : isSame ? NOBODY : undefined;
    const chosen = await chooseKeeper(keeper);
    // Undefined means that nothing was chosen. NOBODY has to pass this check, so it compares with
    // undefined instead of testing for an empty value.
    if (chosen !== undefined) await run(() => save(chosen));
  }
  return (
    <ColumnProperty
      property={what}
      value={value}
      isBusy={isBusy}
      onEdit={hasCandidates ? () => void choose() : undefined}
    />
  );
}
