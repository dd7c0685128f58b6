import { crashReports } from '@/platform/crashReports';
import { useOneAtATime } from '@/shared/lib/useOneAtATime';
import { useAuth } from '@/store/session';

// The session takes over within this time; until then a second press means the same.
const SETTLES_IN_MS = 1000;

export const useGuestSignIn = () => {
  const auth = useAuth();

  return useOneAtATime(async () => {
    try {
      await auth?.guestIn();
      await new Promise((resolve) => setTimeout(resolve, SETTLES_IN_MS));
    } catch (error) {
      const report = new Error(`Error occurred during guest sign in: ${error}`);
      crashReports.recordError(report).catch(() => {});
    }
  });
};
