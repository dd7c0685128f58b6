/*
 * Shows a notice over the app while the device is offline. Changes of the network restart a
 * one-second timer, and only a state that outlasts it reaches the component, so both the
 * appearance and the removal of the notice come a second late.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { OptimisedModal } from '@/components/sheets/OptimisedModal';
import { Text } from '@/components/texts/Text';
import { network } from '@/platform/network';
import { legacyColors } from '@/theme';

const SETTLED_AFTER_MS = 1000;

const Message = {
  title: 'No Internet Connection',
  body: 'Let’s get you back online. Check your network settings or make sure your Wi-Fi is turned on.',
};

/** The connection state, debounced so that a brief outage is ignored. */
const useSettledConnection = (): boolean | null => {
  // Null until a first state has settled; OfflineModal compares with false, so nothing is shown in
  // the meantime.
  const [settled, setSettled] = useState<boolean | null>(null);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let latest: boolean | null = null;
    const follow = (connected: boolean | null) => {
      // A repeated report of the same state must not restart the timer, or frequent reports could
      // put off the notice for good. An unknown state at the start also ends here.
      if (connected === latest) return;
      latest = connected;
      // Offline at 0 ms and online at 500 cancels the offline timer, and true is set at 1500
      // instead.
      clearTimeout(timer);
      timer = setTimeout(() => setSettled(connected), SETTLED_AFTER_MS);
    };
    // onChange may report only later changes, so the present state is fed in by hand.
    follow(network.getState());
    const stop = network.onChange(follow);
    return () => {
      stop();
      // A timer left running would set state after the component is gone.
      clearTimeout(timer);
    };
  }, []);

  return settled;
};

/** Covers everything while the device is offline, and goes by itself. */
export const OfflineModal = () => useSettledConnection() === false && <Notice />;

const Notice = () => (
  <OptimisedModal visible>
    <View testID="no_network_connection_container" style={styles.page}>
      <Image
        source={require('./offlineBackground.png')}
        resizeMode="cover"
        style={styles.picture}
      />
      <icons.WifiRangeIcon width={141} height={122} />
      <Text style={styles.title}>{Message.title}</Text>
      <Text style={styles.body}>{Message.body}</Text>
    </View>
  </OptimisedModal>
);

const { color } = legacyColors;
const styles = StyleSheet.create({
  // A shipped picture keeps its own size unless told otherwise.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 80,
    backgroundColor: color.background,
  },
  title: {
    color: color.darkText,
    fontSize: 18,
    fontWeight: '600',
    letterSpacing: 1,
    lineHeight: 50,
    // One line, also on a narrow phone.
    marginHorizontal: -60,
  },
  body: {
    color: color.text,
    fontSize: 16,
    fontWeight: '400',
    letterSpacing: 0.48,
    textAlign: 'center',
  },
});
