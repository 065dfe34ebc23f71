const HOUR = 60 * 60 * 1000;

/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it tell its volumes, with this user name and password?
 */
function validate() {
  device.read('/volumes');
}

/**
 * @remote_procedure
 * @label Read the storage
 * @documentation Volumes, disks and the last backup job.
 */
function get_status() {
  const volumes = device.read('/volumes');
  const free = volumes.reduce((sum, volume) => sum + volume.free, 0);
  show('Free bytes', free, 'bytes');

  const { finished, result } = device.read('/backup');
  show('Last backup', result);
  show('Age of the backup', Math.round((Date.now() - Date.parse(finished)) / HOUR), 'h');
  if (result !== 'Complete') console.error(`The last backup ended with: ${result}`);

  showTable('Volumes', volumes, { used: '%', free: 'bytes' });
}
