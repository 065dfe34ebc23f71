import { classNames } from '../../htmlEnhancer';
import { Label, type LabelProps } from '../../Label';
import './cells.css';

interface TwoLineCellProps {
  primary?: string | undefined;
  secondary?: string | undefined;
  /** For the column that names the row. */
  bold?: boolean | undefined;
  /** How the second line looks, where that is not as usual. */
  secondaryProps?: LabelProps | undefined;
  /** The `data-testid` of the first line. */
  primaryTestId?: string | undefined;
}

/** A name over what tells it from others of that name, such as its site. */
export function TwoLineCell({
  primary,
  secondary,
  bold = false,
  secondaryProps,
  primaryTestId,
}: TwoLineCellProps) {
  if (!primary && !secondary) return '-';
  return (
    <div data-testid="clickableEditCell" className="tvx-two-line-cell">
      {primary && (
        <div
          title={primary}
          data-testid={primaryTestId}
          className={classNames('tvx-text-ellipsis', bold && 'tvx-font-bold')}
        >
          {primary}
        </div>
      )}
      {secondary && (
        <small title={secondary} className="tvx-text-ellipsis">
          {secondaryProps ? <Label {...secondaryProps}>{secondary}</Label> : secondary}
        </small>
      )}
    </div>
  );
}
