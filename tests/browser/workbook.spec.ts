/*
 * Takes a device list through a whole round: export, changes to the file with ExcelJS, import, and
 * a second import of the same file. The second one has to find nothing to change, because the
 * first has already brought the devices to what the file says.
 */
import { expect, type Page } from '@playwright/test';
import ExcelJS from 'exceljs';
import { collectViolations } from './collectViolations';
import { signIn } from './signIn';
import { test } from './test';

async function importFile(page: Page, file: string) {
  await page.getByRole('button', { name: 'More actions' }).click();
  // Listening starts before the click that opens the chooser; `setFiles` then answers it without a
  // system dialog.
  const choosing = page.waitForEvent('filechooser');
  await page.getByText('Import from Excel').click();
  await (await choosing).setFiles(file);
}

test('a device list is exported, edited in a spreadsheet, and its changes come back once', async ({
  page,
}, info) => {
  const violations = collectViolations(page);
  await page.goto('/#/site/107004/devices');
  await signIn(page, 'owner');
  await page.getByRole('button', { name: 'More actions' }).click();
  const downloading = page.waitForEvent('download');
  await page.getByText('Export to Excel').click();
  const download = await downloading;
  expect(download.suggestedFilename()).toMatch(/^Old Mill Bakery_[\d-]{10}_[\d-]{8}\.xlsx$/);

  const path = info.outputPath('devices.xlsx');
  await download.saveAs(path);
  const workbook = await new ExcelJS.Workbook().xlsx.readFile(path);
  const sheet = workbook.worksheets[0] as ExcelJS.Worksheet;
  // Read before it is overwritten, as the list of changes below shows the old name as well.
  const name = sheet.getCell('B3').text;
  sheet.getCell('B3').value = 'Front door';
  sheet.getCell('I4').value = 'Loading bay';
  await workbook.xlsx.writeFile(path);

  await importFile(page, path);
  const question = page.getByRole('dialog', { name: 'Change 2 devices?' });
  const changes = question.getByRole('list', { name: 'Changes' }).getByRole('listitem');
  // Each item runs together the row, the device, the column, the old value and the new one. A
  // device `Door` in row 3 would read `3DoorNameDoorFront door`.
  await expect(changes).toHaveText([`3${name}Name${name}Front door`, /^4.*Location.*Loading bay$/]);
  await question.getByRole('button', { name: 'Change 2 devices' }).click();
  await page.getByRole('button', { name: 'OK, got it' }).click();
  await expect(page.getByRole('list', { name: 'Devices' })).toContainText('Front door');

  await importFile(page, path);
  await expect(page.getByRole('dialog', { name: 'Nothing to change' })).toBeVisible();
  expect(violations).toEqual([]);
});
