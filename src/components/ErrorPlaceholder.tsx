import { Button } from '@/kit/Button';
import { Placeholder } from '@/kit/Placeholder';
import { translate } from './components.texts';

interface ErrorPlaceholderProps {
  show: boolean;
  onTryAgainClickCallback: () => void;
}

/** Stands in for what a failed request should have brought. */
export function ErrorPlaceholder({ show, onTryAgainClickCallback }: ErrorPlaceholderProps) {
  if (!show) return null;
  return (
    <Placeholder
      role="alert"
      data-testid="ErrorPlaceholder"
      iconName="alert"
      title={translate('PROBLEMS_PERFORMING_THE_REQUEST')}
    >
      <Button data-testid="tryAgainLabel" onClick={() => onTryAgainClickCallback()}>
        {translate('TRY_AGAIN')}
      </Button>
    </Placeholder>
  );
}
