/*
 * Drives the My Boats tab in a browser: its liked boats, its saved searches, the badges for new
 * matches and the ways that lead in and out. An account is stored before each test, ahead of the
 * app's opening. The tests press and read the page through test ids, and use `app` for what a page
 * can't do by itself: rules make a request fail, and emitted events play the back key, a push or
 * the return from the background. Rules, routes and messages have to be set before the step that
 * makes the app ask for them.
 */
import { type App, barTab, expect, test } from './app.ts';
import { storeAccount } from './storedAccount.ts';
import { meetsNextButton } from './touch.ts';

const openMyBoats = async ({ page }: App) => {
  await barTab(page, 'My Boats').click();
  await expect(page.getByTestId('boat_result_card_0')).toBeVisible();
};

/**
 * Opens the app itself, without start values. A test that needs some, such as the one on new
 * matches, opens the app on its own and presses the tab afterwards.
 */
const openSavedSearches = async (app: App) => {
  await app.open();
  await openMyBoats(app);
  await app.page.getByTestId('tab_save_button').click();
};

/**
 * Turns each search id into one unread message: newMatches('8') gives a single message whose
 * search_id is '8'. The time is taken at the call, so messages made later in a test are newer.
 */
const newMatches = (...ids: string[]) =>
  ids.map((search_id) => ({ customPayload: { search_id }, read: false, createdAt: Date.now() }));

test.beforeEach(({ app }) => storeAccount(app));

test('liked boats are sorted, tagged and let go', async ({ app, page }) => {
  await app.open();
  await openMyBoats(app);
  // A locator is looked up anew at each use, so `card` means whichever boat stands first at that
  // moment, not one fixed boat.
  const card = page.getByTestId('boat_result_card_0');
  await page.getByTestId('sort_button').click();
  await page.getByText('Price: Low to High').click();
  await page.getByText('Apply').click();
  await expect(card).toContainText('$27,500');
  // A list in a new order begins at the top.
  await expect(card).toBeInViewport({ ratio: 0.9 });
  await expect(card).toContainText('Price Drop: 1.5k');

  // Only the first DELETE fails, and half a second late. The delay leaves time to see the boat
  // gone before the failure brings it back; the second unlike meets no rule.
  await app.control('POST', 'rules', { method: 'DELETE', status: 500, delay: 500, times: 1 });
  await card.getByTestId('like_button').click();
  await expect(card).not.toContainText('$27,500');
  await expect(page.getByText('Unable to unlike boat.')).toBeVisible();
  await expect(card).toContainText('$27,500');
  await expect(card).toBeInViewport({ ratio: 0.9 });

  const tab = page.getByTestId('tab_like_button');
  // The failed unlike has left the count at 4. The next one goes through and makes it 3.
  await expect(tab).toHaveText('Saved Boats (4)');
  // This call presses the heart too: no other press stands between the count of 4 and the count of
  // 3.
  expect(await meetsNextButton(card.getByTestId('like_button'))).toBe(false);
  await expect(card).not.toContainText('$27,500');
  await expect(tab).toHaveText('Saved Boats (3)');
});

test('a price drop is told with the new price, wherever the boat stands', async ({ app, page }) => {
  await app.open();
  await openMyBoats(app);
  const card = page.getByTestId('boat_result_card_0');
  await expect(card).toContainText('$98,500');
  await card.click();
  const header = page.getByTestId('boat-details-header-wrapper');
  await expect(header).toContainText('$98,500');
  await expect(page.getByText('Payment Calculator')).toBeAttached();

  // Both the boat's own page and the list of liked boats get the new price, while the rest of each
  // answer stays real. The pattern has one group, so $15 reads as $1 followed by a 5: "98,500"
  // becomes "91,500" and "98500" becomes "91500".
  await page.route(/\/(boat\/1002|liked\/boats)\?/, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(/98(,?)500/g, '91$1500');
    await route.fulfill({ response, body });
  });
  const news = [{ customPayload: { listing_id: '1002' }, read: false, createdAt: Date.now() }];
  // The message must be in place before the app comes back to the front, since that return is what
  // makes it look for news here.
  await page.evaluate((messages) => window.quaymartTest!.set('inAppMessages', messages), news);
  await app.emit('appState', 'background');
  await app.emit('appState', 'active');
  await expect(header).toContainText('$91,500');
  await app.emit('back');
  await expect(card).toContainText('Price Drop');
  await expect(card).toContainText('$91,500');
  // Playwright refuses to click a locator with several matches, so the filter leaves out tab bars
  // that are in the page but hidden.
  await barTab(page, 'Home').locator('visible=true').click();
  await expect(page.getByTestId('recently_viewed_boats_boat_price')).toHaveText('$91,500');
});

test('"My Boats" leads back from the pages on top of it, every time', async ({ app, page }) => {
  await openSavedSearches(app);
  // The second round starts from whatever the first way back has left behind, which a single visit
  // would not test.
  for (let visit = 0; visit < 2; visit++) {
    await page.getByTestId('my_profile').click();
    const account = page.getByText('My Account', { exact: true });
    await expect(account).toBeVisible();
    await barTab(page, 'My Boats').locator('visible=true').click();
    // A count of 0 asks that the account page has left the document; being covered by another page
    // would not do.
    await expect(account).toHaveCount(0);
    await expect(page.getByTestId('saved_searches_view')).toBeVisible();
  }
});

test('new matches light up until they are seen, and again when more arrive', async ({
  app,
  page,
}) => {
  // Unread messages would light up the bar as well.
  const body = { status: 'success', data: { conversations: [] } };
  await app.control('POST', 'rules', { path: '/secured/inbox/conversations', body });
  // The rule above has to stand before this opening, or the first look at the inbox could still
  // find conversations.
  await app.open({ inAppMessages: newMatches('8') });
  // With 1, each of the three marks must be visible exactly once; with 0, none may be. Hidden
  // copies don't count.
  const expectMarks = async (count: number) => {
    for (const mark of ['my-boats-badge', 'tab_save_button_badge', 'new-matches-badge']) {
      await expect(page.getByTestId(mark).locator('visible=true')).toHaveCount(count);
    }
  };
  await openMyBoats(app);
  await page.getByTestId('tab_save_button').click();
  await expectMarks(1);

  // The wheel scrolls what lies under the pointer, so the pointer has to be over the view first.
  await page.getByTestId('saved_searches_view').hover();
  await page.mouse.wheel(0, 5000);
  await page.getByTestId('mark_all_as_viewed_button').click();
  await expectMarks(0);

  // The message names search 10 instead of 8, so having seen the earlier matches must not silence
  // it.
  await page.evaluate((more) => window.quaymartTest!.set('inAppMessages', more), newMatches('10'));
  await app.emit('appState', 'background');
  await app.emit('appState', 'active');
  await expectMarks(1);

  // The push opens the results of search 10 directly. Going back then finds the marks gone,
  // without a press on "mark all as viewed".
  const push = { url: 'https://links.quaymart.example/matches', payload: { search_id: '10' } };
  await app.emit('push', push);
  await expect(page.getByTestId('saved-search-results-screen')).toBeVisible();
  await app.emit('back');
  await expect(page.getByTestId('saved_searches_view')).toBeVisible();
  await expectMarks(0);
});

test('a saved search is deleted when the user means it, and stays when that fails', async ({
  app,
  page,
}) => {
  await openSavedSearches(app);
  const remove = async () => {
    await page.getByTestId('saved-search-carousel-item-10').click();
    await page.getByText('Delete saved search').click();
    // Without `exact`, a button whose name merely contains "Delete" would match as well.
    await page.getByRole('button', { name: 'Delete', exact: true }).click();
  };

  // One DELETE fails, so the first remove() must leave all four searches, and the second, the same
  // steps again, must leave three.
  await app.control('POST', 'rules', { method: 'DELETE', status: 500, delay: 500, times: 1 });
  await remove();
  await expect(page.getByText('Unable to remove your saved search.')).toBeVisible();
  await expect(page.getByTestId('tab_save_button')).toHaveText('Saved Searches (4)');
  await expect(page.getByTestId('saved-search-carousel-item-10')).toBeInViewport();

  await remove();
  await expect(page.getByTestId('tab_save_button')).toHaveText('Saved Searches (3)');
  await expect(page.getByTestId('saved-search-carousel-item-10')).toHaveCount(0);
});

test('"View All" of the liked boats leads to them, whatever My Boats showed last', async ({
  app,
  page,
}) => {
  // My Boats is left with the saved searches chosen and a results page on top of them. "View All"
  // therefore has to get past that page and change the tab as well.
  await openSavedSearches(app);
  await page.getByTestId('search-button').first().click();
  await expect(page.getByTestId('saved-search-results-screen')).toBeVisible();

  const home = barTab(page, 'Home');
  await home.locator('visible=true').click();
  await page.getByTestId('liked_boats').getByText('View All').click();
  await expect(page.getByTestId('liked_boats_view')).toBeVisible();
  await expect(page.getByTestId('tab_like_button')).toHaveAttribute('aria-selected', 'true');
});

test('a second press on "Edit" opens no sheet over the editor', async ({ app, page }) => {
  await openSavedSearches(app);
  await page.getByTestId('saved-search-carousel-item-10').click();
  // The second click comes while the editor is already opening. Once the editor is cancelled,
  // neither it nor a sheet may remain.
  await page.getByTestId('view-results-button').dblclick();
  await page.getByTestId('cancel_button').click();
  await expect(page.getByTestId('search-page-modal')).toHaveCount(0);
  await expect(page.getByTestId('search_edit_component')).toHaveCount(0);
});
