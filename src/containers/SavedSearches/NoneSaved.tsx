/*
 * Shows a title, a message and one button in place of an empty list. The kind of list picks the
 * texts and also decides where the button leads. Before it navigates, the button lets the owner
 * close the window around the list.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { ACCESSIBILITY_ROLES } from '@/constants/texts';
import { showResults, startNewSearch } from '@/navigation';
import { legacyColors } from '@/theme';

/** The kinds of empty state. */
export const TYPES = { SEARCH: 'search', LIKES: 'likes', INBOX: 'inbox' } as const;

/**
 * The union of the values, 'search' | 'likes' | 'inbox', not of the upper-case keys.
 */
type EmptyType = (typeof TYPES)[keyof typeof TYPES];

/**
 * Looked up by kind without a fallback, so each kind in TYPES needs an entry here.
 */
const TEXT_CONTENT = {
  [TYPES.SEARCH]: {
    title: 'No Saved Searches Yet',
    message: "You haven't saved any searches yet.\nThat's easy to fix.",
    cta: 'Create a Custom Search',
  },
  [TYPES.LIKES]: {
    title: 'No Saved Boats Yet',
    message: "You haven't liked any boats yet.\nThat's easy to fix.",
    cta: 'Start a New Search',
  },
  // The inbox itself shows `InboxEmpty`.
  [TYPES.INBOX]: {
    title: 'No Messages Yet',
    message: "You haven't received any messages yet.\nCheck back later!",
    cta: 'Browse Boats',
  },
} as const;

interface Props {
  /**
   * Saved boats are assumed if this is left out.
   */
  type?: EmptyType;
  /** Closes the window that the list stands in. */
  onLeave?: () => void;
}

/** Says that a list of saved things is empty, and leads to what could fill it. */
export const NoneSaved = ({ type = TYPES.LIKES, onLeave }: Props) => {
  const { title, message, cta } = TEXT_CONTENT[type];
  // The window closes first and the navigation follows. Only the search kind starts a new search;
  // likes and inbox both go to the results.
  const leave = () => {
    onLeave?.();
    if (type === TYPES.SEARCH) startNewSearch();
    else showResults();
  };

  return (
    <View testID="none_saved_container" style={styles.container}>
      <Text style={[styles.text, styles.title]}>{title}</Text>
      <Text style={styles.text}>{message}</Text>
      <TouchableOpacity
        testID={`none_saved_${type}_button`}
        accessibilityRole={ACCESSIBILITY_ROLES.BUTTON}
        activeOpacity={0.6}
        onPress={leave}
        style={styles.button}
      >
        <Text style={[styles.text, styles.link]}>{cta}</Text>
      </TouchableOpacity>
    </View>
  );
};

const { savedBackground, softAccent } = legacyColors.color;

/**
 * The container fills the space it is given and centres its content, so the parent has to offer it
 * height.
 */
const styles = StyleSheet.create({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: savedBackground,
  },
  text: {
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  title: { fontSize: 18, fontWeight: '600' },
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
  link: { color: softAccent, fontWeight: '500' },
});
