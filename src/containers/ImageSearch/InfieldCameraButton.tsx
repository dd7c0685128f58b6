import { Pressable, type PressableProps } from 'react-native';

import { icons } from '@/shared/components/icons';

/** The camera inside a search field. */
export const InfieldCameraButton = ({
  onPress,
  style,
}: Pick<PressableProps, 'onPress' | 'style'>) => (
  <Pressable
    testID="image_recognition_button"
    accessibilityRole="button"
    accessibilityLabel="Search by photo"
    style={style}
    onPress={onPress}
  >
    <icons.NlsInfieldButtonIcon size={35} />
  </Pressable>
);
