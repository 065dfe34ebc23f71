import { Button } from '@/kit/Button';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import type { CustomFilter, FilteredEntity } from '@/requests/search/customFilters';
import { FilterEditor } from './FilterEditor';
import { translate } from './savedFilters.texts';

interface NewFilterLinkProps {
  entity: FilteredEntity;
  /** Gets the filter once the service has it. */
  onSelect: (filter: CustomFilter) => void;
}

/** Below a list of saved filters, or in place of an empty one: makes another. */
export const NewFilterLink = ({ entity, onSelect }: NewFilterLinkProps) => (
  <Button
    type="navigation"
    variant="positive"
    leftIcon={<SvgIcon iconName="plus" size={1} />}
    data-testid="create-custom-filter-placeholder"
    onClick={() =>
      openLayer(FilterEditor, { customFilter: { entity_name: entity }, onSaved: onSelect })
    }
  >
    {translate(
      'MONITORING_DASHBOARDS.MANAGE_DEVICES.CUSTOM_FILTER_SELECTION.ADD_NEW_CUSTOM_FILTER_PLACEHOLDER.LINK',
    )}
  </Button>
);
