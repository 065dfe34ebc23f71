/*
 * Lists the values of one overlay in a dialog and links it on request. The write first adds the
 * overlay on the server, then overlayLinked corrects the known answer and tells the host the new
 * count. The dialog closes itself only after a run that reports success.
 */
import { useWrite } from '@/api/useWrite';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { deviceOverlayApi } from '@/requests/devices/deviceOverlays';
import { sensorBudget } from '../../budget/sensorBudget';
import { explainLimit } from '../../budget/sensorLimit';
import type { SensorPlace } from '../../sensorPlace';
import { translate } from '../snmpSensors.texts';
import { type MibOverlay, mibOverlays } from './mibOverlays';
import { overlayLinked } from './overlayLinked';

interface ReviewOverlayProps extends OpenedProps {
  place: SensorPlace;
  overlay: MibOverlay;
}

/** What a ready-made set reads, before the device is watched with all of it. */
export function ReviewOverlay({ place, overlay, show, onCloseClick }: ReviewOverlayProps) {
  const { agentId, deviceId } = place;
  const { id, display_name, description, layout } = overlay;
  // The columns of the first table come first, then the single values. If the layout tells
  // neither, the list is empty, but the set can still be applied.
  const values = layout.tables?.[0]?.columns ?? layout.scalars ?? [];
  // Drops whatever a caller passes along, such as the click event of the button.
  const close = () => onCloseClick();
  const link = useWrite(
    async () => {
      await deviceOverlayApi.addOverlay(agentId, deviceId, id);
      // Has to follow the awaited call: if that one rejects, this line is not reached and the set
      // is not marked as linked.
      overlayLinked(place, id, true);
    },
    {
      failed: 'OVERLAYS.NOT_ADDED',
      renews: [mibOverlays(deviceId), sensorBudget(agentId)],
      explains: explainLimit(agentId, close),
    },
  );
  return (
    <Modal show={show} onCloseClick={close} title={display_name} heightFitContent>
      {description && <ModalHeader>{description}</ModalHeader>}
      <ModalContent display="block">
        <ul aria-label={translate('DEVICE.DETAILS.REVIEW_TEMPLATE')}>
          {values.map((value) => (
            <CardRow
              key={value.variable_path_suffix}
              name={value.display_name}
              hint={value.units ?? undefined}
            />
          ))}
        </ul>
      </ModalContent>
      <ModalFooter>
        <Button onClick={close}>{translate('OVERLAYS.CANCEL')}</Button>
        <Button
          variant="positive"
          loading={link.isBusy}
          onClick={async () => {
            // With a falsy result the dialog stays open, so the set can be applied again from
            // here.
            if (await link.run()) close();
          }}
        >
          {translate('OVERLAYS.APPLY')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
