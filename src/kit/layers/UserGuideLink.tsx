import { externalBrowser } from '@/platform/externalBrowser';
import { Label } from '../Label';
import { translate } from './layers.texts';

interface UserGuideLinkProps {
  /** Empty where no guide is deployed: then nothing shows. */
  link: string;
  text?: string;
  /** Words that say nothing without the link. */
  intro?: string;
}

/** Leads to a page of the user guide, outside of the application. */
export function UserGuideLink({
  link,
  text = translate('POPUP.USER_GUIDE'),
  intro,
}: UserGuideLinkProps) {
  if (!link) return null;
  return (
    <>
      {intro && `${intro} `}
      <Label isLink data-testid="user-guide-link" onClick={() => externalBrowser.openUrl(link)}>
        {text}
      </Label>
    </>
  );
}
