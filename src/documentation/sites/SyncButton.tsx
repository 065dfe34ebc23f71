import { Button } from '@/kit/Button';
import { usePopupManager } from '@/kit/layers/PopupProvider';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../documentation.texts';
import type { DocumentationSystem } from '../documentationSystems';
import type { LinkedSite } from './linkedSiteColumns';
import { SyncDirectionPopup } from './SyncDirectionPopup';

interface SyncButtonProps {
  system: DocumentationSystem;
  sites: readonly LinkedSite[];
}

export function SyncButton({ system, sites }: SyncButtonProps) {
  const { open } = usePopupManager();
  return (
    <Button
      variant="positive"
      height="small"
      leftIcon={<SvgIcon iconName="rebooting" size={1} />}
      onClick={() => open(SyncDirectionPopup, { system, sites })}
    >
      {translate('DOCUMENTATION.SYNC', { count: sites.length })}
    </Button>
  );
}
