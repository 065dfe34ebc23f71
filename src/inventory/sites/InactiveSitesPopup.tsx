/*
 * Shows an alert that lists the inactive sites from the store by name, with a mail link to
 * support. Opening and closing are left to the layer, whose props go straight on to the alert.
 */
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { selectInactiveAgent } from '@/domain/organizations/tableSelectors';
import { translate as translateKit } from '@/kit/kit.texts';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import { translate } from '../inventory.texts';

/** Which sites are no longer watched, and who can change that. */
export function InactiveSitesPopup(opened: OpenedProps) {
  // Read from the store while the popup is open, so the list and its count follow a change there.
  const sites = useSelector((state: RootState) => selectInactiveAgent(state));
  const mail = translateKit('SUPPORT_MAIL');
  // Title and hint get the same count, so that their wording fits the number of names listed.
  const count = sites.length;
  return (
    <Popup.Alert
      {...opened}
      title={translate('INVENTORY_DASHBOARD.SITES.INACTIVE.TITLE', { count })}
      message={
        <>
          {translate('INVENTORY_DASHBOARD.SITES.INACTIVE.HINT', { count })}{' '}
          <a href={`mailto:${mail}`} target="_blank" rel="noopener">
            {mail}
          </a>
        </>
      }
    >
      <ul className="tvx-inactive-sites">
        {sites.map(({ id, display_name }) => (
          <li key={id}>{display_name}</li>
        ))}
      </ul>
    </Popup.Alert>
  );
}
