/*
 * Wraps its children in a card under a title, passing every prop other than testID and children on
 * to that title.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { CardWrapper } from '@/components/layout/CardWrapper';
import { Title } from '@/components/texts/Title';

interface Props extends Pick<ComponentProps<typeof Title>, 'title' | 'action' | 'handlePress'> {
  testID?: string;
}

/** A titled card of the home page, from edge to edge. */
export const HomeSection = ({ testID, children, ...title }: PropsWithChildren<Props>) => (
  <CardWrapper testID={testID} style={styles.card}>
    <Title {...title} morePaddingBottom />
    {children}
  </CardWrapper>
);

/**
 * Without side borders and rounded corners the card can meet the screen's edges.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, borderLeftWidth: 0, borderRightWidth: 0, borderRadius: 0 },
});
