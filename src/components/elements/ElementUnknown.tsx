/*
 * Draws a row from defaults, without a callback, so it takes no press.
 */
import { ElementRow, type ElementRowProps } from './ElementRow';
import { translate } from './elements.texts';

type ElementUnknownProps = Pick<ElementRowProps, 'icon' | 'isOnline'> & { name?: string };

/** A device that the service does not know. */
export function ElementUnknown({
  name = translate('ELEMENTS.UNKNOWN'),
  icon = 'generic',
  isOnline,
}: ElementUnknownProps) {
  // Null turns into false and reads as offline; undefined stays and shows no badge.
  return (
    <ElementRow
      name={name}
      icon={icon}
      isOnline={isOnline ?? (isOnline === null ? false : undefined)}
    />
  );
}
