import type { MouseEvent, ReactNode } from 'react';
import type { ColorName } from '../colors';
import type { IconName } from '../SvgIcon';

type PopupType = 'positive' | 'negative' | 'neutral' | 'control';

type ButtonKind = 'positive' | 'neutral' | 'destructive' | 'negative' | 'control' | 'add';
/** The classes by which classic screens name a button's look. */
export type TvxButtonType = `tvx-${ButtonKind}` | 'positive' | 'neutral' | 'primary' | 'secondary';

export interface TvxPopupButton {
  text: string;
  type?: TvxButtonType | undefined;
  leftIcon?: IconName | null;
  rightIcon?: IconName | null;
  /**
   * Preventing the default of its event keeps the popup open. Otherwise what it returns closes
   * the popup; a promise does so only once it settles with a true value.
   */
  onTap?: ((event: MouseEvent) => unknown) | undefined;
  /** Answers the Enter key. */
  isOkButton?: boolean;
  /** Answers the Esc key. */
  isCancelButton?: boolean;
  /** Acts only while every field of the popup is valid. */
  onlyIfValid?: boolean;
  'data-testid'?: string | undefined;
}

export interface PopupClosing {
  /** As if somebody pressed beside the popup: `preventClosing` forbids it. */
  _hidePopup(): void;
  closeCurrentPopup(): void;
}

/** Drawn as it is, or by a function that gets the means to close the popup it sits in. */
export type PopupContent = ReactNode | ((popup: PopupClosing) => ReactNode);

export interface TvxPopupOptions {
  type?: PopupType;
  /** Replaces the main colour of the type. */
  color?: ColorName;
  title?: ReactNode;
  /** In a text, a line feed starts a new line; markup shows as it is written. */
  subTitle?: ReactNode;
  question?: string;
  iconClass?: IconName | '';
  /** An icon of several layers, shown in place of the plain one. */
  iconMultilayer?: ReactNode;
  hasCircleIcon?: boolean;
  popupImg?: string;
  closeIcon?: boolean;
  cssClass?: string;
  /** Without a circle around the icon, and narrower: for short notices and pickers. */
  isFlat?: boolean;
  /** The popup keeps its height and its content scrolls. */
  computeContentHeight?: boolean;
  buttons?: TvxPopupButton[];
  contentTemplate?: PopupContent;
  contentTemplateFooter?: PopupContent;
  userGuideLink?: string;
  showSupportMail?: boolean;
  popupId?: string;
  'data-testid'?: string;
  /** A press beside the popup doesn't close it; its buttons and the back button do. */
  preventClosing?: boolean;
  backdropClickToClose?: boolean;
  /** Runs when the popup is closed without a button. */
  hidePopupCallback?(): void;
  /** Opens at once, for what an open popup asks; others wait until the one before is closed. */
  forceOpening?: boolean;
}

export interface TvxDialogOptions extends TvxPopupOptions {
  okText?: string;
  okType?: TvxButtonType;
  okTestId?: string;
}

export interface TvxConfirmOptions extends TvxDialogOptions {
  cancelText?: string;
  cancelType?: TvxButtonType;
  onOkButtonTap?(event: MouseEvent): unknown;
  onCancelButtonTap?(event: MouseEvent): unknown;
}

export interface SortingChoice {
  orderBy: string;
  reverse: boolean;
}

export interface TvxSortingOptions extends TvxPopupOptions {
  sortingByOptions: { property: string; name: string }[];
  sortingOptionsSelected?: SortingChoice;
  /** The choice is stored under this key, and taken from there when there is one. */
  sortingUniqueKey?: string;
  sortingOptionsCallback?(choice: SortingChoice): void;
}
