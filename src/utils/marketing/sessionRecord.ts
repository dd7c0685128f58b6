import { keyValueStore } from '@/platform/keyValueStore';

const STORAGE_KEY = 'eventsTrackerMetadata';

interface SessionRecord {
  /** Milliseconds since 1970, 0 while no session is known. */
  lastTimeSessionStarted: number;
  sessionId: string | null;
}

/** A record that cannot be read counts as none. */
export const loadSessionRecord = async (): Promise<SessionRecord> => {
  const text = await keyValueStore.getItem(STORAGE_KEY).catch(() => null);
  try {
    const { lastTimeSessionStarted, sessionId } = JSON.parse(text ?? '{}');
    return {
      lastTimeSessionStarted: Number.isFinite(lastTimeSessionStarted) ? lastTimeSessionStarted : 0,
      sessionId: typeof sessionId === 'string' ? sessionId : null,
    };
  } catch {
    return { lastTimeSessionStarted: 0, sessionId: null };
  }
};

export const saveSessionRecord = (record: SessionRecord): void => {
  keyValueStore.setItem(STORAGE_KEY, JSON.stringify(record)).catch(() => {});
};

/** The local calendar day: a session lasts as long as it. */
export const getLocalDateString = (date: Date): string => {
  if (Number.isNaN(date.getTime())) return '1970-01-01';
  const pad = (part: number) => String(part).padStart(2, '0');
  return [date.getFullYear(), pad(date.getMonth() + 1), pad(date.getDate())].join('-');
};
