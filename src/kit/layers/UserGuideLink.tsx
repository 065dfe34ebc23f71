import { externalBrowser } from '@/platform/externalBrowser';
import { Label } from '../Label';
import { translate } from './layers.texts';

/** Leads to a page of the user guide, outside of the application. */
export function UserGuideLink({
  link,
  text = translate('POPUP.USER_GUIDE'),
}: {
  link: string;
  text?: string;
}) {
  return (
    <Label isLink onClick={() => externalBrowser.openUrl(link)}>
      {text}
    </Label>
  );
}
