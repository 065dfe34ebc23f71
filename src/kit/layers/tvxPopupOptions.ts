import type { MouseEvent, ReactNode } from 'react';
import type { ColorName } from '../colors';
import type { IconName } from '../SvgIcon';

export type PopupType = 'positive' | 'negative' | 'neutral' | 'control';

type ButtonKind = 'positive' | 'neutral' | 'destructive' | 'negative' | 'control' | 'add';
/** The classes by which classic screens name a button's look. */
export type TvxButtonType = `tvx-${ButtonKind}` | 'positive' | 'neutral' | 'primary' | 'secondary';

/** A tap, or the key that stands for it. Preventing its default keeps the popup open. */
export type TapEvent = MouseEvent | KeyboardEvent;

export interface TvxPopupButton {
  text: string;
  type?: TvxButtonType | undefined;
  leftIcon?: IconName | null;
  rightIcon?: IconName | null;
  /** What it returns closes the popup; a promise does so only once it settles with a true value. */
  onTap?: ((event: TapEvent) => unknown) | undefined;
  /** Answers the Enter key. */
  isOkButton?: boolean;
  /** Answers the Esc key. */
  isCancelButton?: boolean;
  /** Acts only while every field of the popup is valid. */
  onlyIfValid?: boolean;
}

/** Drawn as it is, or with the means to close the popup it sits in. */
export type PopupContent = ReactNode | ((popup: { close(): void }) => ReactNode);

export interface TvxPopupOptions {
  type?: PopupType;
  /** Replaces the main colour of the type. */
  color?: ColorName;
  title?: string;
  subTitle?: ReactNode;
  question?: string;
  iconClass?: IconName | '';
  /** An icon of several layers, shown in place of the plain one. */
  iconMultilayer?: ReactNode;
  hasCircleIcon?: boolean;
  popupImg?: string;
  closeIcon?: boolean;
  cssClass?: string;
  buttons?: TvxPopupButton[];
  contentTemplate?: PopupContent;
  contentTemplateFooter?: PopupContent;
  popupId?: string;
  /** Only buttons and the back button close it. */
  preventClosing?: boolean;
  backdropClickToClose?: boolean;
  /** Runs when the popup is closed without a button. */
  hidePopupCallback?(): void;
  /** Opens at once; other popups wait until the one before is closed. */
  forceOpening?: boolean;
}

export interface TvxDialogOptions extends TvxPopupOptions {
  okText?: string;
  okType?: TvxButtonType;
}

export interface TvxConfirmOptions extends TvxDialogOptions {
  cancelText?: string;
  cancelType?: TvxButtonType;
  onOkButtonTap?(event: TapEvent): unknown;
  onCancelButtonTap?(event: TapEvent): unknown;
}
