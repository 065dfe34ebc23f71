import { Button } from './Button';
import { translate } from './kit.texts';
import { loadPageAgain, useIsPageReplaced } from './loadPageAgain';
import { Placeholder, type PlaceholderProps } from './Placeholder';

type NotLoadedProps = Required<Pick<PlaceholderProps, 'title' | 'hint' | 'iconName'>>;

/** Stands where something did not arrive. After an update of the service it says just that. */
export function NotLoaded({ title, hint, iconName }: NotLoadedProps) {
  const isReplaced = useIsPageReplaced();
  return (
    <Placeholder
      role="alert"
      iconName={isReplaced ? 'alert' : iconName}
      title={isReplaced ? translate('SCREEN.REPLACED') : title}
      hint={isReplaced ? translate('SCREEN.REPLACED_HINT') : hint}
    >
      <Button onClick={() => void loadPageAgain()}>{translate('SCREEN.RELOAD')}</Button>
    </Placeholder>
  );
}
