/*
 * Builds a mailto link with device details and hands it to the platform to open.
 */
import { reportFailure } from '@/lib/reportFailure';
import { deviceInfo } from '@/platform/deviceInfo';
import { links } from '@/platform/links';
import { setting } from '@/platform/settings';

/** Opens a mail to support that says what the app runs on. */
export const handleEmail = async (subject: string): Promise<void> => {
  // Encoding turns the line breaks into %0A and keeps an "&" in the subject from starting another
  // parameter.
  const body = [
    'OS: Android',
    `API Level: ${deviceInfo.apiLevel}`,
    `App Version: ${deviceInfo.appVersion}`,
  ].join('\n');
  try {
    await links.open(
      `mailto:${setting('SUPPORT_EMAIL')}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`,
    );
  } catch (error) {
    // The error stops here, so callers cannot tell that opening failed.
    reportFailure(`Error sending contact support email ${error}`, error);
  }
};
