/*
 * Shows a dialog with a search field above the catalogue of services. One request brings the
 * services already watched on the device, another the catalogue. The search text filters the
 * catalogue through findServices, both for the rows and for the number shown in the field. The
 * custom entry is taken out of the catalogue by its name and drawn first, whatever is searched
 * for, and its button opens CustomPort in a layer of its own. Every other entry becomes a row that
 * adds itself.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { tcpSensors } from '@/domain/devices/sensors/tcpSensors';
import { tcpCatalogue } from '@/domain/organizations/tcpServiceThunks';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalHeader } from '@/kit/layers/ModalParts';
import { openLayer } from '@/kit/layers/openLayer';
import { SearchInput } from '@/kit/SearchInput';
import type { SensorPlace } from '../sensorPlace';
import { CustomPort } from './CustomPort';
import { findServices } from './findServices';
import { TcpServiceRow } from './TcpServiceRow';
import { translate } from './tcp.texts';
import { CUSTOM } from './tcpNames';

interface AddTcpServiceModalProps extends OpenedProps {
  place: SensorPlace;
}

/** The services that can be watched on a device. It stays open, so that several can be added. */
export function AddTcpServiceModal({ place, show, onCloseClick }: AddTcpServiceModalProps) {
  const [search, setSearch] = useState('');
  // Until the answer comes the list is empty, so no row is marked as watched yet. Rows are matched
  // by port alone: if port 443 is watched for one service, every entry whose default port is 443
  // counts as watched.
  const { answer: watched = [] } = useAnswer(tcpSensors(place.agentId, place.deviceId));
  // The whole reply is kept, not only its answer: Loaded takes the reply, while the search field
  // reads the answer and has no number to show before it is there.
  const catalogue = useAnswer(tcpCatalogue());
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('DEVICE.DETAILS.ADD_AN_VIGIL.TCP')}
    >
      <ModalHeader>
        <SearchInput
          autoFocus
          value={search}
          found={catalogue.answer && findServices(catalogue.answer, search).length}
          onChange={setSearch}
          placeholder={translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.SEARCH')}
          aria-label={translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.SEARCH')}
        />
      </ModalHeader>
      <ModalContent display="block">
        <Loaded reply={catalogue}>
          {(services) => (
            <ul>
              {services
                .filter(({ name }) => name === CUSTOM)
                .map((custom) => (
                  <CardRow
                    key={custom.id}
                    name={translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.CUSTOM')}
                    hint={custom.description}
                  >
                    <Button
                      type="option"
                      onClick={() => openLayer(CustomPort, { place, service: custom })}
                    >
                      {translate('DEVICE.DETAILS.VIGILS.ADD_TCP_SERVICE.CHOOSE_PORT')}
                    </Button>
                  </CardRow>
                ))}
              {findServices(services, search).map((service) => (
                <TcpServiceRow
                  key={service.id}
                  place={place}
                  tcpService={service}
                  isWatched={watched.some(({ port }) => port === service.defaultPort)}
                />
              ))}
            </ul>
          )}
        </Loaded>
      </ModalContent>
    </Modal>
  );
}
