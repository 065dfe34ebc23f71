import { Box, type BoxProps } from '@/kit/Box';
import { SearchInput } from '@/kit/SearchInput';
import { translate } from './components.texts';
import './SearchInputBox.css';

interface SearchInputBoxProps extends BoxProps {
  layout?: 'full' | 'compact' | undefined;
  loading?: boolean | undefined;
  onSearch: (text: string) => void;
  searchText?: string | undefined;
  /** How much it has found, for screen readers. */
  found?: number | undefined;
}

/** The search field over a list. */
export function SearchInputBox({
  layout = 'full',
  loading = false,
  onSearch,
  searchText,
  found,
  placeholder = translate('SEARCH_DOTS'),
  ...props
}: SearchInputBoxProps) {
  return (
    <Box
      width="100%"
      data-testid="search-input-box"
      {...props}
      // The list or the dropdown around it takes clicks for its own.
      onClick={(event) => event.stopPropagation()}
    >
      <SearchInput
        className={layout === 'compact' ? 'tvx-search--compact' : 'tvx-search--full'}
        loading={loading}
        value={searchText}
        found={found}
        onChange={onSearch}
        placeholder={placeholder}
      />
    </Box>
  );
}
