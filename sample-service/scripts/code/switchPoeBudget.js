const PORT_PAGE = '/ports';

function readPorts(page) {
  const ports = device.read(page);
  console.info(`${ports.length} ports found, ${parameters.skipped_ports.length} skipped`);
  return ports;
}

/**
 * @remote_procedure
 * @label Check the device
 * @documentation Can this script be used on it?
 */
function validate() {
  device.read(PORT_PAGE);
}

/**
 * @remote_procedure
 * @label Read PoE
 * @documentation Power used and left.
 */
function get_status() {
  const skipped = parameters.skipped_ports;
  const ports = readPorts(PORT_PAGE).filter((port) => !skipped.includes(String(port.id)));
  const { budget } = device.read('/power');
  let used = 0;

  for (const port of ports) {
    used += port.watts;
  }

  show('Power used', Math.round(used * 10) / 10, 'W');
  show('Power left', Math.round((budget - used) * 10) / 10, 'W');
  if ((used / budget) * 100 > parameters.warn_above) console.warn('Little power is left');
  const hungriest = ports.sort((one, other) => other.watts - one.watts).slice(0, 6);
  showTable('Ports that take most', hungriest, { watts: 'W' });
}

/**
 * @remote_procedure
 * @label Restart port
 * @documentation Takes the power off for 10 seconds.
 */
function custom_1() {
  device.order('power-off', { port: 1 });
  sleep(10);
  device.order('power-on', { port: 1 });
}
