/*
 * Shows a search for devices in two parts that share one `finder`: the field with its count, and
 * the devices found, whose rows the caller draws. The field shows what is wanted now, while the
 * text for an empty result names what was asked, so that it fits the reply. An answer at hand goes
 * before loading and failure: its rows stay in sight during both.
 */
import type { ReactNode } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { DeviceSearch } from '@/devices/search/DeviceSearch';
import { LoadingBox } from '@/kit/LoadingBox';
import type { DeviceFilter } from '@/requests/devices/deviceFilters';
import type { FoundDevice } from './foundDevices';
import { translate } from './scripts.texts';
import type { DeviceFinder } from './useDeviceFinder';
import './DeviceFinder.css';

/** Stays in sight above what it finds. */
export function DeviceFinderField({ finder }: { finder: DeviceFinder }) {
  const { wanted, reply, search } = finder;
  // Without an answer the list counts as empty, so no number is shown. If there are more devices
  // than were given, their number goes to the search as `cutAfter` and not into the text below,
  // where it would pass for the total.
  const { devices = [], hasMore = false } = reply.answer ?? {};
  return (
    <div className="tvx-device-finder">
      <DeviceSearch
        searchText={wanted.text}
        filters={wanted.filters}
        isLoading={reply.isLoading}
        cutAfter={hasMore ? devices.length : undefined}
        onPerformSearch={search}
      />
      {devices.length > 0 && !hasMore && (
        <small role="status">
          {translate('CUSTOM_DRIVERS.SELECT_DEVICE_MODAL.FOUND_DEVICES', {
            number: devices.length,
          })}
        </small>
      )}
    </div>
  );
}

interface FoundDevicesProps {
  finder: DeviceFinder;
  /** The row of one of them. */
  children: (device: FoundDevice) => ReactNode;
}

/**
 * Without an answer the length is undefined, not 0, so the text for an empty result waits for a
 * real reply.
 */
export const FoundDevices = ({ finder: { reply, asked }, children }: FoundDevicesProps) => (
  <LoadingBox
    display="block"
    loading={reply.isLoading && !reply.answer}
    hideChildrenOnLoading
    aria-label={translate('SCRIPTS.LOOKING_FOR_DEVICES')}
  >
    {reply.answer?.devices.map(children)}
    <NoResultPlaceholder
      show={reply.answer?.devices.length === 0}
      searchText={summaryOf(asked.text, asked.filters)}
    />
    <ErrorPlaceholder
      show={reply.hasFailed && !reply.answer}
      onTryAgainClickCallback={reply.askAgain}
    />
  </LoadingBox>
);

/** What was searched for, in words. */
function summaryOf(text: string, filters: readonly DeviceFilter[]): string {
  const words = filters.map(
    ({ label, value }) => `${label}: ${typeof value === 'string' ? value : value.label}`,
  );
  // The text "cam" with one filter gives "cam and Type: Printer". Without text, or without
  // filters, the "and" is dropped along with the empty part.
  return [text, text && words.length > 0 && 'and', words.join(', ')].filter(Boolean).join(' ');
}
