/*
 * Shows what the operating system of a device reports, or a card in its place while there is
 * nothing to show. The variables under 'software/os' are loaded, the last answer that held
 * something is kept in state, and sectionsOf turns the family named in it into the sections to
 * draw. The basic section is handed these variables, while those for memory, virtual machines and
 * sensors load their own.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { CallToActionContext } from '@/components/variables/callToActionContext';
import { HistoryModalManager } from '@/components/variables/HistoryModalManager';
import { Apart } from '@/kit/Apart';
import { Card } from '@/kit/Card';
import { LoadingBox } from '@/kit/LoadingBox';
import { deviceVariables, type Variable } from '@/requests/variables/variableRequests';
import { useDeviceHost } from '../detail/DeviceHost';
import { NothingRead, ReadingSystem } from './NothingRead';
import { OsBasicInformation } from './OsBasicInformation';
import { OsDisksTable } from './OsDisksTable';
import { OsPhysicalMemory } from './OsPhysicalMemory';
import { OsSensorsTable } from './OsSensorsTable';
import { OsVirtualMachinesTable } from './OsVirtualMachinesTable';
import { sectionsOf } from './osFacts';
import { useOsManagementRecentlyUnlocked } from './osManagementMemo';
import './OsInformation.css';

interface OsInformationProps {
  siteId: number;
  /** The collector is about to read it for the first time. */
  isJustUnlocked: boolean;
}

const entity = { entityName: 'DEVICE' } as const;
/**
 * How often to ask while nothing is read yet. Once facts are kept, the options passed to useAnswer
 * are empty and this interval no longer applies.
 */
const UNTIL_READ = 5000;

/** What an unlocked system tells, as far as systems of its family do. */
export function OsInformation({ siteId, isJustUnlocked }: OsInformationProps) {
  const { deviceId } = useDeviceHost();
  // Kept apart from the answer, so that a later empty one does not take away sections that already
  // stand. It is set while rendering, and the comparison by identity ends the repeated render once
  // the same array is stored.
  const [facts, setFacts] = useState<readonly Variable[]>([]);
  const isNoted = useOsManagementRecentlyUnlocked(siteId, deviceId);
  // The first answer that is not empty ends this for good, even though isJustUnlocked may stay
  // true.
  const isBeingRead = facts.length === 0 && (isJustUnlocked || isNoted);
  const { answer, hasFailed, askAgain } = useAnswer(
    deviceVariables(siteId, deviceId, 'software/os'),
    isBeingRead ? { every: UNTIL_READ } : {},
  );
  // While a system is read anew it may tell nothing for a moment.
  if (answer && answer.length > 0 && answer !== facts) setFacts(answer);

  // Empty without facts, but also when the family is missing or not listed. In that second case
  // isBeingRead is false and an answer is there, so the card below says NothingRead.
  const sections = sectionsOf(facts);
  if (sections.length === 0) {
    return (
      <Card flexDirection="column" p="lg">
        {answer && !isBeingRead && <NothingRead />}
        {!hasFailed && isBeingRead && <ReadingSystem />}
        {!hasFailed && !isBeingRead && !answer && <LoadingBox loading justifyContent="center" />}
        <ErrorPlaceholder
          show={hasFailed && (isBeingRead || !answer)}
          onTryAgainClickCallback={askAgain}
        />
      </Card>
    );
  }
  return (
    <CallToActionContext value={entity}>
      <HistoryModalManager>
        <div className="tvx-os-information">
          <Apart>
            {sections.includes('BASIC_INFO') && <OsBasicInformation variables={facts} />}
            {sections.includes('MEMORY') && <OsPhysicalMemory siteId={siteId} />}
            {sections.includes('PHYSICAL_DISKS') && <OsDisksTable type="physical" />}
            {sections.includes('LOGICAL_DISKS') && <OsDisksTable type="logical" />}
            {sections.includes('VIRTUAL_MACHINES') && <OsVirtualMachinesTable />}
            {sections.includes('SENSORS') && <OsSensorsTable />}
          </Apart>
        </div>
      </HistoryModalManager>
    </CallToActionContext>
  );
}
