import { isInDesktopShell } from './electronEventService';
import { nativeBridge, platformReady } from './nativeBridge';
import { isNativeApp } from './platformDetector';

/** Sites and devices are called as people like; a file's name must be one on every system. */
export const cleanFileName = (name: string): string =>
  shortened(
    name
      .replace(/[\\/:*?"<>|\p{Cc}\p{Surrogate}\u202a-\u202e\u2066-\u2069]/gu, '_')
      .replace(/^[. ]+|[. ]+$/g, ''),
  ) || 'file';

/** Systems take 255 bytes, and browsers add a few letters while a file comes. */
const LONGEST_NAME = 240;

/** The ending stays: it says what the file is. */
function shortened(name: string): string {
  const size = (text: string) => new TextEncoder().encode(text).length;
  if (size(name) <= LONGEST_NAME) return name;
  const ending = /\.\w{1,8}$/.exec(name)?.[0] ?? '';
  const letters = [...name.slice(0, name.length - ending.length)];
  while (size(letters.join('') + ending) > LONGEST_NAME) letters.pop();
  return letters.join('') + ending;
}

/** Lets the browser keep a file; the desktop shell asks where. */
export async function downloadFileFromBlob(
  parts: BlobPart[],
  type: string,
  fileName: string,
): Promise<void> {
  const file = new Blob(parts, { type });
  if (isInDesktopShell() && window.sendFileToElectron) {
    window.sendFileToElectron(await file.arrayBuffer(), { fileName: cleanFileName(fileName) });
    return;
  }
  const address = URL.createObjectURL(file);
  followDownload(address, fileName);
  // The browser reads it in its own time.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}

/**
 * Whose address had to be asked for comes late: by then some browsers open no window any more, since the press
 * lies too far back.
 */
export function followDownload(address: string, fileName: string, isLate = false): void {
  const link = document.createElement('a');
  link.href = address;
  link.download = cleanFileName(fileName);
  // Another host may answer with a page, which must not take the place of the application.
  link.target = isLate ? hiddenFrame() : '_blank';
  link.click();
}

/** The name of a frame that nobody sees. */
function hiddenFrame(): string {
  const name = 'tvx-download';
  if (document.getElementsByName(name).length === 0) {
    const frame = document.createElement('iframe');
    Object.assign(frame, { name, hidden: true });
    document.body.append(frame);
  }
  return name;
}

/** In the phone app: keeps the file and asks with which application to open it. */
export async function saveFileAndOpenChooser(
  file: BlobPart,
  fileName: string,
  type: string,
  onFailed: () => void,
): Promise<void> {
  await platformReady();
  try {
    const opener = nativeBridge()?.fileOpener;
    if (!opener) throw new Error('This application can not keep files');
    await opener.saveAndOpen(new Blob([file], { type }), cleanFileName(fileName));
  } catch {
    onFailed();
  }
}

/** The application on phones has no downloads: there a file is handed to another application. */
export async function saveFile(
  content: BlobPart,
  fileName: string,
  type: string,
  onFailed: () => void,
): Promise<void> {
  if (isNativeApp()) await saveFileAndOpenChooser(content, fileName, type, onFailed);
  else await downloadFileFromBlob([content], type, fileName);
}

/** Opens the system's file chooser. It has to be called while a press is handled. */
export function chooseFile(accept: string): Promise<File | undefined> {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept, hidden: true });
  input.dataset.testid = 'file-chooser';
  // One that isn't in the page may be forgotten before somebody has chosen.
  document.body.append(input);
  return new Promise((resolve) => {
    const end = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', end, { once: true });
    input.addEventListener('cancel', end, { once: true });
    input.click();
  });
}

/** Rejects when the system does not let us. */
export async function copyText(text: string): Promise<void> {
  await platformReady();
  const clipboard = nativeBridge()?.clipboard;
  await (clipboard ? clipboard.copy(text) : navigator.clipboard.writeText(text));
}
