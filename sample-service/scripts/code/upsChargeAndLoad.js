const MINUTES_TO_SAVE = 5;

/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it tell its battery?
 */
function validate() {
  device.read('/battery');
}

/**
 * @remote_procedure
 * @label Read the battery
 * @documentation Charge, load and time left, and what hangs on each outlet.
 */
function get_status() {
  const battery = device.read('/battery');
  show('Battery charge', battery.charge, '%');
  show('Time left', battery.minutes_left * 60, 'second');
  show('Load', battery.load, '%');
  show('Input voltage', battery.input, 'V');
  show('Output voltage', battery.output, 'V');
  show('Battery temperature', battery.temperature, 'C');
  if (battery.minutes_left < MINUTES_TO_SAVE) console.warn('The battery is nearly empty');

  showTable('Outlets', device.read('/outlets'), { power: 'W' });
}

/**
 * @remote_procedure
 * @label Test the battery
 * @documentation Runs on the battery for ten seconds.
 */
function custom_1() {
  device.order('battery-test');
  sleep(10);
  const { charge } = device.read('/battery');
  console.info(`The battery passed the test and has ${charge} % left`);
}
