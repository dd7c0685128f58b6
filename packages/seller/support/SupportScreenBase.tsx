/*
 * Draws the support screen as one section list: the ways to contact support form its header, and
 * each frequently asked question is a section. The texts of the questions come from faqContent,
 * while the contact details and what a press on them does come from the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../kit/Icon';
import { icons, type IconDrawing } from '../kit/icons';
import { SectionList } from '../kit/SectionList';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';
import { faqContent } from './faqContent';

/**
 * Taken once when the module loads, so the styles below keep the sizes worked out at that time.
 */
const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

interface Props {
  customerSupportEmail: string;
  customerSupportNumber: string;
  supportHours: string;
  onEmailPress: () => void;
  onPhoneNumberPress: () => void;
}

/**
 * Built once, since the questions don't depend on props. The title is plain data, but the answer's
 * element is made only when render is called.
 */
const sections = faqContent.map(({ title, description }) => ({
  title,
  render: () => <Text.Body color={colors.text.secondary}>{description}</Text.Body>,
}));

const Heading = ({ icon, text }: { icon: IconDrawing; text: string }) => (
  <View style={styles.heading}>
    <Icon icon={icon} colorVariant="secondary" />
    <Text.Headline variant="CTA">{text}</Text.Headline>
  </View>
);

const ContactLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Text.Body variant="button" role="link" underlined color={colors.text.action} onPress={onPress}>
    {text}
  </Text.Body>
);

/**
 * The phone number is a link nested in the text of the support hours, so both flow and wrap as one
 * line; the explicit space keeps them apart, as JSX drops a line break.
 */
const Header = (contact: Props) => (
  <>
    <View style={styles.contact}>
      <Heading icon={icons.Headset} text="Contact our customer support" />
      <View style={styles.ways}>
        <ContactLink text={contact.customerSupportEmail} onPress={contact.onEmailPress} />
        <Text.Body color={colors.text.secondary}>
          <ContactLink text={contact.customerSupportNumber} onPress={contact.onPhoneNumberPress} />{' '}
          {contact.supportHours}
        </Text.Body>
      </View>
    </View>
    <View style={styles.questions}>
      <Heading icon={icons.MessageQuestion} text="Frequently Asked Questions" />
    </View>
  </>
);

/** How to reach support, and what private sellers ask most. */
export const SupportScreenBase = (contact: Props) => (
  <SectionList
    sections={sections}
    header={<Header {...contact} />}
    contentContainerStyle={styles.list}
  />
);

/**
 * Components may use this constant above its declaration because they read it when they render.
 * Code that runs while the module loads, as sections does, could not.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.ms16, backgroundColor: colors.surface.primary },
  contact: { paddingVertical: spacing.mvs16 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.ms8,
    paddingVertical: spacing.mvs16,
  },
  ways: { gap: spacing.mvs16, paddingTop: spacing.mvs8 },
  questions: { paddingTop: spacing.mvs16 },
});
