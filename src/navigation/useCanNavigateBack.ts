import { useNavigation } from '@react-navigation/native';

/** Whether the navigator of the calling screen has somewhere to go back to. */
export const useCanNavigateBack = (): boolean => useNavigation().canGoBack();
