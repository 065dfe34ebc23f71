/*
 * Picks the disabled scripts out of those on a device and shows a warning with their names, or
 * nothing when there are none. A click on a name hands the association id to the caller, which
 * moves to the card. When there are more names than the banner takes, a last label opens a popup
 * with all of them.
 */
import { useAnswer } from '@/api/useAnswer';
import { Label } from '@/kit/Label';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import type { DriverAssociation } from '../associations/driverAssociation';
import { scripts } from '../scriptQuestions';
import { translate } from '../scripts.texts';

/**
 * Limits the names in the banner, not the count in its title.
 */
const MOST_NAMED = 5;

interface FailingDriversBannerProps {
  associatedDrivers: readonly DriverAssociation[];
  /**
   * Takes the id of the association, not that of the script.
   */
  onShow: (associationId: number) => void;
}

/** Names the scripts that have stopped; each name leads to its card. */
export function FailingDriversBanner({ associatedDrivers, onShow }: FailingDriversBannerProps) {
  const { answer: known } = useAnswer(scripts());
  // The name in the library comes first, then the one that came with the association, which also
  // serves while the library has not been answered. With neither, the name is empty but the script
  // still counts.
  const failing = associatedDrivers
    .filter(({ status }) => status === 'DISABLED')
    .map(({ id, customDriverId, custom_driver }) => ({
      id,
      name: known?.find((one) => one.id === customDriverId)?.name ?? custom_driver?.name ?? '',
    }));
  if (failing.length === 0) return null;
  const title = translate('CUSTOM_DRIVERS.FAILED_DRIVER.TITLE', { count: failing.length });
  const named = failing.slice(0, MOST_NAMED);
  // With 7 failing scripts, 5 are named and 2 are left for the label; with 5 or fewer this is 0
  // and the label is not drawn.
  const others = failing.length - named.length;

  // Lists all failing scripts, including those the banner already names.
  const nameAll = () =>
    tvxPopup.alert({
      'data-testid': 'failed-custom-drivers-popup',
      type: 'negative',
      title,
      subTitle: (
        <span data-testid="failing-drivers-popup-list">
          {failing.map(({ name }) => name).join(', ')}
        </span>
      ),
    });

  return (
    <MessageBanner variant="negative" titleIconName="alert" titleText={title}>
      <p>
        {named.map(({ id, name }, place) => (
          <span key={id}>
            <Label isLink color="offline" onClick={() => onShow(id)}>
              {name}
            </Label>
            {place < named.length - 1 && ','}{' '}
          </span>
        ))}
        {others > 0 && (
          <Label
            isLink
            color="offline"
            data-testid="show-failing-drivers-popup"
            onClick={() => void nameAll()}
          >
            {translate('CUSTOM_DRIVERS.FAILED_DRIVER.SUFFIX', { count: others })}
          </Label>
        )}
      </p>
    </MessageBanner>
  );
}
