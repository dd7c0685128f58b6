/*
 * Checks how form values become a lead: the splitting of names, the leaving out of empty fields,
 * and the extras for boats shown by a brand.
 */
import { buildContactBody } from './buildContactBody';

const values = { fullName: 'Ann', email: 'ann@test.example', phone: '', zip: '33101' };
const showcase = { ownerId: 77 };

// The first word is the first name and the rest the last name, with runs of spaces reduced to one.
// A blank name gives two empty strings, not undefined.
test.each([
  ['  Ann  Marie Smith ', 'Ann', 'Marie Smith'],
  ['Ann', 'Ann', ''],
  ['   ', '', ''],
])('"%s" is "%s" "%s"', async (fullName, firstName, lastName) => {
  const { customer } = await buildContactBody('1001', { ...values, fullName });
  expect(customer).toMatchObject({ firstName, lastName });
});

test('only what is known is sent', async () => {
  // The comment trims to nothing, so the text keeps the space before "Best time". The empty phone
  // is left out, and so is the zip, as there is no brand.
  const lead = await buildContactBody('1001', { ...values, comments: '\n ', time: 'Morning' });
  expect(lead).toEqual({
    imtId: 1001,
    leadSource: 'QM-Mobile-App',
    customer: {
      email: 'ann@test.example',
      comments: ' Best time to contact: Morning',
      firstName: 'Ann',
      lastName: '',
    },
    gaClientID: '',
  });
});

test('a boat that a brand shows takes the zip along', async () => {
  const lead = await buildContactBody('1001', values, showcase);
  expect(lead).toMatchObject({
    leadSource: 'Quaymart App Brand Showcase',
    customer: { address: { zip: '33101' } },
    oemId: 77,
  });
  // Without a zip the lead still names the brand as its source but drops the owner's id.
  const withoutZip = await buildContactBody('1001', { ...values, zip: '' }, showcase);
  expect(withoutZip.leadSource).toBe(lead.leadSource);
  expect(withoutZip).not.toHaveProperty('oemId');
});
