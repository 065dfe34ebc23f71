import { useEffect, useState } from 'react';
import { inject } from '@/platform/injector';
import { translate } from './kit.texts';

const LONGEST_WAIT = 5000;

/** Without a connection the browser would put its own error page in the place of what is still usable. */
export async function loadPageAgain(address = location.href): Promise<void> {
  if (await isPageInReach()) {
    // To another screen of it the browser would go without loading anything.
    history.replaceState(null, '', address);
    location.reload();
  } else {
    inject('tvxPopup').alert({
      title: translate('KIT.NO_PAGE'),
      subTitle: translate('ERROR_CODES.NO_ANSWER'),
    });
  }
}

/** Also has what the page loads ahead asked for, so that it comes with the next page. */
export async function isPageInReach(): Promise<boolean> {
  // Phones and the desktop shell have it on the device.
  if (location.protocol.startsWith('http') && (await readPage()) === undefined) return false;
  await areScriptsInReach();
  return true;
}

/**
 * Whether the network is there for what has been loaded ahead. Safari remembers, also after a reload, that
 * such a script did not come, until it is read in another way.
 */
export async function areScriptsInReach(): Promise<boolean> {
  const links = document.querySelectorAll<HTMLLinkElement>(
    // The styles of a widget from outside have no such mark, and can't be read.
    'link[rel="modulepreload"], link[rel="stylesheet"][crossorigin]',
  );
  const signal = AbortSignal.timeout(LONGEST_WAIT);
  const read = async ({ href }: HTMLLinkElement) => {
    const answer = await fetch(href, { signal });
    await answer.text();
    const isPage = answer.headers.get('Content-Type')?.startsWith('text/html');
    // Browsers may keep for a year that a file was missing. Asked for anew, a good copy could be lost.
    if (!answer.ok || isPage) await (await fetch(href, { signal, cache: 'reload' })).text();
  };
  const answers = await Promise.allSettled(Array.from(links, read));
  return answers.every(({ status }) => status === 'fulfilled');
}

/** An update of the service has replaced the page since it was opened, and its scripts with it. */
export async function isPageReplaced(): Promise<boolean> {
  const script = document.querySelector('script[type="module"][src]')?.getAttribute('src');
  const page = await readPage();
  // A hotel's Wi-Fi puts a page of its own in the place of ours.
  return Boolean(script && page?.includes('id="main-app"') && !page.includes(script));
}

/** Why something did not arrive. What is missing for another reason says so itself. */
export function useIsPageReplaced(): boolean {
  const [isReplaced, setReplaced] = useState(false);
  useEffect(() => void isPageReplaced().then(setReplaced), []);
  return isReplaced;
}

/** The page as it is on the server now; nothing where that can't be had. */
export async function readPage(): Promise<string | undefined> {
  try {
    const signal = AbortSignal.timeout(LONGEST_WAIT);
    const answer = await fetch(location.pathname, { cache: 'no-store', signal });
    return answer.ok ? await answer.text() : undefined;
  } catch {
    return undefined;
  }
}
