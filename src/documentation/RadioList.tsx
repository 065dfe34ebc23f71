import { type ReactNode, useMemo, useState } from 'react';
import { Radio } from '@/kit/Radio';
import { SearchInput } from '@/kit/SearchInput';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { translate } from './documentation.texts';
import './RadioList.css';

interface Named {
  uid: string;
  name?: string | undefined;
}

interface RadioListProps<Thing extends Named> {
  'aria-label': string;
  /** Of the radios, as a form calls them. */
  group: string;
  things: readonly Thing[];
  chosen: string | undefined;
  onChoose: (uid: string) => void;
  /** Shorter texts don't search. */
  minimumChars?: number;
  /** Stands under the name. */
  detailOf?: (thing: Thing) => ReactNode;
  /** Those who are taken can't be chosen. */
  isTaken?: (thing: Thing) => boolean;
  /** Stands where nothing fits. */
  empty: string;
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
  const found = useMemo(() => {
    const wanted = text.trim().toLowerCase();
    if (wanted.length < minimumChars) return things;
    return things.filter(({ name }) => name?.toLowerCase().includes(wanted));
  }, [things, text, minimumChars]);
  return (
    <div className="tvx-radio-list">
      <SearchInput value={text} onChange={setText} placeholder={translate('DOCUMENTATION.FIND')} />
      {found.length === 0 && <p role="status">{empty}</p>}
      {found.length > 0 && (
        <VirtualRows
          aria-label={props['aria-label']}
          rows={found}
          question={text}
          keyOf={({ uid }) => uid}
          heightOf={() => (detailOf ? 50 : 40)}
        >
          {(thing) => {
            const taken = isTaken?.(thing) ?? false;
            return (
              <label className="tvx-radio-list__row" htmlFor={`${group}-${thing.uid}`}>
                <Radio
                  id={`${group}-${thing.uid}`}
                  name={group}
                  checked={thing.uid === chosen}
                  disabled={taken}
                  onChange={() => onChoose(thing.uid)}
                />
                <span>
                  <span>{thing.name}</span>
                  {detailOf && <small>{detailOf(thing)}</small>}
                </span>
              </label>
            );
          }}
        </VirtualRows>
      )}
    </div>
  );
}
