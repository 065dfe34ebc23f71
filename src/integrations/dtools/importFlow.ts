import { soundRecords } from '@/api/soundRecords';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { translate } from './dtools.texts';
import type { PlannedProject } from './dtoolsService';

/**
 * What the screens of one import share. The key opens somebody's account elsewhere: it is in no address,
 * no history and no storage, and goes with the open site.
 */
interface ImportFlow {
  apiKey: string;
  projects: PlannedProject[];
  readAt: number;
  chosen?: PlannedProject;
  /** The step before the key is the site. */
  isFromSite?: boolean;
}

let flow: ImportFlow | undefined;

export const currentImport = (): ImportFlow | undefined => flow;

export function chooseProject(chosen: PlannedProject): void {
  if (flow) flow = { ...flow, chosen };
}

export function noteWayIn(isFromSite: boolean): void {
  if (flow) flow = { ...flow, isFromSite };
}

/** A refusal is told here and written nowhere. Resolves with the projects, if there was an answer. */
export async function readProjects(
  apiKey: string,
  { isSilent = false } = {},
): Promise<PlannedProject[] | undefined> {
  const site = siteLifetime.signal;
  const { showLoader, hideLoader } = inject('globalLoaderService');
  if (!isSilent) showLoader(translate('DTOOLS.ACTIVATE.LOADER_TEXT'));
  try {
    const { Projects } = await inject('dtoolsService').getProjects(apiKey);
    if (site.aborted) return undefined;
    const projects = soundRecords(Projects, 'Planned projects', ['Id']);
    if (!flow) site.addEventListener('abort', forget, { once: true });
    flow = { ...flow, apiKey, projects, readAt: now() };
    return projects;
  } catch {
    if (!site.aborted) tellNoAnswer();
    return undefined;
  } finally {
    if (!isSilent) hideLoader();
  }
}

const forget = () => {
  flow = undefined;
};

function tellNoAnswer(): void {
  void inject('tvxPopup').alert({
    type: 'negative',
    title: translate('DTOOLS.ACTIVATE.ERROR_POPUP.TITLE'),
    subTitle: translate('DTOOLS.ACTIVATE.ERROR_POPUP.SUBTITLE'),
    iconClass: 'notice2',
  });
}

/** Resolves with whether to ask again. */
export async function askToRetry(): Promise<boolean> {
  const answer = await inject('tvxPopup').custom({
    cssClass: 'tvx-no-projects-popup',
    iconClass: 'alert',
    title: translate('DTOOLS.ACTIVATE.NOPROJ_POPUP.TITLE'),
    subTitle: translate('DTOOLS.ACTIVATE.NOPROJ_POPUP.SUBTITLE'),
    buttons: [
      { text: translate('CANCEL'), type: 'tvx-neutral', isCancelButton: true, onTap: () => false },
      { text: translate('DTOOLS.RETRY'), type: 'tvx-positive', onTap: () => true },
    ],
  });
  return answer === true;
}
