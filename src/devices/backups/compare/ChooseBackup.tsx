/*
 * Draws a searchable list of backups as radio buttons and hands the picked one to its caller. The
 * search text is the sole state kept here; which backup is checked comes in through `chosen`, so a
 * pick shows only once the caller passes it back. Rows are told apart by timestamp, which serves
 * as the list key, as the id that ties a label to its radio, and as the test for the checked and
 * the running backup.
 */
import { useState } from 'react';
import { SearchInputBox } from '@/components/SearchInputBox';
import { Badge } from '@/kit/Badge';
import { Radio } from '@/kit/Radio';
import type { ConfigurationBackup } from '@/requests/devices/configurationHandlers';
import { type BackedUpDevice, exactTimeOf, findBackups, nameOf } from '../backedUpDevice';
import { translate } from '../backups.texts';
import './ChooseBackup.css';

interface ChooseBackupProps {
  device: BackedUpDevice;
  backups: readonly ConfigurationBackup[];
  /**
   * While this is undefined no row carries the badge for the running configuration.
   */
  current: ConfigurationBackup | undefined;
  chosen: ConfigurationBackup | undefined;
  onChoose: (backup: ConfigurationBackup) => void;
}

/** Another backup to compare with. */
export function ChooseBackup({ device, backups, current, chosen, onChoose }: ChooseBackupProps) {
  const [searched, setSearched] = useState('');
  // Worked out on each render; the search is given the same exact time text that a row prints.
  const found = findBackups(backups, searched, (backup) => exactTimeOf(backup, device));
  return (
    <div data-testid="configuration-selector" className="tvx-choose-backup">
      <SearchInputBox
        searchText={searched}
        found={found.length}
        onSearch={setSearched}
        placeholder={translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.SEARCH_CONFIGURATION')}
      />
      {found.length === 0 && (
        <p>{translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.NO_CONFIGURATIONS_FOUND')}</p>
      )}
      <ul>
        {found.map((backup) => (
          <li key={backup.timestamp}>
            <label htmlFor={backup.timestamp} data-testid="backed-up-config">
              <Radio
                id={backup.timestamp}
                name="backup"
                checked={backup.timestamp === chosen?.timestamp}
                onClick={() => onChoose(backup)}
              />
              <span className="tvx-choose-backup__texts">
                <small>
                  <span>{nameOf(backup)}</span>
                  {backup.timestamp === current?.timestamp && (
                    <Badge variant="positive">
                      {translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.CURRENTLY_RUNNING')}
                    </Badge>
                  )}
                </small>
                {exactTimeOf(backup, device)}
              </span>
            </label>
          </li>
        ))}
      </ul>
    </div>
  );
}
