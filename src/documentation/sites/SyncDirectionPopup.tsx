import { useState } from 'react';
import { Button } from '@/kit/Button';
import { PopupFrame } from '@/kit/layers/PopupFrame';
import {
  SYNC_TO_DOC_SYSTEM,
  SYNC_TO_TARVEX,
  type SyncDirection,
  USER,
} from '@/requests/integrations/documentationSyncHandlers';
import { translate } from '../documentation.texts';
import type { DocumentationSystem } from '../documentationSystems';
import type { LinkedSite } from './linkedSiteColumns';
import { startSync } from './startSync';
import './SyncDirectionPopup.css';

const DIRECTIONS = [
  {
    direction: SYNC_TO_DOC_SYSTEM,
    testId: 'sync-to-doc-system',
    label: 'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.TO_SYSTEM',
  },
  {
    direction: SYNC_TO_TARVEX,
    testId: 'sync-to-tarvex',
    label: 'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.FROM_SYSTEM',
  },
  {
    direction: USER,
    testId: 'sync-as-user',
    label: 'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.AS_USER',
  },
] as const;

interface SyncDirectionPopupProps {
  system: DocumentationSystem;
  sites: readonly LinkedSite[];
  show: boolean;
  onCloseClick(): void;
}

/** Says what a sync overwrites, and where, before it starts. */
export function SyncDirectionPopup({ system, sites, show, onCloseClick }: SyncDirectionPopupProps) {
  const [running, setRunning] = useState<SyncDirection>();
  const [count, setCount] = useState(0);
  const names = { documentationName: system.name };

  async function start(direction: SyncDirection) {
    if (running) return;
    setRunning(direction);
    await startSync(system, sites, direction, setCount);
    onCloseClick();
  }

  return (
    <PopupFrame
      show={show}
      onHide={() => running || onCloseClick()}
      hasCircle={false}
      title={translate(
        'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.SYNC_DIRECTION_POPUP.TITLE',
        names,
      )}
      subTitle={translate('DOCUMENTATION.SYNC_HINT', { count: sites.length })}
      buttons={[
        {
          element: (
            <Button disabled={running !== undefined} onClick={onCloseClick}>
              {translate('CANCEL')}
            </Button>
          ),
          answers: 'Escape',
        },
      ]}
    >
      <div className="tvx-sync-directions">
        {DIRECTIONS.map(({ direction, testId, label }) => (
          <Button
            key={direction}
            variant="positive"
            type="option"
            width="grow"
            data-testid={testId}
            loading={running === direction}
            disabled={running !== undefined && running !== direction}
            onClick={() => void start(direction)}
          >
            {translate(label, names)}
          </Button>
        ))}
      </div>
      {running && sites.length > 1 && (
        <p role="status">
          {translate('DOCUMENTATION.SYNCS_STARTING', { count, total: sites.length })}
        </p>
      )}
    </PopupFrame>
  );
}
