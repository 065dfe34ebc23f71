/*
 * Shows whether SNMP values arrive from a device: a banner with ways to mend it when they don't,
 * otherwise a badge with the version and the number of MIBs. The status comes from two places, the
 * answer kept for the device and the result of a check or of edited credentials made here. Either
 * action stores its result in `checked` and renews the answers that depend on access to the
 * device, so that the rest of the tab follows.
 */
import { useState } from 'react';
import { renewAnswers } from '@/api/sessionAnswers';
import { useAnswer } from '@/api/useAnswer';
import { useWrite } from '@/api/useWrite';
import { useDevice } from '@/devices/detail/DeviceHost';
import { Badge } from '@/kit/Badge';
import { Box } from '@/kit/Box';
import { Button } from '@/kit/Button';
import { MessageBanner } from '@/kit/messages/MessageBanner';
import { fromNow } from '@/platform/dates';
import { inject } from '@/platform/injector';
import {
  type SnmpStatus,
  snmpDeviceCredentialsValidationHandler,
} from '@/requests/devices/deviceAccessHandlers';
import { snmpStatus } from '@/requests/devices/deviceQuestions';
import type { SensorPlace } from '../sensorPlace';
import { supportedMibs } from './browse/supportedMibs';
import { mibOverlays } from './overlays/mibOverlays';
import { translate } from './snmpSensors.texts';

/** Long enough to see that something was tried. */
const SHORTEST_CHECK = 1000;
/** As people know them; the credentials tell more than the version. */
const VERSIONS: Record<string, string> = { V1: '1', V2: '2c', V3: '3' };

/** Whether the collector can read the device, and what to do where it can't. */
export function SnmpReading({ place: { agentId, deviceId } }: { place: SensorPlace }) {
  const { answer, hasFailed } = useAnswer(snmpStatus(deviceId));
  const { answer: offered } = useAnswer(supportedMibs(deviceId, ''));
  // What the last check or edit on this screen has found. It outranks the kept answer unless that
  // says `READING_DATA`: with `NOT_FOUND` kept and `NOT_READING_DATA` checked, the latter is
  // shown, but a kept `READING_DATA` wins over both.
  const [checked, setChecked] = useState<SnmpStatus['status']>();
  // A device that can be read now also tells what it offers.
  const told = [snmpStatus(deviceId), supportedMibs(deviceId, ''), mibOverlays(deviceId)];
  // Online means that site and device both are, since the device is reached through the collector.
  // The version is looked up by its first two characters, so whatever starts with `V2` is shown as
  // 2c; one that isn't in the table is left out.
  const canCheck = useDevice((device) => {
    const site = device.getAgent();
    return {
      isAble: Boolean(site?.capabilities?.includes('SNMP_STATUS_CHECK')),
      isOnline: Boolean(site?.isOnline() && device.isOnline),
      version: VERSIONS[device.snmp_authentication?.version?.slice(0, 2) ?? ''],
    };
  });
  const check = useWrite(
    async () => {
      // Waits for the slower of the two: a check that takes 200 ms keeps the button busy for 1000,
      // one of 3000 ms isn't prolonged. A check that fails rejects at once, without the rest of
      // the second.
      const [{ status }] = await Promise.all([
        snmpDeviceCredentialsValidationHandler.validate(agentId, deviceId),
        new Promise((resolve) => setTimeout(resolve, SHORTEST_CHECK)),
      ]);
      if (status) setChecked(status);
    },
    { failed: 'DEVICE.SNMP_BANNER.NOT_CHECKED', renews: told },
  );
  async function editCredentials() {
    const device = inject('deviceService').getDevice(deviceId);
    const outcome = device && (await inject('SNMPCredentialService').editSnmpCommunity(device));
    // Without a device, or when the editing ends without a status, the former status stays and
    // nothing is asked again.
    if (!outcome?.status) return;
    setChecked(outcome.status);
    renewAnswers(told);
  }

  // Checks start from a failure, and the service may get through only after one has ended.
  const status =
    answer?.status === 'READING_DATA' ? answer.status : (checked ?? answer?.status ?? 'CHECKING');
  // `CHECKING` also stands for not knowing anything yet. If the question has failed by then, there
  // is nothing to tell, and a badge would claim a check that isn't going on.
  if (!canCheck?.isAble || (status === 'CHECKING' && hasFailed)) return null;
  // Comes before the test for being online, so the banner stays for a device that is away, only
  // without its buttons.
  if (status === 'NOT_FOUND' || status === 'NOT_READING_DATA') {
    return (
      <MessageBanner
        variant="negative"
        titleIconName="alert"
        titleText={translate(`DEVICE.SNMP_BANNER.${status}.TITLE`)}
        description={[
          translate(`DEVICE.SNMP_BANNER.${status}.DESCRIPTION`),
          answer?.last_update &&
            translate('DEVICE.SNMP_BANNER.CHECKED', { time: fromNow(answer.last_update) }),
        ]
          .filter(Boolean)
          .join(' ')}
      >
        {canCheck.isOnline && (
          <Box gap="sm" mt="sm" flexWrap="wrap">
            <Button loading={check.isBusy} onClick={() => void check.run()}>
              {translate('DEVICE.SNMP_BANNER.RETRY')}
            </Button>
            <Button onClick={() => void editCredentials()}>
              {translate('DEVICE.SNMP_BANNER.EDIT')}
            </Button>
          </Box>
        )}
      </MessageBanner>
    );
  }
  // Nothing is read from what is away, whatever the last check has found.
  if (!canCheck.isOnline) return null;
  // Any status left but `READING_DATA` gets the neutral badge. Version and MIB count are joined by
  // a comma, and either is dropped when it is unknown or 0.
  return (
    <Box alignItems="center" gap="sm">
      {status === 'READING_DATA' ? (
        <Badge variant="success" iconName="online">
          {translate('SNMP_STATUS.READING_DATA')}
        </Badge>
      ) : (
        <Badge>{translate('SNMP_STATUS.CHECKING')}</Badge>
      )}
      <span>
        {[
          canCheck.version && translate('SNMP_SENSORS.VERSION', { version: canCheck.version }),
          offered?.mib_count && translate('SNMP_SENSORS.MIBS', { count: offered.mib_count }),
        ]
          .filter(Boolean)
          .join(', ')}
      </span>
    </Box>
  );
}
