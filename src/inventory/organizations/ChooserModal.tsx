import { type ReactNode, useId, useState } from 'react';
import { Loaded } from '@/components/Loaded';
import { Highlighted } from '@/kit/Highlighted';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { Placeholder } from '@/kit/Placeholder';
import { SearchInput } from '@/kit/SearchInput';
import type { IconName } from '@/kit/SvgIcon';
import { VirtualRows } from '@/kit/table/VirtualRows';
import { isFoundIn } from '@/platform/pastedText';
import './ChooserModal.css';

interface Choosable {
  id: number;
  name: string;
  /** Tells it from others of the same name; the search finds it by this, too. */
  reference?: string | null | undefined;
}

interface ChooserModalProps<Item extends Choosable> extends OpenedProps {
  title: string;
  hint: string;
  searchText: string;
  /** What people read when there is nothing to choose from, and when the search finds nothing. */
  none: { iconName: IconName; title: string };
  notFound: (search: string) => ReactNode;
  reply: { answer: readonly Item[] | undefined; hasFailed?: boolean; askAgain?: () => void };
  /** The check box or the radio button of an item; the whole row is its label. */
  control: (item: Item, id: string) => ReactNode;
  /** The buttons; they know what the search leaves to choose from. */
  children: (listed: readonly Item[]) => ReactNode;
}

/** A name may take two lines. */
const heightOf = ({ reference }: Choosable) => (reference ? 61 : 44);
const byName = new Intl.Collator('en', { numeric: true });

/** Chooses from what may be thousands: only the rows in view are drawn. */
export function ChooserModal<Item extends Choosable>({
  title,
  hint,
  searchText,
  none,
  notFound,
  reply: { answer, hasFailed = false, askAgain = () => {} },
  control,
  show,
  onCloseClick,
  children,
}: ChooserModalProps<Item>) {
  const rowId = useId();
  const [search, setSearch] = useState('');
  const typed = search.trim();
  const listed = answer
    ?.filter(({ name, reference }) => isFoundIn(`${name}\n${reference ?? ''}`, typed))
    .sort((one, other) => byName.compare(one.name, other.name));
  return (
    <Modal show={show} onCloseClick={() => onCloseClick()} blockDropdownClick title={title}>
      <ModalHeader flexDirection="column" gap="sm">
        {hint}
        <SearchInput
          placeholder={searchText}
          debounceTimeout={0}
          found={listed?.length}
          onChange={setSearch}
        />
      </ModalHeader>
      <Loaded reply={{ answer: listed, hasFailed, askAgain }}>
        {(rows) => (
          <>
            {rows.length === 0 && (
              <Placeholder {...(typed ? { iconName: 'search', title: notFound(typed) } : none)} />
            )}
            <VirtualRows
              aria-label={hint}
              rows={rows}
              question={search}
              keyOf={({ id }) => id}
              heightOf={heightOf}
            >
              {(item) => (
                <label className="tvx-chooser__row" htmlFor={`${rowId}-${item.id}`}>
                  {control(item, `${rowId}-${item.id}`)}
                  <span className="tvx-chooser__names">
                    <span className="tvx-two-lines">
                      <Highlighted text={item.name} search={typed} />
                    </span>
                    {item.reference && (
                      <small className="tvx-text-ellipsis">
                        <Highlighted text={item.reference} search={typed} />
                      </small>
                    )}
                  </span>
                </label>
              )}
            </VirtualRows>
          </>
        )}
      </Loaded>
      <ModalFooter>{children(listed ?? [])}</ModalFooter>
    </Modal>
  );
}
