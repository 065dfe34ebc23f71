import { OptionList } from '@/kit/select/OptionList';
import { zoneOptions } from '@/kit/select/zoneOptions';
import { translate } from '../forms.texts';

interface TimeZoneProps {
  value?: string | undefined;
  onChange: (zone: string) => void;
  /** A choice was made: closes the popup that the chooser stands in. */
  selectionCallback?: (() => void) | undefined;
}

/** Time zones for a popup. A form takes a `Select` with the same options. */
export function TimeZone({ value, onChange, selectionCallback }: TimeZoneProps) {
  return (
    <OptionList
      aria-label={translate('ZONE.TITLE')}
      filterPlaceholder={translate('ZONE.SEARCH')}
      searchHint={translate('ZONE.HINT')}
      groups={zoneOptions()}
      value={value}
      onChange={(zone) => {
        onChange(zone);
        selectionCallback?.();
      }}
    />
  );
}
