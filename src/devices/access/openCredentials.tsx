import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { openLayer } from '@/kit/layers/openLayer';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './access.texts';
import { CredentialList } from './CredentialList';

/** The list of credentials in a window of its own, from wherever there is no room for it. */
export function openCredentials(deviceId: number): void {
  openLayer(CredentialsModal, { deviceId });
}

function CredentialsModal({ deviceId, show, onCloseClick }: OpenedProps & { deviceId: number }) {
  const name = useLive(() => inject('deviceService').getDevice(deviceId)?.enriched_name);
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      heightFitContent
      title={translate('DEVICE.CREDENTIALS.OF', { device: name })}
      className="tvx-credentials-modal"
    >
      <CredentialList deviceId={deviceId} />
    </Modal>
  );
}
