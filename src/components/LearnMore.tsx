import { UserGuideLink } from '@/kit/layers/UserGuideLink';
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
      <UserGuideLink
        intro={translate('LEARN_MORE_ON')}
        link={link}
        text={translate('USER_GUIDE')}
      />
      .
    </span>
  );
}
