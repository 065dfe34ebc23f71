import { Placeholder, type PlaceholderProps } from '@/kit/Placeholder';
import { translate } from './components.texts';

interface NoResultPlaceholderProps
  extends Omit<PlaceholderProps, 'iconName' | 'title' | 'hint' | 'show'> {
  show: boolean;
  searchText: string;
  firstLine?: string;
  /** May hold the way out, such as a link that creates what was searched for. */
  secondLine?: PlaceholderProps['hint'];
}

/** Tells that a search found nothing. */
export function NoResultPlaceholder({
  show,
  searchText,
  firstLine = translate('NO_RESULT_PLACEHOLDER.FIRST_LINE'),
  secondLine = translate('NO_RESULT_PLACEHOLDER.SECOND_LINE'),
  ...props
}: NoResultPlaceholderProps) {
  if (!show || !searchText.trim()) return null;
  return (
    <Placeholder
      role="status"
      data-testid="noResultsPlaceholder"
      iconName="search"
      title={`${firstLine} "${searchText}".`}
      hint={secondLine}
      {...props}
    />
  );
}
