import { useState } from 'react';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { KeyValueRow, Summary, Value } from '@/kit/rows/KeyValueRow';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { SidePanel } from './SidePanel';
import { SidePanelFrame } from './SidePanelFrame';

export const entry: GalleryEntry = {
  name: 'Side panel',
  use: 'For the details of a row while its table stays at hand. For a question or a form: a modal.',
  examples: { 'Folds away, and closes': BesideTable },
  isDrawnOnce: true,
};

const details = {
  'Last seen': 'today at 09:10 AM (CET)',
  MAC: '94:F1:28:6A:0C:40',
  'Connected to': 'Edge gateway <b>port 2</b>',
};

function BesideTable() {
  const [isShown, setShown] = useState(false);
  const [isOpen, setOpen] = useState(true);
  return (
    <div style={{ display: 'flex', justifyContent: 'space-between', height: 320 }}>
      <Button aria-expanded={isShown} onClick={() => setShown(!isShown)}>
        Core switch
      </Button>
      {isShown && (
        <SidePanel record="core-switch" open={isOpen} onToggleBox={setOpen}>
          <SidePanelFrame title="Device details" onClose={() => setShown(false)}>
            <Card p="md" flexDirection="column" gap="sm">
              {Object.entries(details).map(([name, value]) => (
                <KeyValueRow key={name}>
                  <Summary>{name}</Summary>
                  <Value>{value}</Value>
                </KeyValueRow>
              ))}
            </Card>
          </SidePanelFrame>
        </SidePanel>
      )}
    </div>
  );
}
