import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

/** Stands where devices of the open site would, as long as they could not be read. */
export function DevicesUnread() {
  const { data, getDevices } = inject('deviceService');
  const isLoading = useLive(() => data.loading);
  return (
    <ErrorPlaceholder
      show
      isLoading={isLoading}
      onTryAgainClickCallback={() => void getDevices()}
    />
  );
}
