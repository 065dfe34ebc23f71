import { externalBrowser } from '@/platform/externalBrowser';
import { Label } from '../Label';
import { translate } from './layers.texts';

/** Leads to a page of the user guide, outside of the application. */
export function UserGuideLink({ link }: { link: string }) {
  return (
    <Label isLink onClick={() => externalBrowser.openUrl(link)}>
      {translate('POPUP.USER_GUIDE')}
    </Label>
  );
}
