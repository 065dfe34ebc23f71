/*
 * Builds the column rule for event profiles on top of chosenRule, with a separate choice for
 * having none, expressed as an IS_NULL condition.
 */
import type { ColumnRule } from '../searchColumn';
import { CONTENT, chosenRule, configured } from './chosenRule';

const FIELD = 'event_profile_ids';
export const NO_ALERTS = 'NO_ALERTS';

/** The shared alerts that watch a site or a device. */
export const profilesRule = ({
  label,
  noneText,
}: {
  label: string;
  noneText: string;
}): ColumnRule =>
  chosenRule({
    label,
    field: FIELD,
    none: {
      word: NO_ALERTS,
      text: noneText,
      condition: { field: FIELD, operation: 'IS_NULL' },
    },
    selectionOf: (ids, names) => ({
      ...configured('ALL'),
      [CONTENT]: Object.fromEntries(
        ids.flatMap((id) => {
          // Without a known name an id is left out; id '7' named Disk becomes { Disk: 7 }.
          const name = names.alertProfile(id);
          return name === undefined ? [] : [[name, Number(id)]];
        }),
      ),
    }),
    nameOf: (id, names) => names.alertProfile(id),
  });
