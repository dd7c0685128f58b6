/*
 * Lays out the financing page as one scrolling column: a banner with the heading over it, three
 * buttons, and the texts and cards from the content object. The buttons share one handler and
 * differ in the position they report. The banner lies outside the layout flow, so the heading's
 * top margin, not the image, decides where the rest begins.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { ShadowCard } from '@/components/layout/ShadowCard';
import { Text } from '@/components/texts/Text';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { legacyColors } from '@/theme';
import { ACTION_TYPE, DETAILED_PAGE, FIREBASE_EVENTS, sendEvent } from '@/utils/analytics';
import { openFinancingWebview } from '@/utils/financing';

import { QuaymartLogo } from './drawings';
import { FINANCE_CONTENT } from './financeContent';
import { CtaButton, FeedbackCard, Option } from './parts';

/**
 * In layout points. The banner is centred by putting its left edge at half the screen and pulling
 * it back by half its own width. On a screen 390 wide that is 195 - 296 = -101, so 101 points are
 * cut off on each side. With a height of 276 and the heading starting at 200, the lower 76 points
 * lie behind the heading.
 */
const BANNER = { width: 592, height: 276 };

/**
 * The opening is not waited for, so the click is reported whether or not the page opens. The
 * position becomes part of the label, as in "get pre-qualified - top", which is how the three
 * buttons are told apart.
 */
const apply = (position: 'top' | 'middle' | 'bottom') => {
  void openFinancingWebview();
  sendEvent(FIREBASE_EVENTS.INTERNAL_LINK, {
    action_type: ACTION_TYPE.CLICK,
    action_label: `get pre-qualified - ${position}`,
    detailed_page_name: DETAILED_PAGE.FINANCE,
    site_section: 'services',
    site_subsection: 'services',
  });
};

/** What a boat loan is like, and three ways to ask for one. */
export const FinanceScreen = () => (
  <ScreenLayout>
    <ScrollView testID="finance_screen_container" style={styles.page}>
      <Image source={require('./finance-banner.webp')} style={styles.banner} />
      <View style={styles.heading}>
        <Text style={styles.title}>Financing made easy</Text>
        <Text style={styles.subtitle}>Instantly pre-qualify for a boat loan.</Text>
      </View>
      <View style={styles.band}>
        <CtaButton testID="cta_button_top" onPress={() => apply('top')} />
      </View>
      <View style={styles.logo}>
        <QuaymartLogo />
      </View>
      <Text style={[styles.sectionTitle, styles.narrow]}>Your One-Stop Shop for Boat Loans</Text>
      <View style={styles.content}>
        <View style={styles.options}>
          {FINANCE_CONTENT.options.map((option) => (
            <Option key={option} option={option} />
          ))}
          <CtaButton testID="cta_button_middle" onPress={() => apply('middle')} />
        </View>
        <Text style={styles.sectionTitle}>Corvex Funding Our Preferred Boat Financing Partner</Text>
        {FINANCE_CONTENT.cards.map(({ Icon, header, text }) => (
          <ShadowCard key={header} icon={<Icon />} header={header} text={text} />
        ))}
        <CtaButton testID="cta_button_bottom" onPress={() => apply('bottom')} />
        <FeedbackCard {...FINANCE_CONTENT.feedback} />
      </View>
    </ScrollView>
  </ScreenLayout>
);

/**
 * The narrow style is listed after sectionTitle where both are used, so its width of 250 and its
 * weight replace the 300 and the lighter weight.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.main },
  banner: { ...BANNER, position: 'absolute', top: 0, left: '50%', marginLeft: -BANNER.width / 2 },
  heading: { alignItems: 'center', gap: 4, marginTop: 200, paddingBottom: 16 },
  title: { fontSize: 24, fontWeight: '700' },
  subtitle: { fontSize: 16 },
  band: { padding: 16, backgroundColor: '#D6E2F0' },
  logo: { alignItems: 'center', paddingVertical: 20 },
  sectionTitle: {
    alignSelf: 'center',
    maxWidth: 300,
    fontSize: 20,
    lineHeight: 27,
    fontWeight: '600',
    textAlign: 'center',
  },
  narrow: { maxWidth: 250, fontWeight: '700' },
  content: { gap: 20, padding: 16 },
  options: {
    gap: 20,
    padding: 20,
    borderRadius: 12,
    backgroundColor: legacyColors.card,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.1)',
  },
});
