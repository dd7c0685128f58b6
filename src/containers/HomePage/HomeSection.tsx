import type { ComponentProps, PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { CardWrapper } from '@/shared/components/CardWrapper';
import { Title } from '@/shared/components/Title';

interface Props extends Pick<ComponentProps<typeof Title>, 'title' | 'action' | 'handlePress'> {
  testID?: string;
  /** Reaches from edge to edge. */
  isWide?: boolean;
}

/** A titled card of the home page. */
export const HomeSection = ({
  testID,
  isWide = false,
  children,
  ...title
}: PropsWithChildren<Props>) => (
  <CardWrapper testID={testID} style={[styles.card, !isWide && styles.narrow]}>
    <Title {...title} morePaddingBottom />
    {children}
  </CardWrapper>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, paddingBottom: 12 },
  narrow: { marginHorizontal: 10 },
});
