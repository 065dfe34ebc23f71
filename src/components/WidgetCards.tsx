/*
 * Draws a titled list of cards in one of two layouts, with an optional search field above the
 * compact one. The caller owns the entries, the search text and the loading flag; this code
 * filters nothing and just passes on what people type. The field and the list are shown on
 * separate conditions, so either can stand without the other.
 */
import { Box, type BoxProps } from '@/kit/Box';
import { MiniCard, type MiniCardContent } from '@/kit/cards/MiniCard';
import { Label } from '@/kit/Label';
import { LoadingBox } from '@/kit/LoadingBox';
import { translate } from './components.texts';
import { SearchInputBox } from './SearchInputBox';
import './WidgetCards.css';

/**
 * The whole entry is spread onto its MiniCard, and the id, or else the title, is the React key.
 */
interface WidgetEntry extends MiniCardContent {
  /** Needed where two have the same title. */
  id?: string;
  title: string;
  onClick?: BoxProps['onClick'];
}

interface WidgetCardsHeaderProps {
  title: string;
  /**
   * Drawn in the full layout only; the compact one shows just the title.
   */
  subTitle?: string | undefined;
}

/**
 * BoxProps gives up its own title so that the required heading text can take that name. The
 * remaining box props go to the outermost Box.
 */
interface WidgetCardsProps extends WidgetCardsHeaderProps, Omit<BoxProps, 'title'> {
  layout?: 'full' | 'compact' | undefined;
  widgetsList: readonly WidgetEntry[];
  loading?: boolean | undefined;
  dataTestId?: string | undefined;
  /** Called with what people search for; only the compact list has the field. */
  onSearch?: ((text: string) => void) | undefined;
  /**
   * A text keeps the search field in place even when it finds nothing, so that people can change
   * or clear it. Without a text, the field needs at least two entries: one card alone gives
   * nothing to search.
   */
  searchText?: string | undefined;
}

export function WidgetCardsHeader({ title, subTitle }: WidgetCardsHeaderProps) {
  return (
    <Box flexDirection="column" pl="xs" gap={1} data-testid="no-widget-header">
      <Label Component="h3" size="big" fontStyle="bold" color="dark-gray">
        {title}
      </Label>
      {subTitle && <Label color="medium-gray">{subTitle}</Label>}
    </Box>
  );
}

/** A catalogue to choose a widget or a template from. */
export function WidgetCards({
  layout = 'full',
  widgetsList,
  title,
  subTitle,
  loading = false,
  dataTestId,
  onSearch,
  searchText = '',
  ...props
}: WidgetCardsProps) {
  const isCompact = layout === 'compact';
  // While loading, the heading and the loading box show even with an empty list. Once loading ends
  // with no entries, both disappear, and a search without results leaves just the field.
  const isShown = widgetsList.length > 0 || loading;
  return (
    <Box flexDirection="column" {...props}>
      {isCompact && onSearch && (searchText || widgetsList.length > 1) && (
        <SearchInputBox
          layout="compact"
          loading={loading}
          onSearch={onSearch}
          searchText={searchText}
          placeholder={translate('WIDGET_CARDS.SEARCH_PLACEHOLDER')}
        />
      )}
      {isShown && (
        <Box
          flexDirection="column"
          gap={isCompact ? 'xs' : 5}
          mt={isCompact ? 'sm' : 'md'}
          data-testid={dataTestId}
          className={isCompact ? 'tvx-widget-cards--compact' : undefined}
        >
          {isCompact ? (
            <Label Component="h3" size="light" fontStyle="bold" color="dark-gray" pl="sm">
              {title}
            </Label>
          ) : (
            <WidgetCardsHeader title={title} subTitle={subTitle} />
          )}
          <LoadingBox
            loading={loading}
            hideChildrenOnLoading
            bottomText={translate('MONITORING_DASHBOARDS.WIDGETS.WIDGET_CARDS.FETCHING_WIDGETS')}
            mb="xxs"
            {...(isCompact
              ? { flexDirection: 'column', width: '100%' }
              : { flexWrap: 'wrap', gap: 'xs' })}
          >
            {widgetsList.map((widget) => (
              <MiniCard key={widget.id ?? widget.title} layout={layout} {...widget} />
            ))}
          </LoadingBox>
        </Box>
      )}
    </Box>
  );
}
