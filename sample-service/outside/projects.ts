/** Equipment that an integrator has planned, by project. */
export const PROJECTS = [
  {
    Id: 'p-1',
    Name: 'Lake house',
    Client: 'Ida Brandt',
    Items: [
      { Id: 'i-1', Name: 'Rack switch', Manufacturer: 'Zyxel', Model: 'GS1920-24', Room: 'Rack' },
      {
        Id: 'i-2',
        Name: 'Living room screen',
        Manufacturer: 'Sony',
        Model: 'BZ40',
        Room: 'Lounge',
      },
      { Id: 'i-3', Name: 'Door camera', Manufacturer: 'Axis', Model: 'P3245', Room: 'Entrance' },
    ],
  },
  { Id: 'p-2', Name: 'Harbour office', Client: 'Marc Delaunay', Items: [] },
];
