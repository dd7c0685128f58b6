import { StyleSheet, Text, View } from 'react-native';

export const Root = () => (
  <View style={styles.page}>
    <Text>Quaymart</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
