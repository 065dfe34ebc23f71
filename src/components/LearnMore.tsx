import { Label } from '@/kit/Label';
import { externalBrowser } from '@/platform/externalBrowser';
import { inject } from '@/platform/injector';
import { type TextKey, translate as translateAny } from '@/platform/texts';
import { translate } from './components.texts';

/** Leads to a page of the user guide, for accounts that have one. */
export function LearnMore({ address }: { address: TextKey }) {
  if (!inject('userService').getUser().presentation_rules.can_see_userguide) return null;
  return (
    <span>
      {translate('LEARN_MORE_ON')}{' '}
      <Label
        isLink
        data-testid="user-guide-link"
        onClick={() => externalBrowser.openUrl(translateAny(address))}
      >
        {translate('USER_GUIDE')}
      </Label>
      .
    </span>
  );
}
