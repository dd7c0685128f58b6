/*
 * Wraps the contact form and reports a page view once it has mounted, then again whenever the
 * boat's id changes.
 */
import { useEffect } from 'react';

import { crashReports } from '@/platform/crashReports';
import {
  describePage,
  FIREBASE_EVENTS,
  logScreenView,
  SCREEN_NAMES,
  sendEvent,
} from '@/utils/analytics';

import { ContactFormWrapper, type ContactFormWrapperProps } from './ContactFormWrapper';

const NAME = SCREEN_NAMES.CONTACT_FORM_SCREEN;

/** The contact form as a page of its own, which analytics counts as one. */
export const ContactFormAnalytics = (props: ContactFormWrapperProps) => {
  const { imtId } = props;

  useEffect(() => {
    // The empty catch keeps a failed log from becoming an unhandled rejection; the form does not
    // depend on it.
    crashReports.log(`Rendering ${NAME} Screen`).catch(() => {});
    sendEvent(FIREBASE_EVENTS.PAGE_VIEW, describePage(`/contact-form/${imtId}`, NAME));
    logScreenView(NAME).catch(() => {});
  }, [imtId]);

  return <ContactFormWrapper {...props} />;
};
