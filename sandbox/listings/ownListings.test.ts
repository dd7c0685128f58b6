/*
 * Checks over HTTP that a seller can edit a listing, that the public sees the edit only after
 * publishing, that others cannot reach it, and that uploaded photos come back unchanged. One
 * sandbox and one caller for Sam serve all tests. The sandbox is reset before each test but Sam's
 * caller is not made again, so his sign-in has to outlast a reset.
 */
import { type Sandbox, startSandbox } from '../server.ts';
import { API_KEY, type Call, callerOf } from '../testing/client.ts';

const PATH = '/secured/fsbo/listings/1001';
const PNG = Buffer.from('89504e470d0a1a0a00ff0d0a2d2d00', 'hex');

let sandbox: Sandbox;
let sam: Call;
beforeAll(async () => {
  sandbox = await startSandbox({ generated: 0 });
  sam = await callerOf(sandbox, 'sam.seller@test.example');
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

describe('own listings', () => {
  it('store the form, and reach the public when published', async () => {
    // Sent with the server's own address, kept as a bare path and made absolute again in the
    // answer, so the expected `externalUrl` is the same text.
    const photo = `${sandbox.url}/img/1001/3.jpg`;
    // The empty horsepower has to come back as null and the empty accommodations as an emptied
    // section, while 0 engine hours must stay 0.
    await sam('PATCH', PATH, {
      listing: {
        price: 99000,
        beam: 12,
        water: 30,
        hullMaterial: 'PVC',
        galleyEquipment: 'Stove',
        accommodations: '',
        engines: [{ engine: 'Outboard', fuelType: 'Gasoline', horsePower: '', engineHours: 0 }],
        photos: [photo],
      },
    });
    const { body } = await sam<{ listing: unknown }>('GET', PATH);
    // City, video and length were not sent, so finding them here shows that missing fields keep
    // their values. Arrays must agree in length, so the one photo has replaced the earlier ones.
    expect(body.listing).toMatchObject({
      listingCreationInProgress: true,
      price: { amount: 99000 },
      location: { city: 'Miami' },
      media: [{ externalUrl: photo }, { url: 'https://youtu.be/sample123' }],
      boat: {
        hull: { material: 'PVC' },
        specifications: {
          dimensions: { beam: { value: 12, unit: 'ft' }, length: { nominal: { value: 32 } } },
          tanks: { freshWater: [{ capacity: { value: 30, unit: 'gal' } }] },
          engines: [
            { configuration: 'outboard', fuelType: 'gasoline', power: { value: null }, hours: 0 },
          ],
        },
        mainDescriptions: [
          { title: 'Accommodations', description: '' },
          { title: 'Galley Equipment', description: 'Stove' },
        ],
      },
    });

    const publicPrice = async () =>
      (await sam<{ price: string }>('GET', `/app/mobile/v3/boat/1001?apikey=${API_KEY}`)).body
        .price;
    // The edit is stored by now, yet the public page still shows the old price.
    expect(await publicPrice()).toBe('$125,000');
    await sam('POST', '/sandbox/publish');
    expect(await publicPrice()).toBe('$99,000');
  });

  it('are hidden from others', async () => {
    const nora = await callerOf(sandbox, 'nora.new@test.example');
    // Asking for one's own listings without having any gives 400; naming another person's listing
    // gives 404.
    expect((await nora('GET', '/secured/fsbo/listings/user')).status).toBe(400);
    expect((await nora('PATCH', PATH, { listing: { price: 1 } })).status).toBe(404);
  });
});

describe('photo upload', () => {
  // Without `headers`, fetch writes the Content-Type for a form itself, boundary included.
  const upload = (body: BodyInit, headers?: HeadersInit) =>
    fetch(`${sandbox.url}/fsbo/rest/uploadImage/?apikey=${API_KEY}`, {
      method: 'POST',
      body,
      headers,
    });

  it('gives the file back, whether or not the header names the boundary', async () => {
    const form = new FormData();
    form.append('file', new Blob([PNG], { type: 'image/png' }), 'a.png');
    // Gives the form as raw bytes. The second upload sends them under a header without a boundary,
    // so the server has to find it in the body.
    const encoded = await new Response(form).arrayBuffer();
    for (const response of [
      await upload(form),
      await upload(encoded, { 'Content-Type': 'multipart/form-data' }),
    ]) {
      const { url } = await response.json();
      const stored = await fetch(url);
      expect(stored.headers.get('content-type')).toBe('image/png');
      expect(Buffer.from(await stored.arrayBuffer())).toEqual(PNG);
    }
  });

  it('refuses what is no picture', async () => {
    const form = new FormData();
    // The name ends in .png but the content is text, so the name alone must not be enough.
    form.append('file', new Blob(['text']), 'a.png');
    expect((await upload(form)).status).toBe(400);
  });
});
