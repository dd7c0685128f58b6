import { useNavigation, useNavigationState } from '@react-navigation/native';

/** Whether the navigator of the calling screen has somewhere to go back to, also after it moved. */
export const useCanNavigateBack = (): boolean => {
  const navigation = useNavigation();
  return useNavigationState(() => navigation.canGoBack());
};
