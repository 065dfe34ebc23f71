/*
 * Offers a list as checkbox rows in a panel and reports the ticked entries. Ids go into the panel
 * and come back from it, and filtering `things` by them turns them into entries again. That filter
 * also gives the result in list order: ticking the third row and then the first reports the first
 * one first.
 */
import { Group } from '@/kit/multiSelect/Group';
import { CheckboxItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';

interface ChooseSeveralProps<Thing> {
  things: readonly Thing[];
  idOf: (thing: Thing) => string;
  labelOf: (thing: Thing) => string;
  filterPlaceholder: string;
  /** The filter field is only in the way of a short list. */
  showFilter?: boolean | undefined;
  /** In the order of the list, whatever was ticked first. */
  chosen: readonly Thing[];
  onChange: (chosen: Thing[]) => void;
}

export function ChooseSeveral<Thing>({
  things,
  idOf,
  labelOf,
  filterPlaceholder,
  showFilter,
  chosen,
  onChange,
}: ChooseSeveralProps<Thing>) {
  // Keyed by id, as the rows are named by id: entries "a" and "b" give { a: 'a', b: 'b' }.
  const ticked = Object.fromEntries(chosen.map((thing) => [idOf(thing), idOf(thing)]));
  return (
    <Panel
      noPadding
      showFilter={showFilter}
      filterPlaceholder={filterPlaceholder}
      selectedItems={{ things: ticked }}
      onChange={(selected) =>
        onChange(things.filter((thing) => idOf(thing) in (selected.things ?? {})))
      }
    >
      <Group id="things">
        {things.map((thing) => (
          <CheckboxItem
            key={idOf(thing)}
            name={idOf(thing)}
            value={idOf(thing)}
            label={labelOf(thing)}
          />
        ))}
      </Group>
    </Panel>
  );
}
