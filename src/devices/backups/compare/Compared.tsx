import { useMemo } from 'react';
import { isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { SvgIcon } from '@/kit/SvgIcon';
import { useLifetime } from '@/platform/lifetime';
import type { TextKey } from '@/platform/texts';
import {
  type ConfigurationBackup,
  configurationTexts,
} from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, tellingNameOf } from '../backedUpDevice';
import { translate } from '../backups.texts';
import { downloadBackup } from '../downloadBackup';
import { DiffList } from './DiffList';
import { drawnRows, plainRows } from './drawnRows';
import { unixLines } from './unixLines';
import { useDifferences } from './useDifferences';

interface ComparedProps {
  device: BackedUpDevice;
  backup: ConfigurationBackup;
  other: ConfigurationBackup | undefined;
}

/** Nobody reads more from the first line to the last. */
const MOST_ALONE = 500;

/** What differs between two backups, or the text of one. What is too much for a screen can be downloaded. */
export function Compared({ device, backup, other }: ComparedProps) {
  const { siteId, deviceId } = device;
  const isInOneColumn = useMediaQuery('(max-width: 767px)');
  const own = useAnswer(configurationTexts(siteId, deviceId, backup.timestamp));
  const others = useAnswer(other && configurationTexts(siteId, deviceId, other.timestamp));
  const isStartup = other?.timestamp === backup.timestamp;
  const text = own.answer && (own.answer.running ?? '');
  const otherText =
    others.answer && ((isStartup ? others.answer.startup : others.answer.running) ?? '');
  const found = useDifferences(text, other && otherText);
  const rows = useMemo(
    () => found?.rows && drawnRows(found.rows, isInOneColumn),
    [found, isInOneColumn],
  );

  const failed = [own, others].filter(({ answer, hasFailed }) => hasFailed && !answer);
  if (failed.some(({ error }) => isFailure(error, 404))) {
    return <Nothing title="DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.DELETED" />;
  }
  if (failed.length > 0) {
    return (
      <ErrorPlaceholder
        show
        onTryAgainClickCallback={() => {
          for (const { askAgain } of failed) askAgain();
        }}
      />
    );
  }
  if (!other && text !== undefined) {
    return <WholeText device={device} backup={backup} text={text} />;
  }
  if (!found) {
    return (
      <LoadingBox
        loading
        center="both"
        className="tvx-compare__waiting"
        bottomText={
          text !== undefined &&
          otherText !== undefined &&
          translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.COMPARING')
        }
      />
    );
  }
  if (!rows) {
    return (
      <TooMuch
        title="DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TOO_DIFFERENT"
        device={device}
        backups={other && !isStartup ? [backup, other] : [backup]}
        withStartup={isStartup}
      />
    );
  }
  if (rows.length === 0) {
    // Whoever wants to read a backup needn't know that nothing has changed since.
    return (
      <>
        <p className="tvx-compare__same">
          {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.SAME')}
        </p>
        <WholeText device={device} backup={backup} text={text ?? ''} />
      </>
    );
  }
  return (
    <DiffList
      name={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TITLE')}
      rows={rows}
      question={`${deviceId} ${backup.timestamp} ${other?.timestamp}`}
    />
  );
}

function WholeText({ device, backup, text }: Omit<ComparedProps, 'other'> & { text: string }) {
  if (text === '') {
    return <Nothing title="DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.EMPTY" />;
  }
  if (text.split('\n').length > MOST_ALONE) {
    return (
      <TooMuch
        title="DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.TOO_LONG"
        device={device}
        backups={[backup]}
      />
    );
  }
  return (
    <DiffList
      name={tellingNameOf(backup, device)}
      rows={plainRows(unixLines(text))}
      question={`${device.deviceId} ${backup.timestamp}`}
    />
  );
}

const Nothing = ({ title }: { title: TextKey }) => (
  <Placeholder iconName="backup-past" title={translate(title)} className="tvx-compare__waiting" />
);

interface TooMuchProps {
  title: TextKey;
  device: BackedUpDevice;
  backups: readonly ConfigurationBackup[];
  withStartup?: boolean;
}

function TooMuch({ title, device, backups, withStartup = false }: TooMuchProps) {
  const lifetime = useLifetime();
  return (
    <Placeholder iconName="download" title={translate(title)} className="tvx-compare__waiting">
      {backups.map((backup) => (
        <Button
          key={backup.timestamp}
          leftIcon={<SvgIcon iconName="download" />}
          onClick={() => downloadBackup(device, backup, { withStartup, lifetime })}
        >
          {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.DOWNLOAD', {
            name: tellingNameOf(backup, device),
          })}
        </Button>
      ))}
    </Placeholder>
  );
}
