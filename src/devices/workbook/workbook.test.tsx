/*
 * Drives the export and import of device lists through the opened application, with a sample
 * service behind it. A sheet is made from the site's devices, its cells are edited with ExcelJS,
 * and the file is mostly chosen in the page as people do. The tests then check the dialogs, the
 * records of the sample service and the application's own devices. Before each test the site is
 * opened anew and `service` is set; afterwards the user is logged out and changed settings are put
 * back.
 */
import { fireEvent, screen, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import ExcelJS, { type Worksheet } from 'exceljs';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Device } from '@/domain/devices/Device';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import type { SampleService } from '../../../sample-service/service';
import { openApplication } from '../../../tests/support/openApplication';
import { deviceSheetOf } from './deviceSheet';
import { importDeviceList } from './importDeviceList';
import { writeSheet } from './sheetFile';
import { sheetRows } from './sheetRows';

// There are no workers here; `workbook.spec.ts` has them.
vi.mock('./startSheetWorker', () => ({
  // The real functions of `sheetFile` run in the test's own thread, so writing and reading are
  // covered but the passing of messages is not. `end` has no worker to stop.
  startSheetWorker: async () => ({ ...(await import('./sheetFile')), end() {} }),
}));

const SITE = 107_001;
const person = userEvent.setup();
let service: SampleService;

beforeEach(async () => {
  service = await openApplication('owner', `/site/${SITE}/devices`, { sites: 2, devices: 200 });
  await screen.findByRole('list', { name: 'Devices' });
});
afterEach(async () => {
  await inject('userService').logout();
  vi.restoreAllMocks();
  // One test switches to the edition of a partner; without this the tests after it would run in
  // that edition too.
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});

const siteDevices = () => inject('deviceService').data.devices;
/**
 * Looks at what the service has stored, not at what the application shows, so a test can tell a
 * saved change from one that is only displayed.
 */
const recordOf = (name: string) =>
  [...service.records.devices.of(SITE).values()].find((device) => device.name === name);

/**
 * Loads the file with plain ExcelJS instead of `readSheet`, because that one skips the validation
 * rules which the first test checks.
 */
async function exportedSheet(devices = siteDevices()) {
  const workbook = new ExcelJS.Workbook();
  await workbook.xlsx.load(await writeSheet(deviceSheetOf(devices)));
  return workbook.worksheets[0] as Worksheet;
}
/**
 * ExcelJS counts cells from 1 and leaves index 0 empty. Fourteen titles stand at 1 to 14; cell 15
 * is left out because it holds the first of the choices for the type.
 */
const titles = (sheet: Worksheet) => (sheet.getRow(1).values as string[]).slice(1, 15);
const rowOf = (sheet: Worksheet, name: string) => {
  // The values of a column also start at index 1, so the index of a name is the number of its row.
  // The name must be in the sheet, as -1 is no row.
  const names = sheet.getColumn('B').values as string[];
  return sheet.getRow(names.indexOf(name));
};

/** Chooses the file as people do. */
async function importSheet({ workbook }: Worksheet): Promise<void> {
  await importFile(new File([await workbook.xlsx.writeBuffer()], 'devices.xlsx'));
}
async function importFile(file: File): Promise<void> {
  await person.click(screen.getByRole('button', { name: 'More actions' }));
  await person.click(screen.getByText('Import from Excel'));
  const input = await screen.findByTestId('file-chooser');
  fireEvent.change(input, { target: { files: [file] } });
}
const dialog = (name: string) => screen.findByRole('dialog', { name });
const press = (name: string) => person.click(screen.getByRole('button', { name }));
/**
 * The text of a line joins its parts without spaces, which is why the patterns below run together,
 * as in "TypePrinterServer".
 */
const lines = (dialog: HTMLElement, list: string | RegExp) =>
  within(within(dialog).getByRole('list', { name: list }))
    .getAllByRole('listitem')
    .map((line) => line.textContent);

it('holds the devices of the list in protected cells, with what may be chosen', async () => {
  const { id = 0 } = recordOf('PoE Switch') ?? {};
  // Set on the application's own device and not at the service, so the exported serial number can
  // only come from what the application holds.
  Object.assign(inject('deviceService').getDevice(id) ?? {}, { user_serial: 'typed by hand' });
  const sheet = await exportedSheet();
  expect(titles(sheet)).toEqual([
    'Identifier',
    'Name',
    'MAC Address',
    'IP Address',
    'Important',
    'Type',
    'Make',
    'Model',
    'Location',
    'Zone',
    'Serial Number',
    'As exported',
    'Connected to PDU',
    'Connected to Switch',
  ]);
  const row = rowOf(sheet, 'PoE Switch');
  // Indexes of titles start at 0 and cells at 1, hence the shift by one.
  const editable = titles(sheet).filter(
    (_, at) => row.getCell(at + 1).protection?.locked === false,
  );
  expect(editable).toEqual(['Name', 'Important', 'Type', 'Location', 'Zone']);
  // A is the identifier and L, the twelfth column, is the state as exported. Both serve the import
  // and are hidden; B, the name, is visible.
  expect([...'ABL'].map((letter) => sheet.getColumn(letter).hidden)).toEqual([true, false, true]);
  expect(row.getCell('K').value).toBe('typed by hand');
  expect(sheet.workbook.definedNames.model).toEqual([
    { name: '_xlnm._FilterDatabase', ranges: ["'Device List'!$A$1:$N$1"] },
  ]);

  // Follows the list rule of a cell to the values it allows. With a rule such as `$O$1:$O$8`, the
  // pattern yields column O, 1 and 8, and the slice takes those cells; its end is exclusive, hence
  // the one added.
  const accepted = (cell: string) => {
    const [range = ''] = row.getCell(cell).dataValidation.formulae as string[];
    const [, column = '', from, to] = /^\$(\w+)\$(\d+):\$\w+\$(\d+)$/.exec(range) ?? [];
    return sheet.getColumn(column).values.slice(Number(from), Number(to) + 1);
  };
  expect(accepted('E')).toEqual([true, false]);
  expect(accepted('F')).toEqual(
    inject('userTypeService').data.user_types_array.map(({ label }) => label),
  );

  // The import could not find this one again.
  expect(rowOf(sheet, 'Old Fax').getCell('B').protection?.locked).not.toBe(false);
  // This one was entered by hand; a part of another device and an ignored one are left out.
  expect(rowOf(sheet, 'Booking Website').getCell('C').value).toBeFalsy();
  // The whole column is read, so a device left out must be missing from every row.
  const names = sheet.getColumn('B').values;
  expect(names).not.toContain('Second Port of the Server');
  expect(names).not.toContain('Neighbour Phone');
});

it('names what it will change, changes it, and finds nothing more the second time', async () => {
  const sheet = await exportedSheet();
  // The markup must turn up as plain text in the dialog; if it were rendered, the tags would be
  // missing from the text content compared below.
  rowOf(sheet, 'PoE Switch 2').getCell('B').value = 'Switch <b>attic</b>';
  const printer = rowOf(sheet, 'Branch Printer');
  printer.getCell('F').value = 'Server';
  // An emptied cell is an edit too: the change is listed as going to "empty".
  printer.getCell('J').value = null;
  await importSheet(sheet);
  expect(lines(await dialog('Change 2 devices?'), 'Changes')).toEqual([
    expect.stringMatching(/PoE Switch 2NamePoE Switch 2Switch <b>attic<\/b>$/),
    expect.stringMatching(/Branch PrinterTypePrinterServerZone.+empty$/),
  ]);
  // The question alone must not change anything, so the old name is still on record here.
  expect(recordOf('PoE Switch 2')).toBeDefined();

  await press('Change 2 devices');
  await dialog('2 devices changed');
  await press('OK, got it');
  expect(recordOf('Switch <b>attic</b>')).toBeDefined();
  // Servers are important by themselves, but the file says that this one is not.
  expect(recordOf('Branch Printer')).toMatchObject({ user_type: 10, importance: 'FLOATING' });

  // Loads the devices again, so that the second import is compared with what the service has
  // stored.
  await inject('deviceService').getDevices();
  // What was edited in a copy of the sheet is looked for in vain.
  await importSheet(sheet);
  within(await dialog('Nothing to change')).getByText(/^The sheet "Device List" says nothing new/);
  await press('OK, got it');

  // The list of an old device says nothing of the one that has taken its place.
  const { id = 0 } = recordOf('Till') ?? {};
  // This sheet holds the first device of the site only, while the import below is asked for the
  // one called "Till".
  const ofOthers = sheetRows((await exportedSheet([siteDevices()[0] as Device])).workbook);
  void importDeviceList(ofOthers, 'old.xlsx', id);
  await within(await dialog('Nothing to change')).findByText(/^No row of the file is about this/);
});

it('in the edition of a partner, takes its own name for another one where its customer has named a device', async () => {
  settings.APPLICATION_IDENTIFIER = 'saffron';
  const { id = 0 } = recordOf('Till') ?? {};
  // The customer's name differs from the device's own name "Till", so the test can tell the two
  // apart.
  await inject('deviceService').setDeviceCustomerData(id, 'customer_name', 'Counter');
  const sheet = await exportedSheet();
  const name = rowOf(sheet, 'Counter').getCell('B');
  // First the name is emptied and then, after Cancel, the device's own name is typed in. Either
  // must count as one change against "Counter".
  name.value = null;
  await importSheet(sheet);
  await dialog('Change 1 device?');
  await press('Cancel');
  name.value = 'Till';
  await importSheet(sheet);
  await dialog('Change 1 device?');
  await press('Change 1 device');
  await dialog('1 device changed');
  await press('OK, got it');
  expect(rowOf(await exportedSheet(), 'Till').getCell('B').value).toBe('Till');
});

it('changes only the cells that were edited, unless nothing was or the devices are others', async () => {
  const { id = 0 } = recordOf('Branch Printer') ?? {};
  // All three sheets are exported before the colleague's change, so they hold the same old state
  // and differ only in what is edited below.
  const asItWas = await exportedSheet();
  const edited = await exportedSheet();
  rowOf(edited, 'PoE Switch 2').getCell('I').value = 'Attic';
  rowOf(edited, 'Branch Printer').getCell('J').value = 'Hall';
  const ofOldSite = await exportedSheet();
  rowOf(ofOldSite, 'PoE Switch 2').getCell('I').value = 'Attic';
  ofOldSite.eachRow((row) => {
    // Changes the first digit of the id in the exported state, so that `"id":12` becomes `"id":92`
    // and the state no longer belongs to the device of its row. The title row has no such text and
    // stays as it is.
    row.getCell('L').value = row.getCell('L').text.replace(/"id":\d/, '"id":9');
  });
  // Meanwhile a colleague has named one, and the collector knows more about it.
  await inject('deviceService')
    .getDevice(id)
    ?.setProperties({ custom_name: 'Till printer', room: 'Shop' });

  // Cancel leaves the devices as they are, so that each of the three sheets is compared with the
  // same state.
  const changesOf = async (sheet: Worksheet, question: string) => {
    await importSheet(sheet);
    const changes = lines(await dialog(question), 'Changes');
    await press('Cancel');
    return changes;
  };
  // What it looks like when the file wins over the colleague: the name goes back to "Branch
  // Printer" and the location "Shop" is replaced.
  const undone = /Till printerNameTill printerBranch PrinterLocationShop/;
  // Only the two edited cells count here. The colleague's name and location stay, although the
  // sheet still holds the older ones.
  expect(await changesOf(edited, 'Change 2 devices?')).toEqual([
    expect.stringMatching(/PoE Switch 2Location.*Attic$/),
    expect.stringMatching(/Till printerZone.*Hall$/),
  ]);
  // With no cell edited, the sheet is taken as a state to return to, so every difference from the
  // present counts.
  expect(await changesOf(asItWas, 'Change 1 device?')).toEqual([expect.stringMatching(undone)]);
  // The exported states belong to other ids and can't tell what was edited, so again all
  // differences count, the colleague's among them.
  expect(await changesOf(ofOldSite, 'Change 2 devices?')).toContainEqual(
    expect.stringMatching(undone),
  );
});

it('leaves out rows that it can not use, and names those that the service refuses', async () => {
  const sheet = await exportedSheet();
  // Three rows are spoiled in different ways: a type that isn't among the labels, an importance
  // that is neither true nor false, and an identifier that no device has. Three others get a valid
  // change.
  rowOf(sheet, 'Till').getCell('F').value = 'Lable printer';
  rowOf(sheet, 'Blocked Tablet').getCell('E').value = 'yes';
  rowOf(sheet, 'Main Gateway').getCell('A').value = '00:00:00:00:00:01';
  for (const name of ['PoE Switch', 'PoE Switch 2', 'Branch Printer']) {
    rowOf(sheet, name).getCell('I').value = 'Attic';
  }
  await importSheet(sheet);
  const question = await dialog('Change 3 devices and leave out 3 rows?');
  expect(lines(question, 'Errors in devices.xlsx')).toEqual(
    expect.arrayContaining([
      expect.stringMatching(/Till.+UserType Lable printer not exist$/),
      expect.stringMatching(/Blocked Tablet.+Important value must be TRUE or FALSE, found yes$/),
      expect.stringMatching(/Main Gateway.+Missing Device$/),
    ]),
  );

  const { id = 0 } = recordOf('PoE Switch 2') ?? {};
  // Makes the service refuse the change of one device with status 500. The other two must still go
  // through, which gives 2 changed and 1 refused.
  service.records.failures.push({ path: `/device/${id}`, method: 'PUT', status: 500 });
  await press('Change 3 devices');
  const report = await dialog('2 devices changed, 1 refused');
  expect(lines(report, 'Error')).toEqual([expect.stringMatching(/PoE Switch 2.+Ordered failure/)]);
  within(report).getByText(/try once more with the other one\.$/);
  expect(recordOf('Branch Printer')?.details.room).toBe('Attic');
  // A refused change must not linger in the application's own device either, or people would see a
  // location that was never saved.
  expect(inject('deviceService').getDevice(id)?.details?.room).not.toBe('Attic');
});

it('says no to files from somewhere else', async () => {
  // These bytes are no workbook, whatever the name of the file says, so reading itself fails.
  await importFile(new File(['%PDF-1.7'], 'bill.xlsx'));
  await dialog('This is no device list');
  await press('OK, got it');

  const foreign = await exportedSheet();
  // Starts below the titles, so the sheet still counts as a device list and only its identifiers
  // are unknown. Rows without an identifier stay without one.
  for (let line = 2; line <= foreign.rowCount; line++) {
    const cell = foreign.getCell(line, 1);
    if (cell.value) cell.value = `of another site ${line}`;
  }
  await importSheet(foreign);
  await dialog('None of these devices is on this site');
  await press('OK, got it');

  // `findCells` needs the title of each column that can be edited. With "Name" gone, the sheet is
  // no longer taken for a device list.
  foreign.getCell('B1').value = 'Vorname';
  await importSheet(foreign);
  await dialog('This is no device list');
});

it('never changes one of several devices that share an identifier', async () => {
  const twin = recordOf('Till');
  // Gives two records the same address and then loads the devices again, so that the application
  // knows both twins.
  Object.assign(twin ?? {}, { hw_address: recordOf('Booking Website')?.hw_address });
  await inject('deviceService').getDevices();
  const sheet = await exportedSheet();
  rowOf(sheet, 'Booking Website').getCell('I').value = 'Attic';
  await importSheet(sheet);
  // With two candidates the row must be reported as an error; picking either could change the
  // wrong device.
  const told = await dialog("1 row can't be used");
  expect(lines(told, 'Error in devices.xlsx')).toEqual([
    expect.stringMatching(/Booking Website.*Several devices have this identifier$/),
  ]);
});

it('other features write the list, read it themselves, and change devices by it', async () => {
  const { buildDeviceWorkbook, importDeviceList, applyDeviceChanges } =
    inject('importExportService');
  const { workbook } = await exportedSheet();
  // Loads the built file into a workbook at hand, as another feature would that holds a workbook
  // and not a file.
  await workbook.xlsx.load((await buildDeviceWorkbook(siteDevices())) as ArrayBuffer);
  rowOf(workbook.worksheets[0] as Worksheet, 'Till').getCell('I').value = 'Attic';
  // Awaited only after Cancel, so that the test can answer the dialog in between. The import gets
  // a workbook here, not the rows used further up.
  const importing = importDeviceList(workbook, 'C:\\lists\\devices.xlsx');
  await dialog('Change 1 device?');
  await press('Cancel');
  await importing;

  const { id = 0, name = '' } = recordOf('Till') ?? {};
  // The type is given by its label, "Server", and must arrive at the service as the number 10.
  const change = { id, name, mac: '', line: 2, diff: { user_type: 'Server' } };
  // An empty list means that no change failed.
  expect(await applyDeviceChanges([change])).toEqual([]);
  expect(recordOf('Till')).toMatchObject({ user_type: 10 });
});
