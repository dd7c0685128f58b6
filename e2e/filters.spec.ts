/*
 * Tests the filters screen, the quick filter sheets, the sort sheet and the saving of a search. A
 * choice makes the app ask the server for a count, which the button shows before anything is
 * applied; pressing it then runs the search itself. Both use the same path, so the tests tell them
 * apart by order: they start listening before they choose, and take the last logged request as the
 * applied search. Rules delay or fail these calls to show how the button behaves meanwhile.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './app.ts';
import { openResults } from './boats.ts';
import { putFinger } from './finger.ts';
import { signIn } from './storedAccount.ts';

const SEARCH = '/app/mobile/search/boat';
const SAVED_SEARCHES = '/secured/user/saved/searches';

const viewButton = (page: Page) => page.getByTestId('search_button');
const sheetButton = (page: Page) => page.getByTestId('bottom-tab-footer-apply');
const filtersScreen = (page: Page) => page.getByTestId('search-page-modal');
/**
 * Counts are written with a comma, so 6025 is looked for as "6,025 results". The exact match keeps
 * 25 from being found within 2,025.
 */
const results = (page: Page, count: number) =>
  page.getByText(`${count.toLocaleString('en-US')} results`, { exact: true });

async function openFilters(page: Page) {
  await page.getByTestId('results_filter_button').click();
  // The button is disabled until a count is known. Waiting for it keeps the opening count from
  // being taken for the answer to the first choice.
  await expect(viewButton(page)).toBeEnabled();
}

/** How many boats the next answer counts. */
const nextCount = async (page: Page): Promise<number> => {
  // Takes the first search answer from now on, so it has to be called before the choice is made
  // and awaited afterwards.
  const answer = await page.waitForResponse((response) => response.url().includes(SEARCH));
  return (await answer.json()).search.count;
};

/**
 * Shortens a count as the button does: 999 stays "999", 1499 becomes "1K" and 6025 becomes "6K".
 */
const short = (count: number) => (count > 999 ? `${Math.round(count / 1000)}K` : String(count));

test('every choice is counted, and applying them all finds that many boats', async ({
  app,
  page,
}) => {
  await openResults(app, { generated: 6000 });
  await openFilters(page);
  const press = (id: string) => page.getByTestId(`${id}_button`).click();
  const tick = (name: string) => page.getByRole('checkbox', { name, exact: true }).click();
  const apply = () => page.getByTestId('apply_filter_button').click();

  // The choices add up, so their order matters: the models on offer are those of the make chosen
  // just before.
  const choices: [what: string, choose: () => Promise<void>][] = [
    ['used', () => page.getByTestId('used_pill').click()],
    [
      'price',
      async () => {
        await page.getByTestId('price_dropdown_button').click();
        await page.getByTestId('price_input_high').fill('900000');
        // Leaving the field is what makes a typed limit count.
        await page.getByTestId('price_input_high').blur();
      },
    ],
    [
      'two classes',
      async () => {
        await press('category_type');
        await press('power');
        await tick('Center Console');
        await tick('Bowrider');
        await apply();
      },
    ],
    [
      'fuel',
      async () => {
        await page.getByTestId('show_hide_filters_button').click();
        await page.getByTestId('gas_pill').click();
      },
    ],
    [
      'hull material',
      async () => {
        await press('hull_material');
        // Takes whichever material is offered first, so the test does not depend on a certain one.
        await page.getByTestId('dropdown_modal').getByRole('checkbox').first().click();
        await apply();
      },
    ],
    [
      'make',
      async () => {
        await press('make');
        // The search box takes the keyboard by itself.
        await expect(page.getByPlaceholder('Search Makes')).toBeFocused();
        await page.keyboard.type('sea');
        await tick('Sea Ray');
        await apply();
      },
    ],
    [
      'model',
      async () => {
        await press('model');
        await press('sea_ray_models');
        await page.getByTestId('dropdown_modal').getByRole('checkbox').first().click();
        await apply();
      },
    ],
    [
      'beam',
      async () => {
        await page.getByTestId('beam_dropdown_button').click();
        await page.getByTestId('beam_input_low').fill('6');
        await page.getByTestId('beam_input_low').blur();
      },
    ],
  ];

  // The 6000 generated boats and the 25 that are there anyway.
  let before = 6025;
  for (const [what, choose] of choices) {
    // Listening starts before the choice is made, otherwise a quick answer would be missed.
    const counted = nextCount(page);
    await test.step(what, choose);
    const count = await counted;
    await expect(viewButton(page), what).toHaveText(`View ${short(count)} boats`);
    // One more filter can only keep or lower the count. Equal is allowed, as all remaining boats
    // may already fit.
    expect(count, what).toBeLessThanOrEqual(before);
    expect(count, what).toBeGreaterThan(0);
    before = count;
  }
  expect(before).toBeLessThan(100);

  // The second press must not reach the tab bar beneath.
  await viewButton(page).dblclick();
  // If the second press went through to the tab bar, the results checked next would not be the
  // ones on screen.
  await expect(filtersScreen(page)).toHaveCount(0);
  await expect(results(page, before)).toBeVisible();
  const { query, body } = (await app.requests(SEARCH)).at(-1)!;
  // A limit is sent as a range with an open end, so a highest price of 900000 is "-900000". The
  // classes come in a fixed form, with Bowrider first although it was ticked second.
  expect(Object.fromEntries(new URLSearchParams(query))).toMatchObject({
    condition: 'used',
    price: '-900000',
    fuelType: 'gasoline',
    multiFacetedBoatTypeClass: '["power",["power-bowrider","power-center"]]',
  });
  // The beam travels in the body and not in the query. toEqual allows nothing else there.
  expect(body).toEqual({
    specifications: { 'dimensions.beam.value': { gt: 6 }, 'dimensions.beam.unit': 'ft' },
  });
  const events = (await app.calls('firebase')).filter(({ args }) => args[0] === 'site_search');
  // The list must have exactly one entry: eight counted choices and a double press make one
  // reported search.
  expect(events.map(({ args }) => args[1])).toMatchObject([
    {
      search_method: 'Apply Filter',
      product_class: 'power-bowrider,power-center',
      product_make: 'sea-ray',
      price_min: '',
      price_max: 900000,
      search_type: '["power"]',
      seller_type: 'all',
    },
  ]);
});

test('the back key closes what lies on top, and last the results', async ({ app, page }) => {
  await openResults(app);
  await openFilters(page);
  await page.getByTestId('make_button').click();
  // Waits for the picker to finish sliding in; until then it ignores the back key.
  await page.getByTestId('apply_filter_button').click({ trial: true });
  await app.emit('back');
  await expect(page.getByTestId('dropdown_modal')).toHaveCount(0);
  await expect(filtersScreen(page)).toBeVisible();
  await app.emit('back');
  await expect(filtersScreen(page)).toHaveCount(0);
  await page.getByTestId('results_sort_button').click();
  // A trial click does everything but press. It waits until the sheet has stopped moving, so that
  // the back key is not lost.
  await sheetButton(page).click({ trial: true });
  await app.emit('back');
  await expect(sheetButton(page)).toHaveCount(0);
  await expect(results(page, 25)).toBeVisible();
  await app.emit('back');
  // Checked as hidden and not as gone, since the results may stay in the page behind another tab.
  await expect(results(page, 25)).toBeHidden();
});

/**
 * For each chip, how to choose a value in its sheet and which query parameters the applied search
 * must then carry.
 */
const QUICK_FILTERS: {
  chip: string;
  choose: (page: Page) => Promise<unknown>;
  asks: Record<string, string>;
}[] = [
  {
    chip: 'Location',
    // A complete zip counts without leaving the field, and a distance of 200 miles is added by
    // default.
    choose: (page) => page.getByTestId('location_search_input').fill('33101'),
    asks: { zip: '33101', distance: '200mi' },
  },
  {
    chip: 'Condition',
    choose: (page) => page.getByTestId('new_pill').click(),
    asks: { condition: 'new' },
  },
  {
    chip: 'Length',
    choose: async (page) => {
      await page.getByTestId('length_input_low').fill('25');
      await page.getByTestId('length_input_low').blur();
    },
    asks: { length: '25-' },
  },
  {
    chip: 'Year',
    choose: (page) => page.getByTestId('min_year_picker').selectOption('2023'),
    asks: { year: '2023-' },
  },
  {
    chip: 'Price',
    choose: async (page) => {
      await page.getByTestId('price_input_high').fill('200000');
      await page.getByTestId('price_input_high').blur();
    },
    asks: { price: '-200000' },
  },
  {
    chip: 'Seller Type',
    choose: (page) => page.getByTestId('dealer_pill').click(),
    asks: { sellerType: 'dealer' },
  },
];

test('a chip opens the sheet of its filter, which counts before it applies', async ({
  app,
  page,
}) => {
  await openResults(app, { generated: 3000 });
  // The filters are not reset between rounds, so they pile up. Each round checks only the
  // parameters its own sheet has added.
  for (const { chip, choose, asks } of QUICK_FILTERS) {
    await test.step(chip, async () => {
      await page.getByRole('button', { name: chip, exact: true }).click();
      // The sheet's first count must be in before listening starts, or it would be mistaken for
      // the answer to the choice.
      await expect(sheetButton(page)).toBeEnabled();
      const counted = nextCount(page);
      await choose(page);
      const count = await counted;
      await expect(sheetButton(page)).toHaveText(`View ${short(count)} boats`);
      await sheetButton(page).dblclick();
      await expect(sheetButton(page)).toHaveCount(0);
      await expect(results(page, count)).toBeVisible();
      const { query } = (await app.requests(SEARCH)).at(-1)!;
      expect(Object.fromEntries(new URLSearchParams(query))).toMatchObject(asks);
    });
  }
  const searches = (await app.calls('firebase')).filter(({ args }) => args[0] === 'site_search');
  // One report for each applied sheet, although each was pressed twice and counted its boats
  // before.
  expect(searches).toHaveLength(QUICK_FILTERS.length);
});

test('a sheet that is cancelled changes nothing, the sort sheet sorts', async ({ app, page }) => {
  await openResults(app);
  await page.getByRole('button', { name: 'Length', exact: true }).click();
  await page.getByTestId('length_input_low').fill('30');
  await page.getByTestId('length_input_low').blur();
  await page.getByTestId('bottom-tab-footer-cancel').click();
  await expect(sheetButton(page)).toHaveCount(0);
  await expect(results(page, 25)).toBeVisible();

  await page.getByTestId('results_sort_button').click();
  await page.getByRole('radio', { name: 'Price: Low to High' }).click();
  // Set up after the option is chosen but before it is applied, so only a request caused by the
  // button satisfies it.
  const sorted = page.waitForRequest((request) => request.url().includes('sort=price-asc'));
  await sheetButton(page).click();
  await sorted;
});

test('"Reset" takes off what is only half typed, too', async ({ app, page }) => {
  await openResults(app);
  // Used for both the filters screen and the location sheet, because a locator looks its element
  // up anew each time.
  const zip = page.getByTestId('location_search_input');
  await openFilters(page);
  await page.getByTestId('used_pill').click();
  // Four digits are not yet a zip, so this text belongs to no filter, and resetting the filters
  // alone would leave it standing.
  await zip.fill('3310');
  await page.getByTestId('reset_button').click();
  await expect(zip).toHaveValue('');
  await expect(viewButton(page)).toHaveText('View 25 boats');
  await page.getByRole('button', { name: 'Close', exact: true }).click();

  await page.getByRole('button', { name: 'Location', exact: true }).click();
  await zip.fill('33101');
  // The sheet stays open after this press, whatever the id says: its emptied field and its button
  // are checked next.
  await page.getByTestId('bottom_sheet_close_button').click();
  await expect(zip).toHaveValue('');
  await expect(sheetButton(page)).toHaveText('View 25 boats');
});

test('a thumb follows the finger and counts when it is let go', async ({ app, page }) => {
  await openResults(app);
  await openFilters(page);
  await page.getByTestId('length_dropdown_button').click();
  // A length has two thumbs. The last one sets the upper limit, as "No min. to ..." confirms
  // below.
  const thumb = (await page.getByTestId('length_thumb').last().boundingBox())!;
  const y = thumb.y + thumb.height / 2;
  const finger = await putFinger(page, thumb.x + thumb.width / 2, y);
  await finger.moveTo({ x: 90 });
  // While the finger is still down the count stays that of all boats; only letting go asks for a
  // new one.
  await expect(viewButton(page)).toHaveText('View 25 boats');
  const counted = nextCount(page);
  await finger.lift();
  await expect(page.getByTestId('length_slider_subtitle')).toHaveText(/^No min\. to \d\dft$/);
  expect(await counted).toBeLessThan(25);
});

test('engine hours of none mean any: the thumb goes back to the end', async ({ app, page }) => {
  await openResults(app);
  await openFilters(page);
  await page.getByText('View more filters').click();
  const thumb = page.getByTestId('engine_hours_thumb');
  await thumb.scrollIntoViewIfNeeded();
  const start = (await thumb.boundingBox())!;
  const finger = await putFinger(page, start.x + start.width / 2, start.y + start.height / 2);
  // Moves past the left edge of the screen, so the thumb ends at its lowest value of zero hours.
  await finger.moveTo({ x: -40 });
  await finger.lift();
  await expect(page.getByTestId('engine_hours_slider_subtitle')).toHaveText('Any');
  // With 0 digits toBeCloseTo allows a difference of less than half a pixel.
  expect((await thumb.boundingBox())!.x).toBeCloseTo(start.x, 0);
});

test('the count is that of the last choice, however late the others answer', async ({
  app,
  page,
}) => {
  await openResults(app);
  await openFilters(page);
  // Only the first count is delayed. "New" is therefore answered about 2 s late, and "used",
  // chosen after it, at once.
  await app.control('POST', 'rules', { path: SEARCH, delay: 2000, times: 1 });
  const late = page.waitForResponse((response) => response.url().includes('condition=new'));
  await page.getByTestId('new_pill').click();
  await expect(viewButton(page)).toBeDisabled();
  const counted = page.waitForResponse((response) => response.url().includes('condition=used'));
  await page.getByTestId('used_pill').click();
  const { search } = await (await counted).json();
  // Waits until the outdated answer has arrived in full, as only then could it replace the newer
  // count.
  await (await late).finished();
  // Long enough for the late response to show if the app wrongly used it.
  await page.waitForTimeout(300);
  await expect(viewButton(page)).toHaveText(`View ${search.count} boats`);
});

test('that no boat matches is said until one does', async ({ app, page }) => {
  await openResults(app);
  await openFilters(page);
  await page.getByTestId('price_dropdown_button').click();
  const highest = page.getByTestId('price_input_high');
  const notice = page.getByText('Try expanding your search criteria');
  await highest.fill('1');
  await highest.blur();
  await expect(notice).toBeVisible();
  // A typed comma must not spoil the number, so "900,000" works like 900000.
  await highest.fill('900,000');
  await highest.blur();
  // The first digit may not be zero, so "View 0 boats" does not pass.
  await expect(viewButton(page)).toHaveText(/View [1-9]\d* boats/);
  // A short timeout, because the notice would also disappear by itself after a while.
  await expect(notice).toHaveCount(0, { timeout: 1000 });
});

test('a failed count stands in nobody’s way, and recovers by itself', async ({ app, page }) => {
  await openResults(app);
  await openFilters(page);
  // Three failures use up the first round of attempts. The button then works without a number
  // until a later attempt gets through.
  await app.control('POST', 'rules', { path: SEARCH, status: 500, body: {}, times: 3 });
  await page.getByTestId('new_pill').click();
  await expect(viewButton(page)).toHaveText('View boats');
  await expect(viewButton(page)).toBeEnabled();
  await expect(page.getByText('No Options Available')).toHaveCount(0);
  await expect(viewButton(page)).toHaveText(/View [1-9]\d* boats/);
});

test('a lasting outage is not answered by ever more questions', async ({ app, page }) => {
  // The clock has to be replaced before the app loads, so that the app's own timers run on it.
  await page.clock.install();
  await openResults(app);
  await openFilters(page);
  await app.control('POST', 'rules', { path: SEARCH, status: 500, body: {} });
  // Empties the request log, so that only what follows the outage is counted.
  await app.control('DELETE', 'requests');
  await page.getByTestId('new_pill').click();
  await expect(viewButton(page)).toHaveText('View boats');
  // Covers 90 s in 45 small steps. The answers come in real time between the steps, and the app
  // can only plan its next attempt after one has arrived.
  for (let second = 0; second < 90; second += 2) await page.clock.runFor(2000);
  // Three times at once, then after 5, 10, 20 and 40 seconds.
  const asked = (await app.requests(SEARCH)).length;
  // The waits add up to 75 s and so fit into the 90. Three attempts and one after each of the four
  // waits make 7, the least allowed; three in each of the five rounds make 15, the most.
  expect(asked).toBeGreaterThan(6);
  expect(asked).toBeLessThanOrEqual(15);

  await app.control('DELETE', 'rules');
  // The next attempt may be some time away, so each pass moves the clock by another 10 s until a
  // count shows.
  await expect(async () => {
    await page.clock.runFor(10_000);
    await expect(viewButton(page)).toHaveText(/View [1-9]\d* boats/, { timeout: 500 });
  }).toPass();
});

test('a search needs a name, and a guest an account, to be saved', async ({ app, page }) => {
  await openResults(app);
  await page.getByTestId('results_save_button').click();
  await sheetButton(page).click();
  await expect(page.getByText('Please name your search before saving it')).toBeVisible();
  await page.getByTestId('name_input').fill('Bay boats');
  await sheetButton(page).click();
  await expect(page.getByTestId('login-modal')).toBeVisible();
  // The guest was sent to the login, and nothing may have been stored before that.
  expect((await app.requests(SAVED_SEARCHES)).filter(({ method }) => method === 'POST')).toEqual(
    [],
  );
});

test('a guest who saves a search keeps the filters, with an account or without', async ({
  app,
  page,
}) => {
  await openResults(app);
  await openFilters(page);
  await page.getByTestId('used_pill').click();
  const save = async () => {
    // On the filters screen this button opens the sheet for saving, in spite of its id.
    await page.getByTestId('cancel_button').click();
    await page.getByTestId('name_input').fill('Used boats');
    await sheetButton(page).click();
  };
  await save();
  // The guest turns the login down here. The second save below still needs the filters screen as
  // it was.
  await app.closeByBackKey(page.getByTestId('login-modal'));
  await save();
  await signIn(page, 'bella.buyer@test.example');
  // No button is pressed after the sign-in, so the save that was waiting for it must go on by
  // itself.
  await expect(page.getByText('Search saved.')).toBeVisible();
  await viewButton(page).click();
  await expect(page.getByTestId('search-header').getByText('Used')).toBeVisible();
});

test('the filters screen saves what it shows, around the device when asked to', async ({
  app,
  page,
}) => {
  // The position has to be set and allowed before the app opens, as no later step grants it.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 25.77, longitude: -80.19 });
  await openResults(app, { isGuest: false });
  await openFilters(page);
  await page.getByTestId('used_pill').click();
  await page.getByTestId('cancel_button').click();
  // The first attempt to save fails and the second succeeds, so the typed name has to survive the
  // failure.
  await app.control('POST', 'rules', {
    method: 'POST',
    path: SAVED_SEARCHES,
    status: 500,
    times: 1,
  });
  await page.getByTestId('name_input').fill('Used near me');
  await sheetButton(page).click();
  await expect(page.getByText('Your search is not saved yet.')).toBeVisible();
  await expect(page.getByTestId('name_input')).toHaveValue('Used near me');
  await sheetButton(page).dblclick();
  await expect(page.getByText('Search saved.')).toBeVisible();

  // The filters stay, and so does the search behind them.
  await filtersScreen(page).getByTestId('back_button').click();
  await expect(filtersScreen(page)).toHaveCount(0);
  await expect(page.getByTestId('results_title')).toHaveText('16 results');

  // Leaves out the attempt that was refused with 500. What remains must be one search, although
  // the button was pressed twice.
  const saved = (await app.requests(SAVED_SEARCHES)).filter(
    ({ method, status }) => method === 'POST' && status < 300,
  );
  // The test picks no place itself: latitude and longitude are those given to the browser above.
  expect(saved.map(({ body }) => body)).toMatchObject([
    {
      name: 'Used near me',
      searchParams: { condition: 'used', distance: '200mi', lat: 25.77, lon: -80.19 },
    },
  ]);
});

test('a search that could not be saved is told once', async ({ app, page }) => {
  await openResults(app, { isGuest: false });
  // This refusal lasts, so attempts the app repeats also fail, and together they may show one
  // message only.
  await app.control('POST', 'rules', { method: 'POST', path: SAVED_SEARCHES, status: 500 });
  await page.getByTestId('results_save_button').click();
  await page.getByTestId('name_input').fill('Bay boats');
  await page.getByTestId('name_input').press('Enter');
  await expect(page.getByText('Unable to save your search.')).toHaveCount(1);
  // The first argument of a recorded call is the event's name. A search that was not stored must
  // not be reported as saved.
  const events = (await app.calls('firebase')).map(({ args }) => args[0]);
  expect(events).not.toContain('search_saved');
});
