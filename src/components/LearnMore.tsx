import { Label } from '@/kit/Label';
import { externalBrowser } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { type TextKey, translate as translateAny } from '@/platform/texts';
import { translate } from './components.texts';

interface LearnMoreProps {
  /** The text that holds the address; that of the whole guide takes the name of a `page`. */
  address?: TextKey;
  page?: string;
}

/** Leads to a page of the user guide, for accounts that have one. */
export function LearnMore({ address = 'USER_GUIDE_URL', page }: LearnMoreProps) {
  const link = translateAny(address, { user_guide_id: page });
  if (!link || !inject('userService').getUser().presentation_rules.can_see_userguide) return null;
  return (
    <span>
      {translate('LEARN_MORE_ON')}{' '}
      <Label isLink data-testid="user-guide-link" onClick={() => externalBrowser.openUrl(link)}>
        {translate('USER_GUIDE')}
      </Label>
      .
    </span>
  );
}
