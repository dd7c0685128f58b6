/** @jest-environment ./jest/sandboxEnvironment.js */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { API_ROUTES } from '@/constants/apiRoutes';
import { http } from '@/store';

import { AppState, queryClient } from '../../../jest/AppState';
import { sandbox, signInAs } from '../../../jest/sandbox';
import { BoatLeadIdsProvider, useBoatLeadIds } from './BoatLeadIdsProvider';

/**
 * useBoatLeadIds throws without its provider, so the hook is rendered inside both the app state
 * and the provider.
 */
const Page = ({ children }: PropsWithChildren) => (
  <AppState>
    <BoatLeadIdsProvider>{children}</BoatLeadIdsProvider>
  </AppState>
);

// The query client is shared by the tests here; without clearing it, conversations cached in one
// test could show up in the next.
beforeEach(async () => {
  await sandbox.reset();
  queryClient.clear();
});

test('a boat counts as written to at once, and has its conversation when the inbox lists it', async () => {
  await signInAs('bella.buyer@test.example');
  const { result } = await renderHook(useBoatLeadIds, { wrapper: Page });
  await waitFor(() => expect(result.current.getConversationByBoatId('1001')).toBeDefined());
  // The wait for boat 1001 shows that the inbox has loaded, so false for 1006 means that there is
  // no lead yet. Missing ids must not count as leads either.
  expect([1006, '', undefined].map(result.current.hasBoatLead)).toEqual([false, false, false]);

  // The id goes in as a number and is looked up as text, since both become the key "1006".
  await act(async () => result.current.addInteractedBoatLeadId(1006));
  expect(result.current.hasBoatLead('1006')).toBe(true);
  expect(result.current.getConversationByBoatId(1006)).toBeUndefined();

  // The request creates the conversation; invalidating the queries makes the inbox fetch it.
  await act(() => http.post(API_ROUTES.CONTACT_SELLER, { imtId: 1006, customer: {} }));
  await act(() => queryClient.invalidateQueries());
  expect(result.current.getConversationByBoatId(1006)?.friendlyName).toMatch('Montauk');
});

test('what one user wrote says nothing about the next one', async () => {
  await signInAs('bella.buyer@test.example');
  const { result } = await renderHook(useBoatLeadIds, { wrapper: Page });
  await act(async () => result.current.addInteractedBoatLeadId(1006));
  // The provider stays mounted while the user changes, so its own reset is tested and not a fresh
  // mount.
  await act(() => signInAs('nora.new@test.example'));
  expect(result.current.hasBoatLead(1006)).toBe(false);
});
