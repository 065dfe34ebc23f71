/*
 * Shows the button that opens the shared alert editor without an id, so for a new alert. The width
 * of the screen decides between words and a bare icon.
 */
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { openSharedAlertEditor } from './openSharedAlertEditor';
import { translate } from './sharedAlerts.texts';

/** Stands in the header of the alert settings while the shared alerts show. */
export function AddSharedAlert() {
  // On a narrow screen the plus is the button's whole content, and `aria-label` still carries the
  // words.
  const isNarrow = useMediaQuery('(max-width: 700px)');
  const text = translate('SHARED_ALERTS.ADD');
  const icon = <SvgIcon iconName="plus" />;
  return (
    <Button
      variant="positive"
      aria-label={text}
      leftIcon={isNarrow ? undefined : icon}
      onClick={() => void openSharedAlertEditor()}
    >
      {isNarrow ? icon : text}
    </Button>
  );
}
