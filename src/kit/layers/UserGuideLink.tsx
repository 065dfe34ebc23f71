import { externalBrowser } from '@/platform/externalBrowser';
import { translate } from '@/platform/texts';
import { Label } from '../Label';

/** Leads to a page of the user guide, outside of the application. */
export function UserGuideLink({ link }: { link: string }) {
  return (
    <Label isLink onClick={() => externalBrowser.openUrl(link)}>
      {translate('POPUP.USER_GUIDE')}
    </Label>
  );
}
