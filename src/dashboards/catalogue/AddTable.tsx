import { Button } from '@/kit/Button';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../dashboards.texts';
import { WidgetCatalogue } from './WidgetCatalogue';

/** What can be added, under the button that adds it. */
export const AddTable = ({ dashboardId }: { dashboardId: number }) => (
  <DropDownButton
    className="tvx-dashboard__add"
    placement="bottom-end"
    dropdownWidth="420px"
    dropdownMaxHeight="640px"
    forceCloseOnInnerClick
    button={
      <Button type="option" variant="positive" leftIcon={<SvgIcon iconName="plus" size={2} />}>
        {translate('MONITORING_DASHBOARDS.WIDGETS.ADD_NEW_WIDGET')}
      </Button>
    }
  >
    <div>
      <WidgetCatalogue layout="compact" dashboardId={dashboardId} />
    </div>
  </DropDownButton>
);
