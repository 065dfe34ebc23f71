/*
 * Shows by what a list is sorted and opens the sorting popup, which gets the options, the present
 * order and the storage key. A new order comes back through `onChange`; the button itself keeps
 * nothing.
 */
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './boards.texts';
import type { Order } from './listedSites';

interface SortButtonProps {
  /** Where the choice is kept. */
  storageKey: string;
  options: { property: string; name: string }[];
  order: Order;
  onChange: (order: Order) => void;
}

export function SortButton({ storageKey, options, order, onChange }: SortButtonProps) {
  // An order whose property isn't among the options, as a stored one might be, leaves the name
  // empty instead of failing.
  const chosen = options.find(({ property }) => property === order.orderBy)?.name ?? '';
  return (
    <Button
      type="navigation"
      leftIcon={<SvgIcon iconName="sort" size={1} />}
      onClick={() =>
        void inject('tvxPopup').sorting({
          sortingByOptions: options,
          sortingOptionsSelected: order,
          sortingUniqueKey: storageKey,
          sortingOptionsCallback: onChange,
          forceOpening: true,
        })
      }
    >
      {translate('BOARDS.SORT', { name: chosen.toLowerCase() })}
    </Button>
  );
}
