/*
 * Draws the body of a comparison: the differences, a whole text, or a placeholder for waiting,
 * failure, deletion or too much text. The texts of both backups become differences, and those
 * become rows for one or two columns. The early returns depend on their order: failures first,
 * then the lone backup, then waiting, and only then are the rows judged.
 */
import { useMemo } from 'react';
import { isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import '@/components/differences/differences.texts';
import { DiffList } from '@/components/differences/DiffList';
import { drawnRows } from '@/components/differences/drawnRows';
import { useDifferences } from '@/components/differences/useDifferences';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { useMediaQuery } from '@/components/useMediaQuery';
import { LoadingBox } from '@/kit/LoadingBox';
import {
  type ConfigurationBackup,
  configurationTexts,
} from '@/requests/devices/configurationHandlers';
import type { BackedUpDevice } from '../backedUpDevice';
import { translate } from '../backups.texts';
import { Nothing } from './Nothing';
import { TooMuch } from './TooMuch';
import { WholeText } from './WholeText';

interface ComparedProps {
  device: BackedUpDevice;
  backup: ConfigurationBackup;
  other: ConfigurationBackup | undefined;
}

/** What differs between two backups, or the text of one. What is too much for a screen can be downloaded. */
export function Compared({ device, backup, other }: ComparedProps) {
  const { siteId, deviceId } = device;
  const isInOneColumn = useMediaQuery('(max-width: 767px)');
  const own = useAnswer(configurationTexts(siteId, deviceId, backup.timestamp));
  const others = useAnswer(other && configurationTexts(siteId, deviceId, other.timestamp));
  const isStartup = other?.timestamp === backup.timestamp;
  // Undefined means that no answer is there yet, while an empty string means an answer without a
  // running configuration.
  const text = own.answer && (own.answer.running ?? '');
  // A backup beside itself has its startup configuration on the other side; any other backup has
  // its running one.
  const otherText =
    others.answer && ((isStartup ? others.answer.startup : others.answer.running) ?? '');
  const found = useDifferences(text, other && otherText);
  // Undefined both before there is a result and for a result without rows; the checks below tell
  // these apart by looking at `found` first.
  const rows = useMemo(
    () => found?.rows && drawnRows(found.rows, isInOneColumn),
    [found, isInOneColumn],
  );

  // A failed request doesn't count while an earlier answer is still there to draw.
  const failed = [own, others].filter(({ answer, hasFailed }) => hasFailed && !answer);
  if (failed.some(({ error }) => isFailure(error, 404))) {
    return <Nothing title="DEVICE.DETAILS.CONFIGURATION_MANAGER.COMPARE_MODAL.DELETED" />;
  }
  if (failed.length > 0) {
    return (
      <ErrorPlaceholder
        show
        onTryAgainClickCallback={() => {
          // Only the requests that failed are repeated.
          for (const { askAgain } of failed) askAgain();
        }}
      />
    );
  }
  // Compared with undefined, as an empty text has to get through to WholeText and its own notice.
  if (!other && text !== undefined) {
    return <WholeText device={device} backup={backup} text={text} />;
  }
  // The text below the loader appears once both configurations are there, when only the
  // differences are still awaited.
  if (!found) {
    return (
      <LoadingBox
        loading
        center="both"
        className="tvx-compare__waiting"
        bottomText={
          text !== undefined && otherText !== undefined && translate('DIFFERENCES.LOOKING')
        }
      />
    );
  }
  // Running against startup is one backup with two files; listing it twice would also give two
  // buttons the same key.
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
