/*
 * Gives the devices of the demo their names, rooms and zones from one fixed table. A device finds
 * its row through `placeOnSite`, so the table's order is tied to the order of the site's devices.
 * `createDevice` merges such fields over the generated ones, which stay as they are where an empty
 * object comes back.
 */
import type { World } from '../core/records';
import { placeOnSite } from '../devices/deviceIds';
import type { Device } from '../devices/devices.records';

/** What stands where in the house, in the order of the devices: `productAt` tells of what kind each is. */
const HOUSE = [
  ['Main Gateway', 'Utility Room', 'Basement'],
  ['House Switch', 'Utility Room', 'Basement'],
  ['Living Room Access Point', 'Living Room', 'Ground Floor'],
  ['Home Server', 'Utility Room', 'Basement'],
  ['Core Switch', 'Utility Room', 'Basement'],
  ['Family NAS', 'Study', 'First Floor'],
  ['UPS', 'Utility Room', 'Basement'],
  ['Backup Gateway', 'Utility Room', 'Basement'],
  ['Boathouse Switch', 'Boathouse', 'Outside'],
  ['Boathouse Access Point', 'Boathouse', 'Outside'],
  ['Jetty Camera', 'Boathouse', 'Outside'],
  ['Study Printer', 'Study', 'First Floor'],
  ['Boathouse Phone', 'Boathouse', 'Outside'],
  ['Study Computer', 'Study', 'First Floor'],
  ["Giulia's Notebook", 'Study', 'First Floor'],
  ["Giulia's Phone", 'Kitchen', 'Ground Floor'],
  ['Living Room TV', 'Living Room', 'Ground Floor'],
  ['Living Room Speaker', 'Living Room', 'Ground Floor'],
  ['Living Room Thermostat', 'Living Room', 'Ground Floor'],
  ['Living Room Lights', 'Living Room', 'Ground Floor'],
  ['Front Door Camera', 'Entrance', 'Ground Floor'],
  ['Label Printer', 'Utility Room', 'Basement'],
  ['Kitchen Phone', 'Kitchen', 'Ground Floor'],
  ['Workshop Computer', 'Garage', 'Ground Floor'],
  ["Marco's Notebook", 'Living Room', 'Ground Floor'],
  ["Marco's Phone", 'Living Room', 'Ground Floor'],
  ['Bedroom TV', 'Bedroom', 'First Floor'],
  ['Kitchen Speaker', 'Kitchen', 'Ground Floor'],
  ['Bedroom Thermostat', 'Bedroom', 'First Floor'],
  ['Bedroom Lights', 'Bedroom', 'First Floor'],
  ['Garden Camera', 'Garden', 'Outside'],
  ['Photo Printer', 'Study', 'First Floor'],
  ['Garden Phone', 'Garden', 'Outside'],
  ['Cinema Computer', 'Cinema', 'Basement'],
  ["Sofia's Notebook", "Children's Room", 'First Floor'],
  ["Sofia's Phone", "Children's Room", 'First Floor'],
  ['Cinema Screen', 'Cinema', 'Basement'],
  ['Terrace Speaker', 'Terrace', 'Outside'],
  ['Guest Room Thermostat', 'Guest Room', 'First Floor'],
  ['Garden Lights', 'Garden', 'Outside'],
  ['Driveway Camera', 'Garage', 'Ground Floor'],
  ['Guest House Printer', 'Guest House', 'Outside'],
  ['Guest House Phone', 'Guest House', 'Outside'],
  ['Guest House Computer', 'Guest House', 'Outside'],
  ["Guest's Notebook", 'Guest House', 'Outside'],
  ["Gardener's Phone", 'Garden', 'Outside'],
  ['Guest House TV', 'Guest House', 'Outside'],
  ['Boathouse Speaker', 'Boathouse', 'Outside'],
  ['Cellar Thermostat', 'Wine Cellar', 'Basement'],
] as const;

/**
 * Runs while a device is being made, after its id is set, and needs nothing else of the device.
 * The table covers places 0 to 48; a device at place 49 or later keeps its generated name and
 * room.
 */
export const deviceFields = (device: Device, { main }: World) => {
  // Outside the demo this is `false`, and past the end of the table it is `undefined`; the next
  // line treats both alike.
  const thing = main.isDemo && HOUSE[placeOnSite(device.id)];
  if (!thing) return {};
  const [name, room, zone] = thing;
  // The name is written twice because `changeDevice` falls back to `names.host` when somebody
  // empties the name: a cleared "Jetty Camera" is called "Jetty Camera" again, not by its
  // generated name.
  return { name, names: { host: name }, details: { room, zone } };
};
