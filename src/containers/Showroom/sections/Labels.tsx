/*
 * Renders a gallery of sample text, header, button and icon components, grouped into titled
 * Specimen blocks. The component takes no props and keeps no state: each variation is spelled out
 * as literal props in the JSX. The headers share one NavigationContainer, so code beneath it that
 * reads React Navigation's context finds one without a real navigator being set up. Two specimens
 * are built from lists instead: the icon row follows the keys of the theme's icon table, while the
 * Typography samples follow a fixed list of variants.
 */
import { NavigationContainer } from '@react-navigation/native';
import Anchor from 'lucide-react-native/icons/anchor';
import { View } from 'react-native';

import { FONT_TYPE, PriceDrop } from '@/shared/components/boats/PriceDrop';
import { PriceDropNew } from '@/shared/components/boats/PriceDropNew';
import { FooterButtonBar } from '@/shared/components/buttons/FooterButtonBar';
import { SecondaryButton } from '@/shared/components/buttons/SecondaryButton';
import { icons } from '@/shared/components/icons';
import { ThemedIcon } from '@/shared/components/icons/ThemedIcon';
import { Header } from '@/shared/components/layout/Header';
import { Body, BodySmall, Caption, H1, H2, H3 } from '@/shared/components/texts/AppText';
import { Title } from '@/shared/components/texts/Title';
import { Typography } from '@/shared/components/texts/Typography';
import { UnderlinedLink } from '@/shared/components/texts/UnderlinedLink';
import { icon, type IconToken } from '@/theme';

import { GallerySection, Specimen } from '../Specimen';

/**
 * Shared handler for samples whose press should have no effect here. Living at module level, it
 * keeps the same identity between renders. The header labelled "Done" gets no handler at all,
 * which shows an action text without an onAction.
 */
const nothing = () => undefined;

/**
 * React Navigation by default rejects a container nested inside another, so this section has to be
 * mounted outside any other NavigationContainer. Object.keys is typed as string[], hence the cast
 * to IconToken[]; a token added to the theme then appears in the icon row without an edit here.
 * The token 'xxl' is passed no icon, leaving the drawing to ThemedIcon, and the other tokens get
 * the anchor.
 */
export default function Labels() {
  // The header and footer groups use a horizontal margin of -16 to reach past the content box on
  // both sides: in a parent 328 wide they become 328 + 16 + 16 = 360 wide. The value must follow
  // the padding around them if the bars are to end at its edge. In the Typography list, "as const"
  // keeps the names as literal types, which the variant prop can then check.
  return (
    <GallerySection title="Labels, headers, bars">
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
      <Specimen title="Title">
        <Title title="Recently Viewed" />
        <Title title="Boats Near You" action="View All" handlePress={nothing} />
        <Title
          title="Sell Your Boat"
          subTitle="Reach buyers everywhere"
          action="Start"
          handlePress={nothing}
        />
        <Title
          title="With an icon"
          CustomIcon={icons.ProfileIcon}
          actionContainerStyle={{ marginBottom: 0 }}
        />
      </Specimen>
      <Specimen title="Price drops">
        <View style={{ flexDirection: 'row', gap: 16 }}>
          <PriceDrop amount="$12,500" />
          <PriceDrop amount="$12,500" type={FONT_TYPE.RESULTS} />
          <PriceDropNew amount="$12,500" />
        </View>
      </Specimen>
      <Specimen title="SecondaryButton, UnderlinedLink">
        <SecondaryButton text="Forgot Password" onPress={nothing} />
        <UnderlinedLink title="Terms and Conditions" onPress={nothing} />
      </Specimen>
      <Specimen title="ThemedIcon">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 }}>
          {(Object.keys(icon) as IconToken[]).map((token) => (
            <ThemedIcon key={token} token={token} icon={token === 'xxl' ? undefined : Anchor} />
          ))}
        </View>
      </Specimen>
      <Specimen title="Typography">
        {(['headline', 'title', 'tagline', 'button', 'body1', 'body2'] as const).map((variant) => (
          <Typography key={variant} variant={variant}>
            {variant}
          </Typography>
        ))}
      </Specimen>
      <Specimen title="AppText">
        <H1>H1: find your boat</H1>
        <H2>H2: find your boat</H2>
        <H3>H3: find your boat</H3>
        <Body>Body: find your boat</Body>
        <BodySmall>BodySmall: find your boat</BodySmall>
        <Caption color="red">Caption: find your boat</Caption>
      </Specimen>
      <Specimen title="FooterButtonBar">
        <View style={{ gap: 16, marginHorizontal: -16 }}>
          <FooterButtonBar
            buttonList={[{ text: 'Cancel', variant: 'secondary' }, { text: 'Show 1,204 Boats' }]}
          />
          <FooterButtonBar
            isShadowed={false}
            buttonList={[
              { text: 'Save Search', variant: 'tertiary' },
              { text: 'Apply', disabled: true },
            ]}
          />
        </View>
      </Specimen>
    </GallerySection>
  );
}
