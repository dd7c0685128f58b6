/*
 * Draws the app's text components in one section, a specimen for each component, with variants
 * that differ in a prop or two. It keeps no state of its own, and the samples that need a press
 * handler share one that does nothing.
 */
import { icons } from '@/components/icons';
import { Body, BodySmall, Caption, H1, H2, H3 } from '@/components/texts/AppText';
import { DecorativeText } from '@/components/texts/DecorativeText';
import { ExpandableText } from '@/components/texts/ExpandableText';
import { Title } from '@/components/texts/Title';
import { Typography } from '@/components/texts/Typography';
import { UnderlinedLink } from '@/components/texts/UnderlinedLink';
import { legacyColors } from '@/theme';

import { Section, Specimen } from '../Specimen';

/**
 * Stands in where a sample needs a handler, so that it is drawn as pressable while a press leads
 * nowhere.
 */
const nothing = () => undefined;

/**
 * Has to stay longer than the maxChars of 74 passed below, or the first ExpandableText would have
 * nothing to cut. The two pieces make 170 characters, and the 74th is the space after "engines".
 * The space at the end of the first piece keeps the two sentences apart once they are joined.
 */
const LONG_TEXT =
  'One owner, always kept under cover and serviced every spring. The engines have 310 hours. ' +
  'New canvas and batteries last year, and a trailer that is included in the price.';

/**
 * The second ExpandableText passes no maxChars and so depends on the component's own limit; its 35
 * characters must stay below that limit for the sample to show an uncut text. The Typography names
 * are marked as const, because a plain string array would lose the literal types that the variant
 * prop is checked against.
 */
export default function Texts() {
  return (
    <Section title="Texts">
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
      <Specimen title="DecorativeText: default, coloured, smaller">
        <DecorativeText>Find your next boat</DecorativeText>
        <DecorativeText color={legacyColors.accent}>Find your next boat</DecorativeText>
        <DecorativeText size="12px">Find your next boat</DecorativeText>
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
      <Specimen title="ExpandableText: cut, and short enough to stay whole">
        <ExpandableText text={LONG_TEXT} maxChars={74} />
        <ExpandableText text="One owner, always kept under cover." />
      </Specimen>
      <Specimen title="UnderlinedLink">
        <UnderlinedLink title="Terms and Conditions" onPress={nothing} />
      </Specimen>
    </Section>
  );
}
