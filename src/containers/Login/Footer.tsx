/*
 * Draws the links below a login form, chosen by the current page. The texts come from the page
 * table and the presses go back to the owner through callbacks, so nothing is stored here.
 */
import type { ComponentRef, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { legacyColors } from '@/theme';

import { LANDING_PAGES, LOGIN_PAGE_CONFIG, PAGE_TYPES, type PageType } from './pages';
import { TextButton } from './TextButton';

interface Props {
  page: PageType;
  toggleForm: (next: PageType) => void;
  handleFooterLinkPress: () => void;
  /**
   * Sits on the link row, which is mounted even when it has no text, so the ref is filled on each
   * page that has a footer.
   */
  footerWrapperRef: RefObject<ComponentRef<typeof View> | null>;
}

const { FORGOT_PASSWORD, FORGOT_PASSWORD_SUCCESS, LOGIN, SIGNUP_SUCCESS } = PAGE_TYPES;
/**
 * These pages return null before the page table is read, so the ref has no view while they show.
 */
const WITHOUT_FOOTER: PageType[] = [FORGOT_PASSWORD_SUCCESS, SIGNUP_SUCCESS];

export const Footer = ({ page, toggleForm, handleFooterLinkPress, footerWrapperRef }: Props) => {
  if (WITHOUT_FOOTER.includes(page)) return null;
  // An empty body1 drops both the text and its link, as well as the top margin, whatever body2
  // holds.
  const { body1, body2 } = LOGIN_PAGE_CONFIG[page].footer;

  return (
    <View style={[styles.footer, body1 !== '' && styles.filled]}>
      {page === LOGIN && (
        <TextButton
          text="Forgot Password?"
          size="15px"
          onPress={() => toggleForm(FORGOT_PASSWORD)}
        />
      )}
      <View
        ref={footerWrapperRef}
        style={[styles.row, LANDING_PAGES.includes(page) && styles.column]}
      >
        {body1 !== '' && (
          <>
            <Text style={styles.text}>{body1}</Text>
            <TextButton text={body2} size="14px" onPress={handleFooterLinkPress} />
          </>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 20 },
  filled: { marginTop: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  column: { flexDirection: 'column', alignItems: 'center', gap: 5 },
  text: {
    color: legacyColors.black,
    fontSize: 14,
  },
});
