/*
 * Lists the past backups of a device with a search, and takes in configuration files that people
 * pick or drop. The typed text filters the full list first, and the result is then cut to the
 * number of rows shown so far. While a file is being uploaded, the loading box hides the list. In
 * the native app there is no upload row.
 */
import { useRef, useState } from 'react';
import { SearchInputBox } from '@/components/SearchInputBox';
import { Button } from '@/kit/Button';
import { LoadingBox } from '@/kit/LoadingBox';
import { DragAndDropUpload } from '@/kit/upload/DragAndDropUpload';
import { isNativeApp } from '@/platform/platformDetector';
import type { ConfigurationBackup } from '@/requests/devices/configurationHandlers';
import { BackupRow } from './BackupRow';
import { type BackedUpDevice, findBackups, timeOf } from './backedUpDevice';
import { translate } from './backups.texts';
import { uploadBackup } from './uploadBackup';

/** As many are drawn at once; after a year there are more than a thousand. */
const PAGE = 200;

interface PastBackupsProps {
  device: BackedUpDevice;
  /**
   * Goes on to the rows as it is, and is undefined when the device has no current backup to show.
   */
  current: ConfigurationBackup | undefined;
  backups: readonly ConfigurationBackup[];
}

/** What a device went by before, and files that people have added. */
export function PastBackups({ device, current, backups }: PastBackupsProps) {
  // The whole card is the drop zone, so a file can also be dropped onto the list and not just onto
  // the upload row.
  const area = useRef<HTMLDivElement>(null);
  const [searched, setSearched] = useState('');
  // Grows by a page with a click on the last row. Of 450 found, 200 show first, then 400, then all
  // 450, and the button goes. A new search keeps the number reached.
  const [count, setCount] = useState(PAGE);
  const [isUploading, setUploading] = useState(false);
  // Times are searched as timeOf writes them, in the zone of the device. Since this runs before
  // the cut, a match in place 900 is found although it wasn't drawn.
  const found = findBackups(backups, searched, (backup) => timeOf(backup, device));

  async function upload([file]: File[]) {
    // Takes the first file and ignores the others. An empty choice leaves file undefined, and a
    // second file during an upload is dropped.
    if (!file || isUploading) return;
    // Set before the wait, so that the loading box is there for as long as the upload takes.
    setUploading(true);
    await uploadBackup(device, file);
    setUploading(false);
  }

  // An empty result has two texts: with no backups at all it says that there are none yet, and
  // with 5 backups and no match, that nothing matches. The search box is left out in the first
  // case.
  return (
    <section className="tvx-backups__past" data-testid="archived-backups">
      <header className="tvx-backups__header">
        <h2>{translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PAST_CONFIGURATIONS')}</h2>
        {backups.length > 0 && (
          <SearchInputBox
            width={null}
            className="tvx-backups__search"
            searchText={searched}
            onSearch={setSearched}
            placeholder={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.SEARCH_CONFIGURATION')}
          />
        )}
      </header>
      <div ref={area} className="tvx-backups__card" data-testid="file-upload-drop-zone">
        <LoadingBox loading={isUploading} hideChildrenOnLoading display="block">
          {!isNativeApp() && (
            <DragAndDropUpload
              onUpload={upload}
              dropZone={area}
              title={translate(
                'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.ADD_A_CONFIGURATION',
              )}
              subtitle={translate(
                'DEVICE.DETAILS.CONFIGURATION_MANAGER.UPLOAD_CONFIGURATION.DROP_CONFIGURATION',
              )}
              actionRowProps={{
                className: 'tvx-backups__upload',
                titleColor: 'light-blue',
                icon: 'add-configuration',
              }}
            />
          )}
          {found.length === 0 && (
            <p data-testid="no-past-configs" className="tvx-backups__none">
              {translate(
                backups.length > 0
                  ? 'DEVICE.DETAILS.CONFIGURATION_MANAGER.NO_CONFIGURATIONS_FOUND'
                  : 'DEVICE.DETAILS.CONFIGURATION_MANAGER.NO_PAST_CONFIGURATIONS',
              )}
            </p>
          )}
          <ul>
            {found.slice(0, count).map((backup) => (
              <BackupRow key={backup.timestamp} device={device} backup={backup} current={current} />
            ))}
            {/* One of the list: when it goes, the focus stays with the row before it. */}
            {found.length > count && (
              <li className="tvx-backups__older">
                <Button type="option" onClick={() => setCount(count + PAGE)}>
                  {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.OLDER')}
                </Button>
              </li>
            )}
          </ul>
        </LoadingBox>
      </div>
    </section>
  );
}
