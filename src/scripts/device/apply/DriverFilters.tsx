/*
 * Shows a search field and two tick fields for narrowing scripts, without keeping any state. Each
 * change hands the caller a complete new set of filters in which one field is replaced, so the
 * others stay as they were.
 */
import { TickField } from '@/kit/form/TickField';
import { SearchInput } from '@/kit/SearchInput';
import { translate } from '../../scripts.texts';
import type { WantedDrivers } from './filterDrivers';
import './DriverFilters.css';

interface DriverFiltersProps {
  /**
   * Must be the set last given to `onChange`, since each new set is built from it.
   */
  wanted: WantedDrivers;
  onChange: (wanted: WantedDrivers) => void;
}

/** Narrows a list of scripts. */
export const DriverFilters = ({ wanted, onChange }: DriverFiltersProps) => (
  <div data-testid="search-drivers" className="tvx-driver-filters">
    <SearchInput
      value={wanted.text}
      placeholder={translate('FILTER_DRIVERS')}
      onChange={(text) => onChange({ ...wanted, text })}
    />
    <TickField
      data-testid="filter-associated-drivers"
      label={translate('ALREADY_ASSOCIATED_TO_DEVICE')}
      value={wanted.isOnDevices}
      onChange={(isOnDevices) => onChange({ ...wanted, isOnDevices })}
    />
    <TickField
      data-testid="filter-drivers-valid-code"
      label={translate('VALID_CODE')}
      value={wanted.isValid}
      onChange={(isValid) => onChange({ ...wanted, isValid })}
    />
  </div>
);
