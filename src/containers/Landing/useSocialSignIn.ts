import { crashReports } from '@/platform/crashReports';
import { useOneAtATime } from '@/shared/lib/useOneAtATime';
import type { AuthOperations } from '@/store/session';

/** Opens a provider's hosted page. The outcome reaches the session by itself. */
export const useSocialSignIn = (auth: AuthOperations | null) =>
  useOneAtATime(async (provider: string) => {
    try {
      await auth?.socialSignIn(provider);
    } catch (error) {
      const report = new Error(`Error occurred during social sign in: ${error}`);
      crashReports.recordError(report).catch(() => {});
    }
  });
