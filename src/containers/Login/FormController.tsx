/*
 * Picks the form for the current page and gives it one way to move on. A form calls handleSubmit
 * with the next page, and this passes it to toggleForm while the component is mounted. The mounted
 * flag is a ref, so changing it causes no render.
 */
import { useEffect, useRef } from 'react';

import { LoginSocial } from '@/containers/Landing/LoginSocial';

import { ChangePasswordForm } from './forms/ChangePasswordForm';
import { ForgotPasswordForm } from './forms/ForgotPasswordForm';
import { LogInForm } from './forms/LogInForm';
import { SignUpForm } from './forms/SignUpForm';
import { Success } from './forms/Success';
import { VerificationScreen } from './forms/VerificationScreen';
import { PAGE_TYPES, type PageType } from './pages';

interface Props {
  page: PageType;
  isModal: boolean;
  toggleForm: (next: PageType) => void;
  footerPosition: number | null;
}

/** The form of one visit to a page. */
export const FormController = ({ page, isModal, toggleForm, footerPosition }: Props) => {
  const isShown = useRef(false);
  useEffect(() => {
    // Set in the effect and not just as a starting value, because a cleanup followed by a new run
    // must make the form count as shown again.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  // An answer that comes after the user has left the page leads nowhere.
  const handleSubmit = (next: PageType) => {
    if (isShown.current) toggleForm(next);
  };

  switch (page) {
    case PAGE_TYPES.LANDING:
    case PAGE_TYPES.SIMPLE_LANDING:
      return <LoginSocial handleEmail={() => handleSubmit(PAGE_TYPES.LOGIN)} />;
    case PAGE_TYPES.LOGIN:
      return <LogInForm handleSubmit={handleSubmit} />;
    case PAGE_TYPES.CREATE:
      return <SignUpForm handleSubmit={handleSubmit} />;
    case PAGE_TYPES.VERIFY:
      return <VerificationScreen />;
    case PAGE_TYPES.FORGOT_PASSWORD:
      return <ForgotPasswordForm handleSubmit={handleSubmit} />;
    case PAGE_TYPES.CHANGE_PASSWORD:
      return (
        <ChangePasswordForm
          handleSubmit={handleSubmit}
          isModal={isModal}
          footerWrapperPosition={footerPosition}
        />
      );
    // Any page without a case above ends here and is handed to Success as its type.
    default:
      return <Success type={page} handleSubmit={handleSubmit} />;
  }
};
