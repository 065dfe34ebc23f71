/*
 * Holds the default texts of the upload row, and adds their keys to the platform's `Texts` type.
 */
import { withTexts } from '@/platform/texts';

type UploadTexts = typeof uploadTexts;
declare module '@/platform/texts' {
  interface Texts extends UploadTexts {}
}

export const uploadTexts = {
  'UPLOAD.DROP_HERE': 'Drop your file here',
  'UPLOAD.TITLE': 'Drop your files here or click the + button',
};

export const translate = withTexts(uploadTexts);
