/*
 * Lets one thing be picked out of a long list by radio button. The typed text and the list of
 * things are boiled down to `found`, which feeds both the count in the search box and the rows.
 * The choice itself is not held here: a click hands the uid to `onChoose`, and the row is ticked
 * once the parent passes that uid back as `chosen`.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { Radio } from '@/kit/Radio';
import { SearchInput } from '@/kit/SearchInput';
import { SvgIcon } from '@/kit/SvgIcon';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { isFoundIn } from '@/platform/pastedText';
import { translate } from './documentation.texts';
import './RadioList.css';

interface Named {
  uid: string;
  /**
   * Without a name the row shows a fallback text.
   */
  name?: string | undefined;
}

interface RadioListProps<Thing extends Named> {
  'aria-label': string;
  /** Of the radios, as a form calls them. */
  group: string;
  things: readonly Thing[];
  /**
   * A uid, or undefined while nothing is chosen.
   */
  chosen: string | undefined;
  onChoose: (uid: string) => void;
  /** Shorter texts don't search. */
  minimumChars?: number;
  /** Stands under the name. */
  detailOf?: (thing: Thing) => ReactNode;
  /** Those who are taken can't be chosen. */
  isTaken?: (thing: Thing) => boolean;
  /** Stands where there are none at all. */
  empty?: string;
}

/** One of many things of another system, by name: there may be thousands. */
export function RadioList<Thing extends Named>({
  group,
  things,
  chosen,
  onChoose,
  minimumChars = 1,
  detailOf,
  isTaken,
  empty,
  ...props
}: RadioListProps<Thing>) {
  const [text, setText] = useState('');
  // Taken from the first render and then kept, so the rows don't change places while somebody
  // clicks through them.
  const [known] = useState(chosen);
  const found = useMemo(() => {
    const wanted = text.trim();
    // Spaces at the ends don't count: with a minimum of 1, two spaces trim to length 0, and
    // everything is listed.
    const isFound = ({ name }: Thing) => wanted.length < minimumChars || isFoundIn(name, wanted);
    // What holds so far is seen without scrolling.
    const isKnown = ({ uid }: Thing) => uid === known;
    // Both halves keep the order of `things`. The known one comes first, but it has to fit the
    // search as well.
    return [
      ...things.filter((thing) => isKnown(thing) && isFound(thing)),
      ...things.filter((thing) => !isKnown(thing) && isFound(thing)),
    ];
  }, [things, text, minimumChars, known]);
  // Stands below the hooks, because React needs the same hooks in the same order on every render.
  if (things.length === 0) return <p role="status">{empty}</p>;
  return (
    <div className="tvx-radio-list">
      <SearchInput
        value={text}
        found={found.length}
        onChange={setText}
        placeholder={translate('DOCUMENTATION.FIND')}
      />
      {found.length === 0 && <p>{translate('DOCUMENTATION.NONE_FOUND')}</p>}
      {found.length > 0 && (
        <VirtualRows
          aria-label={props['aria-label']}
          rows={found}
          question={`${text} ${known ?? ''}`}
          keyOf={({ uid }) => uid}
          heightOf={() => (detailOf ? 50 : 40)}
        >
          {(thing) => {
            const words = (
              <span>
                <span>{thing.name ?? translate('DOCUMENTATION.UNKNOWN_NAME')}</span>
                {detailOf && <small>{detailOf(thing)}</small>}
              </span>
            );
            // A taken row has no radio and no label, so nothing in it can call `onChoose`.
            if (isTaken?.(thing)) {
              return (
                <div className="tvx-radio-list__row tvx-radio-list__row--taken">
                  <SvgIcon iconName="tick" size={2} />
                  {words}
                </div>
              );
            }
            // The group is part of the id, so that two lists with the same uids on one page keep
            // their labels apart.
            return (
              <label className="tvx-radio-list__row" htmlFor={`${group}-${thing.uid}`}>
                <Radio
                  id={`${group}-${thing.uid}`}
                  name={group}
                  checked={thing.uid === chosen}
                  onChange={() => onChoose(thing.uid)}
                />
                {words}
              </label>
            );
          }}
        </VirtualRows>
      )}
    </div>
  );
}
