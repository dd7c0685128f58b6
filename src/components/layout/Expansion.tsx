/*
 * Shows a card with a title row that opens and shuts the body below it. The state lives here and
 * starts shut; a parent can follow it through `onOpen` but cannot set it. While shut, the children
 * are unmounted, so they lose their own state.
 */
import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { snakeCase } from '@/lib/snakeCase';

import { icons } from '../icons';
import { Text } from '../texts/Text';
import { CardWrapper } from './CardWrapper';

type Props = PropsWithChildren<{
  title: string;
  /** Told the new state once the body is shown or hidden. */
  onOpen?: (open: boolean) => void;
}>;

export class Expansion extends Component<Props, { open: boolean }> {
  state = { open: false };

  /**
   * The new state is worked out from the previous one, not from the last render. The second
   * function runs after the update is on screen, so `this.state.open` is already the new value
   * there.
   */
  handleToggle = () =>
    this.setState(
      ({ open }) => ({ open: !open }),
      () => this.props.onOpen?.(this.state.open),
    );

  render() {
    const { title, children } = this.props;
    const { open } = this.state;
    const Arrow = open ? icons.UpArrowIcon : icons.DownArrowIcon;

    return (
      <CardWrapper style={styles.card}>
        <View style={styles.row}>
          <TouchableOpacity
            testID={`${snakeCase(title)}_button`}
            accessibilityRole="button"
            aria-expanded={open}
            activeOpacity={0.6}
            onPress={this.handleToggle}
            style={styles.touchable}
          >
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            <Arrow size={24} />
          </TouchableOpacity>
        </View>
        {open && (
          <View testID="expansion_content" style={styles.content}>
            {children}
          </View>
        )}
      </CardWrapper>
    );
  }
}

/**
 * The specific bottom width wins over `borderWidth: 0`, which leaves a single line of
 * `CardWrapper`'s frame.
 */
const styles = StyleSheet.create({
  card: { borderWidth: 0, borderBottomWidth: 1, borderRadius: 0 },
  row: { alignSelf: 'stretch', height: 50, marginHorizontal: 12 },
  touchable: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  title: {
    flexShrink: 1,
    fontSize: 18,
    fontWeight: '600',
    textAlign: 'left',
  },
  content: { alignSelf: 'stretch', paddingBottom: 4 },
});
