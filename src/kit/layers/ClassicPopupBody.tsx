/*
 * Draws the optional parts of a classic popup in a fixed order, each only if its option is set.
 * The two ways of closing come from ClassicPopup and are handed on to templates, so content can
 * close the popup it stands in.
 */
import { Button } from '../Button';
import { SvgIcon } from '../SvgIcon';
import { translate } from './layers.texts';
import type { PopupClosing, PopupContent, TvxPopupOptions } from './tvxPopupOptions';
import { UserGuideLink } from './UserGuideLink';

/**
 * Whatever is not taken out by name below ends up in closing, and so in the hands of the
 * templates.
 */
type ClassicPopupBodyProps = PopupClosing &
  Pick<
    TvxPopupOptions,
    | 'closeIcon'
    | 'contentTemplate'
    | 'contentTemplateFooter'
    | 'popupImg'
    | 'question'
    | 'showSupportMail'
    | 'userGuideLink'
  >;

/** What stands between the heading and the buttons. */
export function ClassicPopupBody({
  popupImg,
  closeIcon = false,
  question,
  contentTemplate,
  contentTemplateFooter,
  userGuideLink,
  showSupportMail = false,
  ...closing
}: ClassicPopupBodyProps) {
  // A template is called, not mounted as a component: hooks inside it would count as hooks of
  // ClassicPopupBody.
  const draw = (content: PopupContent) =>
    typeof content === 'function' ? content(closing) : content;
  return (
    <>
      {popupImg && <img className="tvx-popup__image" src={popupImg} alt="" />}
      {closeIcon && (
        <Button
          type="navigation"
          className="tvx-popup__close"
          aria-label={translate('CLOSE')}
          onClick={closing._hidePopup}
        >
          <SvgIcon iconName="close" />
        </Button>
      )}
      {(question || contentTemplate) && (
        <div className="tvx-popup__content tvx-popup-content">
          {question && <p>{question}</p>}
          {draw(contentTemplate)}
        </div>
      )}
      {contentTemplateFooter && (
        <div className="tvx-popup-content-footer">{draw(contentTemplateFooter)}</div>
      )}
      {userGuideLink && <UserGuideLink link={userGuideLink} />}
      {showSupportMail && (
        <p className="tvx-popup__support">
          {translate('POPUP.SUPPORT')}{' '}
          <a href={`mailto:${translate('SUPPORT_MAIL')}`}>{translate('SUPPORT_MAIL')}</a>
        </p>
      )}
    </>
  );
}
