import type { Checks } from '../phone.ts';

export const checks: Checks = {
  'who signs in with Google stays signed in, also without a network': async (phone) => {
    await phone.open();
    await phone.press('Google Login Button');
    await phone.rest();
    await phone.consent('continue');
    await phone.see('Browse By Type');
    await phone.online(false);
    await phone.open();
    await phone.press('My Boats Button');
    await phone.see('Saved\nSearches');
  },
};
