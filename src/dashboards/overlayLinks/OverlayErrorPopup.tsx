/*
 * Shows an alert for refusals that share one error code: the code picks the message, and the list
 * names each site with the number of devices its refusal covers. The title counts distinct devices
 * over all the refusals, so a device named twice counts once there. Site names are not part of a
 * refusal; they are read from the store by agent id.
 */
import { useSelector } from 'react-redux';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Popup } from '@/kit/layers/Popup';
import { SvgIcon } from '@/kit/SvgIcon';
import type { LinkError } from '@/requests/dashboards/overlayLinks';
import { countDevices, devicesOf } from './linkErrors';
import { translate } from './overlayLinks.texts';
import './OverlayErrorPopup.css';

interface OverlayErrorPopupProps extends OpenedProps {
  errorCode: string;
  errors: readonly LinkError[];
}

/** Which sites have not taken the sensors of a new table, and what helps. */
export function OverlayErrorPopup({ errorCode, errors, ...opened }: OverlayErrorPopupProps) {
  // Keyed by site id. If the store has no such site, the name stays blank but the device count
  // beside it still shows.
  const sites = useSelector(agentsSelectors.selectEntities);
  const isFull = errorCode === 'AGENT_CONSUMPTION_LIMIT_EXCEEDED';
  // Only these two codes have a SUBTITLE text, so the key built from errorCode below exists just
  // for them. For another code the popup falls back to the reason of the first refusal.
  const isKnown = isFull || errorCode === 'AGENT_MISSING_FEATURE';
  return (
    <Popup.Alert
      {...opened}
      icon={<SvgIcon iconName="notice2" size={2} color="notice" />}
      title={translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.TITLE', {
        count: countDevices(errors),
      })}
      message={
        isKnown
          ? translate(
              `MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.${errorCode}.SUBTITLE`,
            )
          : errors[0]?.reason
      }
      primaryButton={
        <Button onClick={() => opened.onCloseClick()}>
          {translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.OK')}
        </Button>
      }
    >
      <ul className="tvx-refusing-sites">
        {errors.map((error) => (
          <li key={error.agent_id ?? error.device_id}>
            <b>{sites[error.agent_id ?? 0]?.displayName}</b>{' '}
            {translate('MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.DEVICES', {
              count: devicesOf(error).length,
            })}
          </li>
        ))}
      </ul>
      {isFull && (
        <p>
          {translate(
            'MONITORING_DASHBOARDS.MANAGE_DEVICES.OVERLAY_ERROR_POPUP.AGENT_CONSUMPTION_LIMIT_EXCEEDED.MESSAGE',
          )}
        </p>
      )}
    </Popup.Alert>
  );
}
