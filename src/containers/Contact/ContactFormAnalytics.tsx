import { useEffect } from 'react';

import { crashReports } from '@/platform/crashReports';
import {
  FIREBASE_EVENTS,
  generateAnalyticsTimestamp,
  logScreenView,
  PORTAL,
  SCREEN_NAMES,
  sendEvent,
  SITE_TYPE,
} from '@/utils/analytics';

import { ContactFormWrapper, type ContactFormWrapperProps } from './ContactFormWrapper';

const NAME = SCREEN_NAMES.CONTACT_FORM_SCREEN;

/** The contact form as a page of its own, which analytics counts as one. */
export const ContactFormAnalytics = (props: ContactFormWrapperProps) => {
  const { imtId } = props;

  useEffect(() => {
    crashReports.log(`Rendering ${NAME} Screen`).catch(() => {});
    sendEvent(FIREBASE_EVENTS.PAGE_VIEW, {
      page_location: `/contact-form/${imtId}`,
      page_title: NAME,
      page_path: NAME,
      portal: PORTAL.QUAYMART,
      site_type: SITE_TYPE.APP,
      timestamp: generateAnalyticsTimestamp(),
    });
    logScreenView(NAME).catch(() => {});
  }, [imtId]);

  return <ContactFormWrapper {...props} />;
};
