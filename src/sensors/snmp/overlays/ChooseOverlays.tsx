/*
 * Shows a dialog with the overlays that a device can still be given and links the ticked ones. The
 * answer of mibOverlays is narrowed by offeredOverlays, the rows report their ticks into a list of
 * ids, and link hands the picked sets to writeAll before it closes the dialog. While that runs,
 * the checkboxes are disabled and the button shows that it is loading.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { writeAll } from '@/api/writeAll';
import { Loaded } from '@/components/Loaded';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter } from '@/kit/layers/ModalParts';
import { deviceOverlayApi } from '@/requests/devices/deviceOverlays';
import { sensorBudget } from '../../budget/sensorBudget';
import { explainLimit } from '../../budget/sensorLimit';
import type { SensorPlace } from '../../sensorPlace';
import { translate } from '../snmpSensors.texts';
import { type MibOverlay, mibOverlays, offeredOverlays } from './mibOverlays';
import { OverlayRow } from './OverlayRow';

interface ChooseOverlaysProps extends OpenedProps {
  place: SensorPlace;
}

/** Ready-made sets are ticked, and then linked together. */
export function ChooseOverlays({ place, show, onCloseClick }: ChooseOverlaysProps) {
  const { agentId, deviceId } = place;
  const reply = useAnswer(mibOverlays(deviceId));
  const offered = offeredOverlays(reply.answer ?? []);
  // Holds ids and not the sets themselves, so a tick survives when the answer is renewed with new
  // objects. The rows change it through the earlier state, so two quick ticks both count.
  const [ticked, setTicked] = useState<readonly number[]>([]);
  const [isBusy, setBusy] = useState(false);
  // Taken from the offered sets, so a ticked id that is no longer offered drops out: with 3 and 7
  // ticked and only 7 offered, one set is picked. The order is that of the list, not of the
  // ticking.
  const picked = offered.filter(({ id }) => ticked.includes(id));

  async function link() {
    setBusy(true);
    // The renewed questions are those that a link changes: which sets are linked, and how many
    // sensors the site has left.
    await writeAll(picked, ({ id }) => deviceOverlayApi.addOverlay(agentId, deviceId, id), {
      failed: 'OVERLAYS.NOT_ADDED',
      nameOf: ({ display_name }: MibOverlay) => display_name,
      renews: [mibOverlays(deviceId), sensorBudget(agentId)],
      explains: explainLimit(agentId),
    });
    onCloseClick();
  }

  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('OVERLAYS.ADD')}
      heightFitContent
    >
      <ModalContent display="block">
        <Loaded reply={reply}>
          {() =>
            offered.length === 0 ? (
              <p>{translate('OVERLAYS.NONE_LEFT')}</p>
            ) : (
              <ul>
                {offered.map((overlay) => (
                  <OverlayRow
                    key={overlay.id}
                    overlay={overlay}
                    isChecked={ticked.includes(overlay.id)}
                    disabled={isBusy}
                    onChange={(isTicked) =>
                      setTicked((before) =>
                        isTicked
                          ? [...before, overlay.id]
                          : before.filter((one) => one !== overlay.id),
                      )
                    }
                  />
                ))}
              </ul>
            )
          }
        </Loaded>
      </ModalContent>
      <ModalFooter>
        <Button onClick={() => onCloseClick()}>{translate('OVERLAYS.CANCEL')}</Button>
        <Button
          variant="positive"
          loading={isBusy}
          disabled={picked.length === 0}
          onClick={() => void link()}
        >
          {translate('OVERLAYS.APPLY', { count: picked.length })}
        </Button>
      </ModalFooter>
    </Modal>
  );
}
