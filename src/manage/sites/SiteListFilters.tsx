/*
 * Draws the buttons above the list of sites and opens the window with the remaining options. The
 * component keeps only whether that window is open; all choices come in as options and leave
 * through onChange, so a button looks active only once its owner has passed the new options back.
 * The window opens from the order and group buttons, from a second press on the active status, and
 * on an event from other features.
 */
import { useEffect, useState } from 'react';
import { FilterChip } from '@/components/FilterChip';
import { inWords } from '@/devices/list/ChoiceMenu';
import { trackOnManage } from '@/devices/row/trackOnManage';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { rootScope } from '@/platform/rootScope';
import { SiteOptionsModal } from './SiteOptionsModal';
import {
  getCategories,
  getGroupChoices,
  getSortChoices,
  type SiteListOptions,
  type StatusFilter,
} from './siteListOptions';
import { translate } from './sites.texts';
import '@/devices/list/DeviceListFilters.css';

interface SiteListFiltersProps {
  options: SiteListOptions;
  /** Undefined until something is searched for. */
  counts: Record<StatusFilter, number> | undefined;
  /**
   * Gets only what has changed; the owner must lay it over the rest.
   */
  onChange: (changes: Partial<SiteListOptions>) => void;
}

/**
 * Sent with every event tracked here.
 */
const page = 'Agents';

/** Narrows the list of sites by their status; a press on the active one offers everything else. */
export function SiteListFilters({ options, counts, onChange }: SiteListFiltersProps) {
  const [isOpen, setOpen] = useState(false);
  // React calls what $on returns when the component goes, and also while Activity hides the tab.
  // Otherwise a hidden tab would open its window too.
  useEffect(() => rootScope.$on('OpenFiltersList', () => setOpen(true)), []);
  const { activeStatusFilter, activeCategory, sortBy, sortByReverse, groupBy } = options;
  const categories = getCategories();
  // An unknown or missing category falls back to the first one, so the first button has a name.
  const category = categories.find((one) => one.category_id === activeCategory) ?? categories[0];
  // If nothing matches, the button stays without words but still opens the window. The group below
  // works alike.
  const order = getSortChoices().find(({ property }) => property === sortBy);
  const group = getGroupChoices().find(({ property }) => property === groupBy);
  // The values are also the keys into counts, so each button finds its own number. The first, with
  // 0, bears the name of the category instead of a status.
  const buttons: { value: StatusFilter; label: string }[] = [
    { value: 0, label: category.name },
    { value: 'ONLINE', label: 'Online' },
    { value: 'OFFLINE', label: 'Offline' },
  ];

  // With "ONLINE" active, a press on Online opens the window and changes nothing, while a press on
  // Offline passes on "OFFLINE". Either press is tracked first.
  function press({ value, label }: (typeof buttons)[number]) {
    trackOnManage('MANAGE_CLICK_STATUS_BUTTON', { page, status: label });
    if (value === activeStatusFilter) setOpen(true);
    else onChange({ activeStatusFilter: value });
  }
  function open() {
    trackOnManage('MANAGE_CLICK_SORT_FILTER_GROUP', { page });
    setOpen(true);
  }

  return (
    <>
      <div className="tvx-device-filters__order">
        <Button leftIcon={<SvgIcon iconName="group-sort" size={1} />} onClick={open}>
          {group && inWords(translate('MANAGE.SITES.GROUP'), group)}
        </Button>
        <Button
          leftIcon={<SvgIcon iconName={sortByReverse ? 'sorting-za' : 'sorting-az'} size={1} />}
          onClick={open}
        >
          {order && inWords(translate('MANAGE.SITES.SORT'), order)}
        </Button>
      </div>
      <div className="tvx-device-filters__chips">
        {buttons.map((button) => (
          <FilterChip
            key={button.value}
            isActive={button.value === activeStatusFilter}
            count={counts?.[button.value]}
            onClick={() => press(button)}
          >
            {button.label}
          </FilterChip>
        ))}
      </div>
      <SiteOptionsModal
        show={isOpen}
        options={options}
        onChange={(changes, changed_filter) => {
          // The window names which choice was changed; that name is only tracked, while the
          // changes themselves go on to the owner.
          trackOnManage('MANAGE_SET_QUERY_OPTIONS', { page, changed_filter });
          onChange(changes);
        }}
        onClose={() => setOpen(false)}
      />
    </>
  );
}
