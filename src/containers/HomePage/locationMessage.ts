import { setting } from '@/platform/settings';
import { openLink } from '@/shared/lib/openLink';

const NOT_FOUND = "We couldn't find boats near you.";
const openLocationHelp = () => openLink(setting('LOCATION_HELP_URL'));

/** Why there are no boats near the user, and what can be done about it. */
export const locationMessage = ({
  isEnabled,
  isAvailable,
}: {
  isEnabled: boolean;
  isAvailable: boolean;
}) => {
  if (!isEnabled) {
    return {
      message: NOT_FOUND,
      tag: "That's Easy to Fix",
      link: 'Enable Location',
      action: openLocationHelp,
    };
  }
  return { message: isAvailable ? NOT_FOUND : "Please check your phone's location settings" };
};
