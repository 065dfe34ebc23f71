import { Placeholder } from '@/kit/Placeholder';
import { translate } from './components.texts';

/** Stands in for what this user has no right to see. */
export function ForbiddenPlaceholder() {
  return (
    <Placeholder
      iconName="lock"
      title={translate('FORBIDDEN.TITLE')}
      hint={translate('FORBIDDEN.HINT')}
    />
  );
}
