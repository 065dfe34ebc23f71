/*
 * Shows the ways to present a variable with sample data: lines with buttons, a card of its own and
 * a table. Each example first opens the sample site and then asks for its values, so each of them
 * is first drawn without data and again once the answer is there. The two memory examples share a
 * hook, but each use of it holds its own state and sends its own request.
 */
import { useEffect, useState } from 'react';
import { Card } from '@/kit/Card';
import { unitParser } from '@/kit/values/unitParser';
import { deviceVariableApi, type Variable } from '@/requests/variables/variableRequests';
import { openSampleSite } from '../../../gallery/Calls';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { aboutVariable } from './aboutVariable';
import { CallToActionContext } from './callToActionContext';
import { HistoryModalManager } from './HistoryModalManager';
import { VariableTable } from './VariableTable';
import { rowsAt, type VariableRow } from './variableRows';
import { WithCallToActionButtonCard } from './WithCallToActionButtonCard';
import { WithCallToActionCell } from './WithCallToActionCell';

/**
 * The keys of the examples are the captions, the values are components declared further down;
 * function declarations are hoisted, so they can be named here already.
 */
export const entry: GalleryEntry = {
  name: 'Value of a variable',
  use: 'Wherever a value has a history, or people can be told about it.',
  examples: {
    'Beside the value, and with the pointer': Memory,
    'In a card of its own': OwnCard,
    'Many, under titles that the service gives': ManyValues,
  },
  isDrawnOnce: true,
};

/**
 * Passed on as agentId in some places and as siteId in others; both mean this one number.
 */
const SITE = 107_001;
const SERVER = 20_004;

/**
 * The list is empty until the request is answered, so whoever uses it has to cope with no
 * variables.
 */
function useMemory(): Variable[] {
  const [variables, setVariables] = useState<Variable[]>([]);
  // The empty list of dependencies makes it ask once per mount. The site has to be open before the
  // request goes out, hence the chain.
  useEffect(() => {
    void openSampleSite()
      .then(() => deviceVariableApi.getDeviceVariable(SITE, SERVER, 'system/ram'))
      .then(({ data }) => setVariables(data));
  }, []);
  return variables;
}

/**
 * Each variable is drawn twice, without and with the behaviour for the pointer, so the key needs
 * both the id and that switch to stay unique.
 */
function Memory() {
  const variables = useMemory();
  return (
    <CallToActionContext value={{ entityName: 'DEVICE' }}>
      <HistoryModalManager>
        <Card p="md" flexDirection="column" gap="md">
          {variables.flatMap((variable) =>
            [false, true].map((hasHoverBehaviour) => (
              <WithCallToActionCell
                key={`${variable.id} ${hasHoverBehaviour}`}
                agentId={SITE}
                deviceId={SERVER}
                columnLabel={variable.path}
                columnUnit={variable.metric === 'usage' ? '%' : 'B'}
                renderHistoryButton
                {...aboutVariable(variable)}
                hasHoverBehaviour={hasHoverBehaviour}
              >
                {unitParser(variable.value, variable.metric === 'usage' ? '%' : 'B')}
              </WithCallToActionCell>
            )),
          )}
        </Card>
      </HistoryModalManager>
    </CallToActionContext>
  );
}

/**
 * Three states reach the table: rows undefined while waiting, rows once answered, and hasFailed
 * when opening, asking or reading went wrong.
 */
function ManyValues() {
  const [rows, setRows] = useState<readonly VariableRow[]>();
  const [hasFailed, setFailed] = useState(false);
  useEffect(() => {
    openSampleSite()
      .then(() => deviceVariableApi.getDeviceVariableTree(SITE, SERVER, 'system/disk'))
      .then(({ data }) => setRows(rowsAt(data, 'system/disk/physical')))
      .catch(() => setFailed(true));
  }, []);
  // The first row decides on the columns, so a fact that only later rows have gets none. A key
  // such as "serial_number" would be titled "serial number". Before the answer there are no
  // columns.
  const columns = Object.keys(rows?.[0]?.cells ?? {}).map((key) => ({
    key,
    title: key.replaceAll('_', ' '),
    isIdentifier: key === 'model',
  }));
  return (
    <VariableTable
      siteId={SITE}
      deviceId={SERVER}
      title="Disks"
      testId="disks"
      rows={rows}
      columns={columns}
      hasFailed={hasFailed}
      empty="No disks"
      fileName="disks"
    />
  );
}

function OwnCard() {
  // Nothing is found until the answer is there, and then the card is left out altogether.
  const used = useMemory().find(({ metric }) => metric === 'usage');
  if (!used) return null;
  return (
    <WithCallToActionButtonCard
      title="Memory used"
      description="Above 90 % the server begins to slow down."
      agentId={SITE}
      value={unitParser(used.value, '%')}
      column={{ id: 'memory', label: 'Memory used', units: '%' }}
      row={{
        original: {
          id: SERVER,
          name: 'File Server',
          variable_data: [{ ...used, field: 'memory' }],
        },
      }}
      entityName="DEVICE"
    />
  );
}
