import 'virtual:style-vocabulary.css';
import './layout.css';
import { type LayoutAttributes, layoutClasses } from './layoutAttributes';
import { type SpacingAttribute, spacingClass, spacingProperties } from './spacing';

/** Words of the kit that mean nothing to an element, whichever component they were meant for. */
export const PROPS_BLACKLIST: ReadonlySet<string> = new Set([
  'hoverColor',
  'iconName',
  'isDisabled',
  'isVisible',
  'leftIcon',
  'loading',
  'noPadding',
  'rightIcon',
  'variant',
]);

type Enhanced<Props> = Omit<Props, keyof LayoutAttributes> & { className: string };

/** Turns the layout attributes among the props into classes; everything else stays as it is. */
export function htmlEnhancer<Props extends LayoutAttributes & { className?: string | undefined }>(
  props: Props,
): Enhanced<Props> {
  const rest: Record<string, unknown> = {};
  const classes = [props.className];
  for (const [name, value] of Object.entries(props)) {
    if (PROPS_BLACKLIST.has(name)) continue;
    if (value !== null && name in layoutClasses) {
      const known: Record<string, string> = layoutClasses[name as keyof typeof layoutClasses];
      classes.push(known[String(value)]);
    } else if (value !== null && name in spacingProperties) {
      classes.push(spacingClass(name as SpacingAttribute, value));
    } else {
      rest[name] = value;
    }
  }
  return { ...rest, className: classNames(...classes) } as Enhanced<Props>;
}

/** The layout attributes among the props, for the frame; and the rest, for the control inside it. */
export function splitLayout<Props extends LayoutAttributes>(
  props: Props,
): [LayoutAttributes, Omit<Props, keyof LayoutAttributes>] {
  const isLayout = ([name]: [string, unknown]) =>
    name in layoutClasses || name in spacingProperties;
  const entries = Object.entries(props);
  return [
    Object.fromEntries(entries.filter(isLayout)),
    Object.fromEntries(entries.filter((entry) => !isLayout(entry))) as Omit<
      Props,
      keyof LayoutAttributes
    >,
  ];
}

/** One class list out of those that apply. */
export function classNames(...classes: (string | false | null | undefined)[]): string {
  return classes.filter(Boolean).join(' ');
}
