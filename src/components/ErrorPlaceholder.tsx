import { Button } from '@/kit/Button';
import { Placeholder } from '@/kit/Placeholder';
import { translate } from './components.texts';

interface ErrorPlaceholderProps {
  show: boolean;
  /** It is asked for again: the button keeps the focus meanwhile. */
  isLoading?: boolean;
  onTryAgainClickCallback: () => void;
}

/** Stands in for what a failed request should have brought. */
export function ErrorPlaceholder({
  show,
  isLoading,
  onTryAgainClickCallback,
}: ErrorPlaceholderProps) {
  if (!show) return null;
  return (
    <Placeholder
      role="alert"
      data-testid="ErrorPlaceholder"
      iconName="alert"
      title={translate('PROBLEMS_PERFORMING_THE_REQUEST')}
    >
      <Button
        data-testid="tryAgainLabel"
        loading={isLoading}
        onClick={() => onTryAgainClickCallback()}
      >
        {translate('TRY_AGAIN')}
      </Button>
    </Placeholder>
  );
}
