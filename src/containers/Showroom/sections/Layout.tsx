/*
 * Renders a gallery of layout components: headers, expanding sections, list rows, surfaces,
 * skeletons and a spotlight. Nearly everything is a fixed sample whose differences lie in its
 * literal props, with a no-op where a row or surface needs a press handler. The spotlight is the
 * one sample driven by state of this component: a button raises a flag, the flag makes the overlay
 * visible, and the overlay's close callback lowers it again. Headers sit in their own
 * NavigationContainer, which supplies the navigation context.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle } from 'react-native-svg';

import { TapButton } from '@/components/buttons/TapButton';
import { icons } from '@/components/icons';
import { CardWrapper } from '@/components/layout/CardWrapper';
import { Expansion } from '@/components/layout/Expansion';
import { ExpansionSection } from '@/components/layout/ExpansionSection';
import { Header } from '@/components/layout/Header';
import { JustifiedListItem } from '@/components/layout/JustifiedListItem';
import { MaskedSpotlight } from '@/components/layout/MaskedSpotlight';
import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { Wrapper } from '@/components/layout/Wrapper';
import { semanticColors, spacing, ThemedText } from '@/theme';

import { Section, Specimen } from '../Specimen';

/**
 * Gives rows and wrappers an onPress so that they take their pressable form, while the press
 * itself changes nothing. The disabled samples receive it too, so there the disabled flag is set
 * against an existing handler.
 */
const nothing = () => undefined;

/**
 * Must be mounted outside any other NavigationContainer, because React Navigation by default
 * rejects nested ones. Samples come in contrasting sets: a short title beside one long enough to
 * test wrapping or truncation, a value beside an icon, an enabled surface beside a disabled one.
 * Keep both sides of a pair when editing, or the difference can no longer be compared.
 */
export default function Layout() {
  // Controls MaskedSpotlight from outside. The button sets it to true and onClose sets it back to
  // false. Without that reset the flag would stay true, and a later press on the button would set
  // the same value and cause no change.
  const [isSpotlit, setIsSpotlit] = useState(false);

  // In the last list row showDivider is left out, so the divider separates rows without closing
  // the list. The spotlight's mask is a circle centred at (120, 200) with radius 60, covering x
  // from 60 to 180 and y from 140 to 260 in the coordinates of the SVG that holds it. These
  // numbers are fixed and not measured from the button, so moving the button does not move the
  // circle.
  return (
    <Section title="Layout">
      <Specimen title="Header">
        <NavigationContainer>
          <View style={{ gap: 12, marginHorizontal: -16 }}>
            <Header title="My Boats" />
            <Header title="Edit Profile" atStart={false} actionText="Save" onAction={nothing} />
            <Header
              title="Change Password"
              atStart={false}
              variant="newPrimary"
              capitaliseTitle={false}
            />
            <Header title="Frequently Asked Questions and Support for Sellers" />
            <Header title="Frequently Asked Questions" actionText="Done" />
            <Header title="Only a title" titleOnly />
          </View>
        </NavigationContainer>
      </Specimen>
      <Specimen title="Expansion">
        <Expansion title="Sea Ray Models">
          <ThemedText variant="bodyDefault">Sundancer 320</ThemedText>
          <ThemedText variant="bodyDefault">SLX 280</ThemedText>
        </Expansion>
        <Expansion title="Rigid Inflatable Boats and Other Sport Boats with a Long Name">
          <ThemedText variant="bodyDefault">Content</ThemedText>
        </Expansion>
      </Specimen>
      <Specimen title="ExpansionSection">
        <ExpansionSection title="Boat Features">
          <ThemedText variant="bodyDefault">
            Bow thruster, teak deck, air conditioning and a generator that runs quietly all night.
          </ThemedText>
        </ExpansionSection>
        <ExpansionSection title="Propulsion">
          <JustifiedListItem label="Engine Make" value="Mercury" />
          <JustifiedListItem label="Total Power" value="700 hp" />
        </ExpansionSection>
      </Specimen>
      <Specimen title="JustifiedListItem">
        <JustifiedListItem label="Length" value="32 ft" showDivider />
        <JustifiedListItem
          label="Hull Material"
          value="Fibreglass reinforced plastic with a balsa core"
          showDivider
        />
        <JustifiedListItem
          label="Bow Thruster"
          icon={<icons.CheckCircle size={16} />}
          showDivider
        />
        <JustifiedListItem
          label="Pressable"
          value="More"
          icon={<icons.RightArrowIcon size={12} />}
          onPress={nothing}
          showDivider
        />
        <JustifiedListItem
          label="Icon left"
          value="Value"
          iconPosition="left"
          icon={<icons.PhoneIcon size={16} />}
          showDivider
        />
        <JustifiedListItem label="Disabled" value="More" onPress={nothing} disabled />
      </Specimen>
      <Specimen title="Wrapper">
        <View style={styles.surfaces}>
          <Wrapper style={styles.card}>
            <ThemedText variant="bodyDefault">The theme&apos;s surface</ThemedText>
          </Wrapper>
          <Wrapper backgroundColor={semanticColors.basic.action.surface} style={styles.card}>
            <ThemedText variant="bodyDefault">Another colour</ThemedText>
          </Wrapper>
          <Wrapper onPress={nothing} style={styles.card}>
            <ThemedText variant="bodyDefault">Pressable</ThemedText>
          </Wrapper>
          <Wrapper onPress={nothing} disabled style={styles.card}>
            <ThemedText variant="bodyDefault">Disabled</ThemedText>
          </Wrapper>
        </View>
      </Specimen>
      <Specimen title="CardWrapper">
        <CardWrapper style={styles.card}>
          <ThemedText variant="bodyDefault">A card&apos;s surface</ThemedText>
        </CardWrapper>
      </Specimen>
      <Specimen title="SkeletonLoader">
        <View style={styles.row}>
          <WrappedShimmerPlaceholder width={80} height={80} shimmerStyle={styles.round} />
          <View style={styles.lines}>
            <WrappedShimmerPlaceholder width={220} />
            <WrappedShimmerPlaceholder width={160} />
            <WrappedShimmerPlaceholder width={190} />
          </View>
        </View>
      </Specimen>
      <Specimen title="MaskedSpotlight">
        <TapButton text="Spotlight" handlePress={() => setIsSpotlit(true)} />
        <MaskedSpotlight
          isVisible={isSpotlit}
          dismissOnBackgroundPress
          onClose={() => setIsSpotlit(false)}
          renderMask={() => <Circle cx={120} cy={200} r={60} fill="#000" />}
        />
      </Specimen>
    </Section>
  );
}

/**
 * The row style leaves alignItems at its default, stretch, so the column of skeleton lines takes
 * the row's full height; that is what gives its justifyContent: 'center' room to centre the lines
 * beside the 80 by 80 block. A radius of 8 only rounds that block's corners, since a circle would
 * need 40. The surfaces style puts a secondary colour behind the wrappers, against which their own
 * backgrounds can be compared.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  round: { borderRadius: 8 },
  lines: { gap: spacing.s12, justifyContent: 'center' },
  surfaces: {
    gap: spacing.sm,
    padding: spacing.sm,
    backgroundColor: semanticColors.basic.surface.secondary,
  },
  card: { padding: spacing.md },
});
