/*
 * Builds one complete state of the sandbox together with the routes that work on it. The stores
 * for accounts, catalogue, conversations and own listings come first and are then handed to the
 * route builders, so routes that take the same store share its state. The returned object also
 * exposes what the switches act on.
 */
import { createAccounts } from './accounts/accounts.ts';
import { likeRoutes } from './accounts/likes.ts';
import { profileRoutes } from './accounts/profile.ts';
import { savedSearchRoutes } from './accounts/savedSearches.ts';
import { createCatalogue } from './catalogue/index.ts';
import type { Route } from './http/types.ts';
import { createConversations } from './inbox/conversations.ts';
import { inboxRoutes } from './inbox/inbox.ts';
import { leadRoutes } from './inbox/leads.ts';
import { questionnaireRoutes } from './inbox/questionnaire.ts';
import { addSampleConversations } from './inbox/samples.ts';
import { createOwnListings } from './listings/ownListings.ts';
import { createPhotoRoutes } from './listings/photoUpload.ts';
import { redirectRoutes } from './pages/redirects.ts';
import { createSitePageRoutes } from './pages/sitePages.ts';
import { createPictureRoutes } from './pictures/index.ts';
import { type HostedMode, hostedPageRoutes } from './signin/hostedPages.ts';
import { userPoolRoutes } from './signin/userPool.ts';

export type World = ReturnType<typeof createWorld>;

/** Everything that users can change, in its starting state. */
export function createWorld(generated: number | undefined) {
  // One moment for all the parts, so that their dates agree.
  const now = new Date();
  // Leaves the key out altogether when no number is given; 0 is still passed on.
  const catalogue = createCatalogue({ now, ...(generated !== undefined && { generated }) });
  const accounts = createAccounts(now);
  const conversations = createConversations();
  addSampleConversations(conversations, catalogue, now);
  const ownListings = createOwnListings(accounts, catalogue, now);
  // An object rather than a bare variable, because the switches assign `mode` from outside and the
  // hosted pages read it through a function.
  const hosted: { mode: HostedMode } = { mode: 'ask' };

  // The catalogue comes first, so its boat wins if both know the id.
  const anyBoat = (id: number) => catalogue.boat(id) ?? ownListings.privateBoat(id);

  const routes: Route[] = [
    ...catalogue.routes,
    ...profileRoutes(accounts),
    ...likeRoutes(accounts, catalogue),
    ...savedSearchRoutes(accounts),
    ...inboxRoutes(accounts, conversations),
    ...leadRoutes(accounts, catalogue, conversations),
    ...questionnaireRoutes,
    ...ownListings.routes,
    ...createPhotoRoutes(),
    ...createPictureRoutes(anyBoat),
    ...userPoolRoutes(accounts),
    ...hostedPageRoutes(accounts, () => hosted.mode),
    ...createSitePageRoutes(anyBoat),
    ...redirectRoutes,
  ];
  // Handed over detached from `ownListings`, so `publish` must not rely on `this`.
  return { routes, accounts, hosted, publish: ownListings.publish };
}
