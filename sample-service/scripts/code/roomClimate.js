/**
 * @remote_procedure
 * @label Check the device
 * @documentation Does it have a sensor?
 */
function validate() {
  device.read('/climate');
}

/**
 * @remote_procedure
 * @label Read the sensor
 * @documentation Temperature and humidity.
 */
function get_status() {
  const { temperature, humidity } = device.read('/climate');
  show('Temperature', temperature, 'C');
  show('Humidity', humidity, '%');
  const isWarm = temperature > parameters.warmest;
  show('State', isWarm ? 'Too warm' : 'Fine');
  if (isWarm) console.warn(`It has ${temperature} °C`);
}
