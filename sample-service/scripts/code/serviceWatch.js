/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it tell its services, with this user name and password?
 */
function validate() {
  device.read('/services');
}

/**
 * @remote_procedure
 * @label Read the services
 * @documentation Which of the services that matter do not run.
 */
function get_status() {
  const services = device.read('/services').filter(({ id }) => parameters.services.includes(id));
  const stopped = services.filter(({ state }) => state !== 'Running');
  show('Stopped', stopped.length);
  for (const { id } of stopped) console.error(`${id} does not run`);
  showTable('Services', services, { memory: 'bytes' });
}

/**
 * @remote_procedure
 * @label Start what is stopped
 * @documentation Starts the services that matter and do not run.
 */
function custom_1() {
  const services = device.read('/services').filter(({ state }) => state !== 'Running');
  for (const { id } of services) {
    device.order('start', { id });
    console.info(`${id} was started`);
  }
}
