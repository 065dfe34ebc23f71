import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { DeviceSearch } from '@/devices/search/DeviceSearch';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { Radio } from '@/kit/Radio';
import { EntityRow, type RowInputProps } from '@/kit/rows/EntityRow';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import { devicesForScripts, type FoundDevice, isWorthSearching } from '../../foundDevices';
import { IpAddresses } from '../../IpAddresses';
import { translate } from '../../scripts.texts';

interface DeviceSelectionModalProps extends OpenedProps {
  /** Without a device the former choice is taken back. */
  onCloseClick(choice?: { device: FoundDevice | undefined }): void;
}

/** Finds the device that a script is tried on. */
export function DeviceSelectionModal({ show, onCloseClick }: DeviceSelectionModalProps) {
  const [chosen, choose] = useState<FoundDevice>();
  const [wanted, want] = useState({ text: '', filters: [] as readonly DeviceFilter[] });
  const [asked, ask] = useState(wanted);
  const reply = useAnswer(devicesForScripts(asked.text, asked.filters, { isOwned: false }), {
    keepsFormer: true,
  });
  const devices = reply.answer?.devices ?? [];

  function search(text: string, filters: readonly DeviceFilter[]): void {
    const next = { text: text.trim(), filters };
    want({ text, filters });
    if (isWorthSearching(next.text, filters)) ask(next);
  }

  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('CUSTOM_DRIVERS.SELECT_DEVICE')}
    >
      <ModalHeader flexDirection="column" gap="sm">
        <b>{translate('CUSTOM_DRIVERS.SELECT_DEVICE_MODAL.TITLE')}</b>
        <DeviceSearch
          searchText={wanted.text}
          filters={wanted.filters}
          isLoading={reply.isLoading}
          cutAfter={reply.answer?.hasMore ? devices.length : undefined}
          onPerformSearch={search}
        />
      </ModalHeader>
      <ModalContent display="block">
        <LoadingBox
          display="block"
          loading={reply.isLoading && !reply.answer}
          hideChildrenOnLoading
          aria-label={translate('SCRIPTS.LOOKING_FOR_DEVICES')}
        >
          {devices.length > 0 && !reply.answer?.hasMore && (
            <em>
              {translate('CUSTOM_DRIVERS.SELECT_DEVICE_MODAL.FOUND_DEVICES', {
                number: devices.length,
              })}
            </em>
          )}
          {devices.map((device) => (
            <EntityRow
              key={device.id}
              id={device.id}
              title={device.name}
              subTitle={device.agent_name}
              icon={device.icon}
              isOnline
              rightBlockTitle={device.vendor}
              rightBlockSubTitle={<IpAddresses ipAddress={device.address} />}
              RightInputComponent={DeviceRadio}
              onClick={() => choose(device)}
            />
          ))}
          <NoResultPlaceholder
            show={reply.answer?.devices.length === 0}
            searchText={summaryOf(asked.text, asked.filters)}
          />
          <ErrorPlaceholder
            show={reply.hasFailed && !reply.answer}
            onTryAgainClickCallback={reply.askAgain}
          />
        </LoadingBox>
      </ModalContent>
      <ModalFooter>
        <Button
          variant="positive"
          data-testid="close-modal"
          onClick={() => onCloseClick({ device: chosen })}
        >
          {translate('DONE')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

const DeviceRadio = ({ id, value }: RowInputProps) => (
  <Radio id={id} name="available_devices" value={value} />
);

/** What was searched for, in words. */
export function summaryOf(text: string, filters: readonly DeviceFilter[]): string {
  const words = filters.map(
    ({ label, value }) => `${label}: ${typeof value === 'string' ? value : value.label}`,
  );
  return [text, text && words.length > 0 && 'and', words.join(', ')].filter(Boolean).join(' ');
}
