/*
 * Offers a list as radio rows in a panel and reports the one entry picked. The panel knows ids
 * only: the id of `chosen` goes in, and the id that comes back is looked up in `things`. An id
 * that no entry has, or no id at all, reaches `onChange` as undefined.
 */
import { Group } from '@/kit/multiSelect/Group';
import { RadioItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';

interface ChooseOneProps<Thing> {
  things: readonly Thing[];
  /**
   * Must differ between entries: it is the React key, and the first entry with the picked id wins.
   */
  idOf: (thing: Thing) => string;
  labelOf: (thing: Thing) => string;
  filterPlaceholder: string;
  /** The filter field is only in the way of a short list. */
  showFilter?: boolean | undefined;
  chosen: Thing | undefined;
  onChange: (chosen: Thing | undefined) => void;
}

export function ChooseOne<Thing>({
  things,
  idOf,
  labelOf,
  filterPlaceholder,
  showFilter,
  chosen,
  onChange,
}: ChooseOneProps<Thing>) {
  return (
    <Panel
      noPadding
      showFilter={showFilter}
      filterPlaceholder={filterPlaceholder}
      selectedItems={{ things: { thing: chosen && idOf(chosen) } }}
      onChange={(selected) =>
        onChange(things.find((thing) => idOf(thing) === selected.things?.thing))
      }
    >
      <Group id="things">
        {things.map((thing) => (
          <RadioItem key={idOf(thing)} name="thing" value={idOf(thing)} label={labelOf(thing)} />
        ))}
      </Group>
    </Panel>
  );
}
