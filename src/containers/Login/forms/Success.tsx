/*
 * Draws the last page of a finished flow, a check mark under one of two contents chosen by the
 * page type. After a sign-up it offers a link that hands the login page to the caller's callback;
 * for another type it shows the user's address from the store.
 */
import { StyleSheet, View } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { useAppSelector } from '@/store/hooks';

import { PAGE_TYPES, type PageType } from '../pages';
import { TextButton } from '../TextButton';
import { formText } from './formText';

interface Props {
  type: PageType;
  /**
   * Called from the sign-up branch alone; the branch with the address has nothing to press.
   */
  handleSubmit: (next: PageType) => void;
}

export const Success = ({ type, handleSubmit }: Props) => {
  const email = useAppSelector(({ auth }) => auth.user.email);

  return (
    <View style={styles.page}>
      {type === PAGE_TYPES.SIGNUP_SUCCESS ? (
        <View style={styles.row}>
          <TextButton text="Sign In" size="14px" onPress={() => handleSubmit(PAGE_TYPES.LOGIN)} />
          <Text style={formText.plain}> to your new Quaymart account.</Text>
        </View>
      ) : (
        <Text style={formText.address}>{email}</Text>
      )}
      <icons.CheckCircle width={100} height={100} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
