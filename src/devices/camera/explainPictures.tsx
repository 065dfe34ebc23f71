/*
 * Opens a popup that explains how a picture gets here: the first paragraph, the drawing, then the
 * other paragraphs.
 */
import { inject } from '@/platform/injector';
import { translate } from './camera.texts';

/**
 * As const keeps these as literal numbers, so that the keys built from them can be checked as
 * known texts.
 */
const rest = [2, 3, 4, 5, 6] as const;

export function explainPictures(): void {
  void inject('tvxPopup').alert({
    title: translate('TOOLTIP.CAMERA.TITLE'),
    contentTemplate: (
      <div className="tvx-camera-help">
        <p>{translate('TOOLTIP.CAMERA.PARAGRAPH_1')}</p>
        <img src={translate('TOOLTIP.CAMERA.IMG_1')} alt="" />
        {rest.map((number) => (
          <p key={number}>{translate(`TOOLTIP.CAMERA.PARAGRAPH_${number}`)}</p>
        ))}
      </div>
    ),
  });
}
