/*
 * Draws a button that opens the compact catalogue in a dropdown, bound to the given dashboard.
 */
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../dashboards.texts';
import { WidgetCatalogue } from './WidgetCatalogue';

/** What can be added, under the button that adds it; on a phone the name of the dashboard needs the room. */
export function AddTable({ dashboardId }: { dashboardId: number }) {
  // True up to and including a width of 700 pixels.
  const isPhone = useMediaQuery('(max-width: 700px)');
  const label = translate('MONITORING_DASHBOARDS.WIDGETS.ADD_NEW_WIDGET');
  // Stands left of the label on wide screens and replaces it on narrow ones, where the aria-label
  // still gives the button its name.
  const plus = <SvgIcon iconName="plus" size={2} />;
  // A click inside the dropdown closes it, so it does not stay open over what the chosen card
  // starts.
  return (
    <DropDownButton
      className="tvx-dashboard__add"
      placement="bottom-end"
      dropdownWidth="420px"
      dropdownMaxHeight="720px"
      forceCloseOnInnerClick
      mobilePopupTitle={label}
      button={
        <Button
          type="option"
          variant="positive"
          aria-label={label}
          leftIcon={isPhone ? undefined : plus}
        >
          {isPhone ? plus : label}
        </Button>
      }
    >
      <div>
        <WidgetCatalogue layout="compact" dashboardId={dashboardId} />
      </div>
    </DropDownButton>
  );
}
