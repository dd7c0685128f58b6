import { keyValueStore } from '@/platform/keyValueStore';

import type { Purpose, Purposes } from './types';

const STORAGE_KEY = 'refusedPurposes';

const refused = new Set<string>();
const followers: { purpose: Purpose; tell: (isRefused: boolean) => void }[] = [];

let isRestored = false;
const restored = keyValueStore
  .getItem(STORAGE_KEY)
  .then((text) => (JSON.parse(text ?? '[]') as string[]).forEach((each) => refused.add(each)))
  .catch(() => {})
  .finally(() => {
    isRestored = true;
  });

/** A promise while the stored refusals are loading; undefined once they are loaded. */
export const untilRestored = () => (isRestored ? undefined : restored);

/** False for a user who was never asked. */
export const hasRefused = (purpose: Purpose) => refused.has(purpose);

export const hasRefusedAny = () => refused.size > 0;

/** For SDKs that collect data on their own: calls `tell` at start-up and after each change. */
export const onRefusal = (purpose: Purpose, tell: (isRefused: boolean) => void) => {
  followers.push({ purpose, tell });
  void restored.then(() => tell(hasRefused(purpose)));
};

/** Stores the user's choices; a purpose missing from `purposes` keeps its state. */
export const keepChoices = async (purposes: Purposes) => {
  await restored;
  const changed = Object.keys(purposes).filter((id) => refused.has(id) === purposes[id]!.enabled);
  if (changed.length === 0) return;
  for (const id of changed) {
    if (!refused.delete(id)) refused.add(id);
    for (const { purpose, tell } of followers) if (purpose === id) tell(refused.has(id));
  }
  await keyValueStore.setItem(STORAGE_KEY, JSON.stringify([...refused]));
};
